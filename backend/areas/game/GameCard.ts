import type { ARPGGameHistory } from "@/features/arpg/records/history";
import type { CashUsage } from "@/features/chat/records";
import type { Hero } from "../../seed/game/rules";

export type GameTurn = {
  _id: string;
  type: "watch" | "intervene";
  interventionContent?: string;
  /** "open": not completed yet. */
  status: "open" | "end" | "error";
  /** Refunded if the turn fails. */
  payments: CashUsage[];
};

/** A player's character. */
export type GameCard = {
  _id: string;
  userId: string;
  gameId: string;
  /** Name, brood, class, traits, items, stats and progress in the story. */
  hero: Hero;
  /** Names of skills. */
  skills: string[];
  level: number;
  /** Points since the last level. */
  exp: number;
  hp: number;
  mp: number;
  /** Index in `bonds`. */
  bond: number;
  /** Uploaded by the player; the brood's picture by default. */
  profileImage?: string;
  updatedTypes: ("item" | "relationship" | "skill" | "stat")[];
  redistributeStatsCount: number;
  returnByDeathCount: number;
  /** Set until the player respawnTexts or returnTexts. */
  death?: { turnId: string; at: number };
  /** The next scene mentions the failed intervention. */
  failedIntervention?: string;
  turns: GameTurn[];
  /** The log, oldest first. */
  histories: ARPGGameHistory[];
  createdAt: string;
};
