/*
 * Lays out the head of a story's page: title, like button, creator, badges, description and
 * counts. The text block works alone with its own side padding; the wide layout places the same
 * block beside a cover that opens enlarged, and turns that padding off. All data comes from the
 * one story record, and presses on like, creator and tags are handed to the caller. The only state
 * kept here is whether the enlarged cover is open.
 */
import Heart from "lucide-react-native/icons/heart";
import ImageIcon from "lucide-react-native/icons/image";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import type { IconComponent } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CharacterDescription } from "@/components/content/CharacterDescription";
import { ImageOverlay } from "@/components/content/ImageOverlay";
import { CharacterMetricInfo } from "@/components/content/Metric";
import { AdultBadge, FanficBadge } from "@/components/content/WorkBadges";
import { WorkCreator } from "@/components/content/WorkCreator";
import { CharacterCardThumbnail } from "@/components/story/cards/CharacterCardThumbnail";
import type { FanficInfo, Story } from "@/features/content/records";
import { getProfileImageUrl } from "@/services/links/imageUrls";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

type Props = {
  isAdult: boolean;
  hasImage: boolean;
  /**
   * Shown only together with `hasImage`; the number alone doesn't bring up a badge.
   */
  imageCount: number;
  target?: string;
  chatType?: string;
  genre?: string;
  /**
   * Compared with "fanfic" to choose between the plain genre badge and the one that also names the
   * original work.
   */
  genreType?: string;
  originContentTitle?: string;
  endingCount: number;
  fanfic?: FanficInfo;
};

/**
 * `zIndex` orders siblings only, so the containers around this row repeat it. Without it on one of
 * the levels, the blocks that follow would cover the opened badge.
 */
const badgeListStyles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8, zIndex: 1 },
});

function CharacterBadgeList({
  isAdult,
  hasImage,
  imageCount,
  target,
  chatType,
  genre,
  genreType,
  originContentTitle,
  endingCount,
  fanfic,
}: Props) {
  // Depends on the genre's type, while the "2차 창작" badge depends on `fanfic.isFanfic`, so either
  // can appear without the other. A genre of type "fanfic" never gets the plain badge: with an
  // original title it becomes a `FanficBadge`, and without one no genre is shown.
  const isFanficGenre = genreType === "fanfic";
  return (
    <View style={badgeListStyles.row}>
      {isAdult && <AdultBadge />}
      {hasImage && (
        <Badge type="outline" label={`이미지 ${imageCount}장`} leftIcon={ImageIcon as IconComponent} />
      )}
      {target ? <Badge type="outline" label={target} /> : null}
      {chatType ? <Badge type="outline" label={chatType} /> : null}
      {genre && !isFanficGenre ? <Badge type="outline" label={genre} /> : null}
      {fanfic?.isFanfic && <Badge type="outline" label="2차 창작" />}
      {isFanficGenre && genre && originContentTitle ? (
        <FanficBadge genre={genre} originContentTitle={originContentTitle} />
      ) : null}
      {endingCount > 0 && <Badge type="outline" label={`엔딩 ${endingCount}개`} />}
    </View>
  );
}

type StoryHeadProps = {
  character: Story;
  onPressLike: () => void;
  onPressCancelLike: () => void;
  onPressCreator: (story: Story, setType: string) => void;
  /**
   * Takes the tag first and returns the press handler for it, so calling it while rendering
   * doesn't yet trigger the press.
   */
  onPressTag: (tag: string) => () => void;
};

/**
 * The button is 36 wide, and its `hitSlop` of 6 on each side widens the touch area to 48. Adjust
 * the slop when changing this size.
 */
const LIKE_BUTTON_SIZE = 36;

const detailStyles = StyleSheet.create({
  // The opened `FanficBadge` overlaps the following blocks.
  column: { gap: 16, zIndex: 1 },
  head: { gap: 8 },
  titleRow: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  title: { flex: 1, paddingTop: 4 },
  like: {
    width: LIKE_BUTTON_SIZE,
    height: LIKE_BUTTON_SIZE,
    borderRadius: LIKE_BUTTON_SIZE / 2,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  texts: { gap: 12 },
});

/** Title, creator, badges and description of a story. */
export function CharacterDetail({
  character,
  horizontalPadding = 20,
  onPressLike,
  onPressCancelLike,
  onPressCreator,
  onPressTag,
}: StoryHeadProps & { horizontalPadding?: number }) {
  const { colors } = useColors();
  // `isLiked` comes from the story record, not from local state, so the heart changes only when
  // the caller supplies an updated story. It also picks which of the two like handlers a press
  // calls.
  const { isLiked, target, genre, chatType } = character;
  // Compares the signed-in account with the story's author account. Without a current user the
  // left side is undefined.
  const isOwn = useCurrentUserStore(({ currentUser }) => currentUser?.zorliUid === character.zorliUid);
  return (
    <View style={[detailStyles.column, { paddingHorizontal: horizontalPadding }]}>
      <View style={detailStyles.head}>
        <View style={detailStyles.titleRow}>
          <Typo size="xl" weight="semibold" numberOfLines={2} role="heading" style={detailStyles.title}>
            {character.name}
          </Typo>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="좋아요"
            aria-pressed={isLiked}
            hitSlop={6}
            onPress={isLiked ? onPressCancelLike : onPressLike}
            style={[detailStyles.like, { borderColor: colors.border }]}
          >
            <ThemedIcon color={isLiked ? "brand" : "primary"}>
              <Heart fill={isLiked ? colors.brand : "none"} />
            </ThemedIcon>
          </Pressable>
        </View>
        <WorkCreator
          workId={character._id}
          creator={character.creator}
          isOwn={isOwn}
          showAddressIcon={false}
          onPress={() => onPressCreator(character, "item_based")}
        />
      </View>
      <CharacterBadgeList
        isAdult={character.isAdult}
        hasImage={character.hasImage}
        imageCount={character.imageCount}
        target={target?.name}
        genre={genre?.name}
        genreType={genre?.type}
        chatType={chatType?.name}
        originContentTitle={character.originContentTitle}
        endingCount={character.endingCount}
        fanfic={character.fanfic}
      />
      <View style={detailStyles.texts}>
        <CharacterDescription
          id={character._id}
          simpleDescription={character.simpleDescription}
          tags={character.tags}
          onPressTag={onPressTag}
        />
        <CharacterMetricInfo
          totalMessageCount={character.totalMessageCount}
          likeCount={character.likeCount}
          commentCount={character.commentCount}
        />
      </View>
    </View>
  );
}

/**
 * The row's own margin of 20 takes the place of the text block's default padding, which is why
 * `CharacterDetail` gets 0 here. Keeping both would indent the text twice.
 */
const tabletStyles = StyleSheet.create({
  row: { flexDirection: "row", gap: 20, margin: 20, zIndex: 1 },
  detail: { flex: 1, zIndex: 1 },
});

/** Header for wide windows, with the cover beside the texts. */
export function TabletStoryHeader(props: StoryHeadProps) {
  // The props stay whole because they are spread into `CharacterDetail`; this component itself
  // reads only the story.
  const { character } = props;
  // The enlarged view prefers the portrait and falls back to the profile image. `isPortrait`
  // follows the same choice, so a story with only a profile image isn't laid out as a portrait.
  const { portraitImage, profileImage, original } = character;
  // The overlay stays in the tree and is switched through `visible`, so closing it has to reset
  // this flag.
  const [isLarge, setIsLarge] = useState(false);
  return (
    <View style={tabletStyles.row}>
      <Pressable role="button" aria-label="표지 크게 보기" onPress={() => setIsLarge(true)}>
        <CharacterCardThumbnail
          imageWidth={180}
          imageHeight={270}
          character={character}
          index={0}
          useGif
          showCharacterBadge={false}
          isOriginal={original?.isOriginal === true}
        />
      </Pressable>
      <View style={tabletStyles.detail}>
        <CharacterDetail {...props} horizontalPadding={0} />
      </View>
      <ImageOverlay
        visible={isLarge}
        imageUri={getProfileImageUrl({ profileImage: portraitImage ?? profileImage })}
        isPortrait={Boolean(portraitImage)}
        onClose={() => setIsLarge(false)}
      />
    </View>
  );
}
