/*
 * Builds the variation tab, where a source image is picked, previewed and then turned into new
 * images by way of a prompt. The controller holds the options, the result and the loading state,
 * and this code only reads them and calls back into it. The body shows one view at a time, chosen
 * by a fixed order of checks, while the footer depends on whether there is a source or a result.
 * Uploading, creating and removing are left to callbacks from the parent, whereas a library pick
 * is written straight into the controller.
 */
import ImageUp from "lucide-react-native/icons/image-up";
import Images from "lucide-react-native/icons/images";
import Sparkles from "lucide-react-native/icons/sparkles";
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CommonImage } from "@/components/common/images/CommonImage";
import { Image } from "@/components/common/images/Image";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";
import { type LibraryEntry, useOpenImageLibrary } from "@/components/imageGeneration/ImageLibrarySheet";
import type { ImageRatio } from "@/features/imageGeneration/records";
import type { ImageGenerationController } from "@/features/imageGeneration/useImageGeneration";
import { ENV } from "@/platform/env";
import { getScaledImageUrl } from "@/services/links/imageUrls";
import { ImageGenerationResultView, useImageSizeByRatio } from "./ImageGenerationResultView";
import { useOpenImageOptions } from "./ImageOptionSheet";
import { ImageGenerationSkeleton } from "./ImagePlaceholders";
import { ControllerPromptInput, TabBody } from "./TabBody";
import type { ResultActions } from "./useResultActions";

type OriginImageUploadSectionProps = { onPressUpload: () => void; onPressLibrary: () => void };

/**
 * Put together once when the module loads, so the environment's image host has to be known by
 * then.
 */
const ILLUSTRATION_URL = `${ENV.IMAGE_URL}/tavio/image-generation/upload.webp`;

/**
 * Keeps no state. Both buttons only call back, and the view gives way to the preview once the
 * options hold a source address.
 */
const OriginImageUploadSection = ({ onPressUpload, onPressLibrary }: OriginImageUploadSectionProps) => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={20}>
    <Image uri={ILLUSTRATION_URL} width={80} height={80} />
    <VStack gap={8} alignItems="center">
      <Typo size="lg" leading="none" weight="semibold" textAlign="center">
        업로드하거나 라이브러리에서 선택하세요
      </Typo>
      <Typo weight="medium" fontColor="lineGray2" textAlign="center">
        {"jpg, jpeg, png, webp, gif 형식을 지원하며,\n최대 5MB까지 첨부할 수 있어요."}
      </Typo>
    </VStack>
    <HStack gap={12}>
      <Button size="large" ph={20} leftIcon={ImageUp} label="이미지 업로드" onPress={onPressUpload} />
      <Button
        size="large"
        ph={20}
        variant="secondary"
        leftIcon={Images}
        label="라이브러리"
        onPress={onPressLibrary}
      />
    </HStack>
  </VStack>
);

type OriginImageViewProps = { imageUrl: string; ratio: ImageRatio; onRemoveCurrentImage: () => void };

/**
 * Used for the requested image scale as well as the drawn size, so the two stay in step.
 */
const THUMBNAIL_SIZE = 40;

/**
 * The remove area spans the full width of the frame just to centre its button. With box-none the
 * strip itself takes no touches, while the button inside it still does.
 */
const styles = StyleSheet.create({
  frame: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
  removeArea: {
    position: "absolute",
    right: 0,
    bottom: 20,
    left: 0,
    alignItems: "center",
    pointerEvents: "box-none",
  },
  remove: { padding: 10, borderRadius: 12, overflow: "hidden" },
});

/** The source image, cropped to the selected ratio. */
function OriginImageView({ imageUrl, ratio, onRemoveCurrentImage }: OriginImageViewProps) {
  const { colors } = useColors();
  // The frame is a square with imageFullWidth on both sides, and imageSize gives the picture's own
  // size inside it. The cover mode fills that size and cuts off what does not fit the ratio.
  const { imageFullWidth, imageSize } = useImageSizeByRatio(ratio);
  return (
    <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={20}>
      <View style={[styles.frame, { width: imageFullWidth, height: imageFullWidth }]}>
        <CommonImage
          uri={imageUrl}
          {...imageSize}
          resizeMode="cover"
          borderRadius={16}
          accessibilityLabel="변형할 이미지"
        />
        <View style={styles.removeArea}>
          <View style={[styles.remove, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}>
            <ThemedIcon.Pressable
              role="button"
              aria-label="원본 이미지 빼기"
              hitSlop={10}
              width={20}
              color="whiteAllMode"
              onPress={onRemoveCurrentImage}
            >
              <X />
            </ThemedIcon.Pressable>
          </View>
        </View>
      </View>
      <Image
        uri={getScaledImageUrl(imageUrl, THUMBNAIL_SIZE)}
        width={THUMBNAIL_SIZE}
        height={THUMBNAIL_SIZE}
        borderRadius={8}
        borderWidth={1}
        borderColor="brand"
      />
    </VStack>
  );
}

type ImageVariationProps = {
  controller: ImageGenerationController;
  screenName: string;
  actions: ResultActions;
  uploadImage: () => void;
  onPressCreate: () => void;
  onRemoveCurrentImage: () => void;
};

/**
 * Tests for the key, not for a filled value: an entry that has imageUrl uses it, and only an entry
 * without that key falls back to its thumbnail. The check also narrows the union type for both
 * branches.
 */
const getImageUrl = (entry: LibraryEntry) => ("imageUrl" in entry ? entry.imageUrl : entry.thumbnailImageUrl);

/** Generates variations of an image. */
export function ImageVariation({
  controller,
  screenName,
  actions,
  uploadImage,
  onPressCreate,
  onRemoveCurrentImage,
}: ImageVariationProps) {
  const { options, result, isLoading, feMsgId, generationId, updateOptions } = controller;
  // An unset source becomes an empty string, so the checks below have a single form of "no source"
  // to deal with.
  const { originImageUrl = "" } = options;
  // The sheet starts from the current ratio and count and hands its changes to updateOptions. The
  // source address is taken from the result, not from the options, so it is undefined until there
  // is a result.
  const openOptions = useOpenImageOptions({
    screenName,
    tabType: "variation",
    hasCompletedImageResult: controller.hasResult,
    initialRatio: options.ratio,
    initialImageCount: options.imageCount,
    originImageUrl: result?.originImageUrl,
    onPressConfirm: updateOptions,
  });
  const openLibrary = useOpenImageLibrary({
    screenName,
    onPressCreate,
    // The generation id and the source address are taken from the same entry, so the controller's
    // current generation and its source image change together on one press.
    onPressItem(entry) {
      controller.setGenerationId(entry.generationId);
      updateOptions({ originImageUrl: getImageUrl(entry) });
    },
  });

  // The order of the checks matters. Loading hides an earlier result, a result hides a failure,
  // and a failure hides the source preview. The upload choice is left for when none of these
  // apply.
  function renderBody() {
    if (isLoading) return <ImageGenerationSkeleton imageCount={options.imageCount} />;
    // The key remounts the view when the generation changes, so no local state carries over from
    // one result to the next. The remove callback is added to the shared actions here, and a
    // missing feMsgId is turned into null.
    if (result)
      return (
        <ImageGenerationResultView
          key={generationId}
          tabType="variation"
          feMsgId={feMsgId ?? null}
          imageGenerationResult={result}
          screenName={screenName}
          actions={{ ...actions, onRemoveCurrentImage }}
        />
      );
    // Checked before the source, because otherwise a chosen source would cover the failure and its
    // retry button.
    if (controller.hasResultFailed)
      return <ListFailure title="이미지를 불러오지 못했어요" onRetry={controller.retryResult} />;
    if (originImageUrl)
      return (
        <OriginImageView
          imageUrl={originImageUrl}
          ratio={options.ratio}
          onRemoveCurrentImage={onRemoveCurrentImage}
        />
      );
    return <OriginImageUploadSection onPressUpload={uploadImage} onPressLibrary={openLibrary} />;
  }
  // A result alone is enough to keep the prompt field, even when the options hold no source
  // address. With neither, the footer is a disabled button that merely holds the place.
  const hasSource = originImageUrl !== "" || result !== undefined;
  return (
    <TabBody
      footer={
        hasSource ? (
          <ControllerPromptInput controller={controller} onPressOptionButton={openOptions} />
        ) : (
          <VStack ph={20} pb={16}>
            <Button
              fullWidth
              variant="brand"
              size="large"
              label="이미지 생성"
              rightIcon={Sparkles}
              disabled
            />
          </VStack>
        )
      }
    >
      {renderBody()}
    </TabBody>
  );
}
