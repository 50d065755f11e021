import type { ARPGGameHistory } from "@/features/arpg/records/history";
import type { CashUsage } from "@/features/chat/records";
import type { Hero } from "../../seed/game/rules";

export type GameTurn = {
  _id: string;
  type: "watch" | "intervene";
  interventionContent?: string;
  /** "open": begun and not told to its end. */
  status: "open" | "end" | "error";
  /** Given back when the turn fails. */
  payments: CashUsage[];
};

/** All that the server keeps of one player's character. */
export type GameCard = {
  _id: string;
  userId: string;
  gameId: string;
  /** What the teller knows: name, brood, class, traits, things, stats and the place in the story. */
  hero: Hero;
  /** Names, as in the seed; so are the hero's items, where a consumable stands once for each piece. */
  skills: string[];
  level: number;
  /** Since the last level. */
  exp: number;
  hp: number;
  mp: number;
  /** The step of the bond between star and hero. */
  bond: number;
  /** The player's own picture; else the brood's is shown. */
  profileImage?: string;
  updatedTypes: ("item" | "relationship" | "skill" | "stat")[];
  redistributeStatsCount: number;
  returnByDeathCount: number;
  /** Dead, until the player chooses or the time for it runs out. */
  death?: { turnId: string; at: number };
  /** A wish that the hero didn't hear and will take for something else. */
  misheardWish?: string;
  turns: GameTurn[];
  /** The log, oldest first. */
  histories: ARPGGameHistory[];
  createdAt: string;
};
