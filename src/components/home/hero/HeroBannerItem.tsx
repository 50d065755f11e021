/*
 * Draws a hero banner as a pressable square built up in layers, where later siblings cover earlier
 * ones. With a portrait the order is blurred backdrop, dark veil, portrait, then the text panel.
 * Without one, the full-size picture covers the veil and the panel lies on top. Sizes derive from
 * bannerLength, and a press returns the item with its index.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import type { HeroBanner } from "@/features/home/records";
import { getBlurImageUrlFromString } from "@/services/links/getBlurImageUrl";
import { HERO_BANNER_TAG_INFO } from "./HERO_BANNER_TAG_INFO";

/**
 * A shared plain object, so that veil and texts can spread it and override single edges.
 */
const fill = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 } as const;
/**
 * The order of the spreads matters: texts sets bottom after fill, which replaces the 0. The square
 * clips whatever reaches past its edge, such as the panel's lowest 2 units.
 */
const styles = StyleSheet.create({
  square: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
  fill,
  veil: { ...fill, backgroundColor: "#000000", opacity: 0.6 },
  panel: { position: "absolute", left: 0, right: 0, bottom: -2 },
  // Pictures may be pale where the words begin.
  title: { textShadowColor: "#00000099", textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 6 },
  texts: { ...fill, bottom: 22, alignItems: "center", justifyContent: "flex-end", gap: 10 },
});

type Props = {
  item: HeroBanner;
  index: number;
  /**
   * Side of the square. For 400 the panel is 202 high and starts 2 below the edge, so its top lies
   * exactly at the middle, 200.
   */
  bannerLength: number;
  onPress: (item: HeroBanner, index: number) => void;
};

/** One banner: its picture, or a portrait over a blurred copy, under its words. */
export function HeroBannerItem({ item, index, bannerLength, onPress }: Props) {
  const { portraitImageUrl, imageUrl, tags } = item;
  // Stays falsy without a portrait, which leaves the backdrop out. The wide picture is preferred
  // as the source; because of ||, an empty imageUrl also falls back to the portrait.
  const backdrop = portraitImageUrl && getBlurImageUrlFromString(imageUrl || portraitImageUrl);
  // The type covers the known kinds, but the value comes with the data; a kind that is not in the
  // table gives undefined and the badge is left out.
  const kind = HERO_BANNER_TAG_INFO[item.type];
  // Leaves 20 above and below the centred portrait. Its width is two thirds of this: a banner of
  // 400 gives a portrait 360 high and 240 wide.
  const portraitHeight = bannerLength - 40;
  return (
    <Pressable
      role="link"
      accessibilityLabel={item.title}
      onPress={() => onPress(item, index)}
      style={[styles.square, { width: bannerLength, height: bannerLength }]}
    >
      {backdrop ? (
        <View style={styles.fill}>
          <Image uri={backdrop} width={bannerLength} height={bannerLength} />
        </View>
      ) : null}
      <View style={styles.veil} />
      {portraitImageUrl ? (
        <Image
          uri={portraitImageUrl}
          width={(portraitHeight * 2) / 3}
          height={portraitHeight}
          borderRadius={8}
        />
      ) : (
        <View style={styles.fill}>
          <Image uri={imageUrl} width={bannerLength} height={bannerLength} />
        </View>
      )}
      <View style={[styles.panel, { height: bannerLength / 2 + 2 }]}>
        <LinearGradient colors={["#00000000", "#000000E6"]} style={styles.fill} />
        <View style={styles.texts}>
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
            style={styles.title}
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
