import { focusManager } from "@tanstack/react-query";
import { useState, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { LAYER_BAND, useLayersStore } from "@/components/common/layers/layersStore";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import type { HeroBanner } from "@/features/home/records";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { HeroBannerItem } from "./HeroBannerItem";
import { ReanimatedInfiniteCarousel } from "./ReanimatedInfiniteCarousel";
import { type HeroBannerContext, useHeroBannerSection } from "./useHeroBannerSection";

const styles = StyleSheet.create({
  counter: { position: "absolute", top: 20, borderRadius: 99, overflow: "hidden" },
  veil: { ...StyleSheet.absoluteFill, opacity: 0.6 },
});

type Props = HeroBannerContext & {
  items: HeroBanner[];
  /** Rolls only while it is seen. */
  isVisible: boolean;
  sectionId?: string;
  onSectionLayout?: (sectionId: string, top: number, height: number) => void;
};

/** The large pictures at the top of a home page. */
export function HeroBannerSection({ items, isVisible, sectionId, onSectionLayout, ...context }: Props) {
  const { width } = useWindowFrame();
  const { colors } = useColors();
  const { noteSeen, handlePressBanner } = useHeroBannerSection(context);
  const [current, setCurrent] = useState(0);
  const isFocused = useIsScreenFocused();
  const isAppActive = useSyncExternalStore(focusManager.subscribe, () => focusManager.isFocused());
  const isCovered = useLayersStore(({ layers }) => layers.some(({ band }) => band !== LAYER_BAND.toast));
  if (!items.length) return null;
  return (
    <View
      style={{ backgroundColor: colors.accent, marginTop: context.isHomeSection === false ? 0 : 12 }}
      onLayout={({ nativeEvent: { layout } }) => {
        if (sectionId) onSectionLayout?.(sectionId, layout.y, layout.height);
      }}
    >
      <ReanimatedInfiniteCarousel
        data={items}
        width={width}
        height={width}
        autoPlay={isVisible && isFocused && isAppActive && !isCovered}
        onIndexChange={(index) => {
          const banner = items[index];
          if (banner) noteSeen(banner, index);
          setCurrent(index);
        }}
        renderItem={(item, index) => (
          <HeroBannerItem item={item} index={index} bannerLength={width} onPress={handlePressBanner} />
        )}
      />
      <View style={[styles.counter, { right: width > MAX_MOBILE_SCREEN_WIDTH ? 40 : 20 }]}>
        <View style={[styles.veil, { backgroundColor: colors.dimmed50 }]} />
        <HStack ph={8} pv={4}>
          <Typo size="xs" weight="bold" fontColor="whiteAllMode">
            {current + 1}
          </Typo>
          <Typo size="xs" weight="medium" fontColor="whiteAllMode">
            {` / ${items.length}`}
          </Typo>
        </HStack>
      </View>
    </View>
  );
}
