/*
 * Shows the chats that lie in no folder with a selection, and a bottom bar that moves or deletes
 * what is selected. Pressing a chat toggles it instead of opening it. Both actions log the click
 * first and work on the ids selected at that moment; the selection is cleared by a callback once
 * the move or the deletion allows it.
 */
import { MoveChatsSheet, useMoveToFolder } from "@/components/chatFolders/MoveChatsSheet";
import { EpisodeChatRoomList } from "@/components/chatList/EpisodeChatRoomList";
import { FolderDetailEditBottomBar, SelectionHeader, useSelection } from "@/components/chatList/selection";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { useDeleteChatsInline, useGetChatRoomList } from "@/features/chatList/storyChats";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** Moves or deletes several chats without a folder at once. */
export default function ChatRoomEditListScreen() {
  const navigation = useRootNavigation();
  // The route's own name goes into the events as `screen_name`.
  const { name: screen_name } = useRootRoute<"ChatRoomEditListScreen">();
  const list = useGetChatRoomList({ folderId: null });
  // The selection is built over the ids of the chats loaded so far.
  const { selectedIds, allSelected, toggle, toggleAll, clear } = useSelection(
    list.chats.map(({ _id }) => _id),
  );
  const { mutateAsync: deleteChats, isPending: isDeleting } = useDeleteChatsInline();
  const { moveToFolder, sheetProps } = useMoveToFolder();

  // Must run before the selection is cleared, since it counts it: three selected chats give a
  // `chatCount` of 3.
  const logManaging = (btnType: "move" | "delete") =>
    ChatFolderAnalytics.logClickFolderChatManageBtn({
      btnType,
      chatCount: selectedIds.length,
      folderId: "",
      isInFolder: false,
    });

  function moveSelected() {
    logManaging("move");
    // `clear` is handed over and not called here, so the selection remains while the folder is
    // being chosen.
    moveToFolder(selectedIds, clear);
  }
  async function deleteSelected() {
    const eventProperties = { feature_name: "character", screen_name, service_detail: "chat" };
    // Logged before the question, so a deletion that is then cancelled still counts as a click on
    // the bar.
    logManaging("delete");
    Analytics.logEvent("expose_character_chat_delete_modal", eventProperties);
    const answer = await showDialog({
      title: "채팅방을 삭제하시겠어요?",
      description: "삭제된 채팅방은 다시 복구할 수 없어요.",
      primaryLabel: "삭제하기",
      secondaryLabel: "취소",
    });
    // Everything but the primary button leaves the chats and the selection untouched.
    if (answer !== "primary") return;
    // Sent after the confirmation and before the request, so it counts confirmed deletions,
    // including ones that fail. The ids are joined into one string, such as "a,b".
    Analytics.logEvent("delete_character_chat_btn", { ...eventProperties, chat_id: selectedIds.join(",") });
    // The mutation shows the error. The selection is kept.
    await deleteChats(selectedIds).then(clear, () => {});
  }

  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <FolderDetailEditBottomBar
          selectedCount={selectedIds.length}
          isDeleting={isDeleting}
          onPressMove={moveSelected}
          onPressDelete={() => void deleteSelected()}
        />
      }
    >
      <SelectionHeader
        title="채팅방"
        allSelected={allSelected}
        onPressClose={navigation.goBack}
        onPressToggleSelectAll={toggleAll}
      />
      <EpisodeChatRoomList
        {...list.listProps}
        isActive={false}
        isEditing
        selectedChatIds={selectedIds}
        onPressChat={({ _id }) => toggle(_id)}
      />
      <MoveChatsSheet {...sheetProps} />
    </KeyboardScreenLayout>
  );
}
