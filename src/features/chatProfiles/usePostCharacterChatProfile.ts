import { useState } from "react";
import { beginChatProfile } from "./api/beginChatProfile";
import { useChatProfileMutation } from "./useChatProfileMutation";

/** For one form, which makes one persona. */
export function usePostCharacterChatProfile() {
  const [save] = useState(beginChatProfile);
  return useChatProfileMutation(save, "대화 프로필이 추가되었어요");
}
