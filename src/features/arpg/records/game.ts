/*
 * Describes the data of the ARPG feature: games, character cards, their sheets, rankings, paged
 * histories and the parameters that requests take. It holds types only, so nothing is checked at
 * run time. Optional fields may be missing from an answer and need a fallback wherever they are
 * read.
 */
import type { CursorParams } from "@/services/query/pagedQueries";
import type { ARPGGameHistory } from "./history";

export type ARPGGameInfo = {
  _id: string;
  profileImage: { square?: string; wide?: string };
  isOfficial: boolean;
  genre: string;
  type: string;
  tags?: string[];
  story: string;
  description: string;
};

/** Parts of the character sheet with unseen changes. */
export type ARPGUpdatedType = "item" | "relationship" | "skill" | "stat";
export type ARPGCardBrood = { name: string; profileImage: string; isHidden: boolean };
export type ARPGCardClass = { name: string; isHidden: boolean };

/**
 * Brood and class are embedded as small display records, without the ids that `ARPGOption` has.
 */
export type ARPGCharacterCard = {
  _id: string;
  name: string;
  level?: number;
  turnCount?: number;
  brood: ARPGCardBrood;
  classCategory: ARPGCardClass;
  concept?: string;
  relationship?: string;
  updatedTypes?: ARPGUpdatedType[];
  redistributeStatsCount?: number;
};

/**
 * Decides which text of an option counts: `checkHiddenItem` reads `passiveSkillDescription` for a
 * brood and `description` for a class.
 */
export type ARPGOptionKind = "brood" | "class";
/** A brood has a thumbnail and a passive skill, a class a description. */
export type ARPGOption = {
  _id: string;
  name: string;
  /** Hidden, but already discovered by the player. */
  isHiddenOpen: boolean;
  thumbnail?: string;
  passiveSkillDescription?: string;
  description?: string;
};
export type ARPGBroodList = { broodTypes: { type: string; broods: ARPGOption[] }[] };
/**
 * Has the same grouping as the brood list but other property names, so code that serves both kinds
 * must map them first.
 */
export type ARPGClassList = { classCategoryType: { type: string; classCategories: ARPGOption[] }[] };

export type GetARPGCharacterStatusResponse = {
  hp: number;
  maxHp: number;
  mp: number;
  maxMp: number;
  exp: number;
  requiredExp: number;
  currentLevel: number;
  nextLevel: number;
};

/** `name` is the stat's Korean label. */
export type ARPGStat = { name: string; point: number };
/**
 * `grade` feeds `getGradeColor`, which takes a number, so a missing grade must be handled before
 * the call.
 */
export type ARPGItem = { name: string; type: string; description: string; grade?: number; quantity?: number };
export type ARPGSkill = { name: string; description: string; grade?: number; cost: { type: string } };
export type ARPGTrait = { name: string; type: string; point: number; description: string };

export type ARPGRankingType = "turn" | "stat";
export type ARPGRankingEntry = {
  _id: string;
  rank: number;
  previousRank: number;
  detail: {
    characterCardId: string;
    characterCardName: string;
    level: number;
    /**
     * The image is called `thumbnail` here but `profileImage` in `ARPGCardBrood`, so the two types
     * aren't interchangeable.
     */
    brood: { name: string; thumbnail: string; isHidden: boolean };
    classCategory: ARPGCardClass;
    turnCount: number;
    totalStat: number;
    returnByDeathCount: number;
  };
};
export type ARPGRankingPage = {
  rankings: ARPGRankingEntry[];
  rankingAggregationTime: string;
  cursor?: string | null;
};

export type ARPGAgreementType = "INTERVENTION" | "CHANGE_JUDGE_RESULT";
export type ARPGAgreement = { type: ARPGAgreementType; isAgreed: boolean };

export type ARPGTurnInfo = { status: string; type: "watch" | "intervene"; interventionContent?: string };

export type ARPGGameHistoryPage = { gameHistories: ARPGGameHistory[]; cursor?: string | null };

/**
 * Used for blessings and penalties alike; a character without any has 0 in all three fields.
 */
export type ARPGTraitCounts = { high: number; medium: number; low: number };
/** Result of the character builder. A random brood or class is "RANDOM". */
export type ARPGCharacterData = {
  gameId: string;
  name: string;
  brood: string;
  classCategory: string;
  concept?: string;
  blessing: ARPGTraitCounts;
  penalty: ARPGTraitCounts;
};

export type ARPGCardParams = { gameId: string; cardId: string };
/**
 * Names the same card id `characterCardId` where `ARPGCardParams` says `cardId`; passing one for
 * the other needs a rename.
 */
export type ARPGPlayedCardParams = { gameId: string; characterCardId: string };
/**
 * The cursor fields are optional, so a request can set just a limit, as the query for the newest
 * entry does.
 */
export type ARPGHistoryListParams = ARPGPlayedCardParams & Partial<CursorParams>;
