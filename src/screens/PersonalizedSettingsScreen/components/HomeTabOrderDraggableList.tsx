/*
 * Puts a header and a reorderable column of genres into one animated scroll view. The order
 * belongs to the caller: rows come in as genres, and setGenres goes straight to the sortable list
 * as its order callback, so a move lasts only if the caller passes the new array back. The row
 * component is told through isPressed whether it is the one being dragged.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedRef } from "react-native-reanimated";
import { layout } from "@/components/common/layouts/layout";
import { SortableList } from "@/components/common/lists/SortableList";
import type { HomeGenrePage } from "@/features/home/preferences";
import { HomeTabOrderDraggableListItem } from "./HomeTabOrderDraggableListItem";

type Props = {
  genres: HomeGenrePage[];
  ListHeaderComponent: ReactNode;
  setGenres: (genres: HomeGenrePage[]) => void;
};

const styles = StyleSheet.create({ content: { paddingBottom: 16, gap: 16 } });

/** The home's genres, to be put in order. What stands above them scrolls along. */
export function HomeTabOrderDraggableList({ genres, ListHeaderComponent, setGenres }: Props) {
  // The scroll view and the sortable list get the same ref, so the list works with the scroller it
  // sits in.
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
