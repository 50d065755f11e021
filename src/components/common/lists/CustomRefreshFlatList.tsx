import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { createPull } from "@/components/common/chatList/createPull";
import { usePullGesture } from "@/components/common/chatList/usePullGesture";
import {
  ImpressionFlatList,
  type ImpressionFlatListProps,
} from "@/components/common/impressions/ImpressionFlatList";
import { RefreshRing } from "./refresh/RefreshRing";

type RefreshControl = {
  enabled?: boolean;
  refreshing: boolean;
  /** The pull that refreshes when it is let go. */
  threshold?: number;
  /** The farthest that the list gives way. */
  maxHeight?: number;
  onRefresh: () => void;
  /** Draws the indicator; `offset` is the pull and changes without a redraw. */
  renderRefreshControl?: (props: { offset: SharedValue<number> }) => ReactNode;
};

type Props<Item> = Omit<ImpressionFlatListProps<Item>, "refreshControl" | "refreshing" | "onRefresh"> & {
  refreshControl: RefreshControl;
};

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: "hidden" },
  list: { flex: 1 },
  control: { position: "absolute", left: 0, right: 0, pointerEvents: "none" },
});

/** A list that is pulled at its start to load anew, on phones and in browsers alike. */
export function CustomRefreshFlatList<Item>({ refreshControl, onScroll, ...props }: Props<Item>) {
  const {
    enabled = true,
    refreshing,
    threshold = 64,
    maxHeight = threshold * 1.5,
    onRefresh,
    renderRefreshControl,
  } = refreshControl;
  // An inverted list starts at the bottom and is pulled upwards.
  const direction = props.inverted ? -1 : 1;
  const offset = useSharedValue(0);
  const place = useRef(0);
  const options = {
    isEnabled: enabled && !refreshing,
    onPull: onRefresh,
    threshold,
    maxHeight,
    isAtEnd: () => place.current <= 1,
  };
  const latest = useRef({ ...options, direction });
  useLayoutEffect(() => {
    latest.current = { ...options, direction };
  });
  const [pull] = useState(() => {
    const { begin, move, end } = createPull(offset, latest);
    // It follows fingers that go up.
    const turn = (position: number) => -latest.current.direction * position;
    return {
      begin: (position: number) => begin(turn(position)),
      move: (position: number) => move(turn(position)),
      end,
    };
  });
  const { frameRef, renderScrollComponent } = usePullGesture(pull);

  useEffect(() => {
    if (!refreshing) return;
    offset.set(withTiming(threshold));
    return () => offset.set(withTiming(0));
  }, [offset, refreshing, threshold]);

  const listStyle = useAnimatedStyle(() => ({ transform: [{ translateY: direction * offset.get() }] }));
  const controlStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: direction * (offset.get() - threshold) }],
  }));
  return (
    <View ref={frameRef} style={styles.frame}>
      <Animated.View
        style={[
          styles.control,
          { height: threshold },
          props.inverted ? { bottom: 0 } : { top: 0 },
          controlStyle,
        ]}
      >
        {renderRefreshControl?.({ offset }) ?? (
          <RefreshRing offset={offset} threshold={threshold} isRefreshing={refreshing} />
        )}
      </Animated.View>
      <Animated.View style={[styles.list, listStyle]}>
        <ImpressionFlatList
          {...props}
          bounces={false}
          overScrollMode="never"
          scrollEventThrottle={16}
          renderScrollComponent={renderScrollComponent}
          onScroll={(event) => {
            place.current = event.nativeEvent.contentOffset.y;
            onScroll?.(event);
          }}
        />
      </Animated.View>
    </View>
  );
}
