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

// Excludes the footer, which is read from its start when it expands.
const ALL = { dataChange: true, itemLayout: true, layout: true };
const AUTO_SCROLL = {
  /** Ignores growth of the last message, which the user is reading. */
  newMessages: { animated: true, on: { dataAppend: true } },
  /** For whole turns. */
  animated: { animated: true, on: ALL },
  /** For streaming text. */
  instant: { animated: false, on: ALL },
};

type PullProps = PullOptions & {
  /** Keeps the list pulled while a dialog is open. */
  isHeld?: boolean;
  /** Rendered in the space below a pulled list, `PULL_HEIGHT` high. */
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
  /** Always oldest first. */
  data: Item[];
  keyExtractor: (item: Item) => string;
  /** Text for screen readers when a message arrives; undefined while it is still streaming. */
  getAnnouncement?: (item: Item) => string | undefined;
  renderItem: (props: { item: Item }) => ReactElement;
  /** The end shown first. More pages load at the other end. */
  startsAt: "newest" | "oldest";
  onLoadMore: () => void;
  /** Distance from that end that triggers loading, in screen heights. */
  loadDistance?: number;
  metrics: ChatListMetrics;
  onContentHeightChange?: (height: number) => void;
  /** A new chat opens at its first message and doesn't scroll by itself. */
  isNewChat?: boolean;
  /** False while the list is hidden. */
  isVisible?: boolean;
  /** Renders the newest messages in advance, so that a scroll to them ends at the right place. */
  prerendersNewest?: boolean;
  /** A scroll to a message, which the list must not interrupt. */
  runningScroll?: RefObject<Promise<void> | undefined>;
  /** How a list at its newest end follows new content. */
  autoScroll?: keyof typeof AUTO_SCROLL;
  pull?: PullProps;
};

const styles = StyleSheet.create({
  // With `hidden`, browsers scroll the frame to focused content.
  frame: { flex: 1, overflow: Platform.OS === "web" ? ("clip" as "hidden") : "hidden" },
  list: { flex: 1 },
  control: { position: "absolute", left: 0, right: 0, bottom: 0, height: PULL_HEIGHT, pointerEvents: "none" },
});

/** The latest turn and the one before it. */
const NEWEST_TURNS = { bottom: 3 };

/** Offsets are rounded. */
const END_TOLERANCE = 2;
/** Longest time between two frames of a keyboard animation. */
const RESIZE_MS = 300;
const NO_PULL: PullOptions = { isEnabled: false, onPull() {} };

/** The messages of a chat. At its newest end the list follows new messages; elsewhere it keeps its position. */
export function ChatList<Item>({
  listRef,
  startsAt,
  onLoadMore,
  loadDistance = 1,
  metrics: { offset, contentHeight, layoutHeight },
  onScroll,
  onLayout,
  onContentHeightChange,
  isNewChat = false,
  isVisible = true,
  prerendersNewest = false,
  runningScroll,
  autoScroll = "instant",
  pull,
  renderItem,
  getAnnouncement,
  ...list
}: Props<Item>) {
  useContentHeight(listRef, (height) => {
    contentHeight.set(height);
    onContentHeightChange?.(height);
  });
  // A list that opens at its start fires no scroll event, so the last list's offset would remain.
  useEffect(() => offset.set(0), [offset]);
  useAnnounceMessages({ ...list, getAnnouncement: startsAt === "newest" ? getAnnouncement : undefined });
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
  /** Offset of the lower edge before the list's height changed. */
  const edge = useRef({ at: 0, until: 0 });
  const isNewestFirst = startsAt === "newest";
  const opensAtEnd = isNewestFirst && !isNewChat;
  const opening = useOpenAtEnd(listRef, { isWanted: opensAtEnd, isVisible });
  // Animations don't run on hidden screens.
  const isSeen = useIsScreenFocused();
  const { animated, on } = AUTO_SCROLL[autoScroll];

  return (
    <View ref={frameRef} {...opening.moves} role="region" aria-label="대화" style={styles.frame}>
      <Animated.View style={[styles.list, listStyle]}>
        <LegendList
          {...list}
          renderItem={(row) => <ItemBoundary>{renderItem(row)}</ItemBoundary>}
          // Existing rows only render again when this changes.
          extraData={renderItem}
          ref={listRef}
          onLoad={(info) => {
            opening.onLoaded();
            list.onLoad?.(info);
          }}
          style={styles.list}
          estimatedItemSize={220}
          recycleItems={false}
          alwaysRender={prerendersNewest ? NEWEST_TURNS : undefined}
          initialScrollAtEnd={opensAtEnd}
          maintainScrollAtEnd={opensAtEnd && { animated: animated && isSeen, on }}
          // A larger threshold scrolls users back who slowly leave a streaming answer.
          maintainScrollAtEndThreshold={0.02}
          maintainVisibleContentPosition
          onStartReached={isNewestFirst ? onLoadMore : undefined}
          onStartReachedThreshold={loadDistance}
          onEndReached={isNewestFirst ? undefined : onLoadMore}
          onEndReachedThreshold={loadDistance}
          // The pull control replaces the bounce.
          bounces={!pull}
          overScrollMode="never"
          keyboardShouldPersistTaps="handled"
          renderScrollComponent={renderScrollComponent}
          scrollEventThrottle={16}
          onScroll={(event) => {
            offset.set(event.nativeEvent.contentOffset.y);
            if (runningScroll?.current) opening.finish();
            else opening.keepAtEnd();
            onScroll?.(event);
          }}
          onLayout={(event) => {
            const { height } = event.nativeEvent.layout;
            const heightBefore = layoutHeight.get();
            layoutHeight.set(height);
            const isScrolling = !opening.checkLoaded() || runningScroll?.current !== undefined;
            if (isScrolling || autoScroll !== "newMessages") {
              edge.current.until = 0;
            } else if (opensAtEnd && height !== heightBefore) {
              // Keeps the content above a keyboard or a growing input in place.
              // During a keyboard animation the list's offset is outdated.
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
