import { useState } from "react";
import type { CharacterChat } from "@/features/characterChat/records";
import { useUpdateCharacterChatContactSetting } from "@/features/characterChat/roomMutations";

/** Follows the finger at once, and goes back when the change was refused. */
export function useContactSwitch({ _id: chatId, contactSetting }: CharacterChat) {
  const save = useUpdateCharacterChatContactSetting({ chatId });
  const [chosen, setChosen] = useState<boolean>();
  return {
    isEnabled: chosen ?? contactSetting?.isEnabled ?? false,
    change(isEnabled: boolean) {
      setChosen(isEnabled);
      save({ isEnabled }).catch(() => setChosen(undefined));
    },
  };
}
