/*
 * Draws a small dark badge with an icon and a number, placed absolutely within its parent and read
 * out as one Korean phrase.
 */
import Layers from "lucide-react-native/icons/layers";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: "#1A191899",
  },
});

/**
 * A given left replaces right altogether: left 12 yields only { left: 12 }, and the default right
 * of 16 is dropped. Passing both to an absolute view would stretch the badge between the two
 * edges.
 */
type Props = { count: number; bottom?: number; left?: number; right?: number };

/** How many cards an epilogue has. */
export const EndingCardCountBadge = ({ count, bottom = 20, left, right = 16 }: Props) => (
  <View
    aria-label={`카드 ${count}장`}
    style={[styles.badge, { bottom }, left === undefined ? { right } : { left }]}
  >
    <ThemedIcon width={16} color="whiteAllMode">
      <Layers />
    </ThemedIcon>
    <Typo size="xs" leading="none" weight="medium" fontColor="whiteAllMode">
      {count}
    </Typo>
  </View>
);
