/*
 * Binds the deletion of a persona to the shared mutation and its toast.
 */
import { deleteChatProfile } from "./api/deleteChatProfile";
import { useChatProfileMutation } from "./useChatProfileMutation";

export const useDeleteChatProfile = () =>
  useChatProfileMutation(deleteChatProfile, "대화 프로필이 삭제되었어요");
