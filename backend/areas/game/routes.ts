/*
 * Registers the game's HTTP routes on the tavio service: games, a user's agreements, the broods
 * and classes on offer, and a character's log and turns. Agreements and discoveries live in two
 * parts of the world as text keys that begin with the user's id. Handlers use the game or card
 * they look up without checking it, so the lookup itself has to throw for an unknown id. The card,
 * sheet and ranking routes are added last.
 */
import type { ARPGAgreementType, ARPGBroodList, ARPGClassList } from "@/features/arpg/records/game";
import type { Area } from "../../core/createService";
import { badRequest, notFound } from "../../core/HttpError";
import { cardRoutes } from "./cardRoutes";
import { findCard } from "./cards";
import { findGame, games } from "./games";
import { createDiscovered, listOptions } from "./options";
import { rankingRoutes } from "./rankingRoutes";
import { sheetRoutes } from "./sheetRoutes";

const AGREEMENTS: ARPGAgreementType[] = ["INTERVENTION", "CHANGE_JUDGE_RESULT"];
/** Accepted agreements as "user game type". */
const createAgreements = () => new Set<string>();

const infoRoutes: Area = ({ world, services: { tavio } }) => {
  const agreements = world.part(createAgreements);
  const discovered = world.part(createDiscovered);

  tavio.open.get("/games", () => ({ games }));
  tavio.open.get("/games/:gameId", ({ params }) => findGame(params.gameId));

  tavio.get("/games/:gameId/agreements", ({ user, params }) => {
    const { _id } = findGame(params.gameId);
    // Goes through the known types, so one the user has not answered comes back as false instead
    // of being absent.
    return {
      agreements: AGREEMENTS.map((type) => ({ type, isAgreed: agreements.has(`${user.id} ${_id} ${type}`) })),
    };
  });
  tavio.patch("/games/:gameId/agreements", ({ user, params, body }) => {
    const { _id } = findGame(params.gameId);
    // Strictly a boolean, since a text such as "false" is truthy and would be stored as consent.
    if (!AGREEMENTS.includes(body.type) || typeof body.isAgreed !== "boolean")
      throw badRequest("No such agreement");
    const key = `${user.id} ${_id} ${body.type}`;
    if (body.isAgreed) agreements.add(key);
    else agreements.delete(key);
  });

  tavio.get("/games/:gameId/broods", ({ user, params }): ARPGBroodList => {
    findGame(params.gameId);
    // The kind is part of the key, so a brood and a class with the same id are discovered
    // separately.
    const groups = listOptions("brood", ({ id }) => discovered.has(`${user.id} brood ${id}`));
    return { broodTypes: groups.map(({ type, options }) => ({ type, broods: options })) };
  });
  tavio.get("/games/:gameId/classes", ({ user, params }): ARPGClassList => {
    findGame(params.gameId);
    const groups = listOptions("class", ({ id }) => discovered.has(`${user.id} class ${id}`));
    return { classCategoryType: groups.map(({ type, options }) => ({ type, classCategories: options })) };
  });
};

const CARD = "/games/:gameId/character-cards/:cardId";

const historyRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.get(`${CARD}/histories`, (request) => {
    const { histories } = findCard(world, request);
    const { query } = request;
    // A missing, zero or unreadable limit becomes 20; -5 becomes 1 and 500 becomes 100.
    const limit = Math.min(100, Math.max(1, Number(query.limit) || 20));
    // The cursor is an entry's id, since new entries shift the positions.
    const end = query.cursor ? histories.findIndex(({ _id }) => _id === query.cursor) : histories.length;
    // With 45 entries and a limit of 20, the pages cover positions 25 to 44, 5 to 24 and 0 to 4.
    const start = Math.max(0, end - limit);
    // An unknown cursor makes end -1, and slice would then return all but the last entry; the
    // floor of 0 gives an empty page. After the reversal the last element is the oldest of the
    // page, which the next page stops before.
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
    // Picks the fields by hand so that the turn's payments stay out of the answer.
    const { status, type, interventionContent } = turn;
    return { status, type, interventionContent };
  });
};

export const gameRoutes: Area = (backend) => {
  infoRoutes(backend);
  historyRoutes(backend);
  cardRoutes(backend);
  sheetRoutes(backend);
  rankingRoutes(backend);
};
