/*
 * Holds the game cards in memory, keyed by card id, and answers questions about them by owner,
 * game or name. The newest-first order relies on the Map keeping its insertion order.
 */
import type { GameCard } from "./GameCard";

/** State of this area: `world.part(createCards)`. */
export function createCards() {
  const cards = new Map<string, GameCard>();
  return {
    // Adding a card under an existing id replaces it but keeps its old position.
    add: (card: GameCard) => void cards.set(card._id, card),
    remove: (card: GameCard) => void cards.delete(card._id),
    /** Newest first. */
    of: (userId: string, gameId?: string) =>
      [...cards.values()]
        .filter((card) => card.userId === userId && (!gameId || card.gameId === gameId))
        .reverse(),
    all: (gameId: string) => [...cards.values()].filter((card) => card.gameId === gameId),
    hasName: (gameId: string, name: string) =>
      [...cards.values()].some((card) => card.gameId === gameId && card.hero.name === name),
    /** Undefined for other players' cards. */
    find(userId: string, cardId: string): GameCard | undefined {
      // A foreign card looks the same as a missing one, so callers need no ownership check of
      // their own.
      const card = cards.get(cardId);
      return card?.userId === userId ? card : undefined;
    },
  };
}
