/*
 * Writes the socket events of a game into the query cache. The connector registers itself as the
 * stream's listener; each delivered event with content is converted to a log entry, and the
 * entry's type and status decide whether it is inserted, replaced, removed or fetched. Other
 * cached data, such as the turn count and the character's status, is updated along the way. An
 * event without content, or one with an error status, also refetches the last log entry and the
 * balances.
 */
import { type InfiniteData, type QueryClient, useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { ARPGInfiniteQueries, ARPGQueryKeys } from "@/features/arpg/queries";
import type {
  ARPGCharacterCard,
  ARPGGameHistoryPage,
  ARPGPlayedCardParams,
  ARPGUpdatedType,
} from "@/features/arpg/records/game";
import type { ARPGContentType, ARPGGameHistory, ARPGStreamEvent } from "@/features/arpg/records/history";
import { refreshBalances } from "@/features/wallet/balance";
import { type GameStream, isEventWithContent } from "./gameStream";
import { useRecoverARPGHistory } from "./historyQueries";

/**
 * Both timestamps are the client's time of conversion, since they are not read from the event.
 * Replacing a placeholder therefore renews its createdAt as well.
 */
export function convertStreamEventToGameHistory({
  event: { data },
  gameId,
}: {
  event: ARPGStreamEvent;
  gameId: string;
}): ARPGGameHistory | undefined {
  if (!data) return undefined;
  const now = new Date().toISOString();
  const { historyId, characterCardId, turnId, role, status, content } = data;
  return {
    _id: historyId,
    characterCardId,
    gameId,
    turnId,
    role,
    status,
    content,
    isSocketEvent: true,
    returnByDeathNumber: 0,
    profileId: "",
    userId: "",
    createdAt: now,
    updatedAt: now,
  };
}

/** Updates cached queries of a card. New entries go to the log's first page. */
export function createCacheEdits(client: QueryClient, { gameId, characterCardId }: ARPGPlayedCardParams) {
  const log = ARPGInfiniteQueries.getARPGGameHistories({ characterCardId, gameId }).queryKey;
  const info = ARPGQueryKeys.getARPGCharacterCardInfo({ cardId: characterCardId, gameId }).queryKey;
  const list = ARPGQueryKeys.getARPGCharacterCardList({ gameId }).queryKey;
  const status = ARPGQueryKeys.getARPGCharacterStatus({ gameId, characterCardId }).queryKey;

  // Looks at the first page alone, so an entry that has moved to a later page counts as unknown.
  const getFirstPage = () =>
    client.getQueryData<InfiniteData<ARPGGameHistoryPage>>(log)?.pages[0]?.gameHistories ?? [];
  // If the log is not cached, the updater returns undefined and the query client leaves the cache
  // as it is. Pages after the first keep their identity.
  const edit = (change: (histories: ARPGGameHistory[]) => ARPGGameHistory[]) =>
    client.setQueryData<InfiniteData<ARPGGameHistoryPage>>(
      log,
      (data) =>
        data && {
          ...data,
          pages: data.pages.map((page, index) =>
            index === 0 ? { ...page, gameHistories: change(page.gameHistories) } : page,
          ),
        },
    );
  const find = (id: string) => getFirstPage().find(({ _id }) => _id === id);

  return {
    find,
    // The lookup makes repeated events harmless: a second "end" for id "a" returns the same list
    // instead of adding a duplicate.
    insert: (history: ARPGGameHistory) =>
      edit((histories) => (find(history._id) ? histories : [history, ...histories])),
    // Merges into the existing entry at its position; an unknown id changes nothing.
    replace: (history: ARPGGameHistory) =>
      edit((histories) =>
        histories.map((each) => (each._id === history._id ? { ...each, ...history } : each)),
      ),
    remove: (id: string) => edit((histories) => histories.filter(({ _id }) => _id !== id)),
    setTurnCount: (turnCount: number) =>
      client.setQueryData<{ characterCards: ARPGCharacterCard[] }>(
        list,
        (data) =>
          data && {
            ...data,
            characterCards: data.characterCards.map((card) =>
              card._id === characterCardId ? { ...card, turnCount } : card,
            ),
          },
      ),
    markUpdate: (type: ARPGUpdatedType) =>
      client.setQueryData<ARPGCharacterCard>(
        info,
        (card) => card && { ...card, updatedTypes: [...(card.updatedTypes ?? []), type] },
      ),
    // Not awaited, so the refetch does not hold up the next event in the stream.
    refreshStatus: () => void client.invalidateQueries({ queryKey: status }),
    refreshCard: () => void client.invalidateQueries({ queryKey: info }),
  };
}

type CacheEdits = ReturnType<typeof createCacheEdits>;

/**
 * Types listed here also reach the default branch of the switch, which adds them to the log once
 * they are complete.
 */
const UPDATED_TYPES: Partial<Record<ARPGContentType, ARPGUpdatedType>> = {
  itemUpdate: "item",
  relationshipUpdate: "relationship",
  skillUpdate: "skill",
  statUpdate: "stat",
};

/** Applies a log entry to the query cache. `recover` fetches an entry whose start event was missed. */
export async function applyStreamEvent(
  history: ARPGGameHistory,
  edits: CacheEdits,
  recover: (historyId: string) => Promise<unknown>,
) {
  const { _id, status, content } = history;
  const { type, actionType, turnCount = 0, isChanged } = content;
  const isComplete = status === "end";
  const update = UPDATED_TYPES[type];
  if (update) edits.markUpdate(update);

  switch (type) {
    case "watch":
    case "intervene":
      edits.setTurnCount(turnCount);
      // The turn count is written for any status, but the entry itself waits for "end".
      if (isComplete) edits.insert(history);
      return;
    case "judgeDeathResult":
    case "respawn":
    case "returnByDeathUpdate":
      // These events change the character outside the log too, so its status and card are
      // refetched together with the insert, and not before the event is complete.
      if (!isComplete) return;
      edits.insert(history);
      edits.refreshStatus();
      edits.refreshCard();
      return;
    case "judgeInterveneResult":
      // A changed result carries the id of the failed one, so an insert would find that id and do
      // nothing; it has to replace the entry.
      if (isChanged) edits.replace(history);
      else edits.insert(history);
      return;
    case "situation":
    case "characterAction":
    case "judge":
    case "judgeIntervene":
    case "judgeDeath":
      // The order of these checks matters. An automatic success drops the placeholder whatever its
      // status, "start" adds a placeholder, and a later "end" or "error" overwrites it. With no
      // placeholder, "end" is fetched, while "error" leaves the log alone.
      if (type === "judge" && actionType === "autoSuccess") edits.remove(_id);
      else if (status === "start") edits.insert(history);
      else if (edits.find(_id)) edits.replace(history);
      else if (isComplete) await recover(_id);
      return;
    case "statusUpdate":
      if (isComplete) edits.refreshStatus();
      return;
    case "firstSituation":
      return;
    default:
      if (isComplete) edits.insert(history);
  }
}

type Props = ARPGPlayedCardParams & { stream: GameStream };

/** Renders nothing; writes socket events of the game into the query cache. */
export function ARPGStreamDataConnector({ gameId, characterCardId, stream }: Props) {
  const queryClient = useQueryClient();
  const { recoverSingleMessage } = useRecoverARPGHistory();

  useEffect(() => {
    const card = { gameId, characterCardId };
    const edits = createCacheEdits(queryClient, card);
    const refetchLastHistory = () =>
      void queryClient.invalidateQueries({ queryKey: ARPGQueryKeys.getARPGLastHistory(card).queryKey });

    // The returned function serves as the effect's cleanup, so the listener is taken off when the
    // game or the stream changes.
    return stream.listen({
      isShown(event) {
        const { historyId, content } = event.data ?? {};
        const known = historyId ? edits.find(historyId) : undefined;
        // The id alone is not enough, because a changed result reuses it. With a finished "a" in
        // the log and an event for "a" with isChanged true, false differs from true, so the
        // animation still plays.
        return known?.status === "end" && Boolean(known.content.isChanged) === Boolean(content?.isChanged);
      },
      async deliver(event) {
        const history = isEventWithContent(event)
          ? convertStreamEventToGameHistory({ event, gameId })
          : undefined;
        if (history) {
          // Awaited so that the stream holds back the next event until a missed entry has been
          // fetched and placed.
          await applyStreamEvent(history, edits, (historyId) => recoverSingleMessage({ ...card, historyId }));
        }
        // Goes on for an event without content as well, since that one has no history.
        if (history && history.status !== "error") return;
        // The turn has ended, or failed and was refunded.
        refetchLastHistory();
        void refreshBalances(queryClient);
      },
    });
  }, [queryClient, recoverSingleMessage, gameId, characterCardId, stream]);
  return null;
}
