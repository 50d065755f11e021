/*
 * Draws a search result as a square cover with texts below it, and chooses the cover's badges by
 * the kind of work. Optional rows for visibility, type, tags and creator depend on both the flags
 * and the data present. The whole card is one link that reports its content and index, and the
 * creator line can have a press handler of its own. It is memoized, so callers gain from passing
 * stable callbacks and content objects.
 */
import { memo } from "react";
import { PixelRatio, StyleSheet, View } from "react-native";
import { CharacterCardTexts } from "@/components/character/cards/CharacterCard";
import { CharacterCardThumbnail } from "@/components/character/cards/CharacterCardThumbnail";
import { Pressable, type PressableProps } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Badge } from "@/components/content/Badge";
import { ContentBadge } from "@/components/content/CoverBadges";
import { CreatorInfo } from "@/components/content/CreatorInfo";
import { visibilityMap } from "@/features/content/records";
import type { ContentSearchItem } from "@/features/search/records";
import { getContentCategoryLabel } from "@/lib/contentCategory";
import { getTagLabels } from "./ContentCard";

/**
 * The card sets children, onPress and style itself, so these are taken out of the pressable's
 * props. The rest is passed through and may override role and pressedEffect, which stand before
 * the spread.
 */
type Props = Omit<PressableProps, "children" | "onPress" | "style"> & {
  content: ContentSearchItem;
  /** Starts at 0. */
  index: number;
  /** Width of the card and its square image. */
  imageLength: number;
  showTags?: boolean;
  showRanking?: boolean;
  /** True in a grid, false in a row. */
  isVertical?: boolean;
  showVisibility?: boolean;
  showType?: boolean;
  hideCreatorInfo?: boolean;
  /**
   * Passed after the content's own fields, so it replaces their count even when undefined.
   */
  totalMessageCount?: number;
  useGif?: boolean;
  onPress: (content: ContentSearchItem, index: number) => void;
  /**
   * Without it the creator line is still shown, but gets no press handler.
   */
  onPressCreator?: (content: ContentSearchItem) => void;
};

const styles = StyleSheet.create({
  card: { gap: 12 },
  texts: { gap: 4 },
  badges: { flexDirection: "row", gap: 4 },
  creator: { alignSelf: "flex-start" },
});

/**
 * Stories are marked for adult content and images, characters show their message count, and a work
 * of another or undefined type has no badge.
 */
function CoverBadges({ type, isAdult, hasImage, totalMessageCount }: ContentSearchItem) {
  if (type === "story") return <ContentBadge isAdult={isAdult} hasImage={hasImage} />;
  return type === "character" ? <ContentBadge totalMessageCount={totalMessageCount} /> : null;
}

/** Card of a character in search results. Mixed lists also use it for stories. */
export const CharacterContentCard = memo(function CharacterContentCard({
  content,
  index,
  imageLength,
  showTags = false,
  showRanking = false,
  isVertical = false,
  showVisibility = false,
  showType = false,
  hideCreatorInfo = false,
  totalMessageCount,
  useGif = false,
  onPress,
  onPressCreator,
  ...props
}: Props) {
  const { type, name, simpleDescription, tags = [], creator, visibility } = content;
  // Snaps the cover's side to whole physical pixels. At a density of 3, a length of 100.4 is 301.2
  // pixels, which rounds to 301 and gives about 100.33. The card itself keeps the unrounded width,
  // so its place in the list's layout doesn't shift.
  const side = PixelRatio.roundToNearestPixel(imageLength);
  // Comparing with undefined also narrows type for getContentCategoryLabel below. The badge row is
  // left out entirely if neither badge applies, which avoids an empty row with its gap.
  const hasType = showType && type !== undefined;
  return (
    <Pressable
      role="link"
      pressedEffect
      {...props}
      style={[styles.card, { width: imageLength }]}
      onPress={() => onPress(content, index)}
    >
      <CharacterCardThumbnail
        character={content}
        index={index}
        imageLength={side}
        isVertical={isVertical}
        showRanking={showRanking}
        useGif={useGif}
        coverBadges={<CoverBadges {...content} totalMessageCount={totalMessageCount} />}
      />
      <View style={styles.texts}>
        {(showVisibility || hasType) && (
          <View style={styles.badges}>
            {showVisibility && (
              <Badge type="secondary" colorType="gray" label={visibilityMap[visibility ?? "public"]} />
            )}
            {hasType && <Badge type="secondary" colorType="gray" label={getContentCategoryLabel(type)} />}
          </View>
        )}
        <CharacterCardTexts name={name} nameWeight="semibold" description={simpleDescription} />
        {showTags && (
          <Typo size="sm" fontColor="lineGray1" numberOfLines={1}>
            {getTagLabels(tags).join("")}
          </Typo>
        )}
        {!hideCreatorInfo && creator?.nickname ? (
          <CreatorInfo
            name={creator.nickname}
            isCertified={creator.isCertifiedCreator}
            onPress={onPressCreator && (() => onPressCreator(content))}
            style={styles.creator}
          />
        ) : null}
      </View>
    </Pressable>
  );
});
