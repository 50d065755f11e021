import { useState } from "react";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Tabs } from "@/components/common/tabs/Tabs";
import { useOpenImageLibrary } from "@/components/imageGeneration/ImageLibrarySheet";
import type { ImageGenerationType } from "@/features/imageGeneration/records";
import { useImageGeneration } from "@/features/imageGeneration/useImageGeneration";
import { ImageVariation } from "./components/ImageVariation";
import { LibraryButton } from "./components/LibraryButton";
import { NewImageGeneration } from "./components/NewImageGeneration";
import type { ResultActions } from "./result/ResultActions";
import { useImageGenerationNotice } from "./useImageGenerationNotice";
import { useLibrarySelect } from "./useLibrarySelect";
import { usePreventExitWhenImageGenerating } from "./usePreventExitWhenImageGenerating";
import { useResultActions } from "./useResultActions";
import { useOriginImageUpload } from "./variation/useOriginImageUpload";

const TABS: ImageGenerationType[] = ["generate", "variation"];
const screenName = "ImageGenerationScreen";

/** Makes pictures from words, and others from those. */
export default function ImageGenerationScreen() {
  const [tabIndex, setTabIndex] = useState(0);
  const [hasNewResult, setHasNewResult] = useState(false);
  const onGenerateImage = () => setHasNewResult(true);
  const generate = useImageGeneration({ type: "generate", screenName, onGenerateImage });
  const variation = useImageGeneration({ type: "variation", screenName, onGenerateImage });
  const showTab = (type: ImageGenerationType) => setTabIndex(TABS.indexOf(type));
  const pickAndUpload = useOriginImageUpload();
  useImageGenerationNotice();
  usePreventExitWhenImageGenerating(generate.isWaiting || variation.isWaiting);

  const shown = tabIndex === 0 ? generate : variation;
  const actions: ResultActions = {
    ...useResultActions({ isNew: tabIndex === 0, onEmptied: shown.resetGenerationId }),
    onMoveToVariant({ currentImage, imageGenerationResult: { imageCount, ratio } }) {
      showTab("variation");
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
                    // What stood there is gone only once there is something in its place.
                    onSuccess: (originImageUrl) => variation.resetOptions({ originImageUrl }),
                  })
                }
                onRemoveCurrentImage={() => {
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
