/*
 * Draws a folder as a checkbox row that keeps no selection of its own: a press calls `onToggle`,
 * and the parent answers with a new `isSelected`.
 */
import { StyleSheet } from "react-native";
import { CheckboxButton } from "@/components/common/design/CheckboxButton";
import { HStack } from "@/components/common/design/stacks/HStack";
import type { ChatFolder } from "@/features/chatFolders/records";
import { FolderCard } from "./card/FolderCard";

/**
 * `isSelected` feeds both the drawn checkbox and `aria-checked`, so the two agree. `onToggle` gets
 * no argument, so the parent must bind it to the folder.
 */
type Props = { folder: ChatFolder; isSelected: boolean; onToggle: () => void };

const styles = StyleSheet.create({ row: { paddingHorizontal: 16 } });

/** A folder while several are picked. */
export const SelectableFolderRow = ({ folder, isSelected, onToggle }: Props) => (
  <HStack.Pressable
    role="checkbox"
    aria-checked={isSelected}
    accessibilityLabel={`${folder.name}, 채팅 ${folder.chatCount}개`}
    alignItems="center"
    gap={12}
    style={styles.row}
    onPress={onToggle}
  >
    <CheckboxButton checked={isSelected} />
    <FolderCard
      name={folder.name}
      chatCount={folder.chatCount}
      thumbnailImageUrls={folder.thumbnailImageUrls}
      pinned={Boolean(folder.pinnedAt)}
    />
  </HStack.Pressable>
);
