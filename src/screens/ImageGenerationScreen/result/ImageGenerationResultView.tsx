import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useOutcomeAnnouncement } from "@/components/common/hooks/announcements";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useImageGenerationPolling } from "@/features/imageGeneration/queries";
import type {
  GeneratedImage,
  ImageGenerationResult,
  ImageGenerationType,
} from "@/features/imageGeneration/records";
import { ImageGenerationSkeleton } from "../components/ImageGenerationSkeleton";
import { ImageErrorView } from "./ImageErrorView";
import { ImageGenerationResultActionBar } from "./ImageGenerationResultActionBar";
import { ImageItem } from "./ImageItem";
import { ImageReportButton } from "./ImageReportButton";
import type { ResultActions } from "./ResultActions";
import { useImageSizeByRatio } from "./useImageSizeByRatio";

type Props = {
  tabType: ImageGenerationType;
  feMsgId: string | null;
  imageGenerationResult: ImageGenerationResult;
  screenName: string;
  actions: ResultActions;
};

const styles = StyleSheet.create({
  frame: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
});

const isRefused = ({ failureReason }: GeneratedImage) => failureReason === "nsfwError";

/** A job: the wait for it, its pictures with what can be done with them, or why there are none. */
export function ImageGenerationResultView({
  tabType,
  feMsgId,
  imageGenerationResult,
  screenName,
  actions,
}: Props) {
  const { generationId, status, imageCount, ratio, images } = imageGenerationResult;
  const { imageFullWidth, imageSize } = useImageSizeByRatio(ratio);
  const [selected, setSelected] = useState(0);
  useImageGenerationPolling({ generationId, enabled: status === "running", screenName, tabType, feMsgId });
  // A failure is an alert of its own.
  useOutcomeAnnouncement(status === "running", status === "failed" ? undefined : "이미지가 완성됐어요.");

  if (status === "running") return <ImageGenerationSkeleton imageCount={imageCount} />;
  // Only a picture that was refused tells that the filter is to blame.
  if (status === "failed")
    return <ImageErrorView isNsfwError={images.length > 0 && images.every(isRefused)} />;

  const shown = images.filter(({ deletedAt }) => !deletedAt);
  const index = Math.max(0, Math.min(selected, shown.length - 1));
  const current = shown[index];
  const isReady = current?.status === "completed";
  return (
    <VStack gap={12}>
      <View style={[styles.frame, { width: imageFullWidth, height: imageFullWidth }]}>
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
        {shown.map((image, place) => (
          <ImageItem
            key={image.imageId}
            image={image}
            index={place}
            isSelected={place === index}
            onPressItem={setSelected}
          />
        ))}
      </HStack>
    </VStack>
  );
}
