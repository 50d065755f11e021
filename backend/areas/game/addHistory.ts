/*
 * Builds a log entry from a card and its content, fills in defaults for what the caller leaves
 * out, and appends it to the card's log. The returned object is the logged one, so later changes
 * to it show in the log.
 */
import { randomUUID } from "node:crypto";
import type { ARPGGameHistory, ARPGGameHistoryContent } from "@/features/arpg/records/history";
import type { GameCard } from "./GameCard";

type Options = { turnId?: string; id?: string; at?: string; status?: ARPGGameHistory["status"] };

/** Appends an entry to a card's log. */
export function addHistory(
  card: GameCard,
  content: ARPGGameHistoryContent,
  { turnId = "", id = randomUUID(), at = new Date().toISOString(), status = "end" }: Options = {},
): ARPGGameHistory {
  const history: ARPGGameHistory = {
    _id: id,
    characterCardId: card._id,
    gameId: card.gameId,
    turnId,
    role: content.type === "characterAction" ? "character" : "assistant",
    status,
    content,
    returnByDeathNumber: card.returnByDeathCount,
    profileId: card.userId,
    userId: card.userId,
    createdAt: at,
    updatedAt: at,
  };
  card.histories.push(history);
  return history;
}
