/*
 * Lays out the sheet that puts two stories side by side with an emblem between them. Sizes are all
 * derived from the window frame in one pass: content width, card width, then the emblem's place. A
 * press on a card hands the whole story to `onSelectStory`; no choice is stored here.
 */
import { Image } from "expo-image";
import { View } from "react-native";
import banner from "@/assets/images/attendance/balance_game_banner.png";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import type { Story } from "@/features/content/records";
import { AttendanceRecommendCard } from "./AttendanceRecommendCard";
import { RewardLine } from "./RewardLine";
import { VersusEmblem } from "./VersusEmblem";

type Props = { stories: Story[]; expiredAt: string; onSelectStory: (story: Story) => void };

/**
 * Space between the cards; it is also subtracted when the card width is computed, so the row fills
 * its width exactly.
 */
const GAP = 8;
const EMBLEM = { width: 70, height: 65 };

/** Two stories, one choice. */
export function AttendanceStoryRecommendBalanceGameSheetContent({
  stories,
  expiredAt,
  onSelectStory,
}: Props) {
  const frame = useWindowFrame();
  // 32 is the horizontal padding of 16 on both sides. A 375 wide frame below the cap leaves 343,
  // and each card gets (343 - 8) / 2 = 167.5.
  const width = Math.min(frame.width, MAX_MOBILE_SCREEN_WIDTH) - 32;
  const cardWidth = (width - GAP) / 2;
  // Centres the emblem on the covers, not on the whole cards, whose text makes them taller. For
  // 167.5 wide cards the cover is 251.25 high, so `top` is 93.125. The factor 1.5 must match the
  // cover ratio in `AttendanceRecommendCard`. With `pointerEvents` off, presses on the emblem
  // reach the card underneath.
  const place = {
    position: "absolute",
    left: (width - EMBLEM.width) / 2,
    top: (cardWidth * 1.5 - EMBLEM.height) / 2,
    pointerEvents: "none",
  } as const;
  return (
    <VStack alignItems="center" ph={16} pt={24} gap={12}>
      <RewardLine expiredAt={expiredAt} />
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
        <View style={place}>
          <VersusEmblem {...EMBLEM} />
        </View>
      </HStack>
    </VStack>
  );
}
