/*
 * Lays out square cells in three columns inside a sheet and covers the states around them:
 * loading, failed, empty and filled. The caller supplies the list state, a key and a renderer for
 * an item, so the grid knows nothing of the item's type. Cells rendered by the caller take their
 * size from the same hook as the skeletons, which keeps the loading and loaded layouts aligned.
 */
import ImagePlus from "lucide-react-native/icons/image-plus";
import type { ReactNode } from "react";
import { FlatList, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";

/** Three columns. 66: the padding and the gaps. */
export const useCellSize = () => (useWindowFrame().width - 66) / 3;

/**
 * The allowed types come from the keys of the texts, so a new kind of empty view needs only a new
 * entry there.
 */
type ImageGalleryEmptyViewProps = { type: keyof typeof EMPTY_TEXTS; onPressCreate: () => void };

const EMPTY_TEXTS = {
  library: {
    title: "저장된 이미지가 없어요",
    description: "새로운 이미지를 만들어\n보관함을 채워보세요.",
  },
  like: {
    title: "좋아요를 누른 이미지가 없어요",
    description: "마음에 드는 이미지를 생성하고\n좋아요를 눌러보세요.",
  },
} as const;

const ImageGalleryEmptyView = ({ type, onPressCreate }: ImageGalleryEmptyViewProps) => (
  <VStack flex={1} alignItems="center" gap={20} pt={90}>
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <VStack gap={8} alignItems="center">
      <Typo size="lg" weight="semibold" textAlign="center">
        {EMPTY_TEXTS[type].title}
      </Typo>
      <Typo weight="medium" fontColor="lineGray1" textAlign="center">
        {EMPTY_TEXTS[type].description}
      </Typo>
    </VStack>
    <Button size="large" ph={20} leftIcon={ImagePlus} label="이미지 생성하기" onPress={onPressCreate} />
  </VStack>
);

type ImageLibraryGridProps<Item> = {
  type: "library" | "like";
  list: {
    items: Item[];
    isLoading: boolean;
    /**
     * "all" replaces the whole grid with a failure view, while "next" keeps the loaded items and
     * adds a retry below them. Undefined means no failure.
     */
    failure?: "all" | "next";
    /**
     * Called for both kinds of failure, so it has to work out itself what to load again.
     */
    retry: () => void;
    fetchNextPage: () => void;
  };
  getKey: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  onPressCreate: () => void;
};

/**
 * Three cells need two margins and two gaps, 2 * 20 + 2 * 10 = 60, which fits in the 66 that
 * `useCellSize` sets aside. In a window 390 wide a cell is 108 and a row takes 3 * 108 + 60 = 384.
 * Larger values here need a larger allowance there, or the row outgrows the window.
 */
const MARGIN = 20;
const GAP = 10;
/**
 * Nine keys make three full rows of placeholders.
 */
const SKELETON_KEYS = ["a", "b", "c", "d", "e", "f", "g", "h", "i"];

const styles = StyleSheet.create({
  list: { padding: MARGIN, gap: GAP },
  row: { gap: GAP },
  scroller: { flexGrow: 1 },
});

export function ImageLibraryGrid<Item>({
  type,
  list,
  getKey,
  renderItem,
  onPressCreate,
}: ImageLibraryGridProps<Item>) {
  const side = useCellSize();
  const { items, isLoading, failure, retry, fetchNextPage } = list;
  // Loading comes first, so that a list without items yet isn't taken for an empty one.
  if (isLoading)
    return (
      <HStack aria-busy flexWrap="wrap" gap={GAP} p={MARGIN}>
        {SKELETON_KEYS.map((key) => (
          <ShimmerSkeleton key={key} width={side} height={side} />
        ))}
      </HStack>
    );
  // Has to precede the empty check: a first load that failed can leave no items, and the user
  // would be told that nothing is saved.
  if (failure === "all") return <ListFailure onRetry={retry} title="이미지를 불러오지 못했어요" />;
  if (items.length === 0) return <ImageGalleryEmptyView type={type} onPressCreate={onPressCreate} />;
  // Scrolling goes through `SheetScrollView`, since the grid lives in a sheet. `styles.scroller`
  // comes last in the style array so that its `flexGrow` wins over the one in the passed style.
  // The next page is requested once the end is within half a visible length.
  return (
    <FlatList
      data={items}
      keyExtractor={getKey}
      numColumns={3}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.list}
      renderScrollComponent={(props) => <SheetScrollView {...props} style={[props.style, styles.scroller]} />}
      renderItem={({ item }) => <>{renderItem(item)}</>}
      ListFooterComponent={failure === "next" ? <NextPageFailure onRetry={retry} /> : null}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={0.5}
    />
  );
}
