/*
 * Decides what one history entry changes in the cached log, card and status, based on its content
 * type and status. Long-running types are inserted at their start and replaced as they progress,
 * while others wait for the status "end". The cache is touched only through the given edits, and
 * the recover callback is the one step that is awaited.
 */
import type { ARPGUpdatedType } from "@/features/arpg/records/game";
import type { ARPGContentType, ARPGGameHistory } from "@/features/arpg/records/history";
import type { CacheEdits } from "./createCacheEdits";

/**
 * Types missing here mark nothing on the card.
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
  // Comes before the switch because these types also take the default branch, which adds them to
  // the log.
  if (update) edits.markUpdate(update);

  switch (type) {
    case "watch":
    case "intervene":
      // The turn count is taken from unfinished events too; the log entry waits for the end.
      edits.setTurnCount(turnCount);
      if (isComplete) edits.insert(history);
      return;
    case "judgeDeathResult":
    case "respawn":
    case "returnByDeathUpdate":
      // The status and the card are refetched only once the outcome is final.
      if (!isComplete) return;
      edits.insert(history);
      edits.refreshStatus();
      edits.refreshCard();
      return;
    case "judgeInterveneResult":
      // A changed result overwrites the entry with the same id; an unchanged one is new to the
      // log.
      if (isChanged) edits.replace(history);
      else edits.insert(history);
      return;
    case "situation":
    case "characterAction":
    case "judge":
    case "judgeIntervene":
    case "judgeDeath":
      // An automatic success removes the judge entry whatever its status. Otherwise a start
      // inserts the entry and later events replace it. If an "end" arrives for an id that isn't in
      // the log, its start was missed and the entry is fetched; an unfinished one is ignored.
      if (type === "judge" && actionType === "autoSuccess") edits.remove(_id);
      else if (status === "start") edits.insert(history);
      else if (edits.find(_id)) edits.replace(history);
      else if (isComplete) await recover(_id);
      return;
    // Leaves no log entry; it only triggers a refetch of the status.
    case "statusUpdate":
      if (isComplete) edits.refreshStatus();
      return;
    case "firstSituation":
      return;
    default:
      if (isComplete) edits.insert(history);
  }
}
