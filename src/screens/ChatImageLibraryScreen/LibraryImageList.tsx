/*
 * Shows the images of the selected filter as a grid of square tiles, two columns on mobile and
 * four on tablet. The library context supplies the images with their loading and failure state,
 * and the list settles on a loading, failure or empty view before it falls through to the grid.
 * Pressing a tile hands its image to the context as the focused one and then logs the click.
 * Nearing the end of the grid calls the context's onEndReached.
 */
import { FlatList, StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { OverlayWithLockIcon } from "@/components/common/images/OverlayWithLockIcon";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import type { CollectedImage } from "@/features/collectedImages/records";
import { Device } from "@/platform/Device";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { type ChatImageLibraryFilterType, useChatImageLibraryContext } from "./ChatImageLibraryProvider";
import { logImage } from "./logImage";

/**
 * The Record type makes the compiler demand texts for a newly added filter type, so the lookup by
 * type below can't miss.
 */
const TEXTS: Record<ChatImageLibraryFilterType, { title: string; line: string }> = {
  STARTING_SET: {
    title: "제작자가 등록한 이미지가 없어요",
    line: "이미지가 등록되면 여기서 모아볼 수 있어요",
  },
  GENERATED: { title: "아직 이미지가 없어요", line: "이미지가 생성되면 여기서 모아볼 수 있어요" },
};

const LibraryImageEmpty = ({ type }: { type: ChatImageLibraryFilterType }) => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={8} ph={20} pb={20}>
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <Typo size="lg" weight="semibold" textAlign="center">
      {TEXTS[type].title}
    </Typo>
    <Typo size="sm" weight="medium" fontColor="lineGray1" textAlign="center">
      {TEXTS[type].line}
    </Typo>
  </VStack>
);

type Props = { image: CollectedImage; size: number; onPress: () => void };

/**
 * Clipping is what rounds the corners of the picture and of the lock overlay, since neither gets a
 * radius of its own.
 */
const imageStyles = StyleSheet.create({ tile: { borderRadius: 12, overflow: "hidden" } });

const LibraryImage = ({ image: { imageUrl, isCollected }, size, onPress }: Props) => (
  <Pressable
    testID="library-image"
    role="button"
    accessibilityLabel={isCollected ? "모은 이미지" : "아직 모으지 못한 이미지"}
    pressedEffect
    onPress={onPress}
    style={[imageStyles.tile, { width: size, height: size }]}
  >
    <Image uri={imageUrl} width={size} height={size} />
    {!isCollected && <OverlayWithLockIcon />}
  </Pressable>
);

const COLUMNS = Device.select({ mobile: 2, tablet: 4 });
const GAP = 12;
const MARGIN = 20;
/**
 * Measured in visible list lengths: with 1000 points of list in view, onEndReached is due once
 * less than 700 remain below.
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
  // Takes both side margins and the gaps between columns off the width and shares out the rest. At
  // 390 wide with 2 columns that is (390 - 40 - 12) / 2 = 169.
  const size = (width - 2 * MARGIN - GAP * (COLUMNS - 1)) / COLUMNS;

  // The order counts: an array that is still empty while loading, or after a complete failure,
  // must not be reported as an empty library.
  if (isNotYetLoaded) return <ListLoading />;
  if (failure === "all") return <ListFailure onRetry={retry} title="이미지를 불러오지 못했어요" />;
  if (!images.length) return <LibraryImageEmpty type={filter.selected.type} />;

  function open(image: CollectedImage) {
    updateCurrentFocusImage(image);
    logImage("click_image_gallery_image", image, screenName);
  }
  // The key remounts the list when another filter is selected, so the scroll position doesn't
  // carry over. A failed next page keeps the loaded tiles and only adds a retry footer.
  return (
    <FlatList
      key={filter.selected.id}
      data={images}
      keyExtractor={({ id }) => id}
      numColumns={COLUMNS}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => <LibraryImage image={item} size={size} onPress={() => open(item)} />}
      ListFooterComponent={failure === "next" ? <NextPageFailure onRetry={retry} /> : null}
      onEndReached={onEndReached}
      onEndReachedThreshold={END_THRESHOLD}
    />
  );
}
