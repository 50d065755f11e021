/*
 * Draws a story in search results as a cover, with the fan fiction badge laid over it, and a text
 * block of calculated height. The flags and the data first settle which optional rows exist, and
 * the same results then decide both the height and what is rendered. These two must stay in step,
 * because the block hides whatever overflows it. The tag formatter is exported and shared with the
 * character card.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Pressable, type PressableProps } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { STORY_CARD_BADGE_HEIGHT, STORY_CARD_META_HEIGHT } from "@/components/common/layouts/measures";
import { FanficSeriesThumbnailBadge } from "@/components/content/CoverBadges";
import { CharacterCardMeta } from "@/components/story/cards/CharacterCard";
import { CharacterCardThumbnail } from "@/components/story/cards/CharacterCardThumbnail";
import { visibilityMap } from "@/features/content/records";
import type { ContentSearchItem } from "@/features/search/records";
import { getContentCategoryLabel } from "@/lib/contentCategory";

type ContentCardThumbnailProps = {
  content: ContentSearchItem;
  /** Starts at 0. */
  index: number;
  imageWidth: number;
  imageHeight: number;
  isVertical?: boolean;
  showRanking?: boolean;
  useGif?: boolean;
};

/**
 * Bottom offsets that keep the fan fiction badge above the adult and image badges, which are higher beside a
 * rank.
 */
const FANFIC_BADGE_BOTTOM = { low: 34, high: 44 };

/**
 * Lays the fan fiction badge over the shared cover. The remaining props go to the cover unchanged,
 * and two of them, showRanking and isVertical, also decide the badge's offset.
 */
function ContentCardThumbnail({ content, ...props }: ContentCardThumbnailProps) {
  const { original, fanfic, isAdult, hasImage } = content;
  // A rank raises the lower badges only in a row: showRanking without isVertical gives 44, while a
  // ranked grid card gets 34. The offset is used just when an adult or image badge is there.
  // Otherwise undefined leaves the position to the badge.
  const fanficBadgeBottom = FANFIC_BADGE_BOTTOM[props.showRanking && !props.isVertical ? "high" : "low"];
  return (
    <View>
      <CharacterCardThumbnail {...props} character={content} isOriginal={original?.isOriginal} />
      {fanfic?.isFanfic && (
        <FanficSeriesThumbnailBadge bottom={isAdult || hasImage ? fanficBadgeBottom : undefined} />
      )}
    </View>
  );
}

/**
 * Each label ends in a space, so callers join them with an empty separator: ["a", "b"] becomes "#a
 * #b " on one line.
 */
export const getTagLabels = (tags: string[] = []) => tags.map((tag) => `#${tag} `);

type ContentCardMetaProps = { content: ContentSearchItem; showCreatorInfo: boolean };

const ContentCardMeta = ({ content, showCreatorInfo }: ContentCardMetaProps) => (
  <CharacterCardMeta character={content} showCreatorInfo={showCreatorInfo} />
);

/**
 * As the card sets children, onPress and style itself, callers can't pass them through to the
 * pressable.
 */
type Props = Omit<PressableProps, "children" | "onPress" | "style"> & {
  content: ContentSearchItem;
  /** Starts at 0. */
  index: number;
  imageWidth: number;
  imageHeight: number;
  showTags?: boolean;
  showRanking?: boolean;
  /** True in a grid, false in a row. */
  isVertical?: boolean;
  showVisibility?: boolean;
  showType?: boolean;
  showCreatorInfo?: boolean;
  useGif?: boolean;
  onPress: (content: ContentSearchItem, index: number) => void;
};

/**
 * The tag line's height of 14 plus the gap of 4 that it adds to the text block. Change it together
 * with styles.tags and styles.texts.
 */
const TAGS_HEIGHT = 18;

const styles = StyleSheet.create({
  card: { gap: 8 },
  texts: { gap: 4, paddingLeft: 2, overflow: "hidden" },
  badges: { flexDirection: "row", gap: 4, height: STORY_CARD_BADGE_HEIGHT },
  name: { minHeight: 20, lineHeight: 20 },
  tags: { height: 14, lineHeight: 14 },
});

/** Card of a story in search results. Fixed text heights keep the rows of a list aligned. */
export const ContentCard = memo(function ContentCard({
  content,
  index,
  imageWidth,
  imageHeight,
  showTags = false,
  showRanking = false,
  isVertical = false,
  showVisibility = false,
  showType = false,
  showCreatorInfo = true,
  useGif = false,
  onPress,
  ...props
}: Props) {
  const { type, name, tags = [], visibility } = content;
  const hasType = showType && type !== undefined;
  const hasBadges = showVisibility || hasType;
  // An empty tag list takes no space, even with showTags set.
  const hasTags = showTags && tags.length > 0;
  // With one tag and no badges this is STORY_CARD_META_HEIGHT + 18. It follows from the flags and
  // from which fields exist, not from the length of the name, so a name of one line and one of two
  // give equally tall cards.
  const height =
    STORY_CARD_META_HEIGHT + (hasBadges ? STORY_CARD_BADGE_HEIGHT : 0) + (hasTags ? TAGS_HEIGHT : 0);
  return (
    <Pressable
      role="link"
      pressedEffect
      {...props}
      style={[styles.card, { width: imageWidth }]}
      onPress={() => onPress(content, index)}
    >
      <ContentCardThumbnail
        content={content}
        index={index}
        imageWidth={imageWidth}
        imageHeight={imageHeight}
        isVertical={isVertical}
        showRanking={showRanking}
        useGif={useGif}
      />
      <View style={[styles.texts, { height }]}>
        {hasBadges && (
          <View style={styles.badges}>
            {showVisibility && <Badge type="secondary" label={visibilityMap[visibility ?? "public"]} />}
            {hasType && <Badge type="secondary" label={getContentCategoryLabel(type)} />}
          </View>
        )}
        <Typo size="sm" weight="semibold" numberOfLines={2} style={styles.name}>
          {name ?? ""}
        </Typo>
        {hasTags && (
          <Typo size="sm" fontColor="lineGray1" numberOfLines={1} style={styles.tags}>
            {getTagLabels(tags).join("")}
          </Typo>
        )}
        <ContentCardMeta content={content} showCreatorInfo={showCreatorInfo} />
      </View>
    </Pressable>
  );
});
