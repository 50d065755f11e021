/*
 * Ranks the players' cards among a fixed cast of generated rivals, by turns or by total stats. A
 * ranking is computed anew on each request, while the rivals and the ranks that players saw last
 * live in the world's state. A change of rank is reported by check-update until read-update stores
 * the new rank. The two sides are joined through the entry's card id, so rivals have ids with
 * their own prefix.
 */
import type { ARPGRankingEntry, ARPGRankingPage, ARPGRankingType } from "@/features/arpg/records/game";
import type { Area } from "../../core/createService";
import { badRequest, notFound } from "../../core/HttpError";
import { createRandom } from "../../covers/random";
import { legends, names } from "../../seed/game/rankings";
import { createCards, findCard, type GameCard, getTurnCount, STATS, toCharacterCard } from "./cards";
import { findGame } from "./games";
import { drawOption, getBroodThumbnail } from "./options";

type Detail = ARPGRankingEntry["detail"];
type Row = { detail: Detail; previousRank?: number };

const RIVAL_COUNT = 249;
/**
 * Names the field of a detail that each ranking sorts by.
 */
const FIGURES = { turn: "turnCount", stat: "totalStat" } as const;
/** Value of an average character, and the number of rivals ahead of it. */
const AVERAGE = { turn: { figure: 10, ahead: 39 }, stat: { figure: 75, ahead: 119 } };
/**
 * The value that the end of the rival list approaches.
 */
const LOWEST = { turn: 1, stat: 58 };

/** Large differences at the top of the ranking, small ones below. */
function getFigure(type: ARPGRankingType, position: number): number {
  // For turns, position 0 has a lead of 1 and gets 10 + 24 + 1180 = 1214, while position 38, just
  // ahead of the average, gets 11. The sixth power keeps the huge values to the very top.
  const { figure, ahead } = AVERAGE[type];
  if (position < ahead) {
    const lead = (ahead - position) / ahead;
    return figure + Math.ceil(lead * 24 + lead ** 6 * 1180);
  }
  // From the average on, the figure falls in a straight line: for turns, from 9 at position 39 to
  // 1 at position 248.
  const share = (position - ahead) / (RIVAL_COUNT - ahead);
  return Math.round(figure - 1 - share * (figure - 1 - LOWEST[type]));
}

function createRivals(): Detail[] {
  // The fixed seed gives the same rivals after each start. The draws share one sequence, so adding
  // or reordering a call to random changes the rivals that follow.
  const random = createRandom("rivals");
  const pairs = names.first
    .flatMap((first) => names.last.map((last) => ({ name: `${first} ${last}`, order: random.between(0, 1) })))
    .sort((a, b) => a.order - b.order)
    .map(({ name }) => name);
  // Legends come first and therefore hold the top positions by turns. The shuffled name pairs fill
  // the rest up to the limit.
  const all = [...legends.map(([name]) => name), ...pairs].slice(0, RIVAL_COUNT);
  // The order by stats differs from the order by turns.
  const statPositions = all
    .map((_name, position) => ({ position, order: position + random.between(-45, 45) }))
    .sort((a, b) => a.order - b.order)
    .map(({ position }) => position);
  return all.map((characterCardName, position) => {
    // Passing the seeded generator replaces the default Math.random, which would give rivals new
    // broods and classes on each start.
    const brood = drawOption("brood", () => random.between(0, 1));
    const job = drawOption("class", () => random.between(0, 1));
    // The position in the list sets the turn count, and the level and returns below are scaled
    // from it to fit.
    const turnCount = getFigure("turn", position);
    return {
      characterCardId: `rival-${position + 1}`,
      characterCardName,
      level: 1 + Math.floor(Math.sqrt(turnCount * random.between(0.8, 1.6))),
      brood: { name: brood.name, thumbnail: getBroodThumbnail(brood.id), isHidden: brood.hint !== undefined },
      classCategory: { name: job.name, isHidden: job.hint !== undefined },
      turnCount,
      totalStat: getFigure("stat", statPositions.indexOf(position)),
      returnByDeathCount: Math.floor(turnCount * random.between(0, 0.08)),
    };
  });
}

/**
 * Brings a player's card into the shape of a rival, so that both can be sorted and shown together.
 */
function describe(card: GameCard): Detail {
  const { name, level = 1, brood, classCategory } = toCharacterCard(card);
  // The picture is renamed, because ranking entries call it thumbnail.
  const { profileImage: thumbnail, ...ownBrood } = brood;
  return {
    characterCardId: card._id,
    characterCardName: name,
    level,
    brood: { ...ownBrood, thumbnail },
    classCategory,
    turnCount: getTurnCount(card),
    totalStat: STATS.reduce((sum, stat) => sum + card.hero.stats[stat], 0),
    returnByDeathCount: card.returnByDeathCount,
  };
}

/** State of the rankings: `world.part(createRankings)`. */
function createRankings() {
  const rivals = createRivals();
  /** By "type card": the rank that the player saw last, and the one before. */
  const seen = new Map<string, { rank: number; previous: number }>([
    ["turn card-seori", { rank: 43, previous: 43 }],
    ["stat card-seori", { rank: 117, previous: 117 }],
  ]);

  /** Best first. On a tie, players come before rivals. */
  function list(type: ARPGRankingType, cards: GameCard[]): ARPGRankingEntry[] {
    const figure = FIGURES[type];
    // Seeded again on each call, so rivals do not jump about between requests as long as the rows
    // stay the same. Each row takes one draw, including players, whose drift is then ignored.
    const random = createRandom(`${type} drift`);
    const rows: Row[] = rivals.map((detail) => ({ detail }));
    return [
      ...cards.filter((card) => getTurnCount(card) > 0).map((card): Row => ({ detail: describe(card) })),
      ...rows,
    ]
      .sort((a, b) => b.detail[figure] - a.detail[figure])
      .map(({ detail }, index) => {
        const rank = index + 1;
        const last = seen.get(`${type} ${detail.characterCardId}`);
        // The shift grows with the rank and stops at 5 places: rank 90 moves by at most 0.6 * 9 =
        // 5.4, rounded to 5, while rank 1 moves by 0.2 at most and stays.
        const drift = Math.max(1, rank + Math.round(random.between(-0.6, 0.6) * Math.min(9, rank / 3)));
        const isRival = detail.characterCardId.startsWith("rival-");
        // If the rank is unchanged since the last reading, the older movement stays visible;
        // otherwise the last seen rank is the one before. A card seen at 43 and now at 40 shows
        // 43, and still does after reading, which stores 40 with 43 as previous.
        const before = last?.rank === rank ? last.previous : last?.rank;
        return {
          _id: `${type}-${detail.characterCardId}`,
          rank,
          previousRank: isRival ? drift : (before ?? rank),
          detail,
        };
      });
  }

  return {
    list,
    // A card that was never read has no stored rank, so it counts as updated.
    hasUpdate: (type: ARPGRankingType, { rank, detail }: ARPGRankingEntry) =>
      seen.get(`${type} ${detail.characterCardId}`)?.rank !== rank,
    read(type: ARPGRankingType, { rank, previousRank, detail }: ARPGRankingEntry) {
      // Saves the previous rank along with the new one; without it, the movement would vanish once
      // the player has read it.
      seen.set(`${type} ${detail.characterCardId}`, { rank, previous: previousRank });
    },
  };
}

const TYPES: ARPGRankingType[] = ["turn", "stat"];
/**
 * Used to round the aggregation time down to the full hour, so a request at 14:37 reports 14:00.
 */
const HOUR_MS = 60 * 60 * 1000;

function readType(type: unknown): ARPGRankingType {
  // Returns the matching entry of TYPES, which narrows the unknown input without a cast.
  const known = TYPES.find((other) => other === type);
  if (!known) throw badRequest("No such ranking");
  return known;
}

export const rankingRoutes: Area = ({ world, services: { tavio } }) => {
  const rankings = world.part(createRankings);
  const list = (type: ARPGRankingType, gameId: string) =>
    rankings.list(type, world.part(createCards).all(findGame(gameId)._id));
  // Undefined for a card without turns, since list leaves such cards out. A card that is not the
  // user's throws in findCard.
  const findOwnEntry = (type: ARPGRankingType, request: Parameters<typeof findCard>[1]) => {
    const { _id, gameId } = findCard(world, request);
    return list(type, gameId).find(({ detail }) => detail.characterCardId === _id);
  };
  const own = "/games/:gameId/rankings/character-cards/:cardId";

  tavio.get("/games/:gameId/rankings", ({ params, query }): ARPGRankingPage => {
    const all = list(readType(query.type), params.gameId);
    const limit = Math.min(100, Math.max(1, Number(query.limit) || 20));
    // The cursor is a plain offset here. Missing, negative or non-numeric values start at the top.
    const start = Math.max(0, Number(query.cursor) || 0);
    return {
      rankings: all.slice(start, start + limit),
      rankingAggregationTime: new Date(Math.floor(Date.now() / HOUR_MS) * HOUR_MS).toISOString(),
      cursor: start + limit < all.length ? String(start + limit) : null,
    };
  });
  tavio.get(own, (request) => {
    const ranking = findOwnEntry(readType(request.query.type), request);
    if (!ranking) throw notFound("ranking");
    return { ranking };
  });
  tavio.get(`${own}/check-update`, (request) => ({
    rankingUpdatedTypes: TYPES.filter((type) => {
      // A card that is not ranked yet gives undefined, which the filter treats as no update.
      const entry = findOwnEntry(type, request);
      return entry && rankings.hasUpdate(type, entry);
    }),
  }));
  tavio.patch(`${own}/read-update`, (request) => {
    const types = request.body.rankingUpdatedTypes;
    if (!Array.isArray(types)) throw badRequest("No rankings");
    // All types are checked before the first is stored, so one bad type leaves everything unread.
    for (const type of types.map(readType)) {
      const entry = findOwnEntry(type, request);
      if (entry) rankings.read(type, entry);
    }
  });
};
