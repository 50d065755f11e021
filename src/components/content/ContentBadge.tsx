/*
 * Lays a row of badges over the lower right corner of a parent view: an adult mark, an image mark
 * and a message count. Each part shows on its own condition, so the row can hold any mix of them.
 * The size picks an entry of one table, which sets the distance from the corner and the look of
 * the count.
 */
import MessageCircle from "lucide-react-native/icons/message-circle";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { AdultIcon, PictureIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";
import { BadgeItem } from "@/components/story/cards/BadgeItem";
import { formatNumberWithMillion } from "@/lib/formatNumber";

type Size = "medium" | "small";
/**
 * A count of 0 is still drawn, because only undefined hides it.
 */
type Props = { isAdult?: boolean; hasImage?: boolean; totalMessageCount?: number; size?: Size };

/**
 * The row is positioned absolutely, so it takes no room in the parent's layout and is placed
 * against the parent's edges.
 */
const styles = StyleSheet.create({
  row: { position: "absolute", flexDirection: "row", alignItems: "center", gap: 4 },
  count: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    borderRadius: 6,
    overflow: "hidden",
  },
});
/**
 * "as const" keeps values such as "sm" and "semibold" as literal types, which lets them be passed
 * on as text props without a cast.
 */
const SIZES = {
  medium: {
    inset: 8,
    icon: 16,
    text: "sm",
    weight: "medium",
    box: { paddingHorizontal: 8, paddingVertical: 6 },
  },
  small: {
    inset: 6,
    icon: 14,
    text: "xs",
    weight: "semibold",
    box: { paddingHorizontal: 6, paddingVertical: 2 },
  },
} as const;

/**
 * Kept apart from the row so that the colours hook runs only where a count is drawn.
 */
function MessageCountBadge({ totalMessageCount, size }: { totalMessageCount: number; size: Size }) {
  const { colors } = useColors();
  const { icon, text, weight, box } = SIZES[size];
  return (
    <View style={[styles.count, box, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}>
      <ThemedIcon color="whiteAllMode" width={icon}>
        <MessageCircle />
      </ThemedIcon>
      <Typo size={text} weight={weight} leading="none" fontColor="whiteAllMode">
        {formatNumberWithMillion(totalMessageCount)}
      </Typo>
    </View>
  );
}

/** What a card's picture says of its work, in its lower right corner. */
export const ContentBadge = ({ isAdult, hasImage, totalMessageCount, size = "medium" }: Props) => (
  <View style={[styles.row, { right: SIZES[size].inset, bottom: SIZES[size].inset }]}>
    {isAdult && <BadgeItem Icon={AdultIcon} accessibilityLabel="성인 작품" />}
    {hasImage && <BadgeItem Icon={PictureIcon} accessibilityLabel="상황 이미지 있음" />}
    {totalMessageCount !== undefined && (
      <MessageCountBadge totalMessageCount={totalMessageCount} size={size} />
    )}
  </View>
);
