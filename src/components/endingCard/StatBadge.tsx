/*
 * Draws one stat as a pill with an icon and its value, and reports the pill's width after each
 * layout so that a caller can place it elsewhere.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { StatIcon } from "@/components/endings/StatIcon";
import type { EndingStat } from "@/features/collectedEndings/records";
import { BADGE_HEIGHT } from "./geometry";

const styles = StyleSheet.create({
  badge: {
    height: BADGE_HEIGHT,
    paddingHorizontal: 10,
    gap: 4,
    borderRadius: BADGE_HEIGHT / 2,
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: "rgba(26, 25, 24, 0.6)",
  },
});

/**
 * A fontSize sets the line height along with it, 1.2 times as large: 13 gives 15.6. Undefined or 0
 * leaves the size to Typo. The reported width includes the padding of 10 on either side.
 */
type Props = { stat: EndingStat; fontSize?: number; onWidth?: (width: number) => void };

/** Where one of the story's parameters stood when its ending was reached. */
export const StatBadge = ({ stat: { iconUrl, colorHexCode, value }, fontSize, onWidth }: Props) => (
  <View style={styles.badge} onLayout={({ nativeEvent }) => onWidth?.(nativeEvent.layout.width)}>
    <StatIcon iconUrl={iconUrl} color={colorHexCode} containerSize={15} iconSize={8} />
    <Typo
      size="xs"
      leading="none"
      weight="medium"
      fontColor="whiteAllMode"
      style={fontSize ? { fontSize, lineHeight: fontSize * 1.2 } : undefined}
    >
      {value}
    </Typo>
  </View>
);
