/*
 * Returns a function that opens the image library in a sheet, passing the caller's callbacks and
 * screen name to its content.
 */
import { useCustomScreenTrueSheet, useDetents } from "@/components/common/sheets/CustomScreenTrueSheet";
import {
  ImageGenerationGalleryBottomSheetContent,
  type LibraryEntry,
} from "./ImageGenerationGalleryBottomSheetContent";

type Options = {
  screenName: string;
  onPressItem: (entry: LibraryEntry) => void;
  onPressCreate: () => void;
};

const HEIGHT = 640;
/** In windows that are no higher than the sheet. */
const MOST = 0.9;

export function useOpenImageLibrary(options: Options) {
  const { show } = useCustomScreenTrueSheet();
  // Replaces "auto" by a share of the window, because the scrolling content needs a bounded
  // height; numeric detents are kept.
  const detents = useDetents(HEIGHT).map((detent) => (detent === "auto" ? MOST : detent));
  return () =>
    void show({
      Component: <ImageGenerationGalleryBottomSheetContent {...options} />,
      trueSheetProps: { detents, scrollable: true, accessibilityLabel: "이미지 라이브러리" },
    });
}
