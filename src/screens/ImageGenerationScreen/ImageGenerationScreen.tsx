/*
 * Runs image generation in two tabs, one for new images and one for variations, each with its own
 * controller. Both controllers live here and not in the tabs, so that an action in one tab or a
 * job picked in the library can fill the other and bring it to the front. The screen also decides
 * which tab the result actions work on, marks the library button when images are generated, and
 * asks before the user leaves while either controller is waiting.
 */
import { useQueryClient } from "@tanstack/react-query";
import Images from "lucide-react-native/icons/images";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { askWithDialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { Tabs } from "@/components/common/tabs/Tabs";
import { useOpenImageLibrary } from "@/components/imageGeneration/ImageLibrarySheet";
import { imageGenerationQueryKeys } from "@/features/imageGeneration/queries";
import type { ImageGenerationType } from "@/features/imageGeneration/records";
import {
  type ImageGenerationController,
  useImageGeneration,
} from "@/features/imageGeneration/useImageGeneration";
import { NetworkError } from "@/services/http/errors";
import { unionLogger } from "@/services/unionLogger";
import { ImageVariation } from "./ImageVariation";
import { NewImageGeneration } from "./NewImageGeneration";
import { useImageGenerationNotice } from "./useImageGenerationNotice";
import { useOriginImageUpload } from "./useOriginImageUpload";
import { type ResultActions, useResultActions } from "./useResultActions";

/**
 * Handed to the leave guard as its question. It needs nothing from a render, so it can live at
 * module level and keep one identity.
 */
const confirmExit = () =>
  askWithDialog({
    title: "작업 중인 화면에서 나가시겠어요?",
    description: "화면을 떠나도 작업은 중단되지 않아요.\n생성 결과는 라이브러리에서 확인할 수 있어요.",
    primaryActionLabel: "확인",
    secondaryActionLabel: "취소",
  });

/** Jobs go on without the screen, but the user may not expect that. */
function usePreventExitWhenImageGenerating(enabled: boolean) {
  useLeaveGuard({ isOn: enabled, ask: confirmExit });
}

type Options = {
  controllers: Record<ImageGenerationType, ImageGenerationController>;
  showTab: (type: ImageGenerationType) => void;
};

/**
 * Both kinds of failure are logged as errors; a network error merely changes the wording of the
 * message. A thrown value that is not an `Error` is wrapped, so the logger gets an `Error` in
 * either case.
 */
function logFailure(error: unknown) {
  const isNetworkError = error instanceof NetworkError;
  unionLogger.error(
    `[ImageGeneration] handleLibrarySelect ${isNetworkError ? "failed" : "unexpected error"}`,
    {
      error: error instanceof Error ? error : new Error(String(error)),
      subtype: "handleLibrarySelect",
      type: "image_generation",
    },
  );
}

/** Opens a job from the library in the tab of its type. */
function useLibrarySelect({ controllers, showTab }: Options) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return async ({ generationId }: { generationId: string }) => {
    try {
      // Goes through the query cache, so a result that is still fresh is returned without a
      // request. A failed fetch rejects and lands in the catch below, before the controller or the
      // tab has been touched.
      const job = await queryClient.fetchQuery(
        imageGenerationQueryKeys.getImageGenerationResult({ generationId }),
      );
      // The job's own type picks the controller, whichever tab the library was opened from. A
      // "variation" job opened from the first tab goes to the second controller, and `showTab`
      // then brings that tab forward.
      controllers[job.type].showJob(job);
      showTab(job.type);
    } catch (error) {
      // The log gets the raw error, and the user gets a toast and stays on the same tab.
      logFailure(error);
      handleErrorWithToast(error);
    }
  };
}

type Props = { hasNewResult: boolean; onPress: () => void };

const styles = StyleSheet.create({
  dot: {
    position: "absolute",
    top: -5,
    right: -4,
    width: 8,
    height: 8,
    borderRadius: 4,
    pointerEvents: "none",
  },
});

/** Shows a dot if images were generated since the last press. */
function LibraryButton({ hasNewResult, onPress }: Props) {
  const { colors } = useColors();
  return (
    <View>
      <ThemedIcon.Pressable
        role="button"
        aria-label={hasNewResult ? "이미지 라이브러리, 새 이미지" : "이미지 라이브러리"}
        hitSlop={hitSlop.small}
        width={24}
        onPress={onPress}
      >
        <Images />
      </ThemedIcon.Pressable>
      {hasNewResult && <View style={[styles.dot, { backgroundColor: colors.brandStroke }]} />}
    </View>
  );
}

/**
 * The order must match the `tabs` passed to `Tabs` below, because both are addressed by the same
 * index: `showTab("variation")` finds 1 and opens the second entry. The checks for `tabIndex ===
 * 0` rely on "generate" coming first.
 */
const TABS: ImageGenerationType[] = ["generate", "variation"];
const screenName = "ImageGenerationScreen";

/** Generates images from a prompt, or variations of an image. */
export default function ImageGenerationScreen() {
  const [tabIndex, setTabIndex] = useState(0);
  // Set by either controller and cleared when the library button is pressed, so the dot covers
  // both tabs.
  const [hasNewResult, setHasNewResult] = useState(false);
  const onGenerateImage = () => setHasNewResult(true);
  const generate = useImageGeneration({ type: "generate", screenName, onGenerateImage });
  const variation = useImageGeneration({ type: "variation", screenName, onGenerateImage });
  const showTab = (type: ImageGenerationType) => setTabIndex(TABS.indexOf(type));
  const pickAndUpload = useOriginImageUpload();
  useImageGenerationNotice();
  // Either tab counts: a job that waits in the tab out of view still guards the exit.
  usePreventExitWhenImageGenerating(generate.isWaiting || variation.isWaiting);

  // The controller of the open tab. Both tabs receive the same `actions`, so these have to be
  // built again for the open tab when the index changes.
  const shown = tabIndex === 0 ? generate : variation;
  const actions: ResultActions = {
    ...useResultActions({ isNew: tabIndex === 0, onEmptied: shown.resetGenerationId }),
    // Defined after the spread, so it replaces a handler of the same name from `useResultActions`.
    // It writes to the variation controller whichever tab it was pressed in, and carries over the
    // count and ratio of the job along with the image.
    onMoveToVariant({ currentImage, imageGenerationResult: { imageCount, ratio } }) {
      showTab("variation");
      // Lets go of the job this tab was showing, so that the tab turns to the new source image
      // instead of the old result.
      variation.resetGenerationId();
      variation.updateOptions({ imageCount, ratio, originImageUrl: currentImage.imageUrl, prompt: "" });
    },
  };
  const openLibrary = useOpenImageLibrary({
    screenName,
    onPressItem: useLibrarySelect({ controllers: { generate, variation }, showTab }),
    onPressCreate: () => showTab("generate"),
  });

  return (
    <KeyboardScreenLayout>
      <TopNavigation
        back
        title="이미지"
        RightElement={
          <LibraryButton
            hasNewResult={hasNewResult}
            onPress={() => {
              // Cleared on the press itself, not when the library closes, so images generated
              // while it is open bring the dot back.
              setHasNewResult(false);
              openLibrary();
            }}
          />
        }
      />
      <Tabs
        size="small"
        showTabSeparator
        customIndex={tabIndex}
        setCustomIndex={setTabIndex}
        tabs={[
          {
            key: "generate",
            title: "신규 생성",
            renderComponent: () => (
              <NewImageGeneration controller={generate} screenName={screenName} actions={actions} />
            ),
          },
          {
            key: "variation",
            title: "이미지 변형",
            renderComponent: () => (
              <ImageVariation
                controller={variation}
                screenName={screenName}
                actions={actions}
                onPressCreate={() => showTab("generate")}
                uploadImage={() =>
                  void pickAndUpload({
                    // Keep the current image until the new one has been uploaded.
                    onSuccess: (originImageUrl) => variation.resetOptions({ originImageUrl }),
                  })
                }
                onRemoveCurrentImage={() => {
                  // Both steps are needed: the first lets go of the job on show, the second
                  // changes the source image in the options.
                  variation.resetGenerationId();
                  variation.updateOptions({ originImageUrl: "" });
                }}
              />
            ),
          },
        ]}
      />
    </KeyboardScreenLayout>
  );
}
