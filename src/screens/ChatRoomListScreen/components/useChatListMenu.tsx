/*
 * Builds the action sheet of the story chat list, with one entry that goes to the edit screen and
 * one that runs the caller's handler.
 */
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Opens what can be done to the whole list of story chats. */
export function useChatListMenu({ onPressAutoOrganize }: { onPressAutoOrganize: () => void }) {
  const navigation = useRootNavigation();
  const showActions = useActionSheet();
  // Returns the opener instead of calling it, so it can serve directly as an `onPress`.
  return () =>
    showActions({
      actions: [
        <ActionSheetItem
          key="edit"
          title="채팅방 목록 편집"
          onPress={() => navigation.navigate("ChatRoomEditListScreen")}
        />,
        <ActionSheetItem key="organize" title="자동 정리" onPress={onPressAutoOrganize} />,
      ],
    });
}
