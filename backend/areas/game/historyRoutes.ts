import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";
import { createCards } from "./createCards";

const CARD = "/games/:gameId/character-cards/:cardId";

/** The log of a card, newest first. */
export const gameHistoryRoutes: Area = ({ world, services: { tavio } }) => {
  const findCard = (userId: string, cardId: string) => {
    const card = world.part(createCards).find(userId, cardId);
    if (!card) throw notFound("character card");
    return card;
  };

  tavio.get(`${CARD}/histories`, ({ user, params, query }) => {
    const { histories } = findCard(user.id, params.cardId);
    const limit = Math.min(100, Math.max(1, Number(query.limit) || 20));
    // The cursor names an entry: while the game goes on, places shift.
    const end = query.cursor ? histories.findIndex(({ _id }) => _id === query.cursor) : histories.length;
    const start = Math.max(0, end - limit);
    const gameHistories = histories.slice(start, Math.max(0, end)).reverse();
    return { gameHistories, cursor: start > 0 ? gameHistories.at(-1)?._id : null };
  });

  tavio.get(`${CARD}/histories/:historyId`, ({ user, params }) => {
    const history = findCard(user.id, params.cardId).histories.find(({ _id }) => _id === params.historyId);
    if (!history) throw notFound("entry");
    return history;
  });

  tavio.get(`${CARD}/turns/:turnId`, ({ user, params }) => {
    const turn = findCard(user.id, params.cardId).turns.find(({ _id }) => _id === params.turnId);
    if (!turn) throw notFound("turn");
    const { status, type, interventionContent } = turn;
    return { status, type, interventionContent };
  });
};
