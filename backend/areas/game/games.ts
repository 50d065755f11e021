/*
 * Describes the single game on offer, with its texts taken from the seed world, and resolves game
 * ids from routes.
 */
import type { ARPGGameInfo } from "@/features/arpg/records/game";
import { notFound } from "../../core/HttpError";
import { world } from "../../seed/game/world";

/**
 * Cards store this id as their gameId, and routes look it up through findGame, so both must agree
 * on it.
 */
export const GAME_ID = "starlight-chronicle";

const { genre, type, tags, story, description } = world.info;
export const games: ARPGGameInfo[] = [
  {
    _id: GAME_ID,
    profileImage: { square: "/cdn/tavio/arpg/square.webp", wide: "/cdn/tavio/arpg/wide.webp" },
    isOfficial: true,
    ...{ genre, type, tags, story, description },
  },
];

export function findGame(gameId: string): ARPGGameInfo {
  const game = games.find(({ _id }) => _id === gameId);
  if (!game) throw notFound("game");
  return game;
}
