import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useEffect, useState } from "react";
import { View } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { UnconfirmedMessage } from "@/components/chat/UnconfirmedMessage";
import { useBringAnswerIntoView } from "@/components/chat/useBringAnswerIntoView";
import { ChatList } from "@/components/common/chatList/ChatList";
import { useChatListMetrics } from "@/components/common/chatList/ChatListMetrics";
import { PULL_HEIGHT } from "@/components/common/chatList/createPull";
import { useImpressionTrackingContext } from "@/components/common/impressions/useImpressionTrackingContext";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useEpisodeChatLoadingContext } from "@/components/storyChat/frame/EpisodeChatLoadingContext";
import { episodeChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatMessageRole, EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { useLettersLoaded } from "@/platform/useLettersLoaded";
import { EpisodeChatRefreshControl } from "./EpisodeChatRefreshControl";
import { ListEndComponent } from "./ListEndComponent";
import { MessageListButtons } from "./MessageListButtons";
import { MessageListContext } from "./MessageListContext";
import { MessageRow } from "./MessageRow";
import { useAnswerHeight } from "./useAnswerHeight";
import { useEpisodeChatMessageList } from "./useEpisodeChatMessageList";
import { useEpisodeChatSortHandler } from "./useEpisodeChatSortHandler";
import { useGroupKeys } from "./useGroupKeys";
import { useLetTextRest } from "./useLetTextRest";
import { usePullToGenerate } from "./usePullToGenerate";

const { ASC, DESC } = ChatMessageListSortOrder;
const { USER } = EpisodeChatMessageRole;
const FOLLOWING = {
  [EpisodeChatStreamingStatus.READY]: "newMessages",
  [EpisodeChatStreamingStatus.LOADING]: "smoothly",
  [EpisodeChatStreamingStatus.STREAMING]: "atOnce",
  [EpisodeChatStreamingStatus.DISCONNECTED]: "newMessages",
} as const;

const WRITING: EpisodeChatStreamingStatus[] = [
  EpisodeChatStreamingStatus.LOADING,
  EpisodeChatStreamingStatus.STREAMING,
];

const renderItem = ({ item }: { item: MessageGroup }) => <MessageRow messageGroup={item} />;

export function EpisodeChatMessageListContent({ scrollRef }: { scrollRef: RefObject<LegendListRef | null> }) {
  const { streamingStatus } = useEpisodeChatSocketState();
  const { setIsShowLoadingOverlay } = useEpisodeChatLoadingContext();
  const { handleScroll, handleLayout, handleContentSizeChange } = useImpressionTrackingContext();
  const getGroupKey = useGroupKeys();
  const { messageGroupList, handleFetchNextPage, hasNextPage, isPending, ...loading } =
    useEpisodeChatMessageList();
  const { sortOrder, onHandleSortOrder } = useEpisodeChatSortHandler(
    scrollRef,
    !isPending && !loading.hasFailed,
  );
  const { chatId, selectedStartingSet } = useEpisodeChatDataState();
  const isOnlyOpening = messageGroupList.length <= (selectedStartingSet?.initialMessages.length ?? 0);
  const pull = usePullToGenerate();
  const metrics = useChatListMetrics();
  const below = { suggestions: useSharedValue(0), all: useSharedValue(0) };
  const [listHeight, setListHeight] = useState(0);
  const { heightAbove, ...answerRoom } = useAnswerHeight({ listHeight, messageGroupList, getGroupKey });
  const { width } = useWindowFrame();

  const isNewestFirst = sortOrder === DESC;
  const newestGroup = isNewestFirst || !hasNextPage ? messageGroupList.at(-1) : undefined;
  const scrollToBottom = () => void scrollRef.current?.scrollToEnd({ animated: true });
  useBringAnswerIntoView({
    newestMessage: newestGroup?.[0],
    isWriting: WRITING.includes(streamingStatus),
    bring() {
      if (heightAbove === undefined) return scrollToBottom();
      const index = messageGroupList.length - 1;
      void scrollRef.current?.scrollToIndex({ index, viewOffset: heightAbove, animated: true });
    },
  });
  useLetTextRest(scrollRef);
  const [isDrawn, setIsDrawn] = useState(false);
  const isReadable = useLettersLoaded(isDrawn || (!isPending && messageGroupList.length === 0));

  useEffect(() => {
    if (!isPending && (isReadable || loading.hasFailed)) setIsShowLoadingOverlay(false);
  }, [isPending, isReadable, loading.hasFailed, setIsShowLoadingOverlay]);

  if (isPending) return <View style={layout.flex} />;
  if (loading.hasFailed) return <ListFailure title="메시지를 불러오지 못했어요" onRetry={loading.refetch} />;

  const ends = {
    messageGroupList,
    sortOrder,
    onPressRetry: loading.isFetchNextPageError ? handleFetchNextPage : undefined,
  };
  return (
    <MessageListContext
      value={{
        getGroupKey,
        newestKey: newestGroup && getGroupKey(newestGroup),
        hasOneMessage: messageGroupList.length === 1 && messageGroupList[0]?.length === 1 && !hasNextPage,
        sortOrder,
        ...answerRoom,
        below,
        scrollToBottom,
      }}
    >
      <View style={[layout.flex, { opacity: isReadable ? 1 : 0 }]}>
        <ChatList
          onLoad={() => setIsDrawn(true)}
          key={sortOrder}
          listRef={scrollRef}
          data={messageGroupList}
          keyExtractor={getGroupKey}
          renderItem={renderItem}
          isUnread={isOnlyOpening}
          startsAt={isNewestFirst ? "newest" : "oldest"}
          onLoadMore={handleFetchNextPage}
          metrics={metrics}
          onScroll={handleScroll}
          onContentHeightChange={(height) => handleContentSizeChange(width, height)}
          onLayout={(event) => {
            handleLayout(event);
            setListHeight(event.nativeEvent.layout.height);
          }}
          following={FOLLOWING[streamingStatus]}
          ListHeaderComponent={<ListEndComponent {...ends} position="oldest" />}
          ListFooterComponent={
            <>
              {newestGroup && (
                <UnconfirmedMessage
                  draftKey={episodeChatDraftKey(chatId)}
                  newestOwnMessage={messageGroupList.findLast(([message]) => message?.role === USER)?.[0]}
                  bring={scrollToBottom}
                />
              )}
              <ListEndComponent {...ends} position="newest" />
            </>
          }
          pull={{
            ...pull,
            renderControl: (offset) => <EpisodeChatRefreshControl offset={offset} height={PULL_HEIGHT} />,
          }}
        />
        <MessageListButtons
          metrics={metrics}
          hasMore={hasNextPage}
          onScrollToTop={() => {
            // A story that is loaded whole needs no other list to show its beginning.
            const isWhole = isNewestFirst && !hasNextPage;
            if (isWhole) void scrollRef.current?.scrollToOffset({ offset: 0, animated: true });
            else onHandleSortOrder(ASC);
          }}
          onScrollToBottom={() => onHandleSortOrder(DESC)}
        />
      </View>
    </MessageListContext>
  );
}
