/*
 * Gives an existing card a new hero by building a whole fresh card and copying parts of it over.
 * The card keeps its identity, owner and place in the store.
 */
import { randomUUID } from "node:crypto";
import type { World } from "../../world";
import { createCard, rollStats } from "./createCard";
import { discoverHidden } from "./discoverHidden";
import type { GameCard } from "./GameCard";
import { drawOption } from "./options";
import { STATS } from "./status";

/** Keeps the name, picture, concept and traits; everything else is new. */
export function rerollCard(world: World, card: GameCard) {
  const { name, concept, traits, stats } = card.hero;
  const seed = randomUUID();
  // Traits are passed on rather than drawn, and the old stat total is dealt out anew; it already
  // includes what the traits cost or gave.
  const fresh = createCard({
    id: seed,
    userId: card.userId,
    gameId: card.gameId,
    createdAt: card.createdAt,
    name,
    concept,
    traits,
    brood: drawOption("brood").id,
    job: drawOption("class").id,
    stats: rollStats(
      seed,
      STATS.reduce((total, stat) => total + stats[stat], 0),
    ),
  });
  const { hero, skills, hp, mp, histories } = fresh;
  // Fields not named here, such as the card's _id, stay untouched. Histories are relabelled, as
  // they were created for the seed's id.
  Object.assign(card, {
    ...{ hero, skills, hp, mp },
    histories: histories.map((history) => ({ ...history, characterCardId: card._id })),
  });
  discoverHidden(world, card);
}
