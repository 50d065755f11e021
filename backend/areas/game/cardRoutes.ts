import { setTimeout as wait } from "node:timers/promises";
import type { ARPGUpdatedType } from "@/features/arpg/records/game";
import type { Area } from "../../core/Area";
import { badRequest, refuse } from "../../core/HttpError";
import { isOwnPicture } from "../uploads/isOwnPicture";
import { createCards } from "./createCards";
import { createCharacter, isNameTaken } from "./createCharacter";
import { findCard } from "./findCard";
import { findGame } from "./games";
import { readName } from "./readCharacterData";
import { toCharacterCard } from "./toCharacterCard";

const CREATION_MS = 2500;
const UPDATED_TYPES: ARPGUpdatedType[] = ["item", "relationship", "skill", "stat"];

export const cardRoutes: Area = ({ world, services: { tavio, gen } }) => {
  const cards = world.part(createCards);
  const list = "/games/:gameId/character-cards";
  const one = `${list}/:cardId`;

  tavio.get(list, ({ user, params }) => {
    const { _id } = findGame(params.gameId);
    return { characterCards: cards.of(user.id, _id).map(toCharacterCard) };
  });
  tavio.get(`${list}/name/exists`, ({ params, query }) => {
    const { _id } = findGame(params.gameId);
    if (isNameTaken(world, _id, readName(query.name)))
      throw refuse("이 이름은 이미 누군가의 운명을 품고 있습니다.", 409);
  });
  gen.post(list, async ({ user, params, body }) => {
    const card = createCharacter(world, user.id, findGame(params.gameId)._id, body);
    await wait(CREATION_MS / world.operator.state.storyteller.speed);
    return toCharacterCard(card);
  });

  tavio.get(one, (request) => toCharacterCard(findCard(world, request)));
  tavio.patch(one, (request) => {
    const card = findCard(world, request);
    const { profileImage, updatedTypes } = request.body;
    if (profileImage !== undefined && !isOwnPicture(profileImage)) throw badRequest("No such picture");
    if (
      updatedTypes !== undefined &&
      !(Array.isArray(updatedTypes) && updatedTypes.every((type) => UPDATED_TYPES.includes(type)))
    )
      throw badRequest("Unknown updated type");
    if (profileImage !== undefined) card.profileImage = profileImage;
    if (updatedTypes !== undefined) card.updatedTypes = updatedTypes;
    return toCharacterCard(card);
  });
  tavio.delete(one, (request) => cards.remove(findCard(world, request)));
};
