import type { ARPGRankingPage, ARPGRankingType } from "@/features/arpg/records/game";
import type { Area } from "../../core/Area";
import { badRequest, notFound } from "../../core/HttpError";
import { createCards } from "./createCards";
import { createRankings } from "./createRankings";
import { findCard } from "./findCard";
import { findGame } from "./games";

const TYPES: ARPGRankingType[] = ["turn", "stat"];
const HOUR_MS = 60 * 60 * 1000;

function readType(type: unknown): ARPGRankingType {
  const known = TYPES.find((other) => other === type);
  if (!known) throw badRequest("No such ranking");
  return known;
}

export const rankingRoutes: Area = ({ world, services: { tavio } }) => {
  const rankings = world.part(createRankings);
  const list = (type: ARPGRankingType, gameId: string) =>
    rankings.list(type, world.part(createCards).all(findGame(gameId)._id));
  const findOwnEntry = (type: ARPGRankingType, request: Parameters<typeof findCard>[1]) => {
    const { _id, gameId } = findCard(world, request);
    return list(type, gameId).find(({ detail }) => detail.characterCardId === _id);
  };
  const own = "/games/:gameId/rankings/character-cards/:cardId";

  tavio.get("/games/:gameId/rankings", ({ params, query }): ARPGRankingPage => {
    const all = list(readType(query.type), params.gameId);
    const limit = Math.min(100, Math.max(1, Number(query.limit) || 20));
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
      const entry = findOwnEntry(type, request);
      return entry && rankings.hasUpdate(type, entry);
    }),
  }));
  tavio.patch(`${own}/read-update`, (request) => {
    const types = request.body.rankingUpdatedTypes;
    if (!Array.isArray(types)) throw badRequest("No rankings");
    for (const type of types.map(readType)) {
      const entry = findOwnEntry(type, request);
      if (entry) rankings.read(type, entry);
    }
  });
};
