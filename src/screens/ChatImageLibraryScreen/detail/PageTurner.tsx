/*
 * Draws a round button at the left and right edge for each direction that has a page, and reports
 * a press as a step of -1 or 1. It keeps no state: the parent decides what exists and does the
 * turning.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ComponentType } from "react";
import { StyleSheet } from "react-native";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";

type Props = { hasPrevious: boolean; hasNext: boolean; onTurn: (step: 1 | -1) => void };

/**
 * `marginTop` and `borderRadius` are half of the 32 given as `width` below, so they change
 * together with it.
 */
const styles = StyleSheet.create({
  button: {
    position: "absolute",
    top: "50%",
    marginTop: -16,
    borderRadius: 16,
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
  left: { left: 8 },
  right: { right: 8 },
});

/**
 * `side` serves as the React key and also picks the style, so its values must match `styles.left`
 * and `styles.right`.
 */
const SIDES: { label: string; step: 1 | -1; side: "left" | "right"; Icon: ComponentType }[] = [
  { label: "이전 이미지", step: -1, side: "left", Icon: ChevronLeft },
  { label: "다음 이미지", step: 1, side: "right", Icon: ChevronRight },
];

/** For a mouse, which can't swipe. */
export const PageTurner = ({ hasPrevious, hasNext, onTurn }: Props) =>
  SIDES.filter(({ step }) => (step < 0 ? hasPrevious : hasNext)).map(({ label, step, side, Icon }) => (
    <ThemedIcon.Pressable
      key={side}
      color="whiteAllMode"
      width={32}
      hitSlop={hitSlop.medium}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => onTurn(step)}
      style={[styles.button, styles[side]]}
    >
      <Icon />
    </ThemedIcon.Pressable>
  ));
