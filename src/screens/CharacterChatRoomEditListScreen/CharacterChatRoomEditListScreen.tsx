import { CharacterChatRoomList } from "@/components/chatList/CharacterChatRoomList";
import { HeaderTextButton } from "@/components/chatList/HeaderTextButton";
import { useSelection } from "@/components/chatList/useSelection";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Dialog } from "@/components/common/popups/Dialog";
import { useDeleteCharacterChats } from "@/features/chatList/character/useDeleteCharacterChats";
import { useGetCharacterChatRoomList } from "@/features/chatList/character/useGetCharacterChatRoomList";
import { Analytics } from "@/services/analytics/Analytics";

const PLACE = { feature_name: "single_character", service_detail: "chat" };

/** Picks chats with characters, to delete them together. */
export default function CharacterChatRoomEditListScreen() {
  const list = useGetCharacterChatRoomList();
  const { selectedIds, allSelected, toggle, toggleAll, clear } = useSelection(
    list.chats.map(({ _id }) => _id),
  );
  const { mutateAsync: deleteChats, isPending: isDeleting } = useDeleteCharacterChats();

  function deleteSelected() {
    Analytics.logEvent("expose_single_character_chat_delete_modal", PLACE);
    void Dialog.show({
      title: "채팅방을 삭제하시겠어요?",
      description: "삭제된 채팅방은 다시 복구할 수 없어요.",
      primaryActionLabel: "삭제하기",
      secondaryActionLabel: "취소",
      onPressPrimaryAction() {
        Analytics.logEvent("delete_single_character_chat_btn", PLACE);
        // The mutation itself tells of a failure; what was picked stays picked.
        void deleteChats(selectedIds).then(clear, () => {});
      },
    });
  }

  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <VStack ph={16} pv={8}>
          <Button
            label="삭제하기"
            disabled={selectedIds.length === 0}
            loading={isDeleting}
            onPress={deleteSelected}
          />
        </VStack>
      }
    >
      <TopNavigation
        back
        RightElement={
          <HeaderTextButton label={allSelected ? "선택 해제" : "전체 선택"} onPress={toggleAll} />
        }
      />
      <CharacterChatRoomList
        data={list.chats}
        isActive={false}
        isEditing
        isLoading={list.isLoading}
        hasNextPage={list.hasNextPage}
        fetchNextPage={list.fetchNextPage}
        failure={list.failure}
        retry={list.retry}
        selectedChatIds={selectedIds}
        onPressChat={({ _id }) => toggle(_id)}
      />
    </KeyboardScreenLayout>
  );
}
