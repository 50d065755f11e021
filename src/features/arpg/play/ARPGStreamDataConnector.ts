/*
 * Connects the stream of an open game to the query cache for as long as the component is mounted.
 * The stream asks isShown whether an event still needs its animations, then hands it to deliver.
 * There the event becomes a history entry and is applied through the cache edits. An event without
 * content, or one with an error status, also refetches the last history and the balance.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { convertStreamEventToGameHistory } from "@/features/arpg/history/convertStreamEventToGameHistory";
import { isEventWithContent } from "@/features/arpg/history/isEventWithContent";
import type { ARPGPlayedCardParams } from "@/features/arpg/records/game";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { applyStreamEvent } from "./applyStreamEvent";
import { createCacheEdits } from "./createCacheEdits";
import type { GameStream } from "./createGameStream";
import { useRecoverARPGHistory } from "./useRecoverARPGHistory";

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

    // The returned function is the effect's cleanup: it detaches this listener when the game
    // changes or the component unmounts.
    return stream.listen({
      isShown(event) {
        const { historyId, content } = event.data ?? {};
        // Without an id there is nothing to look up, so the event counts as not shown.
        const known = historyId ? edits.find(historyId) : undefined;
        // An intervention can change a result under the same id, so the id alone isn't enough. If
        // the log holds a finished entry without isChanged and the event has it set to true, this
        // is false and the animation plays.
        return known?.status === "end" && Boolean(known.content.isChanged) === Boolean(content?.isChanged);
      },
      // The stream waits for this promise before it takes the next event, so a slow recovery can't
      // let later entries overtake.
      async deliver(event) {
        const history = isEventWithContent(event)
          ? convertStreamEventToGameHistory({ event, gameId })
          : undefined;
        if (history) {
          await applyStreamEvent(history, edits, (historyId) => recoverSingleMessage({ ...card, historyId }));
        }
        // A normal entry is done here; an entry with an error status goes on to the refresh after
        // being applied.
        if (history && history.status !== "error") return;
        // The turn has ended, or failed and was refunded.
        refetchLastHistory();
        void refreshBalances(queryClient);
      },
    });
  }, [queryClient, recoverSingleMessage, gameId, characterCardId, stream]);
  return null;
}
