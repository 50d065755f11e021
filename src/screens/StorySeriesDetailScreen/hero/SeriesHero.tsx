/*
 * Draws the top of the series screen, with the cover and summary laid over the header image, and a
 * skeleton of it for the loading time. The size follows from the window width, and the layers are
 * painted in order: image, two dark gradients, content, edit button. It holds no data of its own;
 * presses go out through optional callbacks, and `isOwner` decides between the subscribe button
 * and the image menu.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { CommonImage } from "@/components/common/images/CommonImage";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import {
  MAX_MOBILE_SCREEN_WIDTH,
  SCREEN_PADDING_HORIZONTAL as PADDING,
  SCREEN_PADDING_HORIZONTAL,
} from "@/components/common/layouts/measures";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import type { StorySeries } from "@/features/series/records";
import { CachedImage } from "@/platform/CachedImage";
import { HeaderImageEditButton, HeaderImagePickerPopover } from "./HeaderImagePickerPopover";
import { SeriesSummary } from "./SeriesSummary";

type Props = {
  detail: StorySeries;
  nickname?: string;
  isOwner?: boolean;
  /**
   * The image menu appears for an owner only if both this and `onApplyDefaultHeaderImage` are
   * given.
   */
  onPickHeaderImage?: () => void;
  onApplyDefaultHeaderImage?: () => void;
  /** Called when the header image menu opens. */
  onPressImageButton?: () => void;
  /**
   * Ignored for the owner, who gets no subscribe button.
   */
  onPressSubscribe?: () => void;
};

const WIDE_WINDOW = 700;
const WIDE_HEIGHT = 300;
/**
 * Shared by the frame, the thumbnail and the badge, so that they keep the same size.
 */
const SERIES_HERO_COVER = { width: 96, height: 144, borderRadius: 12 };
/**
 * Transparent black, so that the gradients fade from dark to nothing without a tint of another
 * colour.
 */
const CLEAR = "rgba(0, 0, 0, 0)";

/**
 * `content` is pinned to the bottom, so a longer summary grows upwards over the image, and `hero`
 * clips whatever would stick out.
 */
const styles = StyleSheet.create({
  hero: { overflow: "hidden" },
  content: {
    position: "absolute",
    left: SCREEN_PADDING_HORIZONTAL,
    right: SCREEN_PADDING_HORIZONTAL,
    bottom: 16,
    flexDirection: "row",
    alignItems: "flex-end",
    gap: 16,
  },
  cover: { ...SERIES_HERO_COVER, borderWidth: 1, overflow: "hidden" },
  edit: { position: "absolute", top: 12, right: 12 },
});

/**
 * Fills the hero behind the gradients. Without a URL it is a plain muted area; a custom image goes
 * through `CommonImage` with its target size, and an image of another type is loaded from its URL
 * as it is and cropped to cover.
 */
function Header({ detail, width, height }: Pick<Props, "detail"> & { width: number; height: number }) {
  const { colors } = useColors();
  const { headerImageType, headerImageUrl } = detail;
  if (!headerImageUrl) return <View style={[layout.absoluteFill, { backgroundColor: colors.muted }]} />;
  if (headerImageType === "custom") return <CommonImage uri={headerImageUrl} width={width} height={height} />;
  return <CachedImage uri={headerImageUrl} resizeMode="cover" style={{ width, height }} />;
}

/** Header image, cover and summary of a series. */
export function SeriesHero({ detail, nickname, isOwner = false, onPressSubscribe, ...image }: Props) {
  const { colors } = useColors();
  const { width } = useWindowFrame();
  // Narrow windows keep 16:9, so a width of 390 gives 219.375, rounded to 219. From 700 on the
  // height is fixed at 300, since 16:9 would already take 394 there and keep growing.
  const height = width >= WIDE_WINDOW ? WIDE_HEIGHT : Math.round((width * 9) / 16);
  // `image` collects the props left over by the destructuring above, which are the three callbacks
  // of the image menu.
  const { onPickHeaderImage, onApplyDefaultHeaderImage, onPressImageButton } = image;
  return (
    <View style={[styles.hero, { width, height, backgroundColor: colors.muted }]}>
      <Header detail={detail} width={width} height={height} />
      <LinearGradient
        colors={["rgba(0, 0, 0, 0.65)", CLEAR]}
        locations={[0, 0.35]}
        style={layout.absoluteFill}
      />
      <LinearGradient colors={[CLEAR, "rgba(0, 0, 0, 0.75)"]} style={layout.absoluteFill} />
      <View style={styles.content}>
        <View style={[styles.cover, { backgroundColor: colors.muted, borderColor: colors.border }]}>
          <PortraitThumbnail
            {...SERIES_HERO_COVER}
            portraitImage={detail.portraitImage ?? undefined}
            profileImage={detail.profileImage ?? undefined}
            useGif
          />
          {detail.original.isOriginal && (
            <TavioOriginalBadge
              imageWidth={SERIES_HERO_COVER.width}
              positionOffset={-2}
              borderRadius={12}
              forceSmall
            />
          )}
        </View>
        <SeriesSummary
          detail={detail}
          nickname={nickname}
          onPressSubscribe={isOwner ? undefined : onPressSubscribe}
        />
      </View>
      {isOwner && onPickHeaderImage && onApplyDefaultHeaderImage && (
        <View style={styles.edit}>
          <HeaderImagePickerPopover
            onPickImage={onPickHeaderImage}
            onApplyDefault={onApplyDefaultHeaderImage}
            onOpen={onPressImageButton}
          >
            <HeaderImageEditButton />
          </HeaderImagePickerPopover>
        </View>
      )}
    </View>
  );
}

const SKELETON_COVER = { width: 96, height: 144 };
const LINES = [
  { share: 1, height: 20 },
  { share: 0.6, height: 16 },
  { share: 0.8, height: 14 },
];

/**
 * The negative margin pulls the row 100 up over the image placeholder; after the padding of 16,
 * the cover starts 84 above the lower edge of the image.
 */
const skeletonStyles = StyleSheet.create({
  top: {
    flexDirection: "row",
    alignItems: "flex-end",
    gap: 16,
    marginTop: -100,
    paddingTop: 16,
    paddingHorizontal: PADDING,
  },
  texts: { gap: 8, paddingBottom: 8 },
  description: { gap: 12, paddingTop: 32, paddingHorizontal: PADDING },
});

export function SeriesHeroSkeleton() {
  // Capped at the mobile width, so that the 16:9 placeholder doesn't become huge on wide windows.
  const width = Math.min(useWindowFrame().width, MAX_MOBILE_SCREEN_WIDTH);
  // Leaves out the side paddings and 112 for the cover, which is 96 wide, plus the gap of 16.
  const column = width - 2 * PADDING - 112;
  const line = width - 2 * PADDING;
  return (
    <View aria-busy aria-label="불러오는 중">
      <ShimmerSkeleton width={width} height={Math.round((width * 9) / 16)} borderRadius={0} />
      <View style={skeletonStyles.top}>
        <ShimmerSkeleton {...SKELETON_COVER} />
        <View style={skeletonStyles.texts}>
          {LINES.map(({ share, height }) => (
            <ShimmerSkeleton key={height} width={column * share} height={height} borderRadius={4} />
          ))}
        </View>
      </View>
      <View style={skeletonStyles.description}>
        {[1, 1, 0.6].map((share, index) => (
          <ShimmerSkeleton key={`${index + 1}`} width={line * share} height={14} borderRadius={4} />
        ))}
      </View>
    </View>
  );
}
