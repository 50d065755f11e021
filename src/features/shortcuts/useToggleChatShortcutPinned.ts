/*
 * Pins or unpins a shortcut in a chat, then lets `useShortcutMutation` reload that chat's list and
 * the reader's own. Options that stand after the spread replace any of the same name in the
 * report.
 */
import { toggleChatShortcutPinned } from "./api";
import { createPinReport } from "./createPinReport";
import type { ShortcutSource } from "./records";
import { getShortcutSourceId } from "./shortcutQueryKeys";
import { useShortcutMutation } from "./useShortcutMutation";

type Variables = { id: string; source: ShortcutSource; prevIsPinned?: boolean; isShared?: boolean };

export const useToggleChatShortcutPinned = () =>
  useShortcutMutation<Variables>({
    ...createPinReport("chat"),
    mutationFn: ({ id, source }) => toggleChatShortcutPinned({ id, chatId: getShortcutSourceId(source) }),
    getSource: ({ source }) => source,
  });
