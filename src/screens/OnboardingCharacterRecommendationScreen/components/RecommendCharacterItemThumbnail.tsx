/*
 * Stacks a work's picture over a blurred, darkened backdrop, using sizes that the caller has
 * worked out. The layers rely on render order: blur first, then the veil, then the sharp picture,
 * which the veil would otherwise darken too.
 */
import { StyleSheet, View } from "react-native";
import { Image } from "@/components/common/images/Image";
import type { ImageSet } from "@/lib/ImageSet";
import { getBlurImageUrl } from "@/services/links/getBlurImageUrl";
import { getProfileImageUrl } from "@/services/links/getProfileImageUrl";

type Props = {
  profileImage?: ImageSet;
  portraitImage?: ImageSet;
  containerWidth: number;
  containerHeight: number;
  backgroundBlurImageHeight: number;
  innerImageWidth: number;
  innerImageHeight: number;
};

/**
 * Absolute layers take no room in the layout, so the inner picture's 24 margin counts from the top
 * of the frame.
 */
const fill = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 } as const;
const styles = StyleSheet.create({
  frame: { alignItems: "center", overflow: "hidden" },
  fill,
  veil: { ...fill, backgroundColor: "#000000", opacity: 0.6 },
  inner: { marginTop: 24, borderRadius: 8, overflow: "hidden", justifyContent: "center" },
});

/** A work's picture over a blurred copy of itself. */
export function RecommendCharacterItemThumbnail({
  profileImage,
  portraitImage,
  containerWidth,
  containerHeight,
  backgroundBlurImageHeight,
  innerImageWidth,
  innerImageHeight,
}: Props) {
  // The blur comes from the profile image in both layouts. A portrait fills the inner frame by
  // itself; without one, the profile image is drawn as a square as wide as the frame, centred,
  // with the blur filling the strips above and below.
  const blurred = getBlurImageUrl(profileImage);
  return (
    <View style={[styles.frame, { width: containerWidth, height: containerHeight }]}>
      <View style={styles.fill}>
        <Image uri={blurred} width={containerWidth} height={backgroundBlurImageHeight} />
      </View>
      <View style={styles.veil} />
      <View style={[styles.inner, { width: innerImageWidth, height: innerImageHeight }]}>
        {portraitImage ? (
          <Image
            uri={getProfileImageUrl({ profileImage: portraitImage })}
            width={innerImageWidth}
            height={innerImageHeight}
          />
        ) : (
          <>
            <View style={styles.fill}>
              <Image uri={blurred} width={innerImageWidth} height={innerImageHeight} />
            </View>
            <Image
              uri={getProfileImageUrl({ profileImage })}
              width={innerImageWidth}
              height={innerImageWidth}
            />
          </>
        )}
      </View>
    </View>
  );
}
