/*
 * Provides the contents of two attendance sheets: one recommends a single story, the other asks
 * the user to choose between two. Both begin with the same expiry note and size their pictures
 * from useWindowFrame. Neither closes itself or navigates; a press is reported through a callback
 * and the caller decides what follows. The two-story sheet lays out a pair of equal cards and
 * centers an emblem over the gap, which relies on the cards' picture ratio of 1.5.
 */
import { Image } from "expo-image";
import { View } from "react-native";
import Svg, { Defs, G, LinearGradient, Path, Stop } from "react-native-svg";
import banner from "@/assets/images/attendance/balance_game_banner.png";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import { NovelThumbnail } from "@/components/content/NovelThumbnail";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import type { Story } from "@/features/content/records";
import { getProfileImageUrl } from "@/services/links/imageUrls";

/**
 * Prints expiredAt unchanged, so the caller must format the date.
 */
const ExpiryNote = ({ expiredAt }: { expiredAt: string }) => (
  <Typo size="xs" leading="paragraph" fontColor="lineGray2" textAlign="center">
    {`출석 페빗 지급 완료!\n(${expiredAt}까지 사용가능)`}
  </Typo>
);

/**
 * This star becomes the white rim: the slightly smaller one is painted over it and leaves the edge
 * showing.
 */
const STAR_PATH =
  "M35 2L44 10L56 8L58 20L68 28L61 38L64 50L52 52L45 62L35 56L25 62L18 52L6 50L9 38L2 28L12 20L14 8L26 10Z";
const STAR_CENTER_PATH =
  "M35 6L43 13L53 12L55 22L63 29L57 38L60 47L50 49L44 57L35 52L26 57L20 49L10 47L13 38L7 29L15 22L17 12L27 13Z";
/**
 * Drawn twice, first as a stroke 3 wide and then filled, which leaves an outline of 1.5 outside
 * the letters. The points lie at about y 382 to 400, and the shift by -359 brings them to about 23
 * to 41 in the view box, which is 65 high.
 */
const LETTERS_PATH =
  "M5.8 382.3L0.5 382.3L6.4 400L12.7 400L18.6 382.3L13.4 382.3L9.6 394.9L9.5 394.9ZM29.9 387.8L34.4 387.8C34.3 384.4 31.7 382.1 27.4 382.1C23.3 382.1 20.3 384.3 20.3 387.7C20.3 390.4 22.2 391.9 25.3 392.6L27.1 393C29.1 393.5 29.8 393.9 29.8 394.8C29.8 395.7 29 396.4 27.4 396.4C25.5 396.4 24.4 395.5 24.3 393.9L19.9 393.9C19.9 398.2 22.9 400.2 27.4 400.2C31.9 400.2 34.6 398.3 34.6 394.8C34.6 392.1 32.9 390.2 29.1 389.4L27.6 389.1C26 388.7 25.1 388.2 25.2 387.3C25.2 386.5 25.9 385.9 27.4 385.9C29 385.9 29.8 386.6 29.9 387.8Z";

/** The "vs" between the two stories. */
const VersusEmblem = (size: { width: number; height: number }) => (
  <Svg viewBox="0 0 70 65" {...size}>
    <Defs>
      <LinearGradient id="versus-emblem" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#D8242B" />
        <Stop offset="1" stopColor="#8E1026" />
      </LinearGradient>
    </Defs>
    <Path d={STAR_PATH} fill="#fff" />
    <Path d={STAR_CENTER_PATH} fill="url(#versus-emblem)" />
    <G transform="translate(17.4 -359)">
      <Path d={LETTERS_PATH} fill="none" stroke="#5E0C26" strokeWidth={3} strokeLinejoin="round" />
      <Path d={LETTERS_PATH} fill="#FFE27A" />
    </G>
  </Svg>
);

type AttendanceRecommendCardProps = { story: Story; width: number; onPress: () => void };

/**
 * Shared by the clipping stack, the picture and the badge so that their corners match.
 */
const RADIUS = 8;

/**
 * width sets the size of the picture, which is 1.5 times as high: 175 gives 262.5. Only a null or
 * undefined portraitImage falls back to profileImage, and an empty description leaves out its
 * text.
 */
function AttendanceRecommendCard({ story, width, onPress }: AttendanceRecommendCardProps) {
  return (
    <VStack.Pressable role="link" aria-label={story.name} width={width} gap={6} onPress={onPress}>
      <VStack borderRadius={RADIUS} overflow="hidden">
        <CommonImage
          uri={getProfileImageUrl({ profileImage: story.portraitImage ?? story.profileImage })}
          width={width}
          height={width * 1.5}
          resizeMode="cover"
          borderRadius={RADIUS}
          borderWidth={1}
          noAnimation
          recyclingKey={`attendance-recommend-${story._id}`}
        />
        {story.original?.isOriginal ? (
          <TavioOriginalBadge
            imageWidth={width}
            forceBadgeWidth={55}
            positionOffset={1}
            borderRadius={RADIUS}
          />
        ) : null}
      </VStack>
      <Typo size="sm" weight="semibold" numberOfLines={1}>
        {story.name}
      </Typo>
      {story.simpleDescription ? (
        <Typo size="xs" leading="paragraph" fontColor="lineGray2" numberOfLines={2}>
          {story.simpleDescription}
        </Typo>
      ) : null}
    </VStack.Pressable>
  );
}

type AttendanceStoryRecommendSheetContentProps = {
  story: Story;
  expiredAt: string;
  onPressGoToStory: () => void;
};

/**
 * Stands alone when the story has no genre name; otherwise the name follows it after a dot.
 */
const BADGE_LABEL = "인기 TOP 5";
/**
 * Spread into the thumbnail's props only when the frame is wider than MAX_MOBILE_SCREEN_WIDTH;
 * otherwise the spread value is false and adds nothing.
 */
const LARGE_CARD = { height: 318, portraitSize: { width: 180, height: 270 } };

export function AttendanceStoryRecommendSheetContent({
  story,
  expiredAt,
  onPressGoToStory,
}: AttendanceStoryRecommendSheetContentProps) {
  // The thumbnail takes this width less 32, the padding of 16 on each side.
  const { width } = useWindowFrame();
  return (
    <VStack alignItems="center" ph={16} pt={24} gap={12}>
      <ExpiryNote expiredAt={expiredAt} />
      <Typo size="xl" weight="bold" role="heading">
        오늘은 이 스토리 어때요?
      </Typo>
      <VStack borderRadius={8} overflow="hidden">
        <NovelThumbnail
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          fanficSeriesSection={story.fanficSeriesSection}
          width={width - 32}
          {...(width > MAX_MOBILE_SCREEN_WIDTH && LARGE_CARD)}
        />
      </VStack>
      <Typo size="sm" weight="semibold" fontColor="brand">
        {story.genre?.name ? `${BADGE_LABEL} · ${story.genre.name}` : BADGE_LABEL}
      </Typo>
      <Typo
        size="lg"
        leading="paragraph"
        weight="semibold"
        textAlign="center"
        numberOfLines={2}
        style={{ maxWidth: 280 }}
      >
        {story.name}
      </Typo>
      <Button label="보러가기" variant="brand" fullWidth onPress={onPressGoToStory} />
    </VStack>
  );
}

type AttendanceStoryRecommendBalanceGameSheetContentProps = {
  /**
   * Only the first two are drawn, and the layout reserves room for both.
   */
  stories: Story[];
  expiredAt: string;
  onSelectStory: (story: Story) => void;
};

const GAP = 8;
/**
 * Equal to the emblem's view box, and used both to draw the emblem and to center it.
 */
const EMBLEM_SIZE = { width: 70, height: 65 };

/** Lets the user choose one of two stories. */
export function AttendanceStoryRecommendBalanceGameSheetContent({
  stories,
  expiredAt,
  onSelectStory,
}: AttendanceStoryRecommendBalanceGameSheetContentProps) {
  const frame = useWindowFrame();
  // Capped so that the cards stop growing on wide frames, then reduced by the padding of 16 on
  // each side. A frame of 390 below the cap gives 358, cards of (358 - 8) / 2 = 175 and a banner
  // about 46 high.
  const width = Math.min(frame.width, MAX_MOBILE_SCREEN_WIDTH) - 32;
  const cardWidth = (width - GAP) / 2;
  // Centers the emblem on the pictures, not on the cards with their text: for cards of 175, left
  // is (358 - 70) / 2 = 144 and top is (262.5 - 65) / 2 = 98.75. The 1.5 must equal the ratio in
  // AttendanceRecommendCard. Without pointerEvents set to none, the emblem would take presses
  // meant for the cards beneath it.
  const position = {
    position: "absolute",
    left: (width - EMBLEM_SIZE.width) / 2,
    top: (cardWidth * 1.5 - EMBLEM_SIZE.height) / 2,
    pointerEvents: "none",
  } as const;
  // The emblem comes after the cards in the row, so it is painted on top of them.
  return (
    <VStack alignItems="center" ph={16} pt={24} gap={12}>
      <ExpiryNote expiredAt={expiredAt} />
      <Typo size="xl" weight="bold" role="heading">
        오늘 당신의 선택은?
      </Typo>
      <Image source={banner} contentFit="contain" style={{ width, height: (width * 89) / 686 }} />
      <HStack gap={GAP} width={width}>
        {stories.slice(0, 2).map((story) => (
          <AttendanceRecommendCard
            key={story._id}
            story={story}
            width={cardWidth}
            onPress={() => onSelectStory(story)}
          />
        ))}
        <View style={position}>
          <VersusEmblem {...EMBLEM_SIZE} />
        </View>
      </HStack>
    </VStack>
  );
}
