/*
 * Menu rows for acting on a whole folder: a press logs the chosen entry, closes the sheet and then
 * runs the handler given by the caller.
 */
import { StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";

type Props = {
  folderId: string;
  dismiss: () => void;
  onPressEnterEdit: () => void;
  onPressRename: () => void;
  onPressDelete: () => void;
};

const styles = StyleSheet.create({ entry: { height: 52, paddingHorizontal: 20 } });

/** What can be done with the folder as a whole. */
export function FolderActionSheetContent({
  folderId,
  dismiss,
  onPressEnterEdit,
  onPressRename,
  onPressDelete,
}: Props) {
  // `btnType` serves as the React key and as the logged button name, so it must stay unique, and
  // changing it changes the analytics data.
  const entries = [
    { btnType: "list_manage", label: "채팅방 목록 편집", action: onPressEnterEdit },
    { btnType: "folder_rename", label: "보관함 이름 수정", action: onPressRename },
    { btnType: "folder_delete", label: "보관함 삭제", action: onPressDelete },
  ];
  return (
    <VStack pt={8}>
      {entries.map(({ btnType, label, action }) => (
        <HStack.Pressable
          key={btnType}
          role="button"
          alignItems="center"
          style={styles.entry}
          onPress={() => {
            // Logged at the press, before the outcome of the action is known.
            ChatFolderAnalytics.logEvent("click_folder_chat_bottomsheet_btn", {
              btn_type: btnType,
              folder_id: folderId,
            });
            // The sheet is told to close before the action starts, since an action may open
            // something of its own. Nothing waits for the closing to finish.
            dismiss();
            action();
          }}
        >
          <Typo weight="medium">{label}</Typo>
        </HStack.Pressable>
      ))}
    </VStack>
  );
}
