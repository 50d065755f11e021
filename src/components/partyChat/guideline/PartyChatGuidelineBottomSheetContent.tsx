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
import { GUIDELINE_INFO } from "./GUIDELINE_INFO";
import { GuidelineHeader } from "./GuidelineHeader";
import type { GuidelineProps } from "./useGuidelineSheet";

type Step = (typeof GUIDELINE_INFO)[number];

const MARGIN = 20;
const RATIO = 252 / 335;
const VIEWABILITY = { itemVisiblePercentThreshold: 50, minimumViewTime: 10 };

const styles = StyleSheet.create({ list: { flexGrow: 0 } });

function GuidelinePage({ image, title, subtitle, tip }: Step) {
  const { isDark } = useColors();
  const windowWidth = useWindowFrame().width;
  const width = windowWidth - 2 * MARGIN;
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

/** What a party is, in four pictures. */
export function PartyChatGuidelineBottomSheetContent({ onPressHide }: GuidelineProps) {
  const { width } = useWindowFrame();
  const [current, setCurrent] = useState(0);
  const list = useRef<FlatList<Step>>(null);
  const onView = useStableCallback(({ viewableItems }: { viewableItems: ViewToken<Step>[] }) =>
    setCurrent(viewableItems[0]?.index ?? current),
  );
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
