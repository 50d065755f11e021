/*
 * Gives folder rows their behaviour: confirming a deletion, pinning, and opening a folder with the
 * analytics that go with it. The row actions wrap two mutations and ignore presses while the
 * matching one is pending. Opening ties three things together by one impression id: the impression
 * event, the click event and the funnelId given to the detail screen.
 */
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { uuid } from "@/lib/uuid";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ChatFolderAnalytics } from "./ChatFolderAnalytics";
import { useDeleteChatFolder, usePinChatFolder } from "./mutations";
import type { ChatFolder } from "./records";

/** The chats of deleted folders are kept. */
export async function confirmFolderDeletion(): Promise<boolean> {
  const answer = await showDialog({
    title: "보관함을 삭제할까요?",
    description: "채팅 목록은 미분류로 이동돼요",
    primaryLabel: "확인",
    secondaryLabel: "취소",
  });
  // Any answer other than the primary button counts as no.
  return answer === "primary";
}

export type FolderRowActions = {
  onPressDelete: (folder: ChatFolder) => void;
  deleteDisabled: boolean;
  onPressPin: (folder: ChatFolder) => void;
  pinDisabled: boolean;
};

/** Pin and delete actions of a folder's row. */
export function useFolderRowActions(): { rowActions: FolderRowActions } {
  const { mutateAsync: deleteFolder, isPending: deleteDisabled } = useDeleteChatFolder();
  const { mutate: pinFolder, isPending: pinDisabled } = usePinChatFolder();

  async function onPressDelete({ _id }: ChatFolder) {
    // Checked before the dialog opens, so no question is asked while a deletion is running.
    if (deleteDisabled) return;
    // The mutation shows the error.
    if (await confirmFolderDeletion()) await deleteFolder(_id).catch(() => undefined);
  }
  function onPressPin({ _id: folderId, pinnedAt }: ChatFolder) {
    if (pinDisabled) return;
    const pinned = Boolean(pinnedAt);
    // The event tells the state after the press, while the mutation gets the state before it: for
    // a folder without pinnedAt, is_pinned is true and pinned is false.
    ChatFolderAnalytics.logEvent("click_folder_pin_btn", { folder_id: folderId, is_pinned: !pinned });
    pinFolder({ folderId, pinned });
  }
  return {
    rowActions: {
      // The row expects no promise, so the async result is dropped here.
      onPressDelete: (folder) => void onPressDelete(folder),
      deleteDisabled,
      onPressPin,
      pinDisabled,
    },
  };
}

type Opened = { folder: ChatFolder; index: number };
type Seen = Opened & { impId: string };

const describe = ({ folder, impId, index }: Seen) => ({
  chatCount: folder.chatCount,
  folderId: folder._id,
  folderName: folder.name,
  impId,
  index,
  isPinned: Boolean(folder.pinnedAt),
});

export function useOpenChatFolder() {
  const navigation = useRootNavigation();
  const { addImpression, getImpId } = useImpressionTracker();

  // Logs the impression and remembers its id under the folder's id, where openFolder looks it up.
  function logFolderImpression(seen: Seen) {
    ChatFolderAnalytics.logImpFolderUnit(describe(seen));
    addImpression(seen.folder._id, seen.impId);
  }
  function openFolder({ folder, index }: Opened) {
    // Uses the id of the impression already logged. If there is none, a new id is made and the
    // impression is logged first, so a click always has an impression with the same id before it.
    const known = getImpId(folder._id);
    const impId = known ?? uuid();
    if (!known) logFolderImpression({ folder, impId, index });
    ChatFolderAnalytics.logClickFolderUnit(describe({ folder, impId, index }));
    const { _id: folderId, name: folderName } = folder;
    navigation.navigate("FolderDetailScreen", { folderId, folderName, funnelId: impId });
  }
  return { logFolderImpression, openFolder };
}
