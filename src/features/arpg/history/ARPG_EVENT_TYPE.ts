/**
 * Groups the socket event names by theme and merges them into one lookup object, from which the
 * lists of names are derived. A name added to a group therefore reaches the lists without further
 * edits.
 */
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
/**
 * Compare through the constants: ENCOUNTER_UPDATE holds "encounterEndedUpdate", so its value can't
 * be guessed from its key.
 */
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
export const ARPG_EVENT_TYPE = { ...TURN, ...JUDGE, ...DEATH, ...UPDATE, ...NARRATION };
export const ARPG_EVENT_TYPES = Object.values(ARPG_EVENT_TYPE);
/**
 * END_TURN is the one name left out, so a new name counts as a content event by default.
 */
export const ARPG_CONTENT_EVENT_TYPES = ARPG_EVENT_TYPES.filter((type) => type !== ARPG_EVENT_TYPE.END_TURN);
