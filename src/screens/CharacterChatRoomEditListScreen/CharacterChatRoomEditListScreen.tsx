/*
 * Shows the character chat list in editing mode, where a press on a chat toggles its selection
 * instead of opening it. DeleteRoomsLayout starts the deletion, a dialog asks for confirmation,
 * and only then are the selected ids sent.
 */
import { CharacterChatRoomList } from "@/components/chatList/CharacterChatRoomList";
import { DeleteRoomsLayout, useSelection } from "@/components/chatList/selection";
import { Dialog } from "@/components/common/popups/Dialog";
import { useDeleteCharacterChats, useGetCharacterChatRoomList } from "@/features/chatList/characterChats";
import { Analytics } from "@/services/analytics/Analytics";

const EVENT_PROPERTIES = { feature_name: "single_character", service_detail: "chat" };

/** Deletes several character chats at once. */
export default function CharacterChatRoomEditListScreen() {
  const list = useGetCharacterChatRoomList();
  // The selection is given the ids of the chats that the list holds at this render.
  const selection = useSelection(list.chats.map(({ _id }) => _id));
  const { selectedIds, toggle, clear } = selection;
  const { mutateAsync: deleteChats, isPending: isDeleting } = useDeleteCharacterChats();

  // The ids are those selected when the dialog was opened, since its action closes over this
  // render's selectedIds.
  function deleteSelected() {
    Analytics.logEvent("expose_single_character_chat_delete_modal", EVENT_PROPERTIES);
    void Dialog.show({
      title: "채팅방을 삭제하시겠어요?",
      description: "삭제된 채팅방은 다시 복구할 수 없어요.",
      primaryActionLabel: "삭제하기",
      secondaryActionLabel: "취소",
      onPressPrimaryAction() {
        // Logged on confirmation, before the outcome is known. The empty handler below stops a
        // failed request from becoming an unhandled rejection.
        Analytics.logEvent("delete_single_character_chat_btn", EVENT_PROPERTIES);
        // The mutation shows the error. The selection is kept.
        void deleteChats(selectedIds).then(clear, () => {});
      },
    });
  }

  return (
    <DeleteRoomsLayout selection={selection} isDeleting={isDeleting} onPressDelete={deleteSelected}>
      <CharacterChatRoomList
        {...list.listProps}
        isActive={false}
        isEditing
        selectedChatIds={selectedIds}
        onPressChat={({ _id }) => toggle(_id)}
      />
    </DeleteRoomsLayout>
  );
}
