/*
 * Builds the context menu for a shortcut and carries out what its entries do. The hook gathers
 * navigation, reporting and the mutations once, then returns a function that maps an item to
 * groups of entries, chosen by where the shortcut comes from and whether the user owns it. The
 * chat given as source travels with pinning, deleting and installing.
 */
import { showDialog } from "@/components/common/design/dialog/showDialog";
import type { ContextMenuItem } from "@/components/common/menus/showContextMenu";
import { useReportShortcut } from "@/components/shortcuts/ShortcutMenu";
import {
  useDeleteShortcutCommand,
  useInstallShortcutCommand,
  useToggleChatShortcutPinned,
  useTogglePartyChatShortcutPinned,
} from "@/features/shortcuts/mutations";
import type { ShortcutCommand, ShortcutSource } from "@/features/shortcuts/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Options = { source: ShortcutSource; onPressEdit: (item: ShortcutCommand) => void };

/** Menu items for a shortcut of the panel. */
export function useShortcutMenu({ source, onPressEdit }: Options) {
  const navigation = useRootNavigation();
  const report = useReportShortcut();
  const { mutate: togglePin } = useToggleChatShortcutPinned();
  const { mutate: togglePartyPin } = useTogglePartyChatShortcutPinned();
  const { mutate: remove } = useDeleteShortcutCommand();
  const { mutate: install } = useInstallShortcutCommand();

  // Passes on the pin state from before the press, as prevIsPinned, and not the state wanted.
  function togglePinned({ _id: id, isPublic: isShared, isPinned: prevIsPinned }: ShortcutCommand) {
    const pin = { id, isShared, prevIsPinned };
    // Party chats have a mutation of their own, which takes the bare partyChatId; other sources
    // are handed over whole.
    if (source.type === "partyChat") togglePartyPin({ ...pin, partyChatId: source.partyChatId });
    else togglePin({ ...pin, source });
  }

  // A shortcut without a name gets a general warning, so the dialog never shows a lone slash.
  async function confirmDelete({ _id: id, name, isPublic: isShared, sourceType }: ShortcutCommand) {
    const answer = await showDialog({
      title: "단축어를 삭제할까요?",
      description: name
        ? `/${name} 단축어를 삭제하면 다시 되돌릴 수 없어요.`
        : "삭제한 단축어는 다시 되돌릴 수 없어요.",
      primaryLabel: "삭제",
      secondaryLabel: "취소",
    });
    // Only the primary button deletes; cancelling or any other answer changes nothing.
    if (answer === "primary") remove({ id, isShared, source, sourceType });
  }

  return (item: ShortcutCommand): ContextMenuItem[][] => {
    const { _id: id, isPinned, isOwn, sourceType } = item;
    const pin = {
      key: "togglePin",
      label: isPinned ? "고정 해제" : "고정",
      onPress: () => togglePinned(item),
    };
    // Hub items return early, so they get no pin entry.
    if (sourceType === "HUB") {
      return [
        [
          {
            key: "viewPrompt",
            label: "프롬프트 보기",
            onPress: () => navigation.navigate("ShortcutReadOnlyScreen", { id }),
          },
          {
            key: "install",
            label: "내 단축어에 담기",
            onPress: () => install({ id, source, serviceDetail: "chat" }),
          },
        ],
        [{ key: "report", label: "신고", destructive: true, onPress: () => void report(id) }],
      ];
    }
    // Pinning is all that remains for a shortcut that is not personal or belongs to someone else.
    if (sourceType !== "PERSONAL" || !isOwn) return [[pin]];
    return [
      [{ key: "edit", label: "수정", onPress: () => onPressEdit(item) }, pin],
      [{ key: "delete", label: "삭제", destructive: true, onPress: () => void confirmDelete(item) }],
    ];
  };
}
