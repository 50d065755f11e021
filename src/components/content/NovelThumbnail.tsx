/*
 * Draws a cover in the centre of a frame, over a blurred, tinted copy of the same picture that
 * fades out at the bottom. One picture is chosen first, and the blurred copy and the enlarged view
 * both use it; without any picture a default image stands alone. Pressing the cover, where
 * allowed, sets the one piece of state, which opens the overlay, and closing the overlay clears
 * it.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { CommonImage } from "@/components/common/images/CommonImage";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { layout } from "@/components/common/layouts/layout";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import type { ImageSet } from "@/lib/ImageSet";
import type { EventProperties } from "@/services/analytics/Analytics";
import { DEFAULT_CHARACTER_IMAGE_URL } from "@/services/links/images";
import { getBlurImageUrl, getProfileImageUrl } from "@/services/links/imageUrls";
import { FanficSeriesThumbnailBadge } from "./CoverBadges";
import { ImageOverlay } from "./ImageOverlay";

type Props = {
  profileImage?: ImageSet | null;
  /**
   * Preferred over profileImage when both are set, and its presence also makes the enlarged view
   * 2:3 instead of square.
   */
  portraitImage?: ImageSet | null;
  width: number;
  /** Height of the frame. Square by default. */
  height?: number;
  /** Size of the cover in the centre. */
  portraitSize?: { width: number; height: number };
  isTavioOriginal?: boolean;
  /**
   * When off, the cover is disabled and carries no button role or label, so the overlay can't be
   * opened.
   */
  isImageOverlayEnabled?: boolean;
  originalBadgeClickEventParams?: EventProperties;
  /**
   * The blurred copy and the cover get this key with different endings, so the two images don't
   * share one; without it both stay without a key.
   */
  recyclingKey?: string;
  /** Shows the fan fiction badge if set. */
  fanficSeriesSection?: unknown;
};

const RADIUS = 8;
/**
 * Each fade starts from its end colour at zero opacity, for example 26, 25, 24 and #1A1918, so
 * only the opacity changes along the way and no foreign tone shows.
 */
const OVERLAY_COLORS = {
  dark: { tint: "#00000080", fade: ["rgba(26, 25, 24, 0)", "#1A1918"] },
  light: { tint: "#FFFFFF66", fade: ["rgba(255, 255, 255, 0)", "#FFFFFF"] },
};

/**
 * The fade reaches 1 below the frame, which clips it, so no line of the picture is left at the
 * bottom edge.
 */
const styles = StyleSheet.create({
  frame: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
  fade: { position: "absolute", left: 0, right: 0, bottom: -1, height: 100 },
  cover: { borderRadius: RADIUS, overflow: "hidden" },
});

/** Cover of a work in front of its blurred copy. */
export function NovelThumbnail({
  profileImage,
  portraitImage,
  width,
  height = width,
  portraitSize,
  isTavioOriginal = false,
  isImageOverlayEnabled = false,
  originalBadgeClickEventParams,
  recyclingKey,
  fanficSeriesSection,
}: Props) {
  const { isDark } = useColors();
  // Must stay above the early return for a missing picture, since React needs the same hooks on
  // each render.
  const [isLarge, setIsLarge] = useState(false);
  // Derived from the width, even if another height is given. A width of 200 leaves a cover 152
  // high.
  const coverHeight = portraitSize?.height ?? width - 48;
  // Without a given size the cover is 2:3, so a height of 152 gives a width of about 101.3. The
  // original badge then takes 42 percent of that, about 42.6.
  const cover = { width: portraitSize?.width ?? (coverHeight * 2) / 3, height: coverHeight };
  const frame = [styles.frame, { width, height }];
  const overlay = OVERLAY_COLORS[isDark ? "dark" : "light"];
  const picture = portraitImage ?? profileImage;

  // The fallback has no blurred copy, badges or overlay, but keeps the frame and cover size, so
  // the layout doesn't shift between works.
  if (!picture) {
    return (
      <View style={frame}>
        <CommonImage
          uri={DEFAULT_CHARACTER_IMAGE_URL}
          {...cover}
          borderRadius={RADIUS}
          resizeMode="cover"
          recyclingKey={recyclingKey}
          noAnimation
        />
      </View>
    );
  }
  // The order is the stacking: blurred copy, tint, fade, then the cover on top. Moving the cover
  // up would put the tint and the fade over it.
  return (
    <View style={frame}>
      <CommonImage
        uri={getBlurImageUrl(picture)}
        width={width}
        height={height}
        resizeMode="cover"
        recyclingKey={recyclingKey && `${recyclingKey}-blur`}
        noAnimation
        style={layout.absoluteTopLeft}
      />
      <View style={[layout.absoluteFill, { backgroundColor: overlay.tint }]} />
      <LinearGradient colors={overlay.fade} style={styles.fade} />
      <Pressable
        disabled={!isImageOverlayEnabled}
        {...(isImageOverlayEnabled && { role: "button", "aria-label": "표지 크게 보기" })}
        onPress={() => setIsLarge(true)}
        style={[styles.cover, cover]}
      >
        <PortraitThumbnail
          profileImage={profileImage ?? undefined}
          portraitImage={portraitImage ?? undefined}
          // Covers the card's border.
          width={cover.width + 1}
          height={cover.height + 1}
          borderRadius={RADIUS}
          useGif
          recyclingKey={recyclingKey && `${recyclingKey}-portrait`}
        />
        {isTavioOriginal && (
          <TavioOriginalBadge
            imageWidth={cover.width}
            forceBadgeWidth={cover.width * 0.42}
            borderRadius={RADIUS}
            enableTavioOfficialProfileLink
            originalBadgeClickEventParams={originalBadgeClickEventParams}
          />
        )}
        {fanficSeriesSection ? <FanficSeriesThumbnailBadge size="hero" /> : null}
      </Pressable>
      <ImageOverlay
        visible={isLarge}
        imageUri={getProfileImageUrl({ profileImage: picture })}
        isPortrait={Boolean(portraitImage)}
        onClose={() => setIsLarge(false)}
      />
    </View>
  );
}
