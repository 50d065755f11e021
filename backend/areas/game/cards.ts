/*
 * Holds the players' cards and the rules derived from them. `createCards` keeps the cards in
 * memory by id, `findCard` fetches the one a request may use, and `toCharacterCard` turns it into
 * the record for the client. Maximum values, required experience and turn counts aren't stored but
 * computed from hero, level and turns at each call, so they can't go stale. Cards are handed out
 * as the stored objects, so a change made by a caller is a change to the state.
 */
import { randomUUID } from "node:crypto";
import type { ARPGCharacterCard } from "@/features/arpg/records/game";
import type { ARPGGameHistory, ARPGGameHistoryContent } from "@/features/arpg/records/history";
import type { CashUsage } from "@/features/chat/records";
import { notFound } from "../../core/HttpError";
import type { Hero } from "../../seed/game/rules";
import type { Stat } from "../../seed/game/types";
import { bonds } from "../../seed/game/world";
import type { World } from "../../world";
import { findOption, getBroodPicture, isHidden, type OptionKind } from "./options";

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
  /**
   * Part of a card's identity for requests: `findCard` rejects a card under another game's path.
   */
  gameId: string;
  /** Name, brood, class, traits, items, stats and progress in the story. */
  hero: Hero;
  /** Names of skills. */
  skills: string[];
  level: number;
  /** Points since the last level. */
  exp: number;
  /**
   * The maximum isn't stored; it comes from `getMaxHp` and moves with health and level.
   */
  hp: number;
  mp: number;
  /** Index in `bonds`. */
  bond: number;
  /** Uploaded by the player; the brood's picture by default. */
  profileImage?: string;
  updatedTypes: ("item" | "relationship" | "skill" | "stat")[];
  redistributeStatsCount: number;
  /**
   * Copied into each log entry when it is written, so entries show during which life they arose.
   */
  returnByDeathCount: number;
  /** Set until the player respawns or returns. */
  death?: { turnId: string; at: number };
  /** The next scene mentions the failed intervention. */
  failedIntervention?: string;
  /**
   * Failed turns stay in this list with status "error", so its length isn't the turn count.
   */
  turns: GameTurn[];
  /** The log, oldest first. */
  histories: ARPGGameHistory[];
  createdAt: string;
};

export const STATS: Stat[] = [
  "strength",
  "dexterity",
  "health",
  "intelligence",
  "willpower",
  "charisma",
  "luck",
];

/**
 * Health 10 at level 1 gives 40 + 50 + 5 = 95.
 */
export const getMaxHp = ({ hero, level }: Pick<GameCard, "hero" | "level">) =>
  40 + hero.stats.health * 5 + level * 5;
/**
 * Willpower 10 at level 1 gives 20 + 30 + 2 = 52.
 */
export const getMaxMp = ({ hero, level }: Pick<GameCard, "hero" | "level">) =>
  20 + hero.stats.willpower * 3 + level * 2;
/**
 * Level 1 needs 90 points and level 2 needs 120, counted from the start of that level.
 */
export const getRequiredExp = (level: number) => 60 + 30 * level;

/**
 * A snapshot: later changes to the card don't reach the returned object.
 */
export const getStatus = (card: GameCard) => ({
  hp: card.hp,
  maxHp: getMaxHp(card),
  mp: card.mp,
  maxMp: getMaxMp(card),
  exp: card.exp,
  requiredExp: getRequiredExp(card.level),
  currentLevel: card.level,
  nextLevel: card.level + 1,
});

/** Without failed turns. */
export const getTurnCount = ({ turns }: Pick<GameCard, "turns">) =>
  turns.filter(({ status }) => status !== "error").length;

type Options = { turnId?: string; id?: string; at?: string; status?: ARPGGameHistory["status"] };

/** Appends an entry to a card's log. */
export function addHistory(
  card: GameCard,
  content: ARPGGameHistoryContent,
  { turnId = "", id = randomUUID(), at = new Date().toISOString(), status = "end" }: Options = {},
): ARPGGameHistory {
  // `createdAt` and `updatedAt` start out equal. Only the character's actions get the role
  // "character".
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
  // Appending keeps the log oldest first, whatever `at` says.
  card.histories.push(history);
  return history;
}

/** State of this area: `world.part(createCards)`. */
export function createCards() {
  // A map lists its entries in the order they were added; `of` relies on this when it reverses
  // them.
  const cards = new Map<string, GameCard>();
  return {
    add: (card: GameCard) => void cards.set(card._id, card),
    remove: (card: GameCard) => void cards.delete(card._id),
    /** Newest first. */
    of: (userId: string, gameId?: string) =>
      [...cards.values()]
        .filter((card) => card.userId === userId && (!gameId || card.gameId === gameId))
        .reverse(),
    // Cards of all players in the game, oldest first.
    all: (gameId: string) => [...cards.values()].filter((card) => card.gameId === gameId),
    // Compares exact names across players, so names are unique per game, not per user.
    hasName: (gameId: string, name: string) =>
      [...cards.values()].some((card) => card.gameId === gameId && card.hero.name === name),
    /** Undefined for other players' cards. */
    find(userId: string, cardId: string): GameCard | undefined {
      // A foreign card looks the same as a missing one, so callers can't tell them apart.
      const card = cards.get(cardId);
      return card?.userId === userId ? card : undefined;
    },
  };
}

type TurnRequest = { user: { id: string }; params: { gameId: string; cardId: string } };

/** The path's card, if it belongs to the user. */
export function findCard(world: World, { user, params }: TurnRequest): GameCard {
  const card = world.part(createCards).find(user.id, params.cardId);
  // One check for three cases: with no card, or a card of another player, the left side is
  // undefined; a card of another game has a different id.
  if (card?.gameId !== params.gameId) throw notFound("character card");
  return card;
}

export function toCharacterCard(card: GameCard): ARPGCharacterCard {
  const describe = (kind: OptionKind, id: string) => {
    // An id that is no longer among the options gives an empty name that isn't marked hidden, so
    // the card can still be shown.
    const option = findOption(kind, id);
    return { name: option?.name ?? "", isHidden: option !== undefined && isHidden(option) };
  };
  return {
    _id: card._id,
    name: card.hero.name,
    level: card.level,
    turnCount: getTurnCount(card),
    brood: {
      ...describe("brood", card.hero.brood),
      profileImage: card.profileImage ?? getBroodPicture(card.hero.brood),
    },
    classCategory: describe("class", card.hero.job),
    concept: card.hero.concept,
    relationship: bonds[card.bond],
    updatedTypes: card.updatedTypes,
    redistributeStatsCount: card.redistributeStatsCount,
  };
}
