import type { ARPGUpdatedType } from "@/features/arpg/records/game";
import type { ARPGContentType, ARPGGameHistory } from "@/features/arpg/records/history";
import type { LogEdits } from "./createLogEdits";

const UPDATES: Partial<Record<ARPGContentType, ARPGUpdatedType>> = {
  itemUpdate: "item",
  relationshipUpdate: "relationship",
  skillUpdate: "skill",
  statUpdate: "stat",
};

/** Writes one live entry into what is cached. `recover` fetches one whose beginning was missed. */
export async function applyStreamEvent(
  history: ARPGGameHistory,
  edits: LogEdits,
  recover: (historyId: string) => Promise<unknown>,
) {
  const { _id, status, content } = history;
  const { type, actionType, turnCount = 0, isChanged } = content;
  const isWhole = status === "end";
  const update = UPDATES[type];
  if (update) edits.markUpdate(update);

  switch (type) {
    case "watch":
    case "intervene":
      edits.setTurnCount(turnCount);
      if (isWhole) edits.insert(history);
      return;
    case "judgeDeathResult":
    case "respawn":
    case "returnByDeathUpdate":
      if (!isWhole) return;
      edits.insert(history);
      edits.refreshStatus();
      edits.refreshCard();
      return;
    case "judgeInterveneResult":
      if (isChanged) edits.replace(history);
      else edits.insert(history);
      return;
    case "situation":
    case "characterAction":
    case "judge":
    case "judgeIntervene":
    case "judgeDeath":
      if (type === "judge" && actionType === "autoSuccess") edits.remove(_id);
      else if (status === "start") edits.insert(history);
      else if (edits.find(_id)) edits.replace(history);
      else if (isWhole) await recover(_id);
      return;
    case "statusUpdate":
      if (isWhole) edits.refreshStatus();
      return;
    case "firstSituation":
      return;
    default:
      if (isWhole) edits.insert(history);
  }
}
