/*
 * Pins or unpins a shortcut in a party chat.
 */
import { togglePartyChatShortcutPinned } from "./api";
import { createPinReport } from "./createPinReport";
import { useShortcutMutation } from "./useShortcutMutation";

type Variables = { id: string; partyChatId: string; prevIsPinned?: boolean; isShared?: boolean };

export const useTogglePartyChatShortcutPinned = () =>
  useShortcutMutation<Variables>({
    ...createPinReport("chat"),
    mutationFn: togglePartyChatShortcutPinned,
    // The variables carry only the chat's id, so the source is built here; its type decides which
    // list's key is invalidated.
    getSource: ({ partyChatId }) => ({ type: "partyChat", partyChatId }),
  });
