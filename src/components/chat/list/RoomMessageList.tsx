/*
 * Shows a room's messages in either order, together with loading, failure and the buttons over the
 * list. While messages are pending it renders an empty view, and on failure a retry; otherwise the
 * list is laid out transparently and revealed once drawn. Scroll metrics written by the list are
 * turned into values for the buttons, whose presses either scroll or switch the order through
 * `useSortHandler`. A switch mounts a new list, as the order is its key.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import {
  type ComponentProps,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
  useState,
} from "react";
import { View } from "react-native";
import { useDerivedValue } from "react-native-reanimated";
import type { FloatingButtonComponent } from "@/components/chat/floating/FloatingButtonComponent";
import { ChatList } from "@/components/common/chatList/ChatList";
import { useChatListMetrics } from "@/components/common/chatList/listPosition";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { isPlaceholder } from "@/features/chat/messageCache";
import { ChatMessageListSortOrder, type EngineMessage } from "@/features/chat/records";
import { getSpokenText } from "@/lib/markdownText";
import { useAreFontsLoaded } from "@/platform/fonts";
import type { useSortHandler } from "./useSortHandler";

const { ASC, DESC } = ChatMessageListSortOrder;

/** Stands for messages that aren't loaded: they are far enough to offer a button for. */
const UNLOADED_HEIGHT = 10_000;

export type ListButtonsProps = Pick<
  ComponentProps<typeof FloatingButtonComponent>,
  "scrollY" | "contentHeight" | "layoutHeight" | "onScrollToTop" | "onScrollToBottom"
>;

type Props<Message extends EngineMessage> = Pick<
  ComponentProps<typeof ChatList<Message[]>>,
  | "renderItem"
  | "isNewChat"
  | "prerendersNewest"
  | "autoScroll"
  | "onScroll"
  | "onLayout"
  | "onContentHeightChange"
  | "pull"
> & {
  listRef: RefObject<LegendListRef | null>;
  /** From the oldest that is loaded to the newest. */
  turns: Message[][];
  /**
   * Must give a turn the same key across renders, or its row is mounted anew.
   */
  getTurnKey: (turn: Message[]) => string;
  loading: {
    /** Nothing is known of the messages yet. */
    isPending: boolean;
    hasFailed: boolean;
    refetch: () => unknown;
    /**
     * Also decides whether the top button can scroll there or must switch the order.
     */
    hasNextPage: boolean;
    isFetchNextPageError: boolean;
    fetchNextPage: () => void;
  };
  /**
   * Its handler scrolls when asked for the order already shown and switches otherwise.
   */
  order: ReturnType<typeof useSortHandler>;
  /** The list can be read, or says why not. */
  onReadable?: () => void;
  /** What stands beyond the first turn, and beyond the last one. */
  renderEnd: (position: "oldest" | "newest") => ReactNode;
  /** The buttons over the list. */
  renderButtons: (place: ListButtonsProps) => ReactElement;
};

/**
 * Looks at the first message of a turn. Empty turns, the user's messages and placeholders yield
 * undefined, so an answer gets its text here only once it is no placeholder.
 */
const getAnswerAnnouncement = ([message]: EngineMessage[]) =>
  message && message.role !== "user" && !isPlaceholder(message) ? getSpokenText(message.content) : undefined;

/** The messages between a reader and a story or a character, with all that surrounds them. */
export function RoomMessageList<Message extends EngineMessage>({
  listRef,
  turns,
  getTurnKey,
  loading,
  order: { sortOrder, onHandleSortOrder },
  onReadable,
  renderEnd,
  renderButtons,
  ...list
}: Props<Message>) {
  const { isPending, hasFailed, hasNextPage, fetchNextPage } = loading;
  const [isDrawn, setIsDrawn] = useState(false);
  // An empty list does not wait for `onLoad`. `isDrawn` is never reset, so a list mounted by a
  // change of order is not hidden again on its account.
  const isVisible = useAreFontsLoaded(isDrawn || (!isPending && turns.length === 0));
  // A failure counts as readable too, since its message is shown without waiting for the list.
  const canShow = !isPending && (isVisible || hasFailed);
  const tellReadable = useEffectEvent(() => onReadable?.());
  // Depends on `canShow` alone: a new `onReadable` function does not cause another call, but
  // becoming readable again does.
  useEffect(() => {
    if (canShow) tellReadable();
  }, [canShow]);

  const metrics = useChatListMetrics();
  const { offset, contentHeight, layoutHeight } = metrics;
  const isNewestFirst = sortOrder === DESC;
  // Measures the distance from the end where the list starts. With 3000 of content, 600 visible
  // and an offset of 2400, this is 0 when newest-first and 2400 when oldest-first.
  const scrollY = useDerivedValue(() =>
    isNewestFirst ? contentHeight.get() - layoutHeight.get() - offset.get() : offset.get(),
  );
  // With 3000 loaded and another page to come, the buttons see 13000, so a short first page still
  // counts as long.
  const wholeHeight = useDerivedValue(() => contentHeight.get() + (hasNextPage ? UNLOADED_HEIGHT : 0));

  // The early returns stand below the hooks, which must run in the same order on every render.
  if (isPending) return <View style={layout.flex} />;
  if (hasFailed) return <ListFailure title="메시지를 불러오지 못했어요" onRetry={loading.refetch} />;

  // The retry goes to the end where pages are added: before the oldest turn when newest-first,
  // after the last loaded one when oldest-first.
  const failure = loading.isFetchNextPageError && <NextPageFailure onRetry={fetchNextPage} />;
  return (
    <View style={[layout.flex, { opacity: isVisible ? 1 : 0 }]}>
      <ChatList
        {...list}
        key={sortOrder}
        listRef={listRef}
        onLoad={() => setIsDrawn(true)}
        isVisible={isVisible}
        data={turns}
        keyExtractor={getTurnKey}
        getAnnouncement={getAnswerAnnouncement}
        startsAt={isNewestFirst ? "newest" : "oldest"}
        onLoadMore={fetchNextPage}
        metrics={metrics}
        ListHeaderComponent={
          <>
            {renderEnd("oldest")}
            {isNewestFirst && failure}
          </>
        }
        ListFooterComponent={
          <>
            {!isNewestFirst && failure}
            {renderEnd("newest")}
          </>
        }
      />
      {renderButtons({
        scrollY,
        contentHeight: wholeHeight,
        layoutHeight,
        onScrollToTop() {
          // A talk that is loaded whole needs no other list to show its beginning.
          const isWhole = isNewestFirst && !hasNextPage;
          // If older pages are missing, offset 0 would only be the oldest loaded turn, so the
          // order is switched instead. When already oldest-first, the handler scrolls to offset 0
          // itself.
          if (isWhole) void listRef.current?.scrollToOffset({ offset: 0, animated: true });
          else onHandleSortOrder(ASC);
        },
        // When already newest-first this scrolls to the end; otherwise it opens the newest-first
        // list.
        onScrollToBottom: () => onHandleSortOrder(DESC),
      })}
    </View>
  );
}
