/*
 * Draws an icon centred in a round, translucent backdrop. `size` picks the dimensions of circle
 * and icon together, and `color` is a token name that is looked up in the colours from
 * `useColors`.
 */
import { View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";

export type BadgeItemProps = {
  Icon: IconComponent;
  color?: ColorToken;
  size?: "small" | "medium";
  accessibilityLabel?: string;
};

/**
 * The icon leaves a margin of 3 in the small box and 4 in the medium one. The fixed radius of 20
 * rounds boxes of up to 40 into full circles; a larger one would need more.
 */
const SIZES = { small: { box: 22, icon: 16 }, medium: { box: 28, icon: 20 } };

/** An icon in a dark circle, legible on any picture. */
export function BadgeItem({
  Icon,
  color = "whiteAllMode",
  size = "medium",
  accessibilityLabel,
}: BadgeItemProps) {
  const { colors } = useColors();
  const { box, icon } = SIZES[size];
  return (
    <View
      role="img"
      aria-label={accessibilityLabel}
      style={{
        width: box,
        height: box,
        borderRadius: 20,
        alignItems: "center",
        justifyContent: "center",
        backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6),
      }}
    >
      <Icon width={icon} height={icon} color={colors[color]} />
    </View>
  );
}
