/*
 * Wraps a scrolling list so that pulling past its end moves the list aside, uncovers an indicator
 * and starts a refresh. Gesture positions go through `pull` into the shared `offset`, and the
 * styles of both the list and the indicator follow that one value. The parent owns `refreshing`:
 * it turns it on from `onRefresh` and off when done, and the frame holds itself open in between.
 * `usePullToRefresh` supplies such a flag for a load that returns a promise.
 */
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import {
  ActivityIndicator,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { createPull } from "@/components/common/chatList/createPull";
import { usePullGesture } from "@/components/common/chatList/usePullGesture";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ProgressCircle } from "@/components/common/visuals/ProgressCircle";

type RefreshRingProps = { offset: SharedValue<number>; threshold: number; isRefreshing: boolean };

const SIZE = 24;
const refreshRingStyles = StyleSheet.create({
  ring: { flex: 1, alignItems: "center", justifyContent: "center" },
});

/** Fills with the pull and spins while refreshing. */
function RefreshRing({ offset, threshold, isRefreshing }: RefreshRingProps) {
  const { colors } = useColors();
  // Reaches 1 at the threshold and goes on to 1.5 at the default `maxHeight`: 96 / 64.
  const progress = useDerivedValue(() => offset.get() / threshold);
  return (
    <View style={refreshRingStyles.ring}>
      {isRefreshing ? (
        <ActivityIndicator color={colors.brand} accessibilityLabel="새로 고치는 중" />
      ) : (
        <ProgressCircle size={SIZE} width={2} color={colors.brand} progress={progress} />
      )}
    </View>
  );
}

export type RefreshControl = {
  enabled?: boolean;
  refreshing: boolean;
  /** Pull distance that triggers a refresh. */
  threshold?: number;
  /** Largest pull distance. */
  maxHeight?: number;
  onRefresh: () => void;
  /** Replaces the default indicator. `offset` is the pull distance. */
  renderRefreshControl?: (props: { offset: SharedValue<number> }) => ReactNode;
};

export type PulledScrollProps = Pick<ReturnType<typeof usePullGesture>, "renderScrollComponent"> & {
  bounces: boolean;
  overScrollMode: "never";
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
};

type RefreshFrameProps = {
  control: RefreshControl;
  /** The list starts at the bottom and is pulled upwards. */
  isInverted?: boolean;
  children: (scroll: PulledScrollProps) => ReactNode;
};

const refreshFrameStyles = StyleSheet.create({
  frame: { flex: 1, overflow: "hidden" },
  list: { flex: 1 },
  control: { position: "absolute", left: 0, right: 0, pointerEvents: "none" },
});

/** Pull to refresh that works the same on phones and in browsers. */
export function RefreshFrame({ control, isInverted = false, children }: RefreshFrameProps) {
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
  const scrollOffset = useRef(0);
  const options = {
    isEnabled: enabled && !refreshing,
    onPull: onRefresh,
    threshold,
    maxHeight,
    // Up to 1 counts as the end, so an offset of 0.5 doesn't block a pull. An inverted list has
    // offset 0 at its bottom.
    isAtEnd: () => scrollOffset.current <= 1,
  };
  const latest = useRef({ ...options, direction });
  // Runs after each render without a dependency list, because `pull` is made once and sees new
  // options only through this ref.
  useLayoutEffect(() => {
    latest.current = { ...options, direction };
  });
  const [pull] = useState(() => {
    const { begin, move, end } = createPull(offset, latest);
    // Positions are measured in the direction of the pull.
    const turn = (position: number) => -latest.current.direction * position;
    // For a normal list 100 becomes -100, for an inverted one it stays 100. With positions that
    // grow downwards, a pull makes the number smaller either way.
    return {
      begin: (position: number) => begin(turn(position)),
      move: (position: number) => move(turn(position)),
      end,
    };
  });
  const { frameRef, renderScrollComponent } = usePullGesture(pull);

  // Holds the list open at the threshold while refreshing; the cleanup closes it once `refreshing`
  // turns false.
  useEffect(() => {
    if (!refreshing) return;
    offset.set(withTiming(threshold));
    return () => offset.set(withTiming(0));
  }, [offset, refreshing, threshold]);

  const listStyle = useAnimatedStyle(() => ({ transform: [{ translateY: direction * offset.get() }] }));
  // Moves along with the list, one threshold behind: at offset 0 it's 64 outside the frame, which
  // clips it, and at 64 it's fully in view.
  const controlStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: direction * (offset.get() - threshold) }],
  }));
  return (
    <View ref={frameRef} style={refreshFrameStyles.frame}>
      <Animated.View
        style={[
          refreshFrameStyles.control,
          { height: threshold },
          isInverted ? { bottom: 0 } : { top: 0 },
          controlStyle,
        ]}
      >
        {renderRefreshControl?.({ offset }) ?? (
          <RefreshRing offset={offset} threshold={threshold} isRefreshing={refreshing} />
        )}
      </Animated.View>
      <Animated.View style={[refreshFrameStyles.list, listStyle]}>
        {children({
          bounces: false,
          overScrollMode: "never",
          renderScrollComponent,
          // Without this the offset would stay 0, and a pull could start in the middle of the
          // list.
          onScroll({ nativeEvent }) {
            scrollOffset.current = nativeEvent.contentOffset.y;
          },
        })}
      </Animated.View>
    </View>
  );
}

/** Refreshing ends when `load` settles, also after an error. */
export function usePullToRefresh(load: () => Promise<unknown>) {
  const [isRefreshing, setRefreshing] = useState(false);
  return {
    isRefreshing,
    refreshPage() {
      setRefreshing(true);
      // The error is dropped here, so `load` has to report its own failures; `then` after `catch`
      // runs in both cases.
      void load()
        .catch(() => {})
        .then(() => setRefreshing(false));
    },
  };
}
