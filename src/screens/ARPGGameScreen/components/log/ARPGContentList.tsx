/*
 * Shows the game's log as a chat list and keeps its newest part in view. Entries arrive newest
 * first, are filtered to those with a card and are reversed for display, so the code that looks
 * for the latest entry or turn must use the filtered list before the reversal. Two delayed effects
 * scroll to the end, one for a new turn and one for the retry button. The footer offers that
 * button when a turn failed or was left unfinished and the parent allows playing.
 */
import type { LegendListRef } from "@legendapp/list/react-native";
import { type ComponentProps, useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { ARPGLogActions } from "@/components/arpg/ARPGLogActions";
import { getOutcomeText } from "@/components/arpg/judge/ARPGJudgeResultCard";
import { ChatList } from "@/components/common/chatList/ChatList";
import { useChatListMetrics } from "@/components/common/chatList/listPosition";
import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import type { ARPGAgreement, ARPGTurnInfo } from "@/features/arpg/records/game";
import type { ARPGContentType, ARPGGameHistory, UnfinishedTurnInfo } from "@/features/arpg/records/history";
import { getSpokenText } from "@/lib/markdownText";
import { ARPGContentItem } from "./ARPGContentItem";

type ARPGGameRetryButtonProps = {
  errorTurnInfo?: ARPGTurnInfo | null;
  unfinishedTurnInfo?: UnfinishedTurnInfo;
  onPressContinueWatch: () => void;
  onPressContinueIntervention: (text: string, turnId?: string) => void;
};

/** Retries a turn that failed or was never completed. */
function ARPGGameRetryButton({
  errorTurnInfo,
  unfinishedTurnInfo,
  onPressContinueWatch,
  onPressContinueIntervention,
}: ARPGGameRetryButtonProps) {
  // Defaults to an empty object so that both fields are simply undefined when no unfinished turn
  // is known.
  const { turnType, turnId } = unfinishedTurnInfo?.turn ?? {};
  if (!errorTurnInfo && !turnType) return null;
  // A reported error takes precedence over the unfinished turn. With an error of type "intervene"
  // and an unfinished "watch", the button retries the intervention.
  const type = errorTurnInfo?.type ?? turnType;
  return (
    <Button
      fullWidth
      size="default"
      variant="secondary"
      loading={false}
      label="다시 시도하기"
      onPress={() => {
        if (type === "watch") onPressContinueWatch();
        // The text comes from the error record and the turnId from the unfinished turn, so either
        // one can be missing: without an error record the text is an empty string.
        if (type === "intervene")
          onPressContinueIntervention(errorTurnInfo?.interventionContent ?? "", turnId);
      }}
    />
  );
}

/**
 * Entries of these types are dropped before the list computes its newest entry, so they can't take
 * the last-message role from a visible card.
 */
const HIDDEN_TYPES: ARPGContentType[] = ["statusUpdate"];

/** Whether the entry has a card in the log. */
const isShownInLog = ({ status, content, returnByDeathNumber }: ARPGGameHistory) =>
  status !== "error" &&
  Boolean(content?.type) &&
  !HIDDEN_TYPES.includes(content.type) &&
  (content.type !== "firstSituation" || returnByDeathNumber === 0);

/**
 * For these types the announcement is built from the dice and result, not from the entry's text.
 */
const RESULT_TYPES = ["judgeResult", "judgeInterveneResult", "judgeDeathResult"];

/** Text that screen readers announce for a new entry. */
function getEntryAnnouncement({ status, content }: ARPGGameHistory): string | undefined {
  // A streaming entry still changes, so it has no announcement until its status moves on.
  if (status === "start") return undefined;
  // The announced dice value goes through the same conversion as on the cards, so a missing one
  // counts as 0.
  const { type, text, result, dice } = content;
  return RESULT_TYPES.includes(type)
    ? `주사위 결과 ${getOutcomeText(result, Number(dice) || 0)}`
    : text && getSpokenText(text);
}

type Props = ARPGLogActions &
  ComponentProps<typeof ARPGGameRetryButton> & {
    /** Newest first. */
    contents: ARPGGameHistory[];
    gameId: string;
    /**
     * Passed through to the cards, where the intervention result uses it.
     */
    agreement?: ARPGAgreement[];
    /** Latest intervention result received by socket. */
    liveResultId?: string;
    hasNextPage: boolean;
    fetchNextPage: () => void;
    showRetryButton: boolean;
  };

const TURN_TYPES = ["watch", "intervene"];
/**
 * Each item takes half of this above and half below, so two neighbours end up 12 + 12 = 24 apart.
 */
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

/**
 * The type is part of the key, so entries that share an _id but differ in type still get distinct
 * keys.
 */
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
  // Undefined for an empty log, in which case there is no row to compare with it.
  const newestId = visible[0]?._id;
  // Because the list is newest first, find returns the latest turn divider. Loading older pages
  // adds entries behind it and so doesn't change it.
  const turnId = visible.find(({ content }) => TURN_TYPES.includes(content.type))?._id;

  // Scroll to every new turn.
  const scrollToNewest = useEffectEvent(() => void listRef.current?.scrollToEnd({ animated: true }));
  // Starts with the current turn, so mounting doesn't trigger a scroll; the list already opens at
  // its newest entry.
  const previousTurnId = useRef(turnId);
  useEffect(() => {
    if (previousTurnId.current === turnId) return;
    previousTurnId.current = turnId;
    // The delay gives the new entry time to be laid out, since scrolling at once could stop at the
    // old end.
    const timer = setTimeout(() => scrollToNewest(), 100);
    // If another turn arrives within the 100 ms, the pending scroll is cancelled and the new
    // effect run schedules its own.
    return () => clearTimeout(timer);
  }, [turnId]);

  // The retry button appears below the last entry: keep it visible at the end of the log.
  const isRetryShown = showRetryButton && Boolean(errorTurnInfo || unfinishedTurnInfo?.turn?.turnType);
  useEffect(() => {
    if (!isRetryShown) return;
    const timer = setTimeout(() => {
      // Without a list state the distance counts as 0, which leads to a scroll.
      const { distanceFromEnd = 0 } = listRef.current?.getState() ?? {};
      // Scrolls just for a reader who was near the end. At a distance of 90 the button is brought
      // into view, while at 400 the player is reading older entries and isn't moved.
      if (distanceFromEnd < RETRY_HEIGHT) scrollToNewest();
    }, 100);
    return () => clearTimeout(timer);
  }, [isRetryShown]);

  // The array is copied because reverse works in place and visible must stay newest first. A chat
  // counts as new when at most one entry is visible and no older page exists, so a single loaded
  // entry with more pages behind it doesn't qualify.
  return (
    <ChatList
      listRef={listRef}
      startsAt="newest"
      data={[...visible].reverse()}
      keyExtractor={getKey}
      getAnnouncement={getEntryAnnouncement}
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
      isNewChat={visible.length <= 1 && !hasNextPage}
      autoScroll="animated"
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
