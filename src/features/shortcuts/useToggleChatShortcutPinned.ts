import { toggleChatShortcutPinned } from "./api";
import { pinReport } from "./pinReport";
import type { ShortcutSource } from "./records";
import { getShortcutSourceId } from "./shortcutQueryKeys";
import { useShortcutMutation } from "./useShortcutMutation";

type Variables = { id: string; source: ShortcutSource; prevIsPinned?: boolean; isShared?: boolean };

export const useToggleChatShortcutPinned = () =>
  useShortcutMutation<Variables>({
    ...pinReport,
    mutationFn: ({ id, source }) => toggleChatShortcutPinned({ id, chatId: getShortcutSourceId(source) }),
    getSource: ({ source }) => source,
  });
