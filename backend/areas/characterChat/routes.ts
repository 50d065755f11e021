import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";
import { createCharacterChats } from "./createCharacterChats";

export const characterChatRoutes: Area = ({ world, services: { gen } }) => {
  gen.get("/character-chats/characters/:characterId", ({ user, params }) => {
    const room = world.part(createCharacterChats).find(user.id, params.characterId);
    if (!room) throw notFound("chat");
    return { _id: room._id };
  });
};
