/*
 * Draws the room's turns as one list and ties socket state, loading, sorting, impression tracking
 * and the pull gesture to it. Turns come from `useEpisodeChatMessageList` oldest first in either
 * sort order, so the last one is the newest that is loaded. The streaming status then decides
 * whether a new answer is brought into view and how the list scrolls by itself. Key function, list
 * height and scroll action go into a context around the list. `scrollRef` belongs to the caller
 * and is shared by sorting, bringing into view and scrolling to the bottom.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useState } from "react";
import { RoomMessageList, useBringAnswerIntoView, useTurnKeys } from "@/components/chat/RoomMessageList";
import { PULL_HEIGHT } from "@/components/common/chatList/createPull";
import { useImpressionTrackingContext } from "@/components/common/impressions/ImpressionTrackingProvider";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useEpisodeChatLoadingContext } from "@/components/storyChat/frame/EpisodeChatLoadingContext";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import {
  EpisodeChatStreamingStatus,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { PREVIOUS_TURN_HEIGHT } from "./EpisodeChatFirstItemContainer";
import { EpisodeChatRefreshControl } from "./EpisodeChatRefreshControl";
import { ListEndComponent } from "./ListEndComponent";
import { MessageListButtons } from "./MessageListButtons";
import { MessageListContext } from "./MessageListContext";
import { MessageRow } from "./MessageRow";
import { useEpisodeChatMessageList } from "./useEpisodeChatMessageList";
import { useEpisodeChatSortHandler } from "./useEpisodeChatSortHandler";
import { usePullToGenerate } from "./usePullToGenerate";

const { LOADING, STREAMING } = EpisodeChatStreamingStatus;

/**
 * The scroll mode handed to the list in each status. A picture still being drawn in the newest
 * turn overrides it with "animated".
 */
const AUTO_SCROLL = {
  [EpisodeChatStreamingStatus.READY]: "newMessages",
  [EpisodeChatStreamingStatus.LOADING]: "animated",
  [EpisodeChatStreamingStatus.STREAMING]: "instant",
  [EpisodeChatStreamingStatus.DISCONNECTED]: "newMessages",
} as const;

/**
 * Declared outside the component, so the list gets the same function on each render.
 */
const renderItem = ({ item }: { item: MessageGroup }) => <MessageRow messageGroup={item} />;

export function EpisodeChatMessageListContent({ scrollRef }: { scrollRef: RefObject<LegendListRef | null> }) {
  const { streamingStatus } = useEpisodeChatSocketState();
  const isAskedFor = streamingStatus === LOADING || streamingStatus === STREAMING;
  const { setIsShowLoadingOverlay } = useEpisodeChatLoadingContext();
  const { handleScroll, handleLayout, handleContentSizeChange } = useImpressionTrackingContext();
  const getGroupKey = useTurnKeys();
  const { messageGroupList, handleFetchNextPage, ...loading } = useEpisodeChatMessageList();
  // Sorting may count as ready only after messages have loaded; the handler adds its own check
  // that the socket is READY.
  const order = useEpisodeChatSortHandler(scrollRef, !loading.isPending && !loading.hasFailed);
  const { sortOrder } = order;
  const { selectedStartingSet } = useEpisodeChatDataState();
  // Opening messages each form a turn of their own: with two of them, 2 <= 2 is still a new chat
  // and a third turn ends that. With no starting set the limit is 0, so only an empty list passes.
  const isOnlyOpening = messageGroupList.length <= (selectedStartingSet?.initialMessages.length ?? 0);
  const pull = usePullToGenerate();
  // Stays 0 until the first layout, so heights derived from it mean nothing before then.
  const [listHeight, setListHeight] = useState(0);
  const { width } = useWindowFrame();

  const isNewestFirst = sortOrder === ChatMessageListSortOrder.DESC;
  // Oldest-first, further pages bring newer turns, so the last turn is the newest one only when no
  // page is left. Until then this is undefined, and so are `newestKey` and the message to bring
  // into view.
  const newestGroup = isNewestFirst || !loading.hasNextPage ? messageGroupList.at(-1) : undefined;
  const isDrawingPicture = newestGroup?.some(({ situationImages }) =>
    situationImages?.some(({ status }) => status === "running"),
  );
  useBringAnswerIntoView({
    newestMessage: newestGroup?.[0],
    isAskedFor,
    bring() {
      const index = messageGroupList.length - 1;
      // With 8 turns the index is 7. `viewPosition: 0` aims that turn's top at the top of the
      // list, and this offset keeps a strip of the turn before it in sight.
      const viewOffset = PREVIOUS_TURN_HEIGHT;
      // A scroll that still follows the list's growth would win.
      scrollRef.current?.cancelScroll();
      void scrollRef.current?.scrollToIndex({ index, viewPosition: 0, viewOffset, animated: true });
    },
  });

  return (
    <MessageListContext
      value={{
        getGroupKey,
        newestKey: newestGroup && getGroupKey(newestGroup),
        hasOneMessage:
          messageGroupList.length === 1 && messageGroupList[0]?.length === 1 && !loading.hasNextPage,
        listHeight,
        sortOrder,
        // Looks the ref up when called, so it does nothing while no list is mounted.
        scrollToBottom: () => void scrollRef.current?.scrollToEnd({ animated: true }),
      }}
    >
      <RoomMessageList
        listRef={scrollRef}
        turns={messageGroupList}
        getTurnKey={getGroupKey}
        loading={{ ...loading, fetchNextPage: handleFetchNextPage }}
        order={order}
        onReadable={() => setIsShowLoadingOverlay(false)}
        renderItem={renderItem}
        isNewChat={isOnlyOpening}
        prerendersNewest={isAskedFor}
        autoScroll={isDrawingPicture ? "animated" : AUTO_SCROLL[streamingStatus]}
        onScroll={handleScroll}
        onContentHeightChange={(height) => handleContentSizeChange(width, height)}
        onLayout={(event) => {
          // One layout event serves two readers: impression tracking takes it whole, the context
          // only its height.
          handleLayout(event);
          setListHeight(event.nativeEvent.layout.height);
        }}
        renderEnd={(position) => (
          <ListEndComponent messageGroupList={messageGroupList} sortOrder={sortOrder} position={position} />
        )}
        renderButtons={(place) => <MessageListButtons {...place} />}
        pull={{
          ...pull,
          renderControl: (offset) => <EpisodeChatRefreshControl offset={offset} height={PULL_HEIGHT} />,
        }}
      />
    </MessageListContext>
  );
}
