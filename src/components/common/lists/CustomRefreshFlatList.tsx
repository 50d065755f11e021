/*
 * Puts a list inside the pull frame and passes the frame's scroll props to it, after the caller's
 * own, so that the frame's settings win.
 */
import {
  ImpressionFlatList,
  type ImpressionFlatListProps,
} from "@/components/common/impressions/ImpressionFlatList";
import { type RefreshControl, RefreshFrame } from "./RefreshFrame";

type Props<Item> = Omit<ImpressionFlatListProps<Item>, "refreshControl" | "refreshing" | "onRefresh"> & {
  refreshControl: RefreshControl;
};

/** A `FlatList` with pull to refresh. */
export function CustomRefreshFlatList<Item>({ refreshControl, onScroll, ...props }: Props<Item>) {
  return (
    <RefreshFrame control={refreshControl} isInverted={props.inverted ?? false}>
      {(scroll) => (
        <ImpressionFlatList
          {...props}
          {...scroll}
          scrollEventThrottle={16}
          onScroll={(event) => {
            // The frame needs each offset to know whether a pull may start, so the caller's
            // handler runs in addition.
            scroll.onScroll(event);
            onScroll?.(event);
          }}
        />
      )}
    </RefreshFrame>
  );
}
