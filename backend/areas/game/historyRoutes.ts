/*
 * Serves a card's history, page by page or as one entry, and the state of a single turn. Each
 * route goes through findCard first, so players reach only their own cards.
 */
import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";
import { findCard } from "./findCard";

const CARD = "/games/:gameId/character-cards/:cardId";

export const gameHistoryRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.get(`${CARD}/histories`, (request) => {
    const { histories } = findCard(world, request);
    const { query } = request;
    // A missing, zero or non-numeric limit becomes 20; others are held between 1 and 100.
    const limit = Math.min(100, Math.max(1, Number(query.limit) || 20));
    // The cursor is an entry's id, since new entries shift the positions.
    const end = query.cursor ? histories.findIndex(({ _id }) => _id === query.cursor) : histories.length;
    // Pages run backwards from the newest entry. With 50 entries and a limit of 20, the first page
    // covers positions 30 to 49, and its cursor is the id at 30, where the next page ends.
    const start = Math.max(0, end - limit);
    // An unknown cursor gives an end of -1, which is raised to 0 here and yields an empty last
    // page.
    const gameHistories = histories.slice(start, Math.max(0, end)).reverse();
    return { gameHistories, cursor: start > 0 ? gameHistories.at(-1)?._id : null };
  });

  tavio.get(`${CARD}/histories/:historyId`, (request) => {
    const { histories } = findCard(world, request);
    const history = histories.find(({ _id }) => _id === request.params.historyId);
    if (!history) throw notFound("entry");
    return history;
  });

  tavio.get(`${CARD}/turns/:turnId`, (request) => {
    const turn = findCard(world, request).turns.find(({ _id }) => _id === request.params.turnId);
    if (!turn) throw notFound("turn");
    const { status, type, interventionContent } = turn;
    return { status, type, interventionContent };
  });
};
