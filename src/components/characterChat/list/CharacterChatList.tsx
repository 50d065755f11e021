import { useEffect, useState } from "react";
import { View } from "react-native";
import { CharacterChatRefreshControl } from "@/components/characterChat/CharacterChatRefreshControl";
import { UnconfirmedMessage } from "@/components/chat/UnconfirmedMessage";
import { useBringAnswerIntoView } from "@/components/chat/useBringAnswerIntoView";
import { ChatList } from "@/components/common/chatList/ChatList";
import { useChatListMetrics } from "@/components/common/chatList/ChatListMetrics";
import { PULL_HEIGHT } from "@/components/common/chatList/createPull";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useCharacterChatLoadingContext } from "@/features/characterChat/contexts/CharacterChatLoadingContext";
import {
  useCharacterChatLogic,
  useCharacterChatLogicAction,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { useCharacterChatMessages } from "@/features/characterChat/messages/useCharacterChatMessages";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { getBlockReason } from "@/features/characterChat/room/getBlockReason";
import { characterChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { useLettersLoaded } from "@/platform/useLettersLoaded";
import { CharacterChatListButtons } from "./CharacterChatListButtons";
import { CharacterChatListEnd } from "./CharacterChatListEnd";
import { CharacterChatRow } from "./CharacterChatRow";
import { useCharacterChatSortHandler } from "./useCharacterChatSortHandler";
import { usePullToGenerate } from "./usePullToGenerate";
import { useTurnKeys } from "./useTurnKeys";

const { ASC, DESC } = ChatMessageListSortOrder;

/** Nothing has been said yet: the room is read from its first words on. */
const isOpening = ([message]: CharacterChatMessage[]) => message?.role.startsWith("starting-set") ?? true;

/** The room's turns, from the oldest that is loaded to the newest. */
export function CharacterChatList() {
  const { character, chatId } = useCharacterChatSocket();
  const { isStreaming } = useCharacterChatLogic();
  const { listRef, scrollToTop } = useCharacterChatLogicAction();
  const { setIsShowLoadingOverlay } = useCharacterChatLoadingContext();
  const getTurnKey = useTurnKeys();
  const metrics = useChatListMetrics();
  const [isDrawn, setIsDrawn] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  const { sortOrder, onHandleSortOrder } = useCharacterChatSortHandler(isLoaded);
  const { groupList, fetchNextPage, hasNextPage, isPending, hasFailed, ...loading } =
    useCharacterChatMessages({ chatId, sortOrder });
  const isBlocked = getBlockReason(character) !== undefined;
  const pull = usePullToGenerate({ isBlocked });
  const isReadable = useLettersLoaded(isDrawn || (!isPending && groupList.length === 0));
  if (isLoaded !== (!isPending && !hasFailed)) setIsLoaded(!isLoaded);

  const isNewestFirst = sortOrder === DESC;
  useBringAnswerIntoView({
    newestMessage: isNewestFirst ? groupList.at(-1)?.[0] : undefined,
    isWriting: isStreaming,
    bring: scrollToTop,
  });
  useEffect(() => {
    if (!isPending && (isReadable || hasFailed)) setIsShowLoadingOverlay(false);
  }, [isPending, isReadable, hasFailed, setIsShowLoadingOverlay]);

  if (isPending) return <View style={layout.flex} />;
  if (hasFailed) return <ListFailure title="메시지를 불러오지 못했어요" onRetry={loading.refetch} />;

  const isUnread = groupList.every(isOpening);
  const end = {
    isOldestFirst: !isNewestFirst,
    onPressRetry: loading.isFetchNextPageError ? fetchNextPage : undefined,
  };
  return (
    <View style={[layout.flex, { opacity: isReadable ? 1 : 0 }]}>
      <ChatList
        key={sortOrder}
        listRef={listRef}
        onLoad={() => setIsDrawn(true)}
        data={groupList}
        keyExtractor={getTurnKey}
        renderItem={({ item }) => <CharacterChatRow group={item} blocked={isBlocked} />}
        startsAt={isNewestFirst ? "newest" : "oldest"}
        isUnread={isUnread}
        onLoadMore={fetchNextPage}
        metrics={metrics}
        ListHeaderComponent={<CharacterChatListEnd {...end} position="oldest" />}
        ListFooterComponent={
          <>
            {(isNewestFirst || !hasNextPage) && (
              <UnconfirmedMessage
                draftKey={characterChatDraftKey(chatId)}
                newestOwnMessage={groupList.findLast(([message]) => message?.role === "user")?.[0]}
                bring={() => void listRef.current?.scrollToEnd({ animated: true })}
              />
            )}
            <CharacterChatListEnd {...end} position="newest" hasPlayGuide={isUnread} />
          </>
        }
        pull={{
          ...pull,
          renderControl: (offset) => <CharacterChatRefreshControl offset={offset} height={PULL_HEIGHT} />,
        }}
      />
      <CharacterChatListButtons
        metrics={metrics}
        hasMore={hasNextPage}
        onScrollToTop={() => {
          // A talk that is loaded whole needs no other list to show its beginning.
          const isWhole = isNewestFirst && !hasNextPage;
          if (isWhole) void listRef.current?.scrollToOffset({ offset: 0, animated: true });
          else onHandleSortOrder(ASC);
        }}
        onScrollToBottom={() => onHandleSortOrder(DESC)}
      />
    </View>
  );
}
