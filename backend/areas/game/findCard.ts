/*
 * Resolves the card in a route's path for the signed-in user.
 */
import { notFound } from "../../core/HttpError";
import type { World } from "../../world";
import { createCards } from "./createCards";
import type { GameCard } from "./GameCard";

type TurnRequest = { user: { id: string }; params: { gameId: string; cardId: string } };

/** The path's card, if it belongs to the user. */
export function findCard(world: World, { user, params }: TurnRequest): GameCard {
  const card = world.part(createCards).find(user.id, params.cardId);
  // A missing or foreign card is undefined here, which never equals the path's game id, so it ends
  // in the same error as a wrong game.
  if (card?.gameId !== params.gameId) throw notFound("character card");
  return card;
}
