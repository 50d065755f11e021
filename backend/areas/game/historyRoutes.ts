import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";
import { findCard } from "./findCard";

const CARD = "/games/:gameId/character-cards/:cardId";

/** The log of a card, newest first. */
export const gameHistoryRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.get(`${CARD}/histories`, (asked) => {
    const { histories } = findCard(world, asked);
    const { query } = asked;
    const limit = Math.min(100, Math.max(1, Number(query.limit) || 20));
    // The cursor names an entry: while the game goes on, places shift.
    const end = query.cursor ? histories.findIndex(({ _id }) => _id === query.cursor) : histories.length;
    const start = Math.max(0, end - limit);
    const gameHistories = histories.slice(start, Math.max(0, end)).reverse();
    return { gameHistories, cursor: start > 0 ? gameHistories.at(-1)?._id : null };
  });

  tavio.get(`${CARD}/histories/:historyId`, (asked) => {
    const { histories } = findCard(world, asked);
    const history = histories.find(({ _id }) => _id === asked.params.historyId);
    if (!history) throw notFound("entry");
    return history;
  });

  tavio.get(`${CARD}/turns/:turnId`, (asked) => {
    const turn = findCard(world, asked).turns.find(({ _id }) => _id === asked.params.turnId);
    if (!turn) throw notFound("turn");
    const { status, type, interventionContent } = turn;
    return { status, type, interventionContent };
  });
};
