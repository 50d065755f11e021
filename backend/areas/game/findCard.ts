import { notFound } from "../../core/HttpError";
import type { World } from "../../world";
import { createCards } from "./createCards";
import type { GameCard } from "./GameCard";

type Asked = { user: { id: string }; params: { gameId: string; cardId: string } };

/** The card of the path, which has to be the player's own. */
export function findCard(world: World, { user, params }: Asked): GameCard {
  const card = world.part(createCards).find(user.id, params.cardId);
  if (card?.gameId !== params.gameId) throw notFound("character card");
  return card;
}
