/*
 * Shows hero banners in a looping carousel with a counter in the corner. The carousel reports
 * index changes, which both log an impression and move the counter; presses go to the handler from
 * useHeroBannerSection. Auto-play depends on four conditions gathered here: the section is
 * visible, the screen is focused, the app is active and no layer other than a toast is open. The
 * section can also report its position to the parent, which is then able to work out isVisible.
 */
import { focusManager } from "@tanstack/react-query";
import { useState, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { Image } from "@/components/common/images/Image";
import { LAYER_BAND, useLayersStore } from "@/components/common/layers/layersStore";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { MAX_MOBILE_SCREEN_WIDTH } from "@/components/common/layouts/measures";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import type { HeroBanner, HeroBannerType } from "@/features/home/records";
import { getBlurImageUrlFromString } from "@/services/links/imageUrls";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { ReanimatedInfiniteCarousel } from "./ReanimatedInfiniteCarousel";
import { type HeroBannerContext, useHeroBannerSection } from "./useHeroBannerSection";

/**
 * Keyed by the banner type, so the compiler demands an entry when a new type is added.
 */
const HERO_BANNER_TAG_INFO: Record<HeroBannerType, { color: ColorToken; label: string }> = {
  CharacterRecommend: { color: "brand", label: "스토리 추천" },
  SingleCharacterRecommend: { color: "brand", label: "캐릭터 추천" },
  Tavio: { color: "blackAllMode", label: "타비오" },
  Event: { color: "pink", label: "이벤트" },
  Notice: { color: "blue", label: "공지" },
  Collaboration: { color: "violet", label: "콜라보" },
  Update: { color: "green", label: "업데이트" },
};

/**
 * Kept outside StyleSheet.create so that the styles below can spread it.
 */
const fill = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 } as const;
/**
 * The overlay carries its own opacity in a separate view. On the parent, the same opacity would
 * fade the portrait and the words too.
 */
const itemStyles = StyleSheet.create({
  square: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
  fill,
  overlay: { ...fill, backgroundColor: "#000000", opacity: 0.6 },
  panel: { position: "absolute", left: 0, right: 0, bottom: -2 },
  // Keeps the title readable on bright images.
  title: { textShadowColor: "#00000099", textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 6 },
  texts: { ...fill, bottom: 22, alignItems: "center", justifyContent: "flex-end", gap: 10 },
});

/**
 * The index is not displayed; it goes back through onPress so that the handler knows the banner's
 * position.
 */
type HeroBannerItemProps = {
  item: HeroBanner;
  index: number;
  bannerLength: number;
  onPress: (item: HeroBanner, index: number) => void;
};

/** Shows `portraitImageUrl` over a blurred background, or `imageUrl` alone. */
function HeroBannerItem({ item, index, bannerLength, onPress }: HeroBannerItemProps) {
  const { portraitImageUrl, imageUrl, tags } = item;
  // Computed just for banners with a portrait. A missing or empty imageUrl makes the portrait its
  // own background.
  const backdrop = portraitImageUrl && getBlurImageUrlFromString(imageUrl || portraitImageUrl);
  // May be undefined at runtime if the data holds a type unknown to this table, hence the check
  // before the badge.
  const kind = HERO_BANNER_TAG_INFO[item.type];
  // A margin of 20 at top and bottom, with the width at a ratio of 2 to 3: a banner 390 long holds
  // a portrait 350 high and about 233 wide.
  const portraitHeight = bannerLength - 40;
  return (
    <Pressable
      role="link"
      accessibilityLabel={item.title}
      onPress={() => onPress(item, index)}
      style={[itemStyles.square, { width: bannerLength, height: bannerLength }]}
    >
      {backdrop ? (
        <View style={itemStyles.fill}>
          <Image uri={backdrop} width={bannerLength} height={bannerLength} />
        </View>
      ) : null}
      <View style={itemStyles.overlay} />
      {portraitImageUrl ? (
        <Image
          uri={portraitImageUrl}
          width={(portraitHeight * 2) / 3}
          height={portraitHeight}
          borderRadius={8}
        />
      ) : (
        <View style={itemStyles.fill}>
          <Image uri={imageUrl} width={bannerLength} height={bannerLength} />
        </View>
      )}
      <View style={[itemStyles.panel, { height: bannerLength / 2 + 2 }]}>
        <LinearGradient colors={["#00000000", "#000000E6"]} style={itemStyles.fill} />
        <View style={itemStyles.texts}>
          {kind ? (
            <Badge size="small" label={kind.label} bgColor={kind.color} textColor="whiteAllMode" />
          ) : null}
          <Typo
            size="2xl"
            weight="semibold"
            fontColor="whiteAllMode"
            numberOfLines={2}
            textAlign="center"
            ph={20}
            style={itemStyles.title}
          >
            {item.title}
          </Typo>
          <Typo size="xs" fontColor="whiteAllMode" numberOfLines={2} textAlign="center" ph={20}>
            {item.description}
          </Typo>
          {tags?.length ? (
            <HStack gap={7}>
              {tags.map((tag) => (
                <Typo key={tag} size="2xs" fontColor="whiteAllMode">
                  {tag}
                </Typo>
              ))}
            </HStack>
          ) : null}
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The tint is a layer of its own behind the numbers, so its opacity does not fade them. Hidden
 * overflow makes that layer follow the rounded corners of the counter.
 */
const styles = StyleSheet.create({
  counter: { position: "absolute", top: 20, borderRadius: 99, overflow: "hidden" },
  overlay: { ...StyleSheet.absoluteFill, opacity: 0.6 },
});

/**
 * Whatever is not named in the component's parameters is collected as context and handed to
 * useHeroBannerSection.
 */
type Props = HeroBannerContext & {
  /**
   * The order is the order of display, and its positions are the indexes used for logging, presses
   * and the counter.
   */
  items: HeroBanner[];
  /** Auto-play runs only while visible. */
  isVisible: boolean;
  /**
   * Without an id no layout is reported, even if onSectionLayout is given.
   */
  sectionId?: string;
  /**
   * The top is measured from the parent view, not from the screen, so the receiver has to add any
   * offset of that parent.
   */
  onSectionLayout?: (sectionId: string, top: number, height: number) => void;
};

/** Rolling banners at the top of a home page. */
export function HeroBannerSection({ items, isVisible, sectionId, onSectionLayout, ...context }: Props) {
  // The width also serves as the height of the carousel and as bannerLength, which is what makes
  // the banners square.
  const { width } = useWindowFrame();
  const { colors } = useColors();
  const { logImpression, handlePressBanner } = useHeroBannerSection(context);
  // Zero-based, so the counter adds one: index 0 of 5 banners reads "1 / 5".
  const [current, setCurrent] = useState(0);
  const isFocused = useIsScreenFocused();
  // React Query's focus manager is the source for whether the app is active. isFocused is called
  // through an arrow to keep its receiver, and it returns a plain boolean, which gives the store
  // hook a snapshot it can compare between renders.
  const isAppActive = useSyncExternalStore(focusManager.subscribe, () => focusManager.isFocused());
  // Selects a boolean and not the layers themselves, so opening a second layer over a first leaves
  // the result unchanged. Toasts are exempt and let the banners keep rolling.
  const isCovered = useLayersStore(({ layers }) => layers.some(({ band }) => band !== LAYER_BAND.toast));
  // Has to stay below the hooks, whose number may not change between renders. An empty section
  // takes no space and reports no layout.
  if (!items.length) return null;
  // The top margin is dropped only when isHomeSection is explicitly false; left undefined, it
  // counts as a home section and gets 12.
  return (
    <View
      style={{ backgroundColor: colors.accent, marginTop: context.isHomeSection === false ? 0 : 12 }}
      onLayout={({ nativeEvent: { layout } }) => {
        // Runs on each layout change, so the parent also learns of a new position after a resize.
        if (sectionId) onSectionLayout?.(sectionId, layout.y, layout.height);
      }}
    >
      <ReanimatedInfiniteCarousel
        data={items}
        width={width}
        height={width}
        autoPlay={isVisible && isFocused && isAppActive && !isCovered}
        onIndexChange={(index) => {
          // The index comes from the carousel and may have no banner if the list has become
          // shorter, so the lookup is checked before logging.
          const banner = items[index];
          // Called for each index the carousel reports; repeats are not filtered here, so a banner
          // that comes round again is passed on again.
          if (banner) logImpression(banner, index);
          // Set even when no banner was found, which keeps the counter in step with the carousel.
          setCurrent(index);
        }}
        renderItem={(item, index) => (
          <HeroBannerItem item={item} index={index} bannerLength={width} onPress={handlePressBanner} />
        )}
      />
      <View style={[styles.counter, { right: width > MAX_MOBILE_SCREEN_WIDTH ? 40 : 20 }]}>
        <View style={[styles.overlay, { backgroundColor: colors.dimmed50 }]} />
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
