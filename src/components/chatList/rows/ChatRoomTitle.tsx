import GitBranch from "lucide-react-native/icons/git-branch";
import NotebookPen from "lucide-react-native/icons/notebook-pen";
import Pin from "lucide-react-native/icons/pin";
import { StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";

export type ChatRoomMarks = { pinned?: boolean; isCreatedFromBranch?: boolean; hasUserNote?: boolean };

type Props = ChatRoomMarks & {
  title?: string;
  /** The marks stand at the end of the line instead of right after the title. */
  isWide?: boolean;
};

const styles = StyleSheet.create({ wide: { flex: 1 }, narrow: { flexShrink: 1 }, mark: { flexShrink: 0 } });

export const ChatRoomTitle = ({ title = "", isWide, pinned, isCreatedFromBranch, hasUserNote }: Props) => (
  <HStack alignItems="center" gap={4}>
    <Typo size="sm" weight="medium" numberOfLines={1} style={isWide ? styles.wide : styles.narrow}>
      {title}
    </Typo>
    {pinned && <ThemedIcon icon={Pin} size={14} color="lineGray1" style={styles.mark} />}
    {isCreatedFromBranch && <ThemedIcon icon={GitBranch} size={14} color="lineGray3" style={styles.mark} />}
    {hasUserNote && <ThemedIcon icon={NotebookPen} size={14} color="lineGray3" style={styles.mark} />}
  </HStack>
);
