/*
 * Shows the conversation of a party with older pages loaded on demand. Messages arrive newest
 * first and are reversed for the list, which draws the newest at the bottom. Data that the rows
 * have in common, such as the host and the newest answer, travels through a context instead of
 * each item. Two hooks move the list by themselves, one for the user's own message and one for the
 * story's beginning, and the button leads back to the newest message by the same function as the
 * first.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ChatList } from "@/components/common/chatList/ChatList";
import { scrollToNewest, useChatListMetrics } from "@/components/common/chatList/listPosition";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { PartyChatMessage } from "@/components/partyChat/message/PartyChatMessage";
import { PartyRowsContext } from "@/components/partyChat/message/PartyRowsContext";
import { SystemMessage } from "@/components/partyChat/message/SystemMessage";
import { useStreamingPhase } from "@/features/chat/streamingAnswers";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePartyChatSocketState } from "@/features/partyChat/contexts/PartyChatSocketContext";
import { useGetPartyChatMessageList } from "@/features/partyChat/messages/useGetPartyChatMessageList";
import type { PartyMessage } from "@/features/partyChat/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { getSpokenText } from "@/lib/markdownText";
import { useAreFontsLoaded } from "@/platform/fonts";
import { ScrollToNewestButton } from "./ScrollToNewestButton";
import { useShowOwnMessage } from "./useShowOwnMessage";
import { useStartScroll } from "./useStartScroll";

/**
 * Chosen by the phase of the streaming answer: it glides while waiting and jumps while text is
 * written, as each new piece would otherwise start another animation. Without a phase the list
 * follows new messages.
 */
const AUTO_SCROLL = { waiting: "animated", writing: "instant" } as const;

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingBottom: 20 },
  start: { padding: 20 },
});

/** An answer keeps its row from its first word on. */
const getKey = ({ streamingId, _id }: PartyMessage) => streamingId ?? _id;

/**
 * Gives the text for screen readers, or undefined for answers that have streamed. Empty parts are
 * dropped: nickname "Guest" and text "Hi" give "Guest: Hi", and without a profile just "Hi".
 */
const getAnnouncement = ({ hasStreamed, profile, content }: PartyMessage) =>
  hasStreamed ? undefined : [profile?.nickname, getSpokenText(content)].filter(Boolean).join(": ");

/**
 * The first match is the newest answer only because the messages are still newest first; don't
 * pass it the reversed copy.
 */
const getFirstAssistantMessage = (messages: PartyMessage[]) =>
  messages.find(({ role }) => role === "assistant");

/**
 * Defined once outside the component, so the list gets the same function on each render.
 */
const renderItem = ({ item }: { item: PartyMessage }) => (
  <View style={styles.row}>
    <PartyChatMessage message={item} />
  </View>
);

/** What the members and the story have said, the newest at the bottom. */
export function PartyChatMessageList() {
  const listRef = useRef<LegendListRef>(null);
  const metrics = useChatListMetrics();
  const { isManager, managerUserId, storyImageUrl, storyTitle } = usePartyChatDataState();
  // Used to leave the user's own messages unannounced. The check there for a present userId
  // matters: without it, a message with no userId would match a profile that hasn't loaded,
  // undefined to undefined.
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  const { streamingMessage } = usePartyChatSocketState();
  const phase = useStreamingPhase(streamingMessage?.streamingId);
  const { messages, isLoading, hasFailed, ...loading } = useGetPartyChatMessageList();
  const [isDrawn, setIsDrawn] = useState(false);
  // The list is laid out at zero opacity until it reports its first load. A loaded room with no
  // messages counts as ready without that report.
  const isVisible = useAreFontsLoaded(isDrawn || (!isLoading && messages.length === 0));
  const showNewest = () => void scrollToNewest(listRef.current);
  useShowOwnMessage(messages[0], showNewest);
  // These hooks have to stay above the early returns below, since React needs the same hooks in
  // the same order on each render.
  useStartScroll(listRef);

  if (isLoading) return <View style={layout.flex} />;
  if (hasFailed) return <ListFailure title="메시지를 불러오지 못했어요" onRetry={loading.refetch} />;

  const newestAnswerId = getFirstAssistantMessage(messages)?._id;
  return (
    <PartyRowsContext value={{ isManager, managerUserId, storyImageUrl, storyTitle, newestAnswerId }}>
      <View style={[layout.flex, { opacity: isVisible ? 1 : 0 }]}>
        <ChatList
          listRef={listRef}
          onLoad={() => setIsDrawn(true)}
          isVisible={isVisible}
          data={[...messages].reverse()}
          keyExtractor={getKey}
          getAnnouncement={(message) =>
            message.userId && message.userId === myUserId ? undefined : getAnnouncement(message)
          }
          renderItem={renderItem}
          startsAt="newest"
          onLoadMore={loading.handleFetchNextPage}
          loadDistance={2}
          metrics={metrics}
          autoScroll={phase ? AUTO_SCROLL[phase] : "newMessages"}
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={
            <View style={styles.start}>
              {loading.isFetchNextPageError && <NextPageFailure onRetry={loading.handleFetchNextPage} />}
              <SystemMessage content="파티챗에 입장했습니다." />
            </View>
          }
        />
        <ScrollToNewestButton metrics={metrics} onPress={showNewest} />
      </View>
    </PartyRowsContext>
  );
}
