/*
 * Chooses what a card of a given size shows. A portrait comes first and is fitted in whole; a
 * profile image alone is drawn as a square over a blurred copy that fills the card; with neither,
 * the default image is used.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { layout } from "@/components/common/layouts/layout";
import type { ImageSet } from "@/lib/ImageSet";
import { DEFAULT_CHARACTER_IMAGE_URL } from "@/services/links/images";
import { getBlurImageUrl, getProfileImageUrl } from "@/services/links/imageUrls";
import { CommonImage } from "./CommonImage";

export type PortraitThumbnailProps = {
  profileImage?: ImageSet;
  portraitImage?: ImageSet;
  width: number;
  height: number;
  borderRadius?: number;
  useGif?: boolean;
  recyclingKey?: string;
  /**
   * Goes to the main image only; the blurred copy gets none.
   */
  skeletonStyle?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  // Covers the card's border of 1 point.
  overBorder: { position: "absolute", top: -1, left: -1 },
  centre: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
});

/** The cover of a story or character card. A profile image is shown over its own blurred copy. */
export function PortraitThumbnail({
  profileImage,
  portraitImage,
  width,
  height,
  borderRadius = 12,
  useGif = false,
  recyclingKey,
  skeletonStyle,
}: PortraitThumbnailProps) {
  const box = { width, height, noAnimation: true };
  // A missing key stays missing, as a bare `-blur` would be the same for unrelated cells. The key
  // `7` gives `7-blur` for the blurred copy, apart from the `7` of the sharp image.
  const withSuffix = (suffix: string) => recyclingKey && `${recyclingKey}${suffix}`;

  if (portraitImage || !profileImage) {
    return (
      <CommonImage
        {...box}
        uri={
          portraitImage
            ? getProfileImageUrl({ profileImage: portraitImage, useGif })
            : DEFAULT_CHARACTER_IMAGE_URL
        }
        resizeMode={portraitImage ? "contain" : "cover"}
        recyclingKey={portraitImage ? recyclingKey : withSuffix("-placeholder")}
        borderRadius={borderRadius}
        skeletonStyle={skeletonStyle}
        style={styles.overBorder}
      />
    );
  }
  // Later siblings are painted on top, so the blurred copy has to come first. `height={width}`
  // follows the spread of `box` and overrides its height: in a card of 96 × 144 the sharp image is
  // 96 × 96, with 24 points of blur above and below.
  return (
    <>
      <CommonImage
        {...box}
        uri={getBlurImageUrl(profileImage)}
        resizeMode="cover"
        recyclingKey={withSuffix("-blur")}
        style={layout.absoluteFill}
      />
      <View style={[layout.absoluteFill, styles.centre]}>
        <CommonImage
          {...box}
          uri={getProfileImageUrl({ profileImage, useGif })}
          height={width}
          resizeMode="cover"
          recyclingKey={recyclingKey}
          skeletonStyle={skeletonStyle}
        />
      </View>
    </>
  );
}
