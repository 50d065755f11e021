/*
 * Draws a chat room's turns as a list, with its loading, failure and paging states, and holds the
 * hooks that steer it. The object from useSortHandler goes into RoomMessageList as its order: it
 * decides at which end the list starts, and changing it remounts the list through its key. The
 * list is mounted fully transparent and is revealed once it has loaded and the fonts are there,
 * which is also when onReadable runs. useTurnKeys makes a function of the shape that getTurnKey
 * needs, and useScrollToAnswer follows the newest message to decide when to scroll.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import {
  type ComponentProps,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from "react";
import { View } from "react-native";
import { useDerivedValue } from "react-native-reanimated";
import { ChatList } from "@/components/common/chatList/ChatList";
import { useChatListMetrics } from "@/components/common/chatList/listPosition";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { isPlaceholder } from "@/features/chat/messageCache";
import { type BaseMessage, ChatMessageListSortOrder } from "@/features/chat/records";
import { getSpokenText } from "@/lib/markdownText";
import { useAreFontsLoaded } from "@/platform/fonts";
import type { FloatingButtonComponent } from "./FloatingButtons";

type SortHandlerOptions = {
  listRef: RefObject<LegendListRef | null>;
  sortOrder: ChatMessageListSortOrder;
  setSortOrder: (order: ChatMessageListSortOrder) => void;
  /** The messages are loaded and the room is connected. */
  isReady: boolean;
  consumeScheduledSubmitMessage: () => void;
};

/** Time for the first layout of the list. */
const FIRST_LAYOUT_MS = 200;

/** Changes the sort order. A scheduled message is sent once the newest messages are loaded. */
export function useSortHandler({ listRef, sortOrder, setSortOrder, isReady, ...room }: SortHandlerOptions) {
  // In ascending order a scheduled message waits, even in a connected room, until the order is
  // switched to DESC.
  const canSend = sortOrder === ChatMessageListSortOrder.DESC && isReady;
  const sendScheduled = useEffectEvent(room.consumeScheduledSubmitMessage);
  // Only a change of canSend starts or cancels the timer. Leaving DESC or losing the connection
  // within the 200 ms drops the attempt, and the next time canSend turns true it starts afresh.
  // The effect event calls the latest callback without making it a dependency.
  useEffect(() => {
    if (!canSend) return;
    const timer = setTimeout(() => sendScheduled(), FIRST_LAYOUT_MS);
    return () => clearTimeout(timer);
  }, [canSend]);

  return {
    sortOrder,
    onHandleSortOrder(order: ChatMessageListSortOrder) {
      // A new order is only stored, and the list that is remounted for it starts at the right end.
      // Asking for the order already in use changes no state, so the list has to be scrolled: to
      // the end for DESC, to offset 0 for ASC.
      if (order !== sortOrder) setSortOrder(order);
      else if (order === ChatMessageListSortOrder.DESC) void listRef.current?.scrollToEnd({ animated: true });
      else void listRef.current?.scrollToOffset({ offset: 0, animated: true });
    },
  };
}

const { ASC, DESC } = ChatMessageListSortOrder;

/** Assumed height of messages that aren't loaded, so that the scroll buttons appear. */
const UNLOADED_HEIGHT = 10_000;

export type ListButtonsProps = Pick<
  ComponentProps<typeof FloatingButtonComponent>,
  "scrollY" | "contentHeight" | "layoutHeight" | "onScrollToTop" | "onScrollToBottom"
>;

type Props<Message extends BaseMessage> = Pick<
  ComponentProps<typeof ChatList<Message[]>>,
  | "renderItem"
  | "isNewChat"
  | "prerendersNewest"
  | "runningScroll"
  | "autoScroll"
  | "onScroll"
  | "onLayout"
  | "onContentHeightChange"
  | "pull"
> & {
  listRef: RefObject<LegendListRef | null>;
  /** Oldest first. */
  turns: Message[][];
  getTurnKey: (turn: Message[]) => string;
  loading: {
    isPending: boolean;
    hasFailed: boolean;
    refetch: () => unknown;
    hasNextPage: boolean;
    isFetchNextPageError: boolean;
    fetchNextPage: () => void;
  };
  order: ReturnType<typeof useSortHandler>;
  /** Called when messages or an error are shown. */
  onReadable?: () => void;
  /** Content before the first and after the last turn. */
  renderEnd: (position: "oldest" | "newest") => ReactNode;
  renderButtons: (props: ListButtonsProps) => ReactElement;
};

/**
 * Looks at the first message of a turn alone. An empty turn, a user's message or a placeholder
 * gives undefined, so an answer yields no text before its placeholder is replaced.
 */
const getAnswerAnnouncement = ([message]: BaseMessage[]) =>
  message && message.role !== "user" && !isPlaceholder(message) ? getSpokenText(message.content) : undefined;

/** The message list of story and character chats, with loading and error states. */
export function RoomMessageList<Message extends BaseMessage>({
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
  // Never goes back to false, so a list that is remounted for the other order doesn't have to wait
  // for its first draw again.
  const [isDrawn, setIsDrawn] = useState(false);
  // A loaded room without turns counts as drawn, since there is no row to wait for.
  const isVisible = useAreFontsLoaded(isDrawn || (!isPending && turns.length === 0));
  // A failure is shown without the list, so it doesn't depend on isVisible.
  const canShow = !isPending && (isVisible || hasFailed);
  const callOnReadable = useEffectEvent(() => onReadable?.());
  useEffect(() => {
    if (canShow) callOnReadable();
  }, [canShow]);

  const metrics = useChatListMetrics();
  const { offset, contentHeight, layoutHeight } = metrics;
  const isNewestFirst = sortOrder === DESC;
  // Turns lie oldest first in both orders, but the scroll buttons measure from the newest message
  // when that is the starting end. With a content height of 3000, a layout height of 800 and an
  // offset of 2200 the reader is at the newest end, and scrollY is 0.
  const scrollY = useDerivedValue(() =>
    isNewestFirst ? contentHeight.get() - layoutHeight.get() - offset.get() : offset.get(),
  );
  // In newest-first order the way to the top is contentHeight - scrollY - layoutHeight. A first
  // page of 1500 in a layout of 800, read at scrollY 100, leaves 600, which is below the 1800 that
  // the top button asks for; with a further page it is 10600.
  const wholeHeight = useDerivedValue(() => contentHeight.get() + (hasNextPage ? UNLOADED_HEIGHT : 0));

  // The early returns stay below the hooks, which have to run in the same order in each render.
  if (isPending) return <View style={layout.flex} />;
  if (hasFailed) return <ListFailure title="메시지를 불러오지 못했어요" onRetry={loading.refetch} />;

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
        // Newest first with pages left, the oldest message isn't loaded, so the order is switched
        // and the list starts from that end. In ascending order the same call finds ASC already
        // set and scrolls to offset 0.
        onScrollToTop() {
          // Without further pages there is no need to switch the order.
          const isWhole = isNewestFirst && !hasNextPage;
          if (isWhole) void listRef.current?.scrollToOffset({ offset: 0, animated: true });
          else onHandleSortOrder(ASC);
        },
        onScrollToBottom: () => onHandleSortOrder(DESC),
      })}
    </View>
  );
}

/** Stable row keys: stored answers keep the key of their placeholder, rerolls that of their turn. */
export function useTurnKeys() {
  // The state initializer runs once per mounted component, so the function keeps its identity and
  // its map of ids across renders.
  const [getTurnKey] = useState(() => {
    const keys = new Map<string, string>();
    return (turn: BaseMessage[]) => {
      const ids = turn.flatMap(({ _id, streamingId }) => [_id, streamingId]).filter((id) => id !== undefined);
      // The first id with a known key decides. A placeholder with streamingId "s1" gets the key
      // "s1"; stored as _id "a1" with the same streamingId it has the ids a1 and s1, and s1 leads
      // back to "s1". A reroll b1 added to that turn finds "s1" too.
      const key = ids.map((id) => keys.get(id)).find(Boolean) ?? ids.at(-1) ?? "";
      // Each id is recorded, so the key outlasts the id it came from: once a1 is known, the turn
      // keeps "s1" even if the streamingId is gone.
      for (const id of ids) keys.set(id, key);
      return key;
    };
  });
  return getTurnKey;
}

export function HeadNoticeText({ visible }: { visible: boolean }) {
  if (!visible) return null;
  return (
    <VStack alignItems="center" pv={16}>
      <Typo size="xs" fontColor="mutedForeground">
        이 대화는 AI로 생성된 가상의 이야기입니다
      </Typo>
    </VStack>
  );
}

/** Time for the list to lay out the new turn. */
const TURN_LAYOUT_MS = 250;

type Message = { _id?: string; streamingId?: string };

type ScrollToAnswerOptions = {
  newestMessage: Message | undefined;
  /** The user has requested an answer. */
  isAnswerRequested: boolean;
  scrollToAnswer: () => Promise<void> | undefined;
};

/** Scrolls to the user's message and its answer, even if the user has scrolled away. Returns the running scroll. */
export function useScrollToAnswer({
  newestMessage,
  isAnswerRequested,
  scrollToAnswer,
}: ScrollToAnswerOptions) {
  // The streamingId goes first so that a message which gains an _id while keeping its streamingId
  // isn't taken for a new one.
  const newestKey = newestMessage?.streamingId ?? newestMessage?._id;
  // Holds isAnswerRequested from the previous run of the effect. A message that arrives in the
  // same render in which the request ends is thus still scrolled to.
  const wasAskedFor = useRef(false);
  // Keys are added even when no scroll is wanted. A message that was there before the request, or
  // becomes the newest again after a later one is removed, therefore starts no scroll.
  const seen = useRef(new Set<string>());
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  const runningScroll = useRef<Promise<void>>(undefined);
  // A second scroll may start while the first is awaited. The comparison keeps the first from
  // clearing the ref that by then belongs to the second.
  const scroll = useEffectEvent(async () => {
    const running = scrollToAnswer();
    runningScroll.current = running;
    await running;
    if (runningScroll.current === running) runningScroll.current = undefined;
  });
  useEffect(() => {
    const isWanted = isAnswerRequested || wasAskedFor.current;
    wasAskedFor.current = isAnswerRequested;
    if (!newestKey || seen.current.has(newestKey)) return;
    seen.current.add(newestKey);
    if (!isWanted) return;
    // Messages that arrive within 250 ms of each other, such as the user's and its placeholder,
    // share one scroll, timed from the last.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void scroll(), TURN_LAYOUT_MS);
  }, [newestKey, isAnswerRequested]);
  // The timer is cleared on unmount here and not in a cleanup of the effect above, which also runs
  // when isAnswerRequested changes and would then cancel a scroll that is still due.
  useEffect(() => () => clearTimeout(timer.current), []);
  return runningScroll;
}
