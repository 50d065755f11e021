/*
 * Wraps a folder card in a row that offers the same pin and delete handlers twice, as swipe
 * actions and as menu entries, with renaming in the menu only. The parent supplies the handlers
 * and their disabled flags through `rowActions`; nothing is changed here, and each handler is
 * given the whole folder.
 */
import Pin from "lucide-react-native/icons/pin";
import PinOff from "lucide-react-native/icons/pin-off";
import Trash2 from "lucide-react-native/icons/trash-2";
import { StyleSheet } from "react-native";
import { SwipeRow } from "@/components/chatList/SwipeRow";
import { HStack } from "@/components/common/design/stacks/HStack";
import type { FolderRowActions } from "@/features/chatFolders/folderRows";
import type { ChatFolder } from "@/features/chatFolders/records";
import { FolderCard } from "./FolderCard";

type Props = {
  folder: ChatFolder;
  rowActions: FolderRowActions;
  onPress: (folder: ChatFolder) => void;
  onRequestRename: (folder: ChatFolder) => void;
};

const styles = StyleSheet.create({ row: { paddingHorizontal: 16 } });

/** Folder row with swipe actions and a menu. */
export function SwipeableFolderCard({ folder, rowActions, onPress, onRequestRename }: Props) {
  const { name, chatCount, thumbnailImageUrls } = folder;
  const { onPressPin, pinDisabled, onPressDelete, deleteDisabled } = rowActions;
  // Any set `pinnedAt` counts as pinned. This one flag picks the icon, the texts and the menu id,
  // so they change together.
  const pinned = Boolean(folder.pinnedAt);
  // Pinning and unpinning share one handler, which has to tell them apart from the folder it
  // receives. The flag is checked here as well as passed to `SwipeRow`, so a call that still
  // arrives while disabled does nothing.
  const pin = () => !pinDisabled && onPressPin(folder);
  const remove = () => !deleteDisabled && onPressDelete(folder);
  // `filter(Boolean)` drops the pin part when it is false: a pinned folder "A" with 3 chats reads
  // "A, 고정됨, 채팅 3개", an unpinned one "A, 채팅 3개".
  return (
    <SwipeRow
      name={name}
      label={[name, pinned && "고정됨", `채팅 ${chatCount}개`].filter(Boolean).join(", ")}
      left={[
        {
          id: "pin",
          label: pinned ? "고정 해제" : "고정",
          icon: pinned ? PinOff : Pin,
          color: "lineGray3",
          disabled: pinDisabled,
          onPress: pin,
        },
      ]}
      right={[
        {
          id: "delete",
          label: "삭제",
          icon: Trash2,
          color: "brandStroke",
          disabled: deleteDisabled,
          onPress: remove,
        },
      ]}
      menu={[
        {
          id: pinned ? "unpin" : "pin",
          label: pinned ? "고정 해제" : "고정하기",
          disabled: pinDisabled,
          onPress: pin,
        },
        { id: "rename", label: "이름 변경하기", onPress: () => onRequestRename(folder) },
        { id: "delete", label: "삭제하기", destructive: true, disabled: deleteDisabled, onPress: remove },
      ]}
      onPress={() => onPress(folder)}
    >
      <HStack alignItems="center" style={styles.row}>
        <FolderCard
          name={name}
          chatCount={chatCount}
          thumbnailImageUrls={thumbnailImageUrls}
          pinned={pinned}
        />
      </HStack>
    </SwipeRow>
  );
}
