/*
 * Shows the user's image generation jobs as tiles in the library grid, one tile per job. The
 * infinite query supplies job summaries, the grid lays them out, and each tile picks a failure
 * icon, a shimmer or the thumbnail from the job's status. A job listed as running is polled by its
 * own tile, so it can turn into its finished picture without the list being fetched again. A press
 * hands over that refreshed summary rather than the listed one.
 */
import ImageOff from "lucide-react-native/icons/image-off";
import Images from "lucide-react-native/icons/images";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import {
  useGetImageGenerationResult,
  useImageGenerationPolling,
  useInfiniteMyImageGenerations,
} from "@/features/imageGeneration/queries";
import type { ImageGenerationResult, ImageGenerationSummary } from "@/features/imageGeneration/records";
import { getScaledImageUrl } from "@/services/links/imageUrls";
import { ImageLibraryGrid, useCellSize } from "./ImageLibraryGrid";

const badgeStyles = StyleSheet.create({
  badge: { position: "absolute", right: 8, bottom: 8, borderRadius: 6, overflow: "hidden" },
});

/** Number of images in the job. */
function CountBadge({ count }: { count: number }) {
  const { colors } = useColors();
  return (
    <HStack
      alignItems="center"
      gap={4}
      pv={6}
      ph={8}
      style={[badgeStyles.badge, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}
    >
      <ThemedIcon color="whiteAllMode" width={12}>
        <Images />
      </ThemedIcon>
      <Typo size="sm" leading="none" weight="medium" fontColor="whiteAllMode">
        {count}
      </Typo>
    </HStack>
  );
}

/**
 * Reduces a full result to the shape the list holds, so that a tile can treat both alike. The
 * thumbnail is the first image that has a URL and isn't deleted: if the first of four is deleted,
 * the second one's URL is taken. If none qualifies it is an empty string, which the tile tests
 * before scaling.
 */
const toSummary = ({ images, ...job }: ImageGenerationResult): ImageGenerationSummary => ({
  createdAt: job.createdAt,
  generationId: job.generationId,
  imageCount: job.imageCount,
  isLiked: job.isLiked,
  status: job.status,
  updatedAt: job.updatedAt,
  thumbnailImageUrl: images.find(({ imageUrl, deletedAt }) => imageUrl && !deletedAt)?.imageUrl ?? "",
});

/** Polls a running job, then returns it with its image. */
function useFinishedImage(initialImage: ImageGenerationSummary, screenName: string) {
  const { generationId } = initialImage;
  const wasRunning = initialImage.status === "running";
  // Depends on the listed status, so a job that had already ended when it was listed isn't polled.
  const { status } = useImageGenerationPolling({ generationId, enabled: wasRunning, screenName });
  // An undefined status means that polling has reported nothing yet. It must not count as an end,
  // or the result would be requested while the job may still be running.
  const hasEnded = status !== undefined && status !== "running";
  const { data: result } = useGetImageGenerationResult({ generationId, enabled: wasRunning && hasEnded });
  // The listed summary stays until the fetched result itself says that the job has ended, so a
  // result that still reads "running" changes nothing. For a job that wasn't listed as running,
  // the list's own data is kept.
  return wasRunning && result && result.status !== "running" ? toSummary(result) : initialImage;
}

type ImageGenerationLibraryItemProps = {
  initialImage: ImageGenerationSummary;
  onPressItem: (image: ImageGenerationSummary) => void;
  screenName: string;
};

const RADIUS = 12;

const itemStyles = StyleSheet.create({
  shown: { borderRadius: RADIUS },
  failed: { borderRadius: RADIUS, alignItems: "center", justifyContent: "center" },
});

function ImageGenerationLibraryItem({
  initialImage,
  onPressItem,
  screenName,
}: ImageGenerationLibraryItemProps) {
  const { colors } = useColors();
  const side = useCellSize();
  // From here on the tile uses this summary instead of `initialImage`, whose status stays
  // "running" after the job has ended.
  const image = useFinishedImage(initialImage, screenName);
  const { status, imageCount, thumbnailImageUrl } = image;
  const box = { width: side, height: side };

  // A failed job is a plain view, so it can't be pressed and carries no count. The return has to
  // stay below the hooks: a mounted tile can go from running to failed, and React needs the same
  // hooks on each render.
  if (status === "failed")
    return (
      <View
        role="img"
        aria-label="만들지 못한 이미지"
        style={[itemStyles.failed, box, { backgroundColor: colors.accent }]}
      >
        <ThemedIcon color="lineGray2" width={24}>
          <ImageOff />
        </ThemedIcon>
      </View>
    );
  // Running jobs can be pressed too, so `onPressItem` has to cope with a summary that has no
  // finished picture. An empty thumbnail URL is passed on as it is, without going through
  // `getScaledImageUrl`.
  return (
    <Pressable
      role="button"
      aria-label={status === "running" ? "만들고 있는 이미지" : `이미지 ${imageCount}장`}
      onPress={() => onPressItem(image)}
      style={[itemStyles.shown, box, { backgroundColor: colors.accent }]}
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

type ImageGenerationLibraryListProps = {
  onPressItem: (image: ImageGenerationSummary) => void;
  onPressCreate: () => void;
  screenName: string;
};

export function ImageGenerationLibraryList({
  onPressItem,
  onPressCreate,
  screenName,
}: ImageGenerationLibraryListProps) {
  // The query result goes to the grid whole; the grid handles loading, failure and further pages.
  const list = useInfiniteMyImageGenerations();
  return (
    <ImageLibraryGrid
      type="library"
      list={list}
      getKey={({ generationId }) => generationId}
      onPressCreate={onPressCreate}
      renderItem={(image) => (
        <ImageGenerationLibraryItem initialImage={image} onPressItem={onPressItem} screenName={screenName} />
      )}
    />
  );
}
