import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import {
  usePartyChatSocketState,
  usePartyChatTypingUsers,
} from "@/features/partyChat/contexts/PartyChatSocketContext";

const styles = StyleSheet.create({
  // Kept free, so that nothing moves when somebody begins to write.
  line: { justifyContent: "center", height: 16, paddingHorizontal: 20 },
});

/** The strip at the top of the bar, which tells while others write. */
export function TypingLine() {
  const users = [...usePartyChatTypingUsers().values()];
  const { isConnected } = usePartyChatSocketState();
  const [first] = users;
  return (
    <View style={styles.line}>
      {/* Over a line that is down nobody tells that they have stopped. */}
      {first && isConnected && (
        <Typo size="xs" fontColor="lineGray2" numberOfLines={1}>
          {users.length === 1 ? `${first.nickname}님이 입력 중` : `${users.length}명이 입력 중`}
        </Typo>
      )}
    </View>
  );
}
