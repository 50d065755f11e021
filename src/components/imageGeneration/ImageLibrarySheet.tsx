/*
 * Opens a bottom sheet with two tabs, the user's generation jobs and the liked images.
 * `useOpenImageLibrary` returns a function that shows the sheet with the caller's callbacks
 * inside. The content wraps these callbacks so that picking an entry or asking for a new image
 * also closes the sheet.
 */
import { StyleSheet, View } from "react-native";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { useCustomScreenTrueSheet, useDetents } from "@/components/common/sheets/CustomScreenTrueSheet";
import { Tabs } from "@/components/common/tabs/Tabs";
import type { ImageGenerationSummary, MyGeneratedImage } from "@/features/imageGeneration/records";
import { ImageGenerationLibraryList } from "./ImageGenerationLibraryList";
import { ImageGenerationLikedLibraryList } from "./ImageGenerationLikedLibraryList";

/**
 * The tabs deliver different records: a job summary from the library, a single image from the
 * likes. The receiver has to tell them apart itself.
 */
export type LibraryEntry = ImageGenerationSummary | MyGeneratedImage;

type Props = {
  onPressItem: (entry: LibraryEntry) => void;
  /** Pressed in the empty library. */
  onPressCreate: () => void;
  screenName: string;
};

const styles = StyleSheet.create({
  content: {
    flex: 1,
    paddingTop: BOTTOM_SHEET_PADDING_TOP,
    paddingBottom: BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  },
});

function ImageGenerationGalleryBottomSheetContent({ onPressItem, onPressCreate, screenName }: Props) {
  const { hide } = useCustomScreenTrueSheet();
  // The entry is handed over before the sheet starts to close, and nothing waits for the closing.
  function pick(entry: LibraryEntry) {
    onPressItem(entry);
    void hide();
  }
  // Here the closing starts first, so it is already under way when `onPressCreate` runs. It isn't
  // awaited, so the callback can't count on the sheet being gone.
  function create() {
    void hide();
    onPressCreate();
  }
  return (
    <View style={styles.content}>
      <Tabs
        size="small"
        showTabSeparator
        tabs={[
          {
            key: "imageGenerationLibrary",
            title: "라이브러리",
            renderComponent: () => (
              <ImageGenerationLibraryList onPressItem={pick} onPressCreate={create} screenName={screenName} />
            ),
          },
          {
            key: "imageGenerationLikes",
            title: "좋아요",
            renderComponent: () => (
              <ImageGenerationLikedLibraryList onPressItem={pick} onPressCreate={create} />
            ),
          },
        ]}
      />
    </View>
  );
}

type Options = {
  screenName: string;
  onPressItem: (entry: LibraryEntry) => void;
  onPressCreate: () => void;
};

const SHEET_HEIGHT = 640;
/** Part of the window's height. */
const MAX_HEIGHT_RATIO = 0.9;

export function useOpenImageLibrary(options: Options) {
  const { show } = useCustomScreenTrueSheet();
  // An "auto" detent would size the sheet by its content, but this content is a scrolling list
  // that fills the height it gets. It is swapped for a fixed share, so ["auto"] becomes [0.9];
  // other detents pass unchanged.
  const detents = useDetents(SHEET_HEIGHT).map((detent) => (detent === "auto" ? MAX_HEIGHT_RATIO : detent));
  // The element is created at the call, with the options of the render that returned this
  // function.
  return () =>
    void show({
      Component: <ImageGenerationGalleryBottomSheetContent {...options} />,
      trueSheetProps: { detents, scrollable: true, accessibilityLabel: "이미지 라이브러리" },
    });
}
