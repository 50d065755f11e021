/*
 * Shows the introduction as a horizontal list with one page per step, dots for the position and a
 * button to skip. The list's scroll position leads: swipes and arrow keys both move the list, and
 * its viewability callback then sets current, which colours the dots. Pages and list measure
 * themselves by the same window width, which keeps the computed offsets right. The hook at the end
 * hands the content to useGuidelineSheet, which decides whether to show it.
 */
import { useRef, useState } from "react";
import { FlatList, PixelRatio, StyleSheet, type ViewToken } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useStableCallback } from "@/components/common/hooks/callbacks";
import { Image } from "@/components/common/images/Image";
import { useArrowKeys } from "@/components/common/layers/keys";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { FIRST_GUIDE_IMAGE_URL, getPartyPicture } from "@/features/partyChat/profiles";
import { GuidelineHeader, type GuidelineProps, useGuidelineSheet } from "./useGuidelineSheet";

/**
 * title also serves as the key of the page and of its dot, so no two steps may share one.
 */
type GuidelineStep = {
  image: Record<"dark" | "light", string>;
  title: string;
  subtitle: string;
  tip?: string;
};

const getThemedImage = (name: string) => ({
  dark: getPartyPicture(name, true),
  light: getPartyPicture(name, false),
});

/** Pages of the introduction to parties. */
const GUIDELINE_INFO: GuidelineStep[] = [
  {
    image: { dark: FIRST_GUIDE_IMAGE_URL, light: FIRST_GUIDE_IMAGE_URL },
    title: "여럿이 함께, 즐기는 파티챗",
    subtitle:
      "'파티챗'은 여러 사람이 함께 AI와 채팅하는\n타비오의 새로운 기능이에요.\n각 방의 초대 링크를 공유해 보세요.",
  },
  {
    image: getThemedImage("guide_phase2"),
    title: "파티챗 전용 프로필",
    subtitle: "파티챗 전용 프로필을 만들어주세요!\nAI가 프로필에 맞춰 반응할 거예요.",
  },
  {
    image: getThemedImage("guide_phase3"),
    title: "파티챗의 리더, 방장",
    subtitle: "내가 고른 스토리로 파티챗을 직접 만들고\n채팅방을 관리할 수 있어요.",
    tip: "Tip. 참여자 관리, 빠른 진행 가능",
  },
  {
    image: getThemedImage("guide_phase4"),
    title: "함께 만들어가는 이야기",
    subtitle: "참여자가 각자의 행동과 대사를 입력하면\nAI가 모두의 이야기를 종합해서 반응해 줄 거예요.",
    tip: "Tip. 할 말이 없다면 '건너뛰기'를 눌러도 괜찮아요!",
  },
];

type Step = (typeof GUIDELINE_INFO)[number];

/**
 * Space on each side of a page. It lies inside the page, not between pages, so that a page is
 * exactly as wide as the list's paging step.
 */
const MARGIN = 20;
/**
 * Height divided by width of the pictures. In a window 375 wide, the picture is 375 - 40 = 335
 * wide and 252 high.
 */
const RATIO = 252 / 335;
/**
 * A page counts as seen once half of it has been visible for 10 ms. The object stays outside the
 * component because FlatList doesn't accept a viewabilityConfig that changes between renders.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 50, minimumViewTime: 10 };

const styles = StyleSheet.create({ list: { flexGrow: 0 } });

function GuidelinePage({ image, title, subtitle, tip }: Step) {
  const { isDark } = useColors();
  const windowWidth = useWindowFrame().width;
  const width = windowWidth - 2 * MARGIN;
  // Rounding to whole device pixels avoids a blurred edge. In a window 390 wide, 350 * 252 / 335
  // is about 263.28, which becomes 263.33 at three pixels per point.
  const height = PixelRatio.roundToNearestPixel(width * RATIO);
  return (
    <VStack width={windowWidth} ph={MARGIN} gap={20}>
      <Image uri={isDark ? image.dark : image.light} width={width} height={height} borderRadius={12} />
      <VStack alignItems="center" gap={8} minHeight={96}>
        <Typo size="xl" weight="bold" textAlign="center">
          {title}
        </Typo>
        <Typo leading="paragraph" textAlign="center">
          {subtitle}
        </Typo>
        {tip ? (
          <Typo size="sm" fontColor="lineGray2" textAlign="center">
            {tip}
          </Typo>
        ) : null}
      </VStack>
    </VStack>
  );
}

/** Introduction to parties, in four pages. */
function PartyChatGuidelineBottomSheetContent({ onPressHide }: GuidelineProps) {
  const { width } = useWindowFrame();
  const [current, setCurrent] = useState(0);
  const list = useRef<FlatList<Step>>(null);
  // FlatList refuses a new onViewableItemsChanged after mounting, hence the stable callback. When
  // no page is visible enough, the list of items is empty and current keeps its value.
  const onView = useStableCallback(({ viewableItems }: { viewableItems: ViewToken<Step>[] }) =>
    setCurrent(viewableItems[0]?.index ?? current),
  );
  // Steps beyond either end are dropped: from page 0, a step of -1 gives -1 and nothing scrolls.
  // current isn't set here, since the scroll itself reports the new page. scrollToIndex can reach
  // pages that aren't rendered yet because getItemLayout computes their place, such as 2 * 375 =
  // 750 for the third.
  useArrowKeys((step) => {
    const index = current + step;
    if (index >= 0 && index < GUIDELINE_INFO.length) list.current?.scrollToIndex({ index, animated: true });
  });
  return (
    <VStack gap={20} pt={24} pb={16}>
      <VStack ph={MARGIN}>
        <GuidelineHeader title="파티챗 사용법" onPressHide={onPressHide} />
      </VStack>
      <FlatList
        ref={list}
        tabIndex={-1}
        horizontal
        pagingEnabled
        data={GUIDELINE_INFO}
        keyExtractor={({ title }) => title}
        renderItem={({ item }) => <GuidelinePage {...item} />}
        getItemLayout={(_steps, index) => ({ length: width, offset: width * index, index })}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={VIEWABILITY}
        onViewableItemsChanged={onView}
        style={styles.list}
      />
      <HStack
        justifyContent="center"
        gap={8}
        accessible
        accessibilityLabel={`${GUIDELINE_INFO.length}쪽 중 ${current + 1}쪽`}
      >
        {GUIDELINE_INFO.map(({ title }, index) => (
          <VStack
            key={title}
            width={8}
            height={8}
            borderRadius={4}
            bgColor={index === current ? "brand" : "lineGray4"}
          />
        ))}
      </HStack>
      <VStack ph={MARGIN}>
        <Button fullWidth variant="secondary" label="건너뛰기" onPress={onPressHide} />
      </VStack>
    </VStack>
  );
}

/** Shows the introduction once, when the user first creates or joins a party. */
export const useCheckPartyChatGuideline = () =>
  useGuidelineSheet({
    type: "PARTY_CHAT_GUIDE",
    label: "파티챗 사용법",
    Content: PartyChatGuidelineBottomSheetContent,
  });
