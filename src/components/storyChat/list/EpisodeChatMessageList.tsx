/*
 * Shows the room's messages as a list of turns, with a notice at the oldest end and guide or
 * suggestions at the newest. The outer component owns the scroll ref; the inner one gathers
 * messages, sort order, streaming status and pull state and hands them to RoomMessageList. Rows
 * receive only their message group as a prop and take shared list values from MessageListContext.
 * The streaming status also decides how the list follows new content.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from "react";
import { FloatingButtonComponent } from "@/components/chat/FloatingButtons";
import { PlayGuideView } from "@/components/chat/PlayGuide";
import {
  HeadNoticeText,
  type ListButtonsProps,
  RoomMessageList,
  useScrollToAnswer,
  useTurnKeys,
} from "@/components/chat/RoomMessageList";
import { PULL_HEIGHT } from "@/components/common/chatList/createPull";
import { View } from "@/components/common/design/View";
import {
  ImpressionTrackingProvider,
  useImpressionTrackingContext,
} from "@/components/common/impressions/ImpressionTrackingProvider";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useEpisodeChatLoadingContext } from "@/components/storyChat/EpisodeChatLoadingProvider";
import { MessageRecommendationList } from "@/components/storyChat/MessageRecommendationList";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatActionState } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import {
  EpisodeChatStreamingStatus,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";
import { MessageListContext, MessageRow, PREVIOUS_TURN_HEIGHT } from "./MessageRow";
import { useEndingHint } from "./useEndingHint";
import { useEpisodeChatMessageList, useEpisodeChatSortHandler } from "./useEpisodeChatMessageList";
import { EpisodeChatRefreshControl, usePullToGenerate } from "./usePullToGenerate";

function EpisodeChatPlayGuide() {
  const { selectedStartingSet } = useEpisodeChatDataState();
  const { logViewPlayGuideSummary, logClickChatPlayGuideMoreBtn } = useLogEpisodeChatEvent();
  // The effect event lets the effect do without dependencies, so the view is logged on mount and
  // not again when the log function changes.
  const logView = useEffectEvent(() => void logViewPlayGuideSummary());
  useEffect(() => logView(), []);
  return (
    <PlayGuideView playGuide={selectedStartingSet?.playGuide} onPressMore={logClickChatPlayGuideMoreBtn} />
  );
}

type Props = {
  messageGroupList: MessageGroup[];
  sortOrder: ChatMessageListSortOrder;
  position: "oldest" | "newest";
};

/** AI notice before the first turn; play guide and suggestions after the last one. */
function ListEndComponent({ messageGroupList, sortOrder, position }: Props) {
  const { selectedStartingSet } = useEpisodeChatDataState();
  const isOldestFirst = sortOrder === ChatMessageListSortOrder.ASC;
  if (position === "oldest") return <HeadNoticeText visible={messageGroupList.length > 0} />;

  // The guide shows only while the list holds a single group that starts with an assistant
  // message. A second group hides it, and with an empty list firstGroup is undefined, so the role
  // check fails.
  const [firstGroup, ...otherGroups] = messageGroupList;
  const hasPlayGuide =
    otherGroups.length === 0 &&
    firstGroup?.[0]?.role === EpisodeChatMessageRole.ASSISTANT &&
    Boolean(selectedStartingSet?.playGuide);
  // When newest-first, the row of the newest answer shows the suggestions.
  if (!hasPlayGuide && !isOldestFirst) return null;
  // Three cases are left here: oldest-first shows the suggestions, with the guide below them if
  // there is one, and newest-first shows the guide alone.
  return (
    <View gap={24}>
      {isOldestFirst && <MessageRecommendationList sortOrder={sortOrder} />}
      {hasPlayGuide && <EpisodeChatPlayGuide />}
    </View>
  );
}

/** A component of its own, so that typing re-renders only the buttons. */
function MessageListButtons(props: ListButtonsProps) {
  const { chatId, characterInfo, sortOrder } = useEpisodeChatDataState();
  const { input, isInputExpanded } = useEpisodeChatActionState();
  const isReady = useEpisodeChatSocketState().streamingStatus === EpisodeChatStreamingStatus.READY;
  // The ending hint gets the same two conditions that the buttons receive: ready to stream and
  // input not expanded.
  const hint = useEndingHint({ isButtonShown: isReady && !isInputExpanded });
  return (
    <FloatingButtonComponent
      {...props}
      isReadyToStream={isReady}
      isInputExpanded={isInputExpanded}
      hasInput={input !== ""}
      sortOrder={sortOrder}
      characterId={characterInfo.characterId}
      chatId={chatId}
      hint={hint}
    />
  );
}

const { LOADING, STREAMING } = EpisodeChatStreamingStatus;

/**
 * Maps each streaming status to the list's way of following new content. A running image overrides
 * this choice further down.
 */
const AUTO_SCROLL = {
  [EpisodeChatStreamingStatus.READY]: "newMessages",
  [EpisodeChatStreamingStatus.LOADING]: "animated",
  [EpisodeChatStreamingStatus.STREAMING]: "instant",
  [EpisodeChatStreamingStatus.DISCONNECTED]: "newMessages",
} as const;

/**
 * Defined outside the component, so the list gets the same function with each render.
 */
const renderItem = ({ item }: { item: MessageGroup }) => <MessageRow messageGroup={item} />;

function EpisodeChatMessageListContent({ scrollRef }: { scrollRef: RefObject<LegendListRef | null> }) {
  const { streamingStatus } = useEpisodeChatSocketState();
  // Stays true from the request until the answer has finished streaming, so it covers the wait as
  // well.
  const isAnswerRequested = streamingStatus === LOADING || streamingStatus === STREAMING;
  const { setIsShowLoadingOverlay } = useEpisodeChatLoadingContext();
  const { handleScroll, handleLayout, handleContentSizeChange } = useImpressionTrackingContext();
  const getGroupKey = useTurnKeys();
  const { messageGroupList, handleFetchNextPage, ...loading } = useEpisodeChatMessageList();
  // The second argument becomes true once the messages are neither pending nor failed.
  const order = useEpisodeChatSortHandler(scrollRef, !loading.isPending && !loading.hasFailed);
  const { sortOrder } = order;
  const { selectedStartingSet } = useEpisodeChatDataState();
  // The chat counts as new while it has no more groups than the starting set has initial messages.
  // With two initial messages, two groups are still new and three are not; without a starting set
  // only an empty list is.
  const isOnlyOpening = messageGroupList.length <= (selectedStartingSet?.initialMessages.length ?? 0);
  const pull = usePullToGenerate();
  // Stays 0 until the first layout; the rows get the measured value through the context.
  const [listHeight, setListHeight] = useState(0);
  const { width } = useWindowFrame();

  const isNewestFirst = sortOrder === ChatMessageListSortOrder.DESC;
  // In oldest-first order the last loaded group is the newest only when no page is left to fetch.
  // Until then this is undefined, so no row is marked as newest and there is no newest message to
  // scroll to.
  const newestGroup = isNewestFirst || !loading.hasNextPage ? messageGroupList.at(-1) : undefined;
  // One running picture in the newest group is enough to make the list follow with animation,
  // whatever the streaming status.
  const isGeneratingImage = newestGroup?.some(({ situationImages }) =>
    situationImages?.some(({ status }) => status === "running"),
  );
  const runningScroll = useScrollToAnswer({
    newestMessage: newestGroup?.[0],
    isAnswerRequested,
    // The newest turn is the last entry. viewPosition 0 aligns it with the top, and the offset
    // leaves a strip of the turn before in view.
    scrollToAnswer() {
      const index = messageGroupList.length - 1;
      const viewOffset = PREVIOUS_TURN_HEIGHT;
      // A running automatic scroll would override this one.
      scrollRef.current?.cancelScroll();
      return scrollRef.current?.scrollToIndex({ index, viewPosition: 0, viewOffset, animated: true });
    },
  });

  // The context's hasOneMessage also requires that no page is left, since a single loaded message
  // may otherwise have others that are still to be fetched.
  return (
    <MessageListContext
      value={{
        getGroupKey,
        newestKey: newestGroup && getGroupKey(newestGroup),
        hasOneMessage:
          messageGroupList.length === 1 && messageGroupList[0]?.length === 1 && !loading.hasNextPage,
        listHeight,
        sortOrder,
        // void drops the call's result, so the callers in the rows get nothing to wait for.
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
        prerendersNewest={isAnswerRequested}
        runningScroll={runningScroll}
        autoScroll={isGeneratingImage ? "animated" : AUTO_SCROLL[streamingStatus]}
        onScroll={handleScroll}
        onContentHeightChange={(height) => handleContentSizeChange(width, height)}
        onLayout={(event) => {
          // Replacing the list's onLayout must not cut off impression tracking, so the event goes
          // there as well as into the height state.
          handleLayout(event);
          setListHeight(event.nativeEvent.layout.height);
        }}
        renderEnd={(position) => (
          <ListEndComponent messageGroupList={messageGroupList} sortOrder={sortOrder} position={position} />
        )}
        renderButtons={(props) => <MessageListButtons {...props} />}
        pull={{
          ...pull,
          // Set after the spread, so this control is used even if the pull state brings one of its
          // own.
          renderControl: (offset) => <EpisodeChatRefreshControl offset={offset} height={PULL_HEIGHT} />,
        }}
      />
    </MessageListContext>
  );
}

export function EpisodeChatMessageList() {
  // The ref is created above both users, so impression tracking and the list work on the same
  // instance. The content has to be a child of the provider because it reads the tracking context.
  const scrollRef = useRef<LegendListRef>(null);
  return (
    <ImpressionTrackingProvider scrollRef={scrollRef}>
      <EpisodeChatMessageListContent scrollRef={scrollRef} />
    </ImpressionTrackingProvider>
  );
}
