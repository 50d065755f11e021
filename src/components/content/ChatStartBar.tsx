import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";

type Props = {
  /** The reader has talked here before. */
  hasRecentChat: boolean;
  /** Whether they have isn't known yet: a press would open a second room. */
  isLookingUp: boolean;
  onStart: () => void;
  onContinue: () => void;
  /** Before the buttons. */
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

/** Leads from the foot of a work's page into its chat: on in the reader's room, or into a new one. */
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
