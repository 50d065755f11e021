/*
 * Opens a folder's screen and logs its impression and click under one shared id. The id is
 * remembered per folder, so a later click refers to the impression logged earlier, and it travels
 * on to the detail screen as funnelId.
 */
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import type { ChatFolder } from "@/features/chatFolders/records";
import { uuid } from "@/lib/uuid";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** `index` is the folder's place in the list that shows it. */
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

  function logFolderImpression(seen: Seen) {
    ChatFolderAnalytics.logImpFolderUnit(describe(seen));
    addImpression(seen.folder._id, seen.impId);
  }
  function openFolder({ folder, index }: Opened) {
    // A tap can come before the row's impression was recorded. Then a new id is made and the
    // impression is logged first, so the click event has an impression to refer to.
    const known = getImpId(folder._id);
    const impId = known ?? uuid();
    if (!known) logFolderImpression({ folder, impId, index });
    ChatFolderAnalytics.logClickFolderUnit(describe({ folder, impId, index }));
    const { _id: folderId, name: folderName } = folder;
    navigation.navigate("FolderDetailScreen", { folderId, folderName, funnelId: impId });
  }
  return { logFolderImpression, openFolder };
}
