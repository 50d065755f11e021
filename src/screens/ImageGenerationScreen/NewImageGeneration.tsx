/*
 * Builds the tab that makes images from a prompt and a style. The body shows the skeleton, the
 * result, a failure or the style list, whichever check matches first, and the prompt field stays
 * below in each case. The style list and the options sheet both write through the controller's
 * updateOptions, so a choice made in one shows in the other.
 */
import { ListFailure } from "@/components/common/lists/ListFailure";
import type { ImageGenerationController } from "@/features/imageGeneration/useImageGeneration";
import { ImageGenerationResultView } from "./ImageGenerationResultView";
import { useOpenImageOptions } from "./ImageOptionSheet";
import { ImageGenerationSkeleton } from "./ImagePlaceholders";
import { ImageStyleList } from "./ImageStyleList";
import { ControllerPromptInput, TabBody } from "./TabBody";
import type { ResultActions } from "./useResultActions";

type Props = { controller: ImageGenerationController; screenName: string; actions: ResultActions };

/** Generates images from a prompt and a style. */
export function NewImageGeneration({ controller, screenName, actions }: Props) {
  // Until styles are there the list is empty, so the style section shows its header without cards.
  const { options, result, isLoading, feMsgId, generationId, imageStyles = [], activeStyleId } = controller;
  const openOptions = useOpenImageOptions({
    screenName,
    tabType: "generate",
    imageStyles,
    hasCompletedImageResult: controller.hasResult,
    initialImageStyleId: activeStyleId,
    initialRatio: options.ratio,
    initialImageCount: options.imageCount,
    onPressConfirm: controller.updateOptions,
  });

  function renderBody() {
    if (isLoading) return <ImageGenerationSkeleton imageCount={options.imageCount} />;
    // Keyed by the generation, so another generation starts with fresh view state.
    if (result)
      return (
        <ImageGenerationResultView
          key={generationId}
          tabType="generate"
          feMsgId={feMsgId ?? null}
          imageGenerationResult={result}
          screenName={screenName}
          actions={actions}
        />
      );
    if (controller.hasResultFailed)
      return <ListFailure title="이미지를 불러오지 못했어요" onRetry={controller.retryResult} />;
    // Comes after the result checks, so failed styles do not hide a finished result. Each failure
    // retries only its own request.
    if (controller.haveStylesFailed)
      return <ListFailure title="스타일을 불러오지 못했어요" onRetry={controller.retryStyles} />;
    return (
      <ImageStyleList
        imageStyles={imageStyles}
        activeStyleId={activeStyleId}
        onUpdateOptions={controller.updateOptions}
      />
    );
  }
  return (
    <TabBody footer={<ControllerPromptInput controller={controller} onPressOptionButton={openOptions} />}>
      {renderBody()}
    </TabBody>
  );
}
