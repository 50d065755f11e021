import { patchChatProfile } from "./api/patchChatProfile";
import { useChatProfileMutation } from "./useChatProfileMutation";

/** Changes a persona's words, or makes one the representative. */
export const usePatchChatProfile = (isEdit = false) =>
  useChatProfileMutation(
    patchChatProfile,
    isEdit ? "대화 프로필이 수정되었어요" : "대표 프로필이 변경되었어요",
  );
