import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { createPull } from "@/components/common/chatList/createPull";
import { usePullGesture } from "@/components/common/chatList/usePullGesture";
import { RefreshRing } from "./RefreshRing";

export type RefreshControl = {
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

export type PulledScrollProps = Pick<ReturnType<typeof usePullGesture>, "renderScrollComponent"> & {
  bounces: boolean;
  overScrollMode: "never";
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
};

type Props = {
  control: RefreshControl;
  /** The list starts at the bottom and is pulled upwards. */
  isInverted?: boolean;
  /** The list, which takes these props. */
  children: (scroll: PulledScrollProps) => ReactNode;
};

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: "hidden" },
  list: { flex: 1 },
  control: { position: "absolute", left: 0, right: 0, pointerEvents: "none" },
});

/** Lets a list be pulled at its start to load anew, on phones and in browsers alike. */
export function RefreshFrame({ control, isInverted = false, children }: Props) {
  const {
    enabled = true,
    refreshing,
    threshold = 64,
    maxHeight = threshold * 1.5,
    onRefresh,
    renderRefreshControl,
  } = control;
  const direction = isInverted ? -1 : 1;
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
        style={[styles.control, { height: threshold }, isInverted ? { bottom: 0 } : { top: 0 }, controlStyle]}
      >
        {renderRefreshControl?.({ offset }) ?? (
          <RefreshRing offset={offset} threshold={threshold} isRefreshing={refreshing} />
        )}
      </Animated.View>
      <Animated.View style={[styles.list, listStyle]}>
        {children({
          bounces: false,
          overScrollMode: "never",
          renderScrollComponent,
          onScroll({ nativeEvent }) {
            place.current = nativeEvent.contentOffset.y;
          },
        })}
      </Animated.View>
    </View>
  );
}
