/*
 * Holds the badges laid over a cover picture: icon circles, a message count, a fan fiction label
 * and a promotional picture or animation. The exported components place themselves absolutely, so
 * the parent must be the view that frames the cover. ContentBadge and CharacterBadge share the
 * icon circle, while size tables keep the measures of the variants together. None of them holds
 * state; what is shown follows from the props.
 */
import MessageCircle from "lucide-react-native/icons/message-circle";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { IconComponent } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { AdultIcon, PictureIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";
import type { ContentBadge as PromotionalBadge } from "@/features/content/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";
import { Animation } from "@/platform/Animation";

type BadgeItemProps = {
  Icon: IconComponent;
  /**
   * A token and not a colour value; it is looked up in the current theme's colours when the badge
   * is drawn.
   */
  color?: ColorToken;
  size?: "small" | "medium";
  /**
   * Also the only text a screen reader gets for the badge, since the icon itself has none.
   */
  accessibilityLabel?: string;
};

/**
 * The circle is 12 wider than its icon at "medium" and 6 wider at "small".
 */
const BADGE_ITEM_SIZES = { small: { box: 22, icon: 16 }, medium: { box: 28, icon: 20 } };

/**
 * The corner radius of 20 exceeds half of either box, 11 or 14, so the square is drawn as a full
 * circle.
 */
function BadgeItem({ Icon, color = "whiteAllMode", size = "medium", accessibilityLabel }: BadgeItemProps) {
  const { colors } = useColors();
  const { box, icon } = BADGE_ITEM_SIZES[size];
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

type Size = "medium" | "small";
type ContentBadgeProps = { isAdult?: boolean; hasImage?: boolean; totalMessageCount?: number; size?: Size };

/**
 * The clipping on the count keeps its contents within the rounded corners.
 */
const contentBadgeStyles = StyleSheet.create({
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
 * Each entry must keep the same keys, as the count and the row read them without checking the
 * size. Literal types from "as const" let the text values pass as Typo props.
 */
const CONTENT_BADGE_SIZES = {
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
 * Expects a real number; the caller leaves the badge out for undefined, and 0 is drawn like any
 * other count.
 */
function MessageCountBadge({ totalMessageCount, size }: { totalMessageCount: number; size: Size }) {
  const { colors } = useColors();
  const { icon, text, weight, box } = CONTENT_BADGE_SIZES[size];
  return (
    <View
      style={[contentBadgeStyles.count, box, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}
    >
      <ThemedIcon color="whiteAllMode" width={icon}>
        <MessageCircle />
      </ThemedIcon>
      <Typo size={text} weight={weight} leading="none" fontColor="whiteAllMode">
        {formatNumberWithMillion(totalMessageCount)}
      </Typo>
    </View>
  );
}

/** Lower right corner of a cover. */
export const ContentBadge = ({
  isAdult,
  hasImage,
  totalMessageCount,
  size = "medium",
}: ContentBadgeProps) => (
  <View
    style={[
      contentBadgeStyles.row,
      { right: CONTENT_BADGE_SIZES[size].inset, bottom: CONTENT_BADGE_SIZES[size].inset },
    ]}
  >
    {isAdult && <BadgeItem Icon={AdultIcon} accessibilityLabel="성인 작품" />}
    {hasImage && <BadgeItem Icon={PictureIcon} accessibilityLabel="상황 이미지 있음" />}
    {totalMessageCount !== undefined && (
      <MessageCountBadge totalMessageCount={totalMessageCount} size={size} />
    )}
  </View>
);

/**
 * An explicit right or bottom replaces the inset of the chosen size on that side only.
 */
type FanficSeriesThumbnailBadgeProps = {
  /**
   * Naming the table above its declaration is fine here, since the type is resolved at compile
   * time and nothing is read at run time. A new entry in the table becomes an allowed size by
   * itself.
   */
  size?: keyof typeof FANFIC_BADGE_SIZES;
  right?: number;
  bottom?: number;
};

const FANFIC_BADGE_SIZES = {
  card: { inset: 8, text: "xs", box: { paddingHorizontal: 7, paddingVertical: 5 } },
  hero: { inset: 6, text: "sm", box: { paddingHorizontal: 8, paddingVertical: 6 } },
} as const;

/**
 * The colours are fixed and not taken from the theme, so the label looks the same over a cover in
 * light and dark mode.
 */
const fanficBadgeStyles = StyleSheet.create({
  box: {
    position: "absolute",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: "rgba(255, 255, 255, 0.1)",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
});

/** Fan fiction label in the lower right corner of a cover. */
export function FanficSeriesThumbnailBadge({
  size = "card",
  right,
  bottom,
}: FanficSeriesThumbnailBadgeProps) {
  // The fallback uses ??, so an offset of 0 is kept and puts the label flush with the edge. For
  // "card" with only right set to 0, the label sits at right 0 and bottom 8.
  const { inset, text, box } = FANFIC_BADGE_SIZES[size];
  return (
    <View style={[fanficBadgeStyles.box, box, { right: right ?? inset, bottom: bottom ?? inset }]}>
      <Typo size={text} weight="semibold" leading="none" fontColor="whiteAllMode">
        2차 창작
      </Typo>
    </View>
  );
}

/**
 * Takes its size from the icon circle's own props, so both accept the same values.
 */
type CharacterBadgeProps = Pick<BadgeItemProps, "size"> & {
  isAdult?: boolean;
  hasImage?: boolean;
  /**
   * Draws no ranking itself; it only lifts the badges from 8 to 18 above the bottom edge.
   */
  showRanking?: boolean;
};

/** Adult and image badges of a cover. */
export function CharacterBadge({ isAdult, hasImage, showRanking, size = "medium" }: CharacterBadgeProps) {
  // Without either badge there is nothing to place, so no empty positioned view is left over the
  // cover.
  if (!isAdult && !hasImage) return null;
  return (
    <View
      style={{
        position: "absolute",
        right: size === "small" ? 6 : 8,
        bottom: showRanking ? 18 : 8,
        flexDirection: "row",
        gap: 4,
      }}
    >
      {isAdult && <BadgeItem Icon={AdultIcon} size={size} accessibilityLabel="성인 작품" />}
      {hasImage && <BadgeItem Icon={PictureIcon} size={size} accessibilityLabel="상황 이미지 있음" />}
    </View>
  );
}

/**
 * Flush with the corner, without the inset the other badges have; any spacing has to come from the
 * picture itself.
 */
const storyBadgeStyles = StyleSheet.create({ corner: { position: "absolute", top: 0, right: 0 } });

/** Promotional badge in the upper right corner of a cover. */
export const StoryBadge = ({ badge, side }: { badge: PromotionalBadge; side: number }) => (
  <View style={storyBadgeStyles.corner}>
    {badge.content.type === "lottie" ? (
      <Animation source={badge.content.url} width={side} height={side} />
    ) : (
      <Image uri={badge.content.url} width={side} height={side} />
    )}
  </View>
);
