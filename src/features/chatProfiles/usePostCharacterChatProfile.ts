import { useUnanswered } from "@/services/http/useUnanswered";
import { postChatProfile } from "./api/postChatProfile";
import { useChatProfileMutation } from "./useChatProfileMutation";

export function usePostCharacterChatProfile() {
  const unanswered = useUnanswered();
  return useChatProfileMutation(
    (profile: Parameters<typeof postChatProfile>[0]) => postChatProfile(profile, unanswered),
    "대화 프로필이 추가되었어요",
  );
}
