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
    /** The newest intervention result that came while the game was open. */
    liveResultId?: string;
    hasNextPage: boolean;
    fetchNextPage: () => void;
    showRetryButton: boolean;
  };

const TURN_MARKS = ["watch", "intervene"];
const GAP = 24;
/** The height of the retry button and what surrounds it, and a little more. */
const RETRY_ROOM = 120;
const styles = StyleSheet.create({
  // The emblems on the upper edge of a card need room in its row.
  item: { paddingHorizontal: 20, paddingVertical: GAP / 2 },
  // The floating buttons leave the first line free.
  top: { paddingTop: 68, paddingBottom: GAP, paddingHorizontal: 20 },
  bottom: { paddingHorizontal: 20, paddingBottom: GAP },
});

const getKey = ({ _id, content }: ARPGGameHistory) => `${_id}-${content.type}`;

/** All that one character has lived through, the newest at the bottom. */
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
  const turnMark = visible.find(({ content }) => TURN_MARKS.includes(content.type))?._id;

  // A new turn scrolls into view, wherever its player was reading.
  const goToNewest = useEffectEvent(() => void listRef.current?.scrollToEnd({ animated: true }));
  const knownMark = useRef(turnMark);
  useEffect(() => {
    if (knownMark.current === turnMark) return;
    knownMark.current = turnMark;
    const timer = setTimeout(() => goToNewest(), 100);
    return () => clearTimeout(timer);
  }, [turnMark]);

  // Under a reader who has read to the end it would come unseen.
  const isRetryShown = showRetryButton && Boolean(errorTurnInfo || unfinishedTurnInfo?.turn?.turnType);
  useEffect(() => {
    if (!isRetryShown) return;
    const timer = setTimeout(() => {
      const { distanceFromEnd = 0 } = listRef.current?.getState() ?? {};
      if (distanceFromEnd < RETRY_ROOM) goToNewest();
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
