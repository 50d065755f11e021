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
import { Typo } from "@/components/common/design/Typo";
import { View as DesignView } from "@/components/common/design/View";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { isPlaceholder } from "@/features/chat/messageCache";
import { ChatMessageListSortOrder, type EngineMessage } from "@/features/chat/records";
import { getSpokenText } from "@/lib/markdownText";
import { useAreFontsLoaded } from "@/platform/fonts";
import type { FloatingButtonComponent } from "./FloatingButtons";

type SortHandlerOptions = {
  listRef: RefObject<LegendListRef | null>;
  sortOrder: ChatMessageListSortOrder;
  setSortOrder: (order: ChatMessageListSortOrder) => void;
  /** The room can take a request, and its messages are there. */
  isReady: boolean;
  consumeScheduledSubmitMessage: () => void;
};

/** By then the list has its height. */
const SORT_HANDLER_SETTLE_MS = 200;

/**
 * Turns the list round: each order is a list of its own that opens at its start. A message that was sent while it
 * stood oldest-first goes out as soon as the newest messages are there.
 */
export function useSortHandler({ listRef, sortOrder, setSortOrder, isReady, ...room }: SortHandlerOptions) {
  const canSend = sortOrder === ChatMessageListSortOrder.DESC && isReady;
  const sendScheduled = useEffectEvent(room.consumeScheduledSubmitMessage);
  useEffect(() => {
    if (!canSend) return;
    const timer = setTimeout(() => sendScheduled(), SORT_HANDLER_SETTLE_MS);
    return () => clearTimeout(timer);
  }, [canSend]);

  return {
    sortOrder,
    onHandleSortOrder(order: ChatMessageListSortOrder) {
      if (order !== sortOrder) setSortOrder(order);
      else if (order === ChatMessageListSortOrder.DESC) void listRef.current?.scrollToEnd({ animated: true });
      else void listRef.current?.scrollToOffset({ offset: 0, animated: true });
    },
  };
}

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
  getTurnKey: (turn: Message[]) => string;
  loading: {
    /** Nothing is known of the messages yet. */
    isPending: boolean;
    hasFailed: boolean;
    refetch: () => unknown;
    hasNextPage: boolean;
    isFetchNextPageError: boolean;
    fetchNextPage: () => void;
  };
  order: ReturnType<typeof useSortHandler>;
  /** The list can be read, or says why not. */
  onReadable?: () => void;
  /** What stands beyond the first turn, and beyond the last one. */
  renderEnd: (position: "oldest" | "newest") => ReactNode;
  /** The buttons over the list. */
  renderButtons: (place: ListButtonsProps) => ReactElement;
};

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
  const isVisible = useAreFontsLoaded(isDrawn || (!isPending && turns.length === 0));
  const canShow = !isPending && (isVisible || hasFailed);
  const tellReadable = useEffectEvent(() => onReadable?.());
  useEffect(() => {
    if (canShow) tellReadable();
  }, [canShow]);

  const metrics = useChatListMetrics();
  const { offset, contentHeight, layoutHeight } = metrics;
  const isNewestFirst = sortOrder === DESC;
  const scrollY = useDerivedValue(() =>
    isNewestFirst ? contentHeight.get() - layoutHeight.get() - offset.get() : offset.get(),
  );
  const wholeHeight = useDerivedValue(() => contentHeight.get() + (hasNextPage ? UNLOADED_HEIGHT : 0));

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
        onScrollToTop() {
          // A talk that is loaded whole needs no other list to show its beginning.
          const isWhole = isNewestFirst && !hasNextPage;
          if (isWhole) void listRef.current?.scrollToOffset({ offset: 0, animated: true });
          else onHandleSortOrder(ASC);
        },
        onScrollToBottom: () => onHandleSortOrder(DESC),
      })}
    </View>
  );
}

/**
 * The keys of the turns' rows. An answer keeps its placeholder's row when it is stored, another version joins the
 * row that is there, and nothing changes when the messages are loaded anew.
 */
export function useTurnKeys() {
  const [getTurnKey] = useState(() => {
    const keys = new Map<string, string>();
    return (turn: EngineMessage[]) => {
      const ids = turn.flatMap(({ _id, streamingId }) => [_id, streamingId]).filter((id) => id !== undefined);
      const key = ids.map((id) => keys.get(id)).find(Boolean) ?? ids.at(-1) ?? "";
      for (const id of ids) keys.set(id, key);
      return key;
    };
  });
  return getTurnKey;
}

export function HeadNoticeText({ visible }: { visible: boolean }) {
  if (!visible) return null;
  return (
    <DesignView items="center" pv={16}>
      <Typo size="xs" fontColor="mutedForeground">
        이 대화는 AI로 생성된 가상의 이야기입니다
      </Typo>
    </DesignView>
  );
}

/** By then the list has taken in the turn's place. */
const BRING_ANSWER_INTO_VIEW_SETTLE_MS = 250;

type Message = { _id?: string; streamingId?: string };

type BringAnswerIntoViewOptions = {
  newestMessage: Message | undefined;
  /** An answer is on its way that this window has asked for. */
  isAskedFor: boolean;
  bring: () => void;
};

/**
 * The reader's message and the answer that begins come into view wherever the reader is: they have just asked for it.
 * After a stalled line both may come at once, with the answer's last word.
 */
export function useBringAnswerIntoView({ newestMessage, isAskedFor, bring }: BringAnswerIntoViewOptions) {
  const newestKey = newestMessage?.streamingId ?? newestMessage?._id;
  const wasAskedFor = useRef(false);
  const seen = useRef(new Set<string>());
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  const scroll = useEffectEvent(bring);
  useEffect(() => {
    const isWanted = isAskedFor || wasAskedFor.current;
    wasAskedFor.current = isAskedFor;
    if (!newestKey || seen.current.has(newestKey)) return;
    seen.current.add(newestKey);
    if (!isWanted) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => scroll(), BRING_ANSWER_INTO_VIEW_SETTLE_MS);
  }, [newestKey, isAskedFor]);
  useEffect(() => () => clearTimeout(timer.current), []);
}
