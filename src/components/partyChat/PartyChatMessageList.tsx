import type { LegendListRef } from "@legendapp/list/react-native";
import ArrowDown from "lucide-react-native/icons/arrow-down";
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut, useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { FloatingButton } from "@/components/chat/FloatingButtons";
import { ChatList } from "@/components/common/chatList/ChatList";
import {
  type ChatListMetrics,
  scrollToNewest,
  useChatListMetrics,
} from "@/components/common/chatList/listPosition";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { useStreamingPhase } from "@/features/chat/streamingAnswers";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "@/features/partyChat/contexts/PartyChatSocketContext";
import { useGetPartyChatMessageList } from "@/features/partyChat/messages";
import type { PartyMessage } from "@/features/partyChat/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { getSpokenText } from "@/lib/markdownText";
import { useAreFontsLoaded } from "@/platform/fonts";
import { PartyRowsContext } from "./message/ChatBubble";
import { PartyChatMessage, SystemMessage } from "./message/PartyChatMessage";

/** Time for the list to lay out the new message. */
const MESSAGE_LAYOUT_MS = 100;

/** Scrolls to the user's own new message, even if the user has scrolled away. */
function useScrollToOwnMessage(newest: PartyMessage | undefined, show: () => void) {
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  const newestId = newest?._id;
  const lastId = useRef<string | undefined>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);

  const scroll = useEffectEvent(show);
  const scrollToOwn = useEffectEvent(() => {
    if (newest?.userId && newest.userId === myUserId)
      timer.current = setTimeout(() => scroll(), MESSAGE_LAYOUT_MS);
  });
  useEffect(() => {
    const isNew = lastId.current !== undefined && lastId.current !== newestId;
    lastId.current = newestId;
    if (isNew) scrollToOwn();
  }, [newestId]);
  useEffect(() => () => clearTimeout(timer.current), []);
}

const START_SCROLL_DELAY_MS = 1000;
const TOP_MARGIN = 44;

/** Scrolls to the beginning of the story's first message. */
function useStartScroll(listRef: RefObject<LegendListRef | null>) {
  const { hasStarted } = usePartyChatSocketState();
  const { setHasStarted } = usePartyChatSocketAction();
  const scroll = useEffectEvent(() => {
    setHasStarted(false);
    const index = (listRef.current?.getState().data.length ?? 0) - 1;
    if (index < 0) return;
    void listRef.current?.scrollToIndex({ index, viewPosition: 0, viewOffset: TOP_MARGIN, animated: true });
  });
  useEffect(() => {
    if (!hasStarted) return;
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => scroll(), START_SCROLL_DELAY_MS);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [hasStarted]);
}

const MIN_DISTANCE = 100;

const buttonStyles = StyleSheet.create({
  container: { position: "absolute", right: 20, bottom: 12 },
});

type Props = { metrics: ChatListMetrics; onPress: () => void };

/** A component of its own, so that scrolling re-renders only the button. */
function ScrollToNewestButton({ metrics: { offset, contentHeight, layoutHeight }, onPress }: Props) {
  const [isFar, setIsFar] = useState(false);
  useAnimatedReaction(
    () => layoutHeight.get() > 0 && contentHeight.get() - layoutHeight.get() - offset.get() > MIN_DISTANCE,
    (isNow, wasBefore) => {
      if (isNow !== wasBefore) scheduleOnRN(setIsFar, isNow);
    },
  );
  if (!isFar) return null;
  return (
    <Animated.View
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(150)}
      style={buttonStyles.container}
    >
      <FloatingButton label="최신 메시지로" icon={<ArrowDown />} onPress={onPress} />
    </Animated.View>
  );
}

const AUTO_SCROLL = { waiting: "animated", writing: "instant" } as const;

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingBottom: 20 },
  start: { padding: 20 },
});

/** The key of a streaming answer stays the same when it is stored. */
const getKey = ({ streamingId, _id }: PartyMessage) => streamingId ?? _id;

const getAnnouncement = ({ hasStreamed, profile, content }: PartyMessage) =>
  hasStreamed ? undefined : [profile?.nickname, getSpokenText(content)].filter(Boolean).join(": ");

const getFirstAssistantMessage = (messages: PartyMessage[]) =>
  messages.find(({ role }) => role === "assistant");

const renderItem = ({ item }: { item: PartyMessage }) => (
  <View style={styles.row}>
    <PartyChatMessage message={item} />
  </View>
);

export function PartyChatMessageList() {
  const listRef = useRef<LegendListRef>(null);
  const metrics = useChatListMetrics();
  const { isManager, managerUserId, storyImageUrl, storyTitle } = usePartyChatDataState();
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  const { streamingMessage } = usePartyChatSocketState();
  const phase = useStreamingPhase(streamingMessage?.streamingId);
  const { messages, isLoading, hasFailed, ...loading } = useGetPartyChatMessageList();
  const [isDrawn, setIsDrawn] = useState(false);
  const isVisible = useAreFontsLoaded(isDrawn || (!isLoading && messages.length === 0));
  const showNewest = () => void scrollToNewest(listRef.current);
  useScrollToOwnMessage(messages[0], showNewest);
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
