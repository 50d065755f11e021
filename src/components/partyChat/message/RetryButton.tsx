import RotateCcw from "lucide-react-native/icons/rotate-ccw";
import { StyleSheet } from "react-native";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { usePartyChatAction } from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyRows } from "./PartyRowsContext";

const styles = StyleSheet.create({ button: { alignSelf: "flex-end", padding: 2 } });

/** Under a failed answer: its host can ask for it again, as long as the story hasn't gone on. */
export function RetryButton({ messageId }: { messageId: string }) {
  const { isManager, newestAnswerId } = usePartyRows();
  const { onPressRetry } = usePartyChatAction();
  if (!isManager || messageId !== newestAnswerId) return null;
  return (
    <ThemedIcon.Pressable
      role="button"
      accessibilityLabel="답변 다시 받기"
      hitSlop={12}
      width={20}
      color="lineGray2"
      onPress={onPressRetry}
      style={styles.button}
    >
      <RotateCcw />
    </ThemedIcon.Pressable>
  );
}
