import { LegendList, type LegendListProps, type LegendListRef } from "@legendapp/list/react-native";
import { type ReactElement, type RefObject, useEffect, useRef } from "react";
import { Platform, StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { ItemBoundary } from "@/components/common/errors/ErrorBoundary";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { PULL_HEIGHT, type PullOptions } from "./createPull";
import { type ChatListMetrics, useContentHeight, useOpenAtEnd } from "./listPosition";
import { useAnnounceMessages } from "./useAnnounceMessages";
import { usePull } from "./usePull";

// Never what stands below the messages: it grows when it is opened, and is read from its beginning.
const ALL = { dataChange: true, itemLayout: true, layout: true };
const FOLLOWING = {
  /** Whole messages only: the last one is being read, and what grows in it or under it must not move it. */
  newMessages: { animated: true, on: { dataAppend: true } },
  /** A turn that takes its place. */
  smoothly: { animated: true, on: ALL },
  /** Text that grows, and a list that opens. */
  atOnce: { animated: false, on: ALL },
};

type PullProps = PullOptions & {
  /** Keeps the list pulled, while a question about it is open. */
  isHeld?: boolean;
  /** Drawn under the list where it gives way, `PULL_HEIGHT` high. */
  renderControl: (offset: SharedValue<number>) => ReactElement;
};

type Props<Item> = Pick<
  LegendListProps<Item>,
  | "onLoad"
  | "onScroll"
  | "onLayout"
  | "alignItemsAtEnd"
  | "ListHeaderComponent"
  | "ListFooterComponent"
  | "showsVerticalScrollIndicator"
> & {
  listRef: RefObject<LegendListRef | null>;
  /** Oldest first, at whichever end the reader begins. */
  data: Item[];
  keyExtractor: (item: Item) => string;
  /** What is read out of an item that comes at the newest end; nothing while it is being written. */
  getSpoken?: (item: Item) => string | undefined;
  renderItem: (props: { item: Item }) => ReactElement;
  /** The end where the reader begins; towards the other one more is loaded. */
  startsAt: "newest" | "oldest";
  onLoadMore: () => void;
  /** How far before that end more is asked for, in views. */
  loadsAhead?: number;
  metrics: ChatListMetrics;
  onContentHeightChange?: (height: number) => void;
  /** Nothing has been said yet: it opens at its first words, and what comes under them moves nothing. */
  isUnread?: boolean;
  /** Off while the list is drawn out of sight. */
  isReadable?: boolean;
  /** The reader is about to be brought to the newest turns: they get their true heights while still out of sight. */
  isNewestAwaited?: boolean;
  /** What a reader at the newest end is taken along with, and how. */
  following?: keyof typeof FOLLOWING;
  pull?: PullProps;
};

const styles = StyleSheet.create({
  // Browsers scroll what is merely hidden, to show what has the focus, and leave it so.
  frame: { flex: 1, overflow: Platform.OS === "web" ? ("clip" as "hidden") : "hidden" },
  list: { flex: 1 },
  control: { position: "absolute", left: 0, right: 0, bottom: 0, height: PULL_HEIGHT, pointerEvents: "none" },
});

/** A turn, and the one before it, which gives up its room. */
const NEWEST_TURNS = { bottom: 3 };

/** Offsets are rounded. */
const END_TOLERANCE = 2;
/** A keyboard takes so long at most from one frame to its next. */
const RESIZE_MS = 300;
const NO_PULL: PullOptions = { isEnabled: false, onPull() {} };

/**
 * A chat's messages, the newest at the bottom. A reader at the newest end stays there while messages come and
 * grow; elsewhere nothing moves the place they read.
 */
export function ChatList<Item>({
  listRef,
  startsAt,
  onLoadMore,
  loadsAhead = 1,
  metrics: { offset, contentHeight, layoutHeight },
  onScroll,
  onLayout,
  onContentHeightChange,
  isUnread = false,
  isReadable = true,
  isNewestAwaited = false,
  following = "atOnce",
  pull,
  renderItem,
  getSpoken,
  ...list
}: Props<Item>) {
  useContentHeight(listRef, (height) => {
    contentHeight.set(height);
    onContentHeightChange?.(height);
  });
  // A list that opens at its start tells no scrolling: the place would still be that of the list before it.
  useEffect(() => offset.set(0), [offset]);
  useAnnounceMessages({ ...list, getSpoken: startsAt === "newest" ? getSpoken : undefined });
  const pullOffset = useSharedValue(0);
  const { frameRef, renderScrollComponent } = usePull(pullOffset, {
    ...(pull ?? NO_PULL),
    isAtEnd() {
      const state = listRef.current?.getState();
      return state !== undefined && state.distanceFromEnd <= END_TOLERANCE;
    },
  });
  const listStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -pullOffset.get() }] }));
  const controlStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: PULL_HEIGHT - pullOffset.get() }],
  }));
  /** The lower edge of what was read when the list began to change its height. */
  const edge = useRef({ at: 0, until: 0 });
  const isNewestFirst = startsAt === "newest";
  const opensAtEnd = isNewestFirst && !isUnread;
  const opening = useOpenAtEnd(listRef, { isWanted: opensAtEnd, isReadable });
  // Nothing moves smoothly while it is out of sight.
  const isSeen = useIsScreenFocused();
  const { animated, on } = FOLLOWING[following];

  return (
    <View ref={frameRef} {...opening.moves} role="region" aria-label="대화" style={styles.frame}>
      <Animated.View style={[styles.list, listStyle]}>
        <LegendList
          {...list}
          renderItem={(row) => <ItemBoundary>{renderItem(row)}</ItemBoundary>}
          // Rows that stand there are drawn anew for new items only, unless told of other changes.
          extraData={renderItem}
          ref={listRef}
          onLoad={(info) => {
            opening.onLoaded();
            list.onLoad?.(info);
          }}
          style={styles.list}
          estimatedItemSize={220}
          recycleItems={false}
          alwaysRender={isNewestAwaited ? NEWEST_TURNS : undefined}
          initialScrollAtEnd={opensAtEnd}
          maintainScrollAtEnd={opensAtEnd && { animated: animated && isSeen, on }}
          // Any larger, and the list pulls back a reader who slowly leaves an answer being written.
          maintainScrollAtEndThreshold={0.02}
          maintainVisibleContentPosition
          onStartReached={isNewestFirst ? onLoadMore : undefined}
          onStartReachedThreshold={loadsAhead}
          onEndReached={isNewestFirst ? undefined : onLoadMore}
          onEndReachedThreshold={loadsAhead}
          // The control takes the bounce's place.
          bounces={!pull}
          overScrollMode="never"
          keyboardShouldPersistTaps="handled"
          renderScrollComponent={renderScrollComponent}
          scrollEventThrottle={16}
          onScroll={(event) => {
            offset.set(event.nativeEvent.contentOffset.y);
            opening.keepAtEnd();
            onScroll?.(event);
          }}
          onLayout={(event) => {
            const { height } = event.nativeEvent.layout;
            const heightBefore = layoutHeight.get();
            layoutHeight.set(height);
            // What is read just above a keyboard or a growing input stays just above it. A list that still looks
            // for its end goes there by itself.
            if (
              opensAtEnd &&
              following === "newMessages" &&
              opening.checkLoaded() &&
              height !== heightBefore
            ) {
              // While a keyboard moves, the list tells its place late.
              const { scroll = 0 } = listRef.current?.getState() ?? {};
              const now = Date.now();
              if (now > edge.current.until) edge.current.at = scroll + heightBefore;
              edge.current.until = now + RESIZE_MS;
              void listRef.current?.scrollToOffset({ offset: edge.current.at - height, animated: false });
            }
            onLayout?.(event);
          }}
        />
      </Animated.View>
      {pull && (
        <Animated.View style={[styles.control, controlStyle]}>{pull.renderControl(pullOffset)}</Animated.View>
      )}
    </View>
  );
}
