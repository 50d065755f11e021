import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import {
  usePartyChatSocketState,
  usePartyChatTypingUsers,
} from "@/features/partyChat/contexts/PartyChatSocketContext";

const styles = StyleSheet.create({
  line: {
    position: "absolute",
    bottom: "100%",
    left: 12,
    maxWidth: "70%",
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 999,
    pointerEvents: "none",
  },
});

/** Floats over the bar while others write. */
export function TypingLine() {
  const { colors } = useColors();
  const users = [...usePartyChatTypingUsers().values()];
  const { isConnected } = usePartyChatSocketState();
  const [first] = users;
  // Over a line that is down nobody tells that they have stopped.
  if (!first || !isConnected) return null;
  return (
    <View style={[styles.line, { backgroundColor: colors.background }]}>
      <Typo size="xs" fontColor="lineGray2" numberOfLines={1}>
        {users.length === 1 ? `${first.nickname}님이 입력 중` : `${users.length}명이 입력 중`}
      </Typo>
    </View>
  );
}
