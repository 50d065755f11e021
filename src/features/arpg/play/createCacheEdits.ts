/*
 * Gives the stream code a small set of operations on the cached queries of one card, so that it
 * needs no knowledge of keys or page structure. Log edits run through one helper that rewrites the
 * first page, and the turn count and update marks are written into the card list and the card
 * info. A query that isn't cached is left alone, since its updater then returns undefined. The
 * refresh operations mark a query as stale and don't wait for the refetch.
 */
import type { InfiniteData, QueryClient } from "@tanstack/react-query";
import { ARPGInfiniteQueries } from "@/features/arpg/ARPGInfiniteQueries";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import type {
  ARPGCharacterCard,
  ARPGGameHistoryPage,
  ARPGPlayedCardParams,
  ARPGUpdatedType,
} from "@/features/arpg/records/game";
import type { ARPGGameHistory } from "@/features/arpg/records/history";

/** Updates cached queries of a card. New enterCount go to the log's first page. */
export function createCacheEdits(client: QueryClient, { gameId, characterCardId }: ARPGPlayedCardParams) {
  // The keys come from the same builders that the queries use; a key written by hand could miss
  // the cached entry.
  const log = ARPGInfiniteQueries.getARPGGameHistories({ characterCardId, gameId }).queryKey;
  const info = ARPGQueryKeys.getARPGCharacterCardInfo({ cardId: characterCardId, gameId }).queryKey;
  const list = ARPGQueryKeys.getARPGCharacterCardList({ gameId }).queryKey;
  const status = ARPGQueryKeys.getARPGCharacterStatus({ gameId, characterCardId }).queryKey;

  // Falls back to an empty list while the log isn't loaded, so lookups find nothing instead of
  // failing.
  const getFirstPage = () =>
    client.getQueryData<InfiniteData<ARPGGameHistoryPage>>(log)?.pages[0]?.gameHistories ?? [];
  // Builds new objects for the data and the first page and keeps the later pages as they are, so
  // subscribers see a change without the cached data being mutated.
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
  // Searches the first page only, where new entries are put.
  const find = (id: string) => getFirstPage().find(({ _id }) => _id === id);

  return {
    find,
    // Newest entries come first. An id already on the page leaves the list unchanged, so an event
    // that arrives twice adds one entry.
    insert: (history: ARPGGameHistory) =>
      edit((histories) => (find(history._id) ? histories : [history, ...histories])),
    // Keeps the entry's position and any field that history lacks; an unknown id changes nothing.
    replace: (history: ARPGGameHistory) =>
      edit((histories) =>
        histories.map((each) => (each._id === history._id ? { ...each, ...history } : each)),
      ),
    remove: (id: string) => edit((histories) => histories.filter(({ _id }) => _id !== id)),
    // Only the card with this id gets a new object; the other cards of the game keep theirs.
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
    // Appends to the card's list and starts one if there is none: undefined becomes ["item"], and
    // a later "skill" makes it ["item", "skill"].
    markUpdate: (type: ARPGUpdatedType) =>
      client.setQueryData<ARPGCharacterCard>(
        info,
        (card) => card && { ...card, updatedTypes: [...(card.updatedTypes ?? []), type] },
      ),
    refreshStatus: () => void client.invalidateQueries({ queryKey: status }),
    refreshCard: () => void client.invalidateQueries({ queryKey: info }),
  };
}

/**
 * Derived from the return value, so a new operation is part of the type at once.
 */
export type CacheEdits = ReturnType<typeof createCacheEdits>;
