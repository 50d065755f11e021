/** Types of log entries. */
const ARPG_CONTENT_TYPES = {
  WATCH: "watch",
  INTERVENE: "intervene",
  FIRST_SITUATION: "firstSituation",
  CHARACTER_ACTION: "characterAction",
  SITUATION: "situation",
  JUDGE: "judge",
  JUDGE_RESULT: "judgeResult",
  JUDGE_INTERVENE: "judgeIntervene",
  JUDGE_INTERVENE_RESULT: "judgeInterveneResult",
  JUDGE_DEATH: "judgeDeath",
  JUDGE_DEATH_RESULT: "judgeDeathResult",
  STATUS_UPDATE: "statusUpdate",
  ENCOUNTER_ENDED_UPDATE: "encounterEndedUpdate",
  LEVEL_UPDATE: "levelUpdate",
  RELATIONSHIP_UPDATE: "relationshipUpdate",
  SKILL_UPDATE: "skillUpdate",
  STAT_UPDATE: "statUpdate",
  ITEM_UPDATE: "itemUpdate",
  RESPAWN_UPDATE: "respawn",
  RETURN_BY_DEATH_UPDATE: "returnByDeathUpdate",
  RETURN_BY_DEATH_COMPLETE: "returnByDeathComplete",
} as const;

const TURN = { END_TURN: "endTurn", START_TURN: "startTurn" } as const;
const JUDGE = {
  CHANGE_JUDGE_COMPLETE: "changeJudgeComplete",
  JUDGE: "judge",
  JUDGE_RESULT: "judgeResult",
  JUDGE_INTERVENE: "judgeIntervene",
  JUDGE_INTERVENE_RESULT: "judgeInterveneResult",
} as const;
const DEATH = {
  JUDGE_DEATH: "judgeDeath",
  JUDGE_DEATH_RESULT: "judgeDeathResult",
  RESPAWN_UPDATE: "respawnUpdate",
  RETURN_BY_DEATH_COMPLETE: "returnByDeathComplete",
  RETURN_BY_DEATH_UPDATE: "returnByDeathUpdate",
} as const;
const UPDATE = {
  ENCOUNTER_UPDATE: "encounterEndedUpdate",
  ITEM_UPDATE: "itemUpdate",
  LEVEL_UPDATE: "levelUpdate",
  RELATIONSHIP_UPDATE: "relationshipUpdate",
  SKILL_UPDATE: "skillUpdate",
  STATUS_UPDATE: "statusUpdate",
  STAT_UPDATE: "statUpdate",
} as const;
const NARRATION = { CHARACTER_ACTION: "characterAction", SITUATION: "situation" } as const;

/** Names of socket events. An event's name and its content's type can differ. */
const ARPG_EVENT_TYPE = { ...TURN, ...JUDGE, ...DEATH, ...UPDATE, ...NARRATION };
export const ARPG_EVENT_TYPES = Object.values(ARPG_EVENT_TYPE);
export const ARPG_CONTENT_EVENT_TYPES = ARPG_EVENT_TYPES.filter((type) => type !== ARPG_EVENT_TYPE.END_TURN);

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

export type ARPGTurnType = "watch" | "intervene";

/** Acknowledgement of every socket request. */
export type ARPGSocketAck = {
  result: string;
  data?: {
    isGameOver?: boolean;
    /** A turn is in progress. */
    isPlaying?: boolean;
    turn?: { turnType?: ARPGTurnType; turnId?: string };
    isJudgeInterveneFail?: boolean;
  };
  error?: { statusCode?: number; message?: string };
};

/** A turn that was started but never completed. */
export type UnfinishedTurnInfo = NonNullable<ARPGSocketAck["data"]>;
