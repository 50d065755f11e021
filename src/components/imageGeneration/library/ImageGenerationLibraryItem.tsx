/*
 * Draws one generation job as a square tile and keeps it current while the job runs. The hook
 * returns either the listed summary or the finished one, and the status of that summary selects
 * the failure icon, the shimmer or the thumbnail. A press reports the same summary that is drawn.
 */
import ImageOff from "lucide-react-native/icons/image-off";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import type { ImageGenerationSummary } from "@/features/imageGeneration/records";
import { getScaledImageUrl } from "@/services/links/getBlurImageUrl";
import { CountBadge } from "./CountBadge";
import { useCellSide } from "./useCellSide";
import { useFinishedImage } from "./useFinishedImage";

type Props = {
  /**
   * The job as the list delivered it. It is only a starting point, since the tile may replace it
   * with a finished summary.
   */
  initialImage: ImageGenerationSummary;
  onPressItem: (image: ImageGenerationSummary) => void;
  screenName: string;
};

const RADIUS = 12;

const styles = StyleSheet.create({
  shown: { borderRadius: RADIUS },
  failed: { borderRadius: RADIUS, alignItems: "center", justifyContent: "center" },
});

export function ImageGenerationLibraryItem({ initialImage, onPressItem, screenName }: Props) {
  const { colors } = useColors();
  const side = useCellSide();
  // Reading `initialImage` below this line would leave an ended job shimmering.
  const image = useFinishedImage(initialImage, screenName);
  const { status, imageCount, thumbnailImageUrl } = image;
  // Shared by the failed view, the shimmer and the image, so the tile keeps its size when the
  // status changes.
  const box = { width: side, height: side };

  // Placed after the hooks, because a tile can fail while it is mounted and the hook order must
  // not change. The view isn't pressable, so failed jobs never reach `onPressItem`.
  if (status === "failed")
    return (
      <View
        role="img"
        aria-label="만들지 못한 이미지"
        style={[styles.failed, box, { backgroundColor: colors.accent }]}
      >
        <ThemedIcon color="lineGray2" width={24}>
          <ImageOff />
        </ThemedIcon>
      </View>
    );
  // A running job is pressable as well and shows its count before the picture exists. An ended job
  // without a usable image has an empty URL, which skips the scaling.
  return (
    <Pressable
      role="button"
      aria-label={status === "running" ? "만들고 있는 이미지" : `이미지 ${imageCount}장`}
      onPress={() => onPressItem(image)}
      style={[styles.shown, box, { backgroundColor: colors.accent }]}
    >
      {status === "running" ? (
        <ShimmerSkeleton {...box} borderRadius={RADIUS} />
      ) : (
        <Image
          {...box}
          uri={thumbnailImageUrl && getScaledImageUrl(thumbnailImageUrl, side)}
          borderRadius={RADIUS}
          borderWidth={1}
        />
      )}
      <CountBadge count={imageCount} />
    </Pressable>
  );
}
