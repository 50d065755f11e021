/*
 * Binds the adding of a persona to the shared mutation and its toast.
 */
import { postChatProfile } from "./api/postChatProfile";
import { useChatProfileMutation } from "./useChatProfileMutation";

export const usePostCharacterChatProfile = () =>
  useChatProfileMutation(postChatProfile, "대화 프로필이 추가되었어요");
