import { LegendList } from "@legendapp/list/react-native";
import { useEffect } from "react";
import { useEpisodeChatLoadingContext } from "@/components/storyChat/frame/EpisodeChatLoadingContext";
import { EpisodeChatMessage } from "@/components/storyChat/message/EpisodeChatMessage";
import { MessageRecommendationList } from "@/components/storyChat/suggestions/MessageRecommendationList";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useGetEpisodeChatMessageList } from "@/features/storyChat/messages/useGetEpisodeChatMessageList";

/** The room's turns, the newest at the bottom. */
export function EpisodeChatMessageList() {
  const { chatId, sortOrder } = useEpisodeChatDataState();
  const {
    data = [],
    isPending,
    fetchNextPage,
    hasNextPage,
    isFetching,
  } = useGetEpisodeChatMessageList(chatId, sortOrder);
  const { setIsShowLoadingOverlay } = useEpisodeChatLoadingContext();
  useEffect(() => {
    if (!isPending) setIsShowLoadingOverlay(false);
  }, [isPending, setIsShowLoadingOverlay]);
  const groups = data.map((message) => [message]).reverse();
  return (
    <LegendList
      key={groups.length ? "filled" : "empty"}
      style={{ flex: 1 }}
      data={groups}
      keyExtractor={([message]) => message?.streamingId ?? message?._id ?? ""}
      renderItem={({ item, index }) => (
        <EpisodeChatMessage
          messageGroup={item}
          isMostRecentMessage={index === groups.length - 1}
          hasOneMessage={groups.length === 1}
        />
      )}
      estimatedItemSize={220}
      recycleItems={false}
      initialScrollAtEnd
      maintainScrollAtEnd
      maintainScrollAtEndThreshold={0.02}
      maintainVisibleContentPosition
      onStartReached={() => hasNextPage && !isFetching && fetchNextPage()}
      onStartReachedThreshold={1}
      ListFooterComponent={<MessageRecommendationList sortOrder={sortOrder} />}
    />
  );
}
