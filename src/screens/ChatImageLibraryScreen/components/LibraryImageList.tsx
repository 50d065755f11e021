/*
 * Shows the selected filter's images as a grid of square tiles, or a loading, failure or empty
 * view in its place. Data and paging come from the library context, and a pressed tile goes back
 * to it as the focused image.
 */
import { FlatList, StyleSheet } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import type { CollectedImage } from "@/features/collectedImages/records";
import { Device } from "@/platform/Device";
import { useChatImageLibraryContext } from "../ChatImageLibraryContext";
import { logImage } from "../logImage";
import { LibraryImage } from "./LibraryImage";
import { LibraryImageEmpty } from "./LibraryImageEmpty";

const COLUMNS = Device.select({ mobile: 2, tablet: 4 });
const GAP = 12;
const MARGIN = 20;
/**
 * A fraction of the visible length: 0.7 of a 1000 point viewport is 700 points before the end.
 */
const END_THRESHOLD = 0.7;

const styles = StyleSheet.create({
  list: { paddingTop: MARGIN, paddingBottom: 40, paddingHorizontal: MARGIN, gap: GAP },
  row: { gap: GAP },
});

export function LibraryImageList() {
  const { width } = useWindowFrame();
  const {
    images,
    isNotYetLoaded,
    filter,
    failure,
    retry,
    screenName,
    onEndReached,
    updateCurrentFocusImage,
  } = useChatImageLibraryContext();
  // On a tablet 800 wide with 4 columns, (800 - 40 - 36) / 4 = 181.
  const side = (width - 2 * MARGIN - GAP * (COLUMNS - 1)) / COLUMNS;

  // Loading and failure come before the length check, as an empty array means "no images" only
  // after a successful load.
  if (isNotYetLoaded) return <ListLoading />;
  if (failure === "all") return <ListFailure onRetry={retry} title="이미지를 불러오지 못했어요" />;
  if (!images.length) return <LibraryImageEmpty type={filter.selected.type} />;

  function open(image: CollectedImage) {
    updateCurrentFocusImage(image);
    logImage("click_image_gallery_image", image, screenName);
  }
  // Keyed by filter, so switching filters starts a fresh list at the top.
  return (
    <FlatList
      key={filter.selected.id}
      data={images}
      keyExtractor={({ id }) => id}
      numColumns={COLUMNS}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => <LibraryImage image={item} side={side} onPress={() => open(item)} />}
      ListFooterComponent={failure === "next" ? <NextPageFailure onRetry={retry} /> : null}
      onEndReached={onEndReached}
      onEndReachedThreshold={END_THRESHOLD}
    />
  );
}
