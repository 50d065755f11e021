/*
 * Holds two notices for a chat that can't be written in at the moment: a cover over the input that
 * gives the reason, and a bar that offers to reconnect. Neither keeps state; the parent decides
 * when they are mounted.
 */
import { type ReactNode, useEffect } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { layout } from "@/components/common/layouts/layout";

type Props = {
  reason: string;
  /**
   * Measured up from the bottom edge, to which the cover is fixed; it has to reach over the whole
   * input.
   */
  height?: number;
  children?: ReactNode;
};

/**
 * The dimming is a layer of its own, drawn first, so its opacity of 0.6 doesn't fade the reason or
 * the children above it.
 */
const styles = StyleSheet.create({
  cover: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 100,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    paddingHorizontal: 20,
  },
  dim: { opacity: 0.6 },
});

/** Covers the input of a blocked chat with the reason. */
export function BlockedInputView({ reason, height = 120, children }: Props) {
  const { colors } = useColors();
  // An input that had the focus would keep the keyboard open under the cover. This runs once, on
  // mounting.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <View role="status" style={[styles.cover, { height }]}>
      <View style={[layout.absoluteFill, styles.dim, { backgroundColor: colors.dimmed50 }]} />
      <Typo weight="semibold" leading="paragraph" fontColor="whiteAllMode" textAlign="center">
        {reason}
      </Typo>
      {children}
    </View>
  );
}

/** Shown when automatic reconnecting has given up. */
export function LostConnectionView({ onPressReconnect }: { onPressReconnect: () => void }) {
  // Takes up room in the layout instead of covering anything. The hitSlop widens the small link's
  // touch area by 10 on each side.
  return (
    <HStack role="status" bgColor="secondary" justifyContent="center" alignItems="center" gap={8} pv={6}>
      <Typo size="xs" fontColor="mutedForeground">
        연결이 끊겼어요
      </Typo>
      <Pressable role="button" pressedEffect hitSlop={10} onPress={onPressReconnect}>
        <Typo size="xs" weight="semibold" textDecorationLine="underline">
          다시 연결
        </Typo>
      </Pressable>
    </HStack>
  );
}
