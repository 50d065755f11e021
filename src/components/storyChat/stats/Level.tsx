/*
 * Draws one level as a row of fixed height with a dot, a name and, in an open list, a line down to
 * the next row. The height and gap are exported because the list around the rows computes its own
 * height and offset from them.
 */
import { StyleSheet, View } from "react-native";
import Animated, { type CSSTransitionProperties } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";

type Props = { name: string; isCurrent: boolean; isHidden: boolean; isOpen: boolean; isLast: boolean };

export const LEVEL_HEIGHT = 23;
export const LEVEL_GAP = 4;
const HALO = 14;
const DOT = 6;

/**
 * The line starts at the halo's lower edge, (23 + 14) / 2 = 18.5, and is 23 + 4 - 14 = 13 high. It
 * ends at 31.5, where the next row's halo begins (27 + 4.5). Half a point is taken off `left` to
 * centre its width of 1.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: LEVEL_HEIGHT,
    marginBottom: LEVEL_GAP,
    paddingRight: 24,
  },
  halo: { width: HALO, height: HALO, borderRadius: HALO / 2, alignItems: "center", justifyContent: "center" },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  line: {
    position: "absolute",
    top: (LEVEL_HEIGHT + HALO) / 2,
    left: HALO / 2 - 0.5,
    width: 1,
    height: LEVEL_HEIGHT + LEVEL_GAP - HALO,
  },
});

const fade: CSSTransitionProperties = { transitionProperty: "opacity", transitionDuration: 500 };

/** One rung of a stat's ladder. */
export function Level({ name, isCurrent, isHidden, isOpen, isLast }: Props) {
  const { colors } = useColors();
  // A hidden row keeps its place and only turns transparent, so the offsets of the other rows stay
  // valid.
  return (
    <Animated.View aria-hidden={isHidden} style={[styles.row, fade, { opacity: isHidden ? 0 : 1 }]}>
      <View style={[styles.halo, isCurrent && { backgroundColor: `${colors.brand}60` }]}>
        <View style={[styles.dot, { backgroundColor: isCurrent ? colors.brand : colors.lineGray4 }]} />
      </View>
      <Typo size="sm" weight="semibold" fontColor={isCurrent ? "brand" : "lineGray2"} numberOfLines={1}>
        {name}
      </Typo>
      {isOpen && !isLast && <View style={[styles.line, { backgroundColor: colors.border }]} />}
    </Animated.View>
  );
}
