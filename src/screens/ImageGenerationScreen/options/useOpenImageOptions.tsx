import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { Analytics } from "@/services/analytics/Analytics";
import {
  ImageGenerationOptionBottomSheetContent,
  type ImageOptionSheetProps,
} from "./ImageGenerationOptionBottomSheetContent";

export function useOpenImageOptions(options: ImageOptionSheetProps) {
  const { show } = useCustomScreenTrueSheet();
  /** Who was writing goes on when the sheet is gone. */
  return (onClose: () => void) => {
    Analytics.logEvent("click_image_create_set_btn", {
      feature_name: "image_create",
      is_new: options.tabType === "generate",
      screen_name: options.screenName,
      service_detail: "",
    });
    void show({
      Component: <ImageGenerationOptionBottomSheetContent {...options} />,
      trueSheetProps: { detents: ["auto"], accessibilityLabel: "이미지 설정", onDidDismiss: onClose },
    });
  };
}
