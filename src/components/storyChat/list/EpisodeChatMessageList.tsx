import type { LegendListRef } from "@legendapp/list/react-native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ChatList } from "@/components/common/chatList/ChatList";
import { useChatListMetrics } from "@/components/common/chatList/ChatListMetrics";
import { PULL_HEIGHT } from "@/components/common/chatList/createPull";
import { View } from "@/components/common/design/View";
import { useEpisodeChatLoadingContext } from "@/components/storyChat/frame/EpisodeChatLoadingContext";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { ChatMessageListSortOrder, EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { EpisodeChatRefreshControl } from "./EpisodeChatRefreshControl";
import { ListEndComponent } from "./ListEndComponent";
import { MessageListContext } from "./MessageListContext";
import { MessageRow } from "./MessageRow";
import { useEpisodeChatMessageList } from "./useEpisodeChatMessageList";
import { useEpisodeChatSortHandler } from "./useEpisodeChatSortHandler";
import { useGroupKeys } from "./useGroupKeys";
import { usePullToGenerate } from "./usePullToGenerate";

/** After this the list has taken in what was added. */
const SETTLE_MS = 250;

/** The room's turns, the newest at the bottom. */
export function EpisodeChatMessageList() {
  const listRef = useRef<LegendListRef>(null);
  const getGroupKey = useGroupKeys();
  const metrics = useChatListMetrics();
  const [listHeight, setListHeight] = useState(0);
  const { setIsShowLoadingOverlay } = useEpisodeChatLoadingContext();
  const { messageGroupList, handleFetchNextPage, hasNextPage, isPending } = useEpisodeChatMessageList();
  const { sortOrder } = useEpisodeChatSortHandler(listRef, !isPending);
  const { streamingStatus } = useEpisodeChatSocketState();
  const pull = usePullToGenerate();

  useEffect(() => {
    if (!isPending) setIsShowLoadingOverlay(false);
  }, [isPending, setIsShowLoadingOverlay]);

  const isNewestFirst = sortOrder === ChatMessageListSortOrder.DESC;
  const scrollToBottom = () => void listRef.current?.scrollToEnd({ animated: true });
  // A new answer comes into view wherever the reader is: they have just asked for it.
  const newestGroup = isNewestFirst || !hasNextPage ? messageGroupList.at(-1) : undefined;
  const newestMessage = newestGroup?.[0];
  const writtenId = newestMessage?.hasStreamed ? newestMessage._id : undefined;
  const showAnswer = useEffectEvent(scrollToBottom);
  useEffect(() => {
    if (!writtenId) return;
    const timer = setTimeout(() => showAnswer(), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [writtenId]);

  const ends = { messageGroupList, sortOrder };

  if (isPending) return <View flex />;
  return (
    <MessageListContext
      value={{
        getGroupKey,
        newestKey: newestGroup && getGroupKey(newestGroup),
        hasOneMessage: messageGroupList.length === 1 && messageGroupList[0]?.length === 1 && !hasNextPage,
        sortOrder,
        listHeight,
        scrollToBottom,
      }}
    >
      <ChatList
        key={sortOrder}
        ref={listRef}
        data={messageGroupList}
        keyExtractor={getGroupKey}
        renderItem={renderItem}
        startsAt={isNewestFirst ? "newest" : "oldest"}
        onLoadMore={handleFetchNextPage}
        metrics={metrics}
        onHeightChange={setListHeight}
        isFollowingSmoothly={streamingStatus === EpisodeChatStreamingStatus.LOADING}
        ListHeaderComponent={<ListEndComponent {...ends} position="oldest" />}
        ListFooterComponent={<ListEndComponent {...ends} position="newest" />}
        pull={{
          ...pull,
          renderControl: (offset) => <EpisodeChatRefreshControl offset={offset} height={PULL_HEIGHT} />,
        }}
      />
    </MessageListContext>
  );
}

const renderItem = ({ item }: { item: MessageGroup }) => <MessageRow messageGroup={item} />;
