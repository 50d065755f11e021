/*
 * Draws a back button and a ranking button in a row that floats over the game's log. The parent
 * passes both press handlers and a flag for unseen ranking changes. That flag adds a dot to the
 * trophy and also changes the button's spoken label, so the news doesn't depend on seeing the dot.
 * Nothing here holds state.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import Trophy from "lucide-react-native/icons/trophy";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * Positioned absolutely, so it takes no room in its parent and the icon stays centred. A negative
 * offset pushes the dot past the parent's edge.
 */
function ARPGNotiDot({ top = 0, right = -4 }: { top?: number; right?: number }) {
  const { colors } = useColors();
  return (
    <VStack
      style={{
        position: "absolute",
        top,
        right,
        width: 8,
        height: 8,
        borderRadius: 4,
        backgroundColor: colors.brandStroke,
      }}
    />
  );
}

type Props = { hasRankingUpdate: boolean; onPressBack: () => void; onPressRanking: () => void };

/**
 * The bar spans the width between its 20-point margins, so "box-none" is needed: touches in the
 * gap between the buttons reach the log underneath, while the buttons still receive theirs.
 */
const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 12,
    left: 20,
    right: 20,
    flexDirection: "row",
    justifyContent: "space-between",
    pointerEvents: "box-none",
  },
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
});

/**
 * The children are bare icons without text, so the label is what a screen reader has to announce.
 */
function FloatingButton({
  label,
  onPress,
  children,
}: {
  label: string;
  onPress: () => void;
  children: ReactNode;
}) {
  const { colors } = useColors();
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.button, { backgroundColor: colors.popover, borderColor: colors.border }]}
    >
      {children}
    </Pressable>
  );
}

export const ARPGFloatingButtons = ({ hasRankingUpdate, onPressBack, onPressRanking }: Props) => (
  <View style={styles.bar}>
    <FloatingButton label="뒤로 가기" onPress={onPressBack}>
      <ThemedIcon width={24}>
        <ChevronLeft />
      </ThemedIcon>
    </FloatingButton>
    <FloatingButton label={hasRankingUpdate ? "랭킹, 새 소식 있음" : "랭킹"} onPress={onPressRanking}>
      <ThemedIcon width={20}>
        <Trophy />
      </ThemedIcon>
      {hasRankingUpdate && <ARPGNotiDot right={0} />}
    </FloatingButton>
  </View>
);
