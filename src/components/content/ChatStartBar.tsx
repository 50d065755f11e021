import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";

type Props = {
  hasRecentChat: boolean;
  /** Shows a spinner until the recent chat is known, so that a tap doesn't create a second one. */
  isLookingUp: boolean;
  onStart: () => void;
  onContinue: () => void;
  children?: ReactNode;
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});

/** Bottom bar that continues the recent chat or starts a new one. */
export function ChatStartBar({ hasRecentChat, isLookingUp, onStart, onContinue, children }: Props) {
  const { colors } = useColors();
  return (
    <View style={[styles.bar, { backgroundColor: colors.card, borderTopColor: colors.border }]}>
      {children}
      {hasRecentChat ? (
        <>
          <Button label="새로 시작하기" variant="secondary" flex={1} ph={3} onPress={onStart} />
          <Button label="이어서 대화하기" flex={1} ph={3} onPress={onContinue} />
        </>
      ) : (
        <Button label="대화 나누기" flex={1} loading={isLookingUp} onPress={onStart} />
      )}
    </View>
  );
}
