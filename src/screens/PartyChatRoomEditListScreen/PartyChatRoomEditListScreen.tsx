/*
 * Lets the user tick party chats in the room list and delete the ticked ones after a confirmation.
 * useSelection works on the ids of the loaded chats, and its selectedIds feed the list's marks,
 * the dialog and the mutation alike.
 */
import { PartyChatRoomList } from "@/components/chatList/PartyChatRoomList";
import { DeleteRoomsLayout, useSelection } from "@/components/chatList/selection";
import { Dialog } from "@/components/common/popups/Dialog";
import { useDeletePartyChats, useGetPartyChatRoomList } from "@/features/chatList/partyChats";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** Leaves several parties at once. */
export default function PartyChatRoomEditListScreen() {
  // Renamed to fit the event property, so it can be passed on in shorthand.
  const { name: screen_name } = useRootRoute<"PartyChatRoomEditListScreen">();
  const list = useGetPartyChatRoomList();
  const selection = useSelection(list.chats.map(({ _id }) => _id));
  const { selectedIds, toggle, clear } = selection;
  const { mutateAsync: deleteChats, isPending: isDeleting } = useDeletePartyChats();

  // The dialog keeps the selectedIds of the render in which delete was pressed, so what is deleted
  // matches the number in the title: three ids give "파티챗 3개 삭제할까요?".
  function deleteSelected() {
    const eventProperties = { feature_name: "character", screen_name, service_detail: "chat" };
    Analytics.logEvent("expose_character_chat_delete_modal", eventProperties);
    void Dialog.show({
      title: `파티챗 ${selectedIds.length}개 삭제할까요?`,
      description: "방장이 파티챗을 삭제하면 모든 참여자가 내보내지고 삭제된 파티챗은 다시 복구할 수 없어요",
      primaryActionLabel: "삭제하기",
      secondaryActionLabel: "취소",
      onPressPrimaryAction() {
        Analytics.logEvent("delete_character_chat_btn", {
          ...eventProperties,
          chat_id: selectedIds.join(","),
        });
        // The mutation shows the error. The selection is kept.
        void deleteChats(selectedIds).then(clear, () => {});
      },
    });
  }

  // In this list a press on a chat toggles its mark instead of opening the room.
  return (
    <DeleteRoomsLayout selection={selection} isDeleting={isDeleting} onPressDelete={deleteSelected}>
      <PartyChatRoomList
        {...list.listProps}
        isActive={false}
        isEditing
        selectedChatIds={selectedIds}
        onPressChat={({ _id }) => toggle(_id)}
      />
    </DeleteRoomsLayout>
  );
}
