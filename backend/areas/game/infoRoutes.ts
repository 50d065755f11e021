/*
 * Serves the game's public description and, for signed-in players, their agreements and the lists
 * of broods and classes. Agreements and discoveries are kept in shared sets of strings that begin
 * with the user's id, so one set serves all players. The discoveries are filled elsewhere, when a
 * card is created or rerolled.
 */
import type { ARPGAgreementType, ARPGBroodList, ARPGClassList } from "@/features/arpg/records/game";
import type { Area } from "../../core/Area";
import { badRequest } from "../../core/HttpError";
import { findGame, games } from "./games";
import { createDiscovered, listOptions } from "./options";

const AGREEMENTS: ARPGAgreementType[] = ["INTERVENTION", "CHANGE_JUDGE_RESULT"];
/** Accepted agreements as "user game type". */
const createAgreements = () => new Set<string>();

export const infoRoutes: Area = ({ world, services: { tavio } }) => {
  const agreements = world.part(createAgreements);
  const discovered = world.part(createDiscovered);

  tavio.open.get("/games", () => ({ games }));
  tavio.open.get("/games/:gameId", ({ params }) => findGame(params.gameId));

  tavio.get("/games/:gameId/agreements", ({ user, params }) => {
    // Throws for an unknown game, and supplies the id that goes into the key.
    const { _id } = findGame(params.gameId);
    return {
      agreements: AGREEMENTS.map((type) => ({ type, isAgreed: agreements.has(`${user.id} ${_id} ${type}`) })),
    };
  });
  tavio.patch("/games/:gameId/agreements", ({ user, params, body }) => {
    const { _id } = findGame(params.gameId);
    // Checked before the key is built, so only known types can enter the set. A missing isAgreed
    // is refused instead of being read as a withdrawal.
    if (!AGREEMENTS.includes(body.type) || typeof body.isAgreed !== "boolean")
      throw badRequest("No such agreement");
    const key = `${user.id} ${_id} ${body.type}`;
    if (body.isAgreed) agreements.add(key);
    else agreements.delete(key);
  });

  tavio.get("/games/:gameId/broods", ({ user, params }): ARPGBroodList => {
    // The result is not needed; the call is there to refuse unknown games.
    findGame(params.gameId);
    // The key must match the format written by discoverHidden, or discovered broods would stay
    // closed.
    const groups = listOptions("brood", ({ id }) => discovered.has(`${user.id} brood ${id}`));
    return { broodTypes: groups.map(({ type, options }) => ({ type, broods: options })) };
  });
  tavio.get("/games/:gameId/classes", ({ user, params }): ARPGClassList => {
    findGame(params.gameId);
    const groups = listOptions("class", ({ id }) => discovered.has(`${user.id} class ${id}`));
    return { classCategoryType: groups.map(({ type, options }) => ({ type, classCategories: options })) };
  });
};
