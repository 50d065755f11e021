import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";

/** Whether a new room can branch off a message. */
export const useStoryChatBranchPayload = () => useVariant(UNLEASH_TOGGLE_KEY.STORY_CHAT_BRANCH).enabled;
