/*
 * Runs the variation tab: choosing a source image, previewing it and showing what was generated
 * from it. State lives in the controller, and the views for upload, preview and result get values
 * and callbacks from here. The body and the footer are decided separately, so the prompt field can
 * stay while the body changes.
 */
import Sparkles from "lucide-react-native/icons/sparkles";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { type LibraryEntry, useOpenImageLibrary } from "@/components/imageGeneration/ImageLibrarySheet";
import type { ImageGenerationController } from "@/features/imageGeneration/useImageGeneration";
import { useOpenImageOptions } from "../options/useOpenImageOptions";
import { ImageGenerationResultView } from "../result/ImageGenerationResultView";
import type { ResultActions } from "../result/ResultActions";
import { OriginImageUploadSection } from "../variation/OriginImageUploadSection";
import { OriginImageView } from "../variation/OriginImageView";
import { ControllerPromptInput } from "./ControllerPromptInput";
import { ImageGenerationSkeleton } from "./ImageGenerationSkeleton";
import { TabBody } from "./TabBody";

type Props = {
  controller: ImageGenerationController;
  screenName: string;
  actions: ResultActions;
  uploadImage: () => void;
  onPressCreate: () => void;
  onRemoveCurrentImage: () => void;
};

/**
 * The presence of the key decides, so the thumbnail is used only for entries that have no imageUrl
 * at all.
 */
const getAddress = (entry: LibraryEntry) => ("imageUrl" in entry ? entry.imageUrl : entry.thumbnailImageUrl);

/** Another picture from one that is there already. */
export function ImageVariation({
  controller,
  screenName,
  actions,
  uploadImage,
  onPressCreate,
  onRemoveCurrentImage,
}: Props) {
  const { options, result, isLoading, feMsgId, generationId, updateOptions } = controller;
  const { originImageUrl = "" } = options;
  // Ratio and count come from the options being edited, but the source address belongs to the
  // finished result and is undefined before there is one.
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
    // A pick sets the current generation and the source address from one entry, so the two do not
    // drift apart.
    onPressItem(entry) {
      controller.setGenerationId(entry.generationId);
      updateOptions({ originImageUrl: getAddress(entry) });
    },
  });

  // The first match wins: loading, result, failure, source, then upload. Moving the source check
  // up would hide results and failures whenever a source is set.
  function renderBody() {
    if (isLoading) return <ImageGenerationSkeleton imageCount={options.imageCount} />;
    // A changed generation id remounts the view and drops its local state.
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
  // Either a source or a result opens the prompt field. Otherwise a disabled button fills the
  // footer.
  const canWrite = originImageUrl !== "" || result !== undefined;
  return (
    <TabBody
      footer={
        canWrite ? (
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
