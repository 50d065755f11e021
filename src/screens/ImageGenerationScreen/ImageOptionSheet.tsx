/*
 * Lets the user change the style, ratio and number of images in a bottom sheet. The hook returns a
 * function that opens the sheet with the options of the current render. Inside, the choices live
 * as drafts that start from those options and reach the caller together through `onPressConfirm`.
 * Closing the sheet in another way reports no choice, but `onClose` still runs.
 */
import { useState } from "react";
import { Platform, ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import {
  IMAGE_COUNT_OPTIONS_HEIGHT,
  IMAGE_GENERATION_COUNT_OPTIONS,
  IMAGE_GENERATION_RATIO_OPTIONS,
  IMAGE_RATIO_OPTIONS_HEIGHT,
} from "@/features/imageGeneration/constants";
import type {
  ImageGenerationOptions,
  ImageGenerationType,
  ImageRatio,
  ImageStyle,
} from "@/features/imageGeneration/records";
import { Analytics } from "@/services/analytics/Analytics";
import {
  ImageCountOptionItem,
  ImageRatioOptionItem,
  ImageStyleOptionItem,
  OptionSection,
  OriginImageSection,
} from "./ImageOptionItems";

type ImageOptionSheetProps = {
  /**
   * While the styles are missing, their section is left out and the rest of the sheet works as
   * usual.
   */
  imageStyles?: ImageStyle[];
  /** The tab shows a job instead of the list of styles. */
  hasCompletedImageResult: boolean;
  initialImageStyleId?: string;
  initialRatio: ImageRatio;
  initialImageCount: number;
  /**
   * Shown for reference; it is not among the values that are confirmed.
   */
  originImageUrl?: string;
  screenName: string;
  tabType: ImageGenerationType;
  onPressConfirm: (options: Pick<ImageGenerationOptions, "imageCount" | "imageStyleId" | "ratio">) => void;
};

const styles = StyleSheet.create({
  sections: { gap: 24, paddingBottom: 20 },
  row: { gap: 8 },
});

/** Part of the window's height. */
const MAX_HEIGHT_RATIO = 0.62;

/** Changes apply when they are confirmed. */
function ImageGenerationOptionBottomSheetContent({
  imageStyles,
  hasCompletedImageResult,
  initialImageStyleId = "",
  initialRatio,
  initialImageCount,
  originImageUrl,
  screenName,
  tabType,
  onPressConfirm,
}: ImageOptionSheetProps) {
  const { hide } = useCustomScreenTrueSheet();
  // The height caps the scrolling part: 800 gives 496. The width sizes the style items, four to a
  // row: 40 goes to the side padding and 30 to three gaps of 10. A width of 390 gives 320 / 4 - 2
  // = 78, so four items and their gaps take 342 of the 350 available. The 2 taken off leaves
  // slack, so that rounding does not push the fourth item onto the next line.
  const { width, height } = useWindowFrame();
  const { bottom } = useSafeAreaInsets();
  // The initial values are read once, when the content mounts. If the options change while the
  // sheet is open, the drafts stay as they are.
  const [ratio, setRatio] = useState(initialRatio);
  const [imageCount, setImageCount] = useState(initialImageCount);
  const [imageStyleId, setImageStyleId] = useState(initialImageStyleId);
  // The bottom inset is added on Android alone: an inset of 24 adds 29 to the constant there and
  // nothing on other platforms.
  const pb = BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM + (Platform.OS === "android" ? bottom + 5 : 0);

  // Sends all three drafts, changed or not. If the style section was not shown, the style goes
  // back just as it came in.
  function confirm() {
    Analytics.logEvent("done_image_create_set", {
      feature_name: "image_create",
      image_count: imageCount,
      image_ratio: ratio,
      is_new: tabType === "generate",
      screen_name: screenName,
      service_detail: "",
    });
    // Not awaited, so the new options are applied while the sheet is still closing.
    void hide();
    onPressConfirm({ imageCount, imageStyleId, ratio });
  }

  return (
    <VStack ph={20} pt={BOTTOM_SHEET_PADDING_TOP} pb={pb} gap={20}>
      <Typo size="lg" leading="none" weight="semibold" accessibilityRole="header">
        설정
      </Typo>
      <ScrollView
        style={{ maxHeight: height * MAX_HEIGHT_RATIO }}
        contentContainerStyle={styles.sections}
        showsVerticalScrollIndicator={false}
      >
        {hasCompletedImageResult && imageStyles && (
          <OptionSection title="이미지 스타일">
            <HStack flexWrap="wrap" gap={10}>
              {imageStyles.map((imageStyle) => (
                <ImageStyleOptionItem
                  key={imageStyle.styleId}
                  imageStyle={imageStyle}
                  imageSize={(width - 40 - 30) / 4 - 2}
                  isSelected={imageStyle.styleId === imageStyleId}
                  onPressImageStyle={setImageStyleId}
                />
              ))}
            </HStack>
          </OptionSection>
        )}
        {originImageUrl ? <OriginImageSection url={originImageUrl} /> : null}
        <OptionSection title="이미지 비율" height={IMAGE_RATIO_OPTIONS_HEIGHT}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
            {IMAGE_GENERATION_RATIO_OPTIONS.map((option) => (
              <ImageRatioOptionItem
                key={option.value}
                ratioOption={option}
                isSelected={option.value === ratio}
                onPressRatioItem={setRatio}
              />
            ))}
          </ScrollView>
        </OptionSection>
        <OptionSection
          title="이미지 개수"
          note="이미지 개수 설정에 맞게 페빗가 소비돼요"
          height={IMAGE_COUNT_OPTIONS_HEIGHT}
        >
          <HStack gap={8}>
            {IMAGE_GENERATION_COUNT_OPTIONS.map((option) => (
              <ImageCountOptionItem
                key={option.value}
                imageCountOption={option}
                isSelected={option.value === imageCount}
                onPressImageCount={setImageCount}
              />
            ))}
          </HStack>
        </OptionSection>
      </ScrollView>
      <Button size="large" fullWidth label="확인" onPress={confirm} />
    </VStack>
  );
}

/**
 * The content is created as an element when the returned function runs, so it holds the options of
 * that moment and does not follow later renders of the caller.
 */
export function useOpenImageOptions(options: ImageOptionSheetProps) {
  const { show } = useCustomScreenTrueSheet();
  /** `onClose` restores the focus of the prompt's field. */
  return (onClose: () => void) => {
    Analytics.logEvent("click_image_create_set_btn", {
      feature_name: "image_create",
      is_new: options.tabType === "generate",
      screen_name: options.screenName,
      service_detail: "",
    });
    // `onDidDismiss` covers confirming as well as swiping the sheet away, so the focus returns in
    // both cases. The "auto" detent fits the sheet to its content, which is why the content limits
    // its own scrolling height.
    void show({
      Component: <ImageGenerationOptionBottomSheetContent {...options} />,
      trueSheetProps: { detents: ["auto"], accessibilityLabel: "이미지 설정", onDidDismiss: onClose },
    });
  };
}
