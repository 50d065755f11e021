/*
 * Lays out a bar with a slot at each end and a title centred over the full width. The slots report
 * their widths after layout, and the wider side sets the title's padding on both sides, so a text
 * title stays centred without running under the slots.
 */
import { useState } from "react";
import { type LayoutChangeEvent, StyleSheet } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { BackButton } from "./BackButton";
import type { HeaderProps } from "./props";

const PADDING_RIGHT = 16;
const TITLE_MARGIN = 4;

const styles = StyleSheet.create({
  bar: { height: 56, paddingRight: PADDING_RIGHT },
  // Lies over the whole bar, so that the title stays in the middle of the screen.
  center: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, pointerEvents: "box-none" },
  text: { maxWidth: "100%", pointerEvents: "none" },
});

const getWidth = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.width;

/** Actions on both sides of a title in the middle. */
export function ModalHeader({ title, onBackPress, leftSlot, rightSlot }: HeaderProps) {
  const [left, setLeft] = useState(0);
  // Both widths are 0 until the first layout, so the padding starts at 20.
  const [right, setRight] = useState(0);
  // The bar pads only its right side, so only that width needs the addition. Slots of 48 and 40
  // give max(48, 56) + 4 = 60 on each side.
  const room = Math.max(left, right + PADDING_RIGHT) + TITLE_MARGIN;
  // Only text gets the padding and header markup; an element has the whole bar and must keep clear
  // of the slots itself.
  const isText = typeof title === "string";
  return (
    <View row items="center" justify="between" bg="background" style={styles.bar}>
      <View row items="center" onLayout={(event) => setLeft(getWidth(event))}>
        {onBackPress ? <BackButton onPress={onBackPress} /> : leftSlot}
      </View>
      <View row items="center" onLayout={(event) => setRight(getWidth(event))}>
        {rightSlot}
      </View>
      {title != null && title !== "" && (
        <View items="center" justify="center" style={[styles.center, isText && { paddingHorizontal: room }]}>
          {isText ? (
            <View style={styles.text}>
              <Typo
                accessibilityRole="header"
                weight="semibold"
                leading="none"
                textAlign="center"
                numberOfLines={1}
              >
                {title}
              </Typo>
            </View>
          ) : (
            title
          )}
        </View>
      )}
    </View>
  );
}
