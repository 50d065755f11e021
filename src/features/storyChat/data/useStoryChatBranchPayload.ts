import { UNLEASH_TOGGLE_KEY } from "@/services/flags/UNLEASH_TOGGLE_KEY";
import { useVariant } from "@/services/flags/useVariant";

/** Whether a new room can branch off a message. */
export const useStoryChatBranchPayload = () => useVariant(UNLEASH_TOGGLE_KEY.STORY_CHAT_BRANCH).enabled;
