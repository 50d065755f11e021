/*
 * Measures where its box begins in the window and gives it at least the height that remains, so
 * its children can be centred there.
 */
import { type ReactNode, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";

const styles = StyleSheet.create({ centre: { alignItems: "center", justifyContent: "center" } });

/** Stands in the middle of what is left of the window below it. */
export function RestOfWindow({ children }: { children?: ReactNode }) {
  const { height } = useWindowFrame();
  const { bottom } = useSafeAreaInsets();
  const box = useRef<View>(null);
  const [rest, setRest] = useState(0);
  // With a height of 800, a top of 500 and a bottom inset of 34, the rest is 266. A box that
  // begins below the window gets 0, not a negative height. The new height brings another layout,
  // but the same rounded number then ends the cycle.
  const measure = () =>
    box.current?.measureInWindow((_x, top) => setRest(Math.max(0, Math.round(height - top - bottom))));
  return (
    <View ref={box} onLayout={measure} style={[styles.centre, { minHeight: rest }]}>
      {children}
    </View>
  );
}
