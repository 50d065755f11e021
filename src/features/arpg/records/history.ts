import type { ARPG_CONTENT_TYPES } from "@/features/arpg/history/ARPG_CONTENT_TYPES";
import type { ARPG_EVENT_TYPE } from "@/features/arpg/history/ARPG_EVENT_TYPE";

export type ARPGContentType = (typeof ARPG_CONTENT_TYPES)[keyof typeof ARPG_CONTENT_TYPES];
export type ARPGEventType = (typeof ARPG_EVENT_TYPE)[keyof typeof ARPG_EVENT_TYPE];

export type ARPGStatKey =
  "strength" | "dexterity" | "health" | "intelligence" | "willpower" | "charisma" | "luck";
export type ARPGStatMap = Partial<Record<ARPGStatKey, number>>;
export type ARPGModifier = { source: string; value: number };

/** Which fields are set depends on `type`. */
export type ARPGGameHistoryContent = {
  type: ARPGContentType;
  turnCount?: number;
  /** Markdown. */
  text?: string;
  statType?: ARPGStatKey;
  stat?: number;
  difficulty?: string;
  difficultyDice?: number;
  /** The total that 2d10 must reach. */
  requiredDice?: number | string;
  modifiers?: ARPGModifier[];
  luck?: number;
  health?: number;
  /** "autoSuccess": no dice are rolled, and the entry is hidden. */
  actionType?: string;
  dice?: number | string;
  result?: string;
  interventionContent?: string;
  /** The player paid to turn the failure into a success. */
  isChanged?: boolean;
  exp?: number;
  beforeStat?: ARPGStatMap;
  afterStat?: ARPGStatMap;
  relationship?: string;
};

/** "start": still being generated; "error": the turn failed, and the entry is hidden. */
export type ARPGHistoryStatus = "start" | "end" | "error";

/** Entry of the game log. */
export type ARPGGameHistory = {
  _id: string;
  characterCardId: string;
  gameId: string;
  turnId: string;
  role: string;
  status: ARPGHistoryStatus;
  content: ARPGGameHistoryContent;
  /** Returns by death before this entry. */
  returnByDeathNumber: number;
  /** Received by socket since the game was opened. */
  isSocketEvent?: boolean;
  profileId: string;
  userId: string;
  createdAt: string;
  /** For a failed death check, the time of death. */
  updatedAt: string;
};

export type ARPGStreamEvent = {
  data?: Pick<ARPGGameHistory, "characterCardId" | "turnId" | "role" | "status" | "content"> & {
    historyId: string;
  };
};
