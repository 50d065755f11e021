import { togglePartyChatShortcutPinned } from "./api";
import { pinReport } from "./pinReport";
import { useShortcutMutation } from "./useShortcutMutation";

type Variables = { id: string; partyChatId: string; prevIsPinned?: boolean; isShared?: boolean };

export const useTogglePartyChatShortcutPinned = () =>
  useShortcutMutation<Variables>({
    ...pinReport,
    mutationFn: togglePartyChatShortcutPinned,
    getSource: ({ partyChatId }) => ({ type: "partyChat", partyChatId }),
  });
