/*
 * Lays out the sheet that recommends a single story: the reward notice, a large cover, genre line,
 * name and a button. It takes its data from props and reports the button press through
 * `onPressGoToStory`. The one thing it works out itself is the cover size, which depends on the
 * window frame.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import { NovelThumbnail } from "@/components/content/NovelThumbnail";
import type { Story } from "@/features/content/records";
import { RewardLine } from "./RewardLine";

type Props = { story: Story; expiredAt: string; onPressGoToStory: () => void };

/**
 * Stands alone when the story has no genre name; otherwise the genre follows after a dot.
 */
const LABEL = "인기 TOP 5";
/**
 * Fixed sizes for frames wider than a phone, where a height derived from the width could get too
 * tall. The portrait of 180 by 270 is 2:3 and fits inside the 318.
 */
const WIDE = { height: 318, portraitSize: { width: 180, height: 270 } };

export function AttendanceStoryRecommendSheetContent({ story, expiredAt, onPressGoToStory }: Props) {
  // The cover spans the frame minus 32, the sheet's padding on both sides. `WIDE` is added
  // strictly above `MAX_MOBILE_SCREEN_WIDTH`; at or below it the condition is false, and spreading
  // false adds no props.
  const { width } = useWindowFrame();
  return (
    <VStack alignItems="center" ph={16} pt={24} gap={12}>
      <RewardLine expiredAt={expiredAt} />
      <Typo size="xl" weight="bold" role="heading">
        오늘은 이 스토리 어때요?
      </Typo>
      <VStack borderRadius={8} overflow="hidden">
        <NovelThumbnail
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          fanficSeriesSection={story.fanficSeriesSection}
          width={width - 32}
          {...(width > MAX_MOBILE_SCREEN_WIDTH && WIDE)}
        />
      </VStack>
      <Typo size="sm" weight="semibold" fontColor="brand">
        {story.genre?.name ? `${LABEL} · ${story.genre.name}` : LABEL}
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
