import type { LegendListRef } from "@legendapp/list/react-native";
import { type ComponentProps, useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { ARPGLogActions } from "@/components/arpg/ARPGLogActions";
import { ChatList } from "@/components/common/chatList/ChatList";
import { useChatListMetrics } from "@/components/common/chatList/ChatListMetrics";
import { Typo } from "@/components/common/design/Typo";
import type { ARPGAgreement } from "@/features/arpg/records/game";
import type { ARPGGameHistory } from "@/features/arpg/records/history";
import { ARPGContentItem } from "./ARPGContentItem";
import { ARPGGameRetryButton } from "./ARPGGameRetryButton";
import { getSpokenEntry } from "./getSpokenEntry";
import { isShownInLog } from "./isShownInLog";

type Props = ARPGLogActions &
  ComponentProps<typeof ARPGGameRetryButton> & {
    /** Newest first. */
    contents: ARPGGameHistory[];
    gameId: string;
    agreement?: ARPGAgreement[];
    /** Latest intervention result received by socket. */
    liveResultId?: string;
    hasNextPage: boolean;
    fetchNextPage: () => void;
    showRetryButton: boolean;
  };

const TURN_TYPES = ["watch", "intervene"];
const GAP = 24;
/** Height of the retry button with its margins. */
const RETRY_HEIGHT = 120;
const styles = StyleSheet.create({
  // Space for the emblem on the card's top edge.
  item: { paddingHorizontal: 20, paddingVertical: GAP / 2 },
  // Space for the floating buttons.
  top: { paddingTop: 68, paddingBottom: GAP, paddingHorizontal: 20 },
  bottom: { paddingHorizontal: 20, paddingBottom: GAP },
});

const getKey = ({ _id, content }: ARPGGameHistory) => `${_id}-${content.type}`;

/** The game's log, with the newest entry at the bottom. */
export function ARPGContentList({
  contents,
  gameId,
  agreement,
  liveResultId,
  hasNextPage,
  fetchNextPage,
  showRetryButton,
  errorTurnInfo,
  unfinishedTurnInfo,
  onPressContinueWatch,
  onPressContinueIntervention,
  ...actions
}: Props) {
  const listRef = useRef<LegendListRef>(null);
  const metrics = useChatListMetrics();
  const visible = contents.filter(isShownInLog);
  const newestId = visible[0]?._id;
  const turnId = visible.find(({ content }) => TURN_TYPES.includes(content.type))?._id;

  // Scroll to every new turn.
  const scrollToNewest = useEffectEvent(() => void listRef.current?.scrollToEnd({ animated: true }));
  const previousTurnId = useRef(turnId);
  useEffect(() => {
    if (previousTurnId.current === turnId) return;
    previousTurnId.current = turnId;
    const timer = setTimeout(() => scrollToNewest(), 100);
    return () => clearTimeout(timer);
  }, [turnId]);

  // The retry button appears below the last entry: keep it visible at the end of the log.
  const isRetryShown = showRetryButton && Boolean(errorTurnInfo || unfinishedTurnInfo?.turn?.turnType);
  useEffect(() => {
    if (!isRetryShown) return;
    const timer = setTimeout(() => {
      const { distanceFromEnd = 0 } = listRef.current?.getState() ?? {};
      if (distanceFromEnd < RETRY_HEIGHT) scrollToNewest();
    }, 100);
    return () => clearTimeout(timer);
  }, [isRetryShown]);

  return (
    <ChatList
      listRef={listRef}
      startsAt="newest"
      data={[...visible].reverse()}
      keyExtractor={getKey}
      getSpoken={getSpokenEntry}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <ARPGContentItem
            {...actions}
            history={item}
            gameId={gameId}
            agreement={agreement}
            isLastMessage={item._id === newestId}
            isSocketEvent={item._id === liveResultId}
          />
        </View>
      )}
      isUnread={visible.length <= 1 && !hasNextPage}
      following="smoothly"
      metrics={metrics}
      onLoadMore={fetchNextPage}
      ListHeaderComponent={
        <View style={styles.top}>
          <Typo size="xs" fontColor="lineGray2" textAlign="center">
            이 대화는 AI로 생성된 가상의 이야기입니다
          </Typo>
        </View>
      }
      ListFooterComponent={
        showRetryButton ? (
          <View style={styles.bottom}>
            <ARPGGameRetryButton
              {...{ errorTurnInfo, unfinishedTurnInfo, onPressContinueWatch, onPressContinueIntervention }}
            />
          </View>
        ) : undefined
      }
    />
  );
}
