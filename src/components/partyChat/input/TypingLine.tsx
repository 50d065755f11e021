import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import {
  usePartyChatSocketState,
  usePartyChatTypingUsers,
} from "@/features/partyChat/contexts/PartyChatSocketContext";

const styles = StyleSheet.create({
  line: {
    position: "absolute",
    top: 0,
    left: 20,
    maxWidth: "70%",
    pointerEvents: "none",
  },
});

/** Stands in the free strip at the top of the bar while others write. */
export function TypingLine() {
  const users = [...usePartyChatTypingUsers().values()];
  const { isConnected } = usePartyChatSocketState();
  const [first] = users;
  // Over a line that is down nobody tells that they have stopped.
  if (!first || !isConnected) return null;
  return (
    <View style={styles.line}>
      <Typo size="xs" fontColor="lineGray2" numberOfLines={1}>
        {users.length === 1 ? `${first.nickname}님이 입력 중` : `${users.length}명이 입력 중`}
      </Typo>
    </View>
  );
}
