/*
 * Lays out a bar with a back button, a title beside it and a slot at the right end. A string title
 * is drawn as a one-line header that shrinks when space is short, followed by its icon. Any other
 * title is placed as it is, in the remaining width, and then titleIcon isn't shown.
 */
import { StyleSheet } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { BackButton } from "./BackButton";
import type { HeaderProps } from "./props";

const styles = StyleSheet.create({
  bar: { height: 56, paddingRight: 4 },
  // Pulled into the empty margin of the back button, which keeps the touches there.
  title: { marginLeft: -10, flexShrink: 1, pointerEvents: "box-none" },
  text: { flexShrink: 1, pointerEvents: "none" },
  element: { marginLeft: -10, flex: 1, pointerEvents: "box-none" },
});

/** For a second-level screen. */
export function BackHeader({ title, titleIcon, onBackPress, rightSlot }: HeaderProps) {
  // An empty string still counts as text: the header is left out but titleIcon stays. A missing
  // title takes the other branch and leaves an empty, stretching view.
  return (
    <View row items="center" bg="background" style={styles.bar}>
      <View row items="center" flex>
        <BackButton onPress={onBackPress} />
        {typeof title === "string" ? (
          <View row items="center" gap="spacing-0.5" style={styles.title}>
            {title !== "" && (
              <View style={styles.text}>
                <Typo accessibilityRole="header" weight="medium" leading="none" numberOfLines={1}>
                  {title}
                </Typo>
              </View>
            )}
            {titleIcon}
          </View>
        ) : (
          <View style={styles.element}>{title}</View>
        )}
      </View>
      {rightSlot}
    </View>
  );
}
