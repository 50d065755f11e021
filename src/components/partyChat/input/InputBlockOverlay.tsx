/*
 * Covers the bottom of its parent with a dimmed layer that shows a text and, below it, optional
 * children.
 */
import { type ReactNode, useEffect } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";

/**
 * maxHeight keeps the layer inside a parent lower than 168: in one 120 high, it is 120 high.
 */
const styles = StyleSheet.create({
  cover: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    height: 168,
    maxHeight: "100%",
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    paddingHorizontal: 20,
    zIndex: 100,
  },
});

/** Lies over the bar while nobody can play here, and says why. */
export function InputBlockOverlay({ text, children }: { text: string; children?: ReactNode }) {
  const { colors } = useColors();
  // Runs once on mounting, so a later change of text doesn't dismiss the keyboard again.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <View role="status" style={[styles.cover, { backgroundColor: colors.dimmed80 }]}>
      <Typo weight="semibold" leading="paragraph" fontColor="whiteAllMode" textAlign="center">
        {text}
      </Typo>
      {children}
    </View>
  );
}
