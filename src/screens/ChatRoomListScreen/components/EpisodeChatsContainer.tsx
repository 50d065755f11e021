import { EpisodeChatRoomList } from "@/components/chatList/EpisodeChatRoomList";
import { useEpisodeChatsContainer } from "./useEpisodeChatsContainer";

/** The reader's story chats. */
export function EpisodeChatsContainer({ isActive }: { isActive: boolean }) {
  const tab = useEpisodeChatsContainer({ isActive });
  return (
    <EpisodeChatRoomList
      data={tab.chats}
      isActive={isActive}
      isLoading={tab.isLoading}
      isRefreshing={tab.isRefreshing}
      hasNextPage={tab.hasNextPage}
      fetchNextPage={tab.fetchNextPage}
      refreshPage={tab.refreshPage}
      failure={tab.failure}
      retry={tab.retry}
      onItemImpression={tab.onItemImpression}
      onPressChat={tab.onPressChat}
      onPressDeleteChat={tab.onPressDeleteChat}
      onPressUpdateChatTitle={tab.onPressUpdateChatTitle}
      onPressPin={tab.onPressPin}
    />
  );
}
