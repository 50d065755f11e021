/*
 * Turns the record of one job into what the user sees, and polls for news while the job runs. A
 * running job gives the skeleton and a failed one the error view; otherwise deleted images are
 * dropped and one of the rest is shown large above a row of thumbnails. The only state kept here
 * is the position of the chosen thumbnail, which is fitted to the list again on each render.
 * Likes, downloads and deletions go out through `actions` and come back as a changed record.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useResultAnnouncement } from "@/components/common/hooks/announcements";
import { CommonImage } from "@/components/common/images/CommonImage";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useImageGenerationPolling } from "@/features/imageGeneration/queries";
import type {
  GeneratedImage,
  ImageGenerationResult,
  ImageGenerationType,
} from "@/features/imageGeneration/records";
import { getScaledImageUrl } from "@/services/links/imageUrls";
import { ImageGenerationResultActionBar } from "./ImageGenerationResultActionBar";
import { ImageErrorView, ImageGenerationSkeleton } from "./ImagePlaceholders";
import { ImageReportButton } from "./ImageReportButton";
import type { ResultActions } from "./useResultActions";

const HORIZONTAL_PADDING = 40;
/**
 * Shares of the square's side, with the longer edge at 1. In a window 390 wide the side is 350, so
 * "16:9" gives 350 by 196.875 and "3:4" gives 262.5 by 350.
 */
const SIZE_BY_RATIO: Record<string, [width: number, height: number]> = {
  "2:3": [2 / 3, 1],
  "4:3": [1, 3 / 4],
  "3:4": [3 / 4, 1],
  "16:9": [1, 9 / 16],
  "9:16": [9 / 16, 1],
};

/** Fits an image of this ratio into the square frame. */
export function useImageSizeByRatio(ratio: string) {
  const imageFullWidth = useWindowFrame().width - HORIZONTAL_PADDING;
  // A ratio that is not in the table, such as "1:1", fills the whole square.
  const [width, height] = SIZE_BY_RATIO[ratio] ?? [1, 1];
  return { imageFullWidth, imageSize: { width: imageFullWidth * width, height: imageFullWidth * height } };
}

type ImageItemProps = {
  image: GeneratedImage;
  index: number;
  isSelected: boolean;
  onPressItem: (index: number) => void;
};

const THUMBNAIL_SIZE = 40;

/**
 * The frame is 2 larger than the picture, so the border of 1 on a selected item fits around the 40
 * by 40 image instead of covering its edge. Its radius of 9 is the picture's 8 plus that border. A
 * failed item has no picture, so its tile is 40 and the border lies inside it.
 */
const thumbnailStyles = StyleSheet.create({
  item: { alignItems: "center", justifyContent: "center" },
  failed: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE, borderRadius: 8 },
  frame: { width: THUMBNAIL_SIZE + 2, height: THUMBNAIL_SIZE + 2, borderRadius: 9 },
});

/** A thumbnail that selects the large image. */
function ImageItem({ image, index, isSelected, onPressItem }: ImageItemProps) {
  const { colors } = useColors();
  // A failed image keeps its place in the row as a plain tile that can still be pressed; no
  // picture is requested for it.
  const hasFailed = image.status === "failed";
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      aria-label={hasFailed ? `${index + 1}번째 이미지, 실패` : `${index + 1}번째 이미지`}
      hitSlop={3}
      onPress={() => onPressItem(index)}
      style={[
        thumbnailStyles.item,
        hasFailed ? [thumbnailStyles.failed, { backgroundColor: colors.accent }] : thumbnailStyles.frame,
        isSelected && { borderWidth: 1, borderColor: colors.brand },
      ]}
    >
      {!hasFailed && (
        <Image
          uri={getScaledImageUrl(image.imageUrl, THUMBNAIL_SIZE)}
          width={THUMBNAIL_SIZE}
          height={THUMBNAIL_SIZE}
          borderRadius={8}
        />
      )}
    </Pressable>
  );
}

type ImageGenerationResultViewProps = {
  tabType: ImageGenerationType;
  feMsgId: string | null;
  imageGenerationResult: ImageGenerationResult;
  screenName: string;
  actions: ResultActions;
};

const viewStyles = StyleSheet.create({
  frame: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
});

/**
 * Looks at one image; the view uses it both for the whole job and for the selected image.
 */
const isRefused = ({ failureReason }: GeneratedImage) => failureReason === "nsfwError";

/** Shows a job: running, failed, or its images with their actions. */
export function ImageGenerationResultView({
  tabType,
  feMsgId,
  imageGenerationResult,
  screenName,
  actions,
}: ImageGenerationResultViewProps) {
  const { generationId, status, imageCount, ratio, images } = imageGenerationResult;
  const { imageFullWidth, imageSize } = useImageSizeByRatio(ratio);
  // A position in the list without deleted images, not an id. When the selected image is deleted,
  // the next one moves into its place and becomes selected.
  const [selected, setSelected] = useState(0);
  // Hooks must run in the same order on each render, so this one and the announcement stay above
  // the early returns. Polling is switched off through `enabled`, not by skipping the call.
  useImageGenerationPolling({ generationId, enabled: status === "running", screenName, tabType, feMsgId });
  // Failures are announced by `ImageErrorView`.
  useResultAnnouncement(status === "running", status === "failed" ? undefined : "이미지가 완성됐어요.");

  if (status === "running") return <ImageGenerationSkeleton imageCount={imageCount} />;
  // The filter is only named as the reason if it refused every image.
  if (status === "failed")
    return <ImageErrorView isNsfwError={images.length > 0 && images.every(isRefused)} />;

  // Positions, thumbnails and the spoken numbers all refer to this shorter list, while the action
  // bar still gets the job's own `imageCount`.
  const shown = images.filter(({ deletedAt }) => !deletedAt);
  // With three images and the last one selected, deleting it leaves min(2, 1) = 1, the new last
  // image. With none left, min(0, -1) is raised to 0 and `current` is undefined, which leads to
  // the error view.
  const index = Math.max(0, Math.min(selected, shown.length - 1));
  const current = shown[index];
  // A job that has not failed as a whole can still hold failed images, so the status of the
  // selected image is checked on its own.
  const isReady = current?.status === "completed";
  return (
    <VStack gap={12}>
      <View style={[viewStyles.frame, { width: imageFullWidth, height: imageFullWidth }]}>
        <View>
          {isReady ? (
            <>
              <CommonImage
                key={current.imageId}
                uri={current.imageUrl}
                {...imageSize}
                resizeMode="cover"
                borderRadius={16}
                accessibilityLabel={`${index + 1}번째 이미지`}
              />
              <ImageGenerationResultActionBar
                imageGenerationResult={imageGenerationResult}
                currentImage={current}
                imageCount={imageCount}
                tabType={tabType}
                actions={actions}
              />
            </>
          ) : (
            <ImageErrorView isNsfwError={current !== undefined && isRefused(current)} />
          )}
          <ImageReportButton />
        </View>
      </View>
      <Typo size="sm" fontColor="lineGray2" textAlign="center">
        AI로 생성된 이미지입니다
      </Typo>
      <HStack role="tablist" gap={6} justifyContent="center">
        {shown.map((image, imageIndex) => (
          <ImageItem
            key={image.imageId}
            image={image}
            index={imageIndex}
            isSelected={imageIndex === index}
            onPressItem={setSelected}
          />
        ))}
      </HStack>
    </VStack>
  );
}
