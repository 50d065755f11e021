/*
 * Draws the home genres as rows that can be dragged into a new order, below a header that scrolls
 * with them. It keeps no order of its own: a drop reports the new array through setGenres, and the
 * parent has to pass that array back as genres for the order to last.
 */
import GripVertical from "lucide-react-native/icons/grip-vertical";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedRef } from "react-native-reanimated";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { layout } from "@/components/common/layouts/layout";
import { SortableList } from "@/components/common/lists/SortableList";
import type { HomeGenrePage } from "@/features/home/preferences";

/**
 * The row only reflects the drag; isPressed dims it to 0.7 while SortableList reports it as
 * dragged.
 */
type HomeTabOrderDraggableListItemProps = { tabName: string; isPressed: boolean };

const HomeTabOrderDraggableListItem = ({ tabName, isPressed }: HomeTabOrderDraggableListItemProps) => (
  <HStack
    alignItems="center"
    justifyContent="space-between"
    ph={16}
    height={48}
    mh={20}
    borderRadius={8}
    bgColor="accent"
    opacity={isPressed ? 0.7 : 1}
  >
    <Typo size="sm" weight="medium">
      {tabName}
    </Typo>
    <ThemedIcon width={20} color="lineGray2">
      <GripVertical />
    </ThemedIcon>
  </HStack>
);

type HomeTabOrderDraggableListProps = {
  genres: HomeGenrePage[];
  /**
   * Rendered inside the same scroll view as the rows, so it moves away with them when the user
   * scrolls.
   */
  ListHeaderComponent: ReactNode;
  /**
   * Receives the whole list in its new order, not just the moved genre.
   */
  setGenres: (genres: HomeGenrePage[]) => void;
};

const styles = StyleSheet.create({ content: { paddingBottom: 16, gap: 16 } });

/** Genres of the home, sortable by dragging. */
export function HomeTabOrderDraggableList({
  genres,
  ListHeaderComponent,
  setGenres,
}: HomeTabOrderDraggableListProps) {
  // The scroll view and SortableList must share this ref, because the sortable rows sit inside
  // that scroll view and the list works with its scrolling.
  const scroller = useAnimatedRef<Animated.ScrollView>();
  return (
    <Animated.ScrollView ref={scroller} style={layout.flex} contentContainerStyle={styles.content}>
      {ListHeaderComponent}
      <SortableList
        scroller={scroller}
        gap={8}
        data={genres}
        getKey={({ _id }) => `home-tab-order-${_id}`}
        getLabel={({ name }) => name}
        renderItem={({ name }, isDragged) => (
          <HomeTabOrderDraggableListItem tabName={name} isPressed={isDragged} />
        )}
        onOrder={setGenres}
      />
    </Animated.ScrollView>
  );
}
