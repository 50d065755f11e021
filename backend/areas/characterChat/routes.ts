/*
 * Registers the HTTP routes for listing, opening, changing and deleting character chats, and makes
 * the rooms known to `world.rooms`. Most handlers go through `findRoom` or `findMessage`, which
 * tie each lookup to the signed-in user and end the request with a not-found error. They then
 * change the stored room in place, so no separate save step follows. Answers aren't generated
 * here, but reply suggestions are.
 */
import type { CharacterChatRoomPage, CharacterChatSummaries } from "@/features/characterChat/records";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, notFound, refuse } from "../../core/HttpError";
import { paginate, toIds } from "../../core/input";
import { findChatModel } from "../../seed/chatModels";
import type { Account } from "../accounts/accounts";
import { createChatProfiles, getPersona } from "../chatProfiles/createChatProfiles";
import { readEditedMessage } from "../chats/requests";
import { applyNewestVersion, paginateMessages, TITLE_LENGTH } from "../chats/rooms";
import { readUserNote } from "../chats/userNotes";
import { getPlayError } from "../content/access";
import { isUserMessage, suggestReplies, summarize } from "./answers";
import { copyCharacterVersion, discardMessages, presentRoom } from "./createCharacterChats";

export const characterChatRoutes: Area = ({ world, services: { gen } }) => {
  const { characterChats } = world;
  world.rooms.add("character", (roomId) => {
    const room = characterChats.get(roomId);
    if (!room) return undefined;
    const work = { folder: "characters" as const, _id: room.character._id, isAdult: false };
    // The spread makes a new object, so `members` and `work` aren't added to the stored room.
    return { ...room, members: [room.userId], work };
  });

  const findRoom = (user: Account, chatId: unknown) => {
    // The id may come from a request body and have any type. A missing one becomes the text
    // “undefined”, matches no room and ends as not found.
    const room = characterChats.find(user.id, String(chatId));
    if (!room) throw notFound("chat");
    return room;
  };
  // Finds the room first, so a message id from another room or another user's chat isn't found. It
  // returns the stored message itself, and editing it changes the room.
  const findMessage = (user: Account, chatId: unknown, messageId: unknown) => {
    const room = findRoom(user, chatId);
    const message = room.messages.find(({ _id }) => _id === messageId);
    if (!message) throw notFound("message");
    return { room, message };
  };
  // An empty id or one that isn't text gives undefined, which lets an update clear the profile.
  const readProfileId = (user: Account, id: unknown) =>
    typeof id === "string" && id ? world.part(createChatProfiles).find(user.id, id)._id : undefined;

  gen.get("/character-chats", ({ user, query }): CharacterChatRoomPage => {
    const { items, nextCursor } = paginate(characterChats.of(user.id), query);
    return { characterChats: items.map(presentRoom), nextCursor };
  });

  gen.post("/character-chats", ({ user, body }) => {
    const character = world.catalogue.characters.get(body.characterId);
    if (!character) throw notFound("character");
    const playError = getPlayError(world, user, character);
    if (playError) throw new HttpError(403, playError, { userMessage: playError });
    // An empty title falls back to the character's name. One that is too long is cut here, whereas
    // the update route refuses it.
    const title = String(body.title || character.name).slice(0, TITLE_LENGTH);
    const chatProfileId = readProfileId(user, body.chatProfileId);
    return presentRoom(characterChats.open({ userId: user.id, character, title, chatProfileId }));
  });

  gen.get("/character-chats/characters/:characterId", ({ user, params }) => {
    // With several rooms for one character, the list's order decides: a pinned room wins over one
    // with newer messages.
    const room = characterChats.of(user.id).find(({ character }) => character._id === params.characterId);
    if (!room) throw notFound("chat");
    return presentRoom(room);
  });

  gen.post("/character-chats/check-contact-message", ({ user, body }) => {
    findRoom(user, body.chatId).unreadMessageCount = 0;
  });

  gen.post("/character-chats/contact-setting", ({ user, body }) => {
    const room = findRoom(user, body.chatId);
    // Checks for a real boolean, so that a text such as “false” isn't taken as true.
    if (typeof body.isEnabled !== "boolean") throw badRequest("isEnabled is needed");
    room.contactSetting = { isEnabled: body.isEnabled };
    return room.contactSetting;
  });

  gen.get("/character-chats/:chatId", ({ user, params }) => presentRoom(findRoom(user, params.chatId)));

  gen.patch("/character-chats/:chatId", ({ user, params, body }) => {
    const room = findRoom(user, params.chatId);
    // A field that is undefined stays as it is, so a request can change just one of them.
    const { title, userNote, chatProfileId, chatModelId } = body;
    if (title !== undefined) {
      if (typeof title !== "string" || title.length > TITLE_LENGTH)
        throw refuse(`제목은 ${TITLE_LENGTH}자까지 쓸 수 있어요`);
      // A title of nothing but spaces is trimmed away and replaced by the room's own copy of the
      // character's name.
      room.title = title.trim() || room.workName;
    }
    if (userNote !== undefined) room.userNote = readUserNote(world, userNote);
    if (chatProfileId !== undefined) room.chatProfileId = readProfileId(user, chatProfileId);
    if (chatModelId !== undefined) {
      const model = findChatModel(chatModelId);
      // This guards new choices. A room that already has a deleted model keeps it, and
      // `presentRoom` offers a replacement.
      if (!model || model.deletedAt || model.isBlock) throw refuse("사용할 수 없는 대화 모드예요");
      room.chatModelId = model._id;
    }
    return presentRoom(room);
  });

  gen.delete("/character-chats/:chatId", ({ user, params }) => {
    characterChats.remove(findRoom(user, params.chatId)._id);
  });

  gen.post("/character-chats/delete", ({ user, body }) => {
    // Ids that aren't rooms of the user are passed over, so one stale id doesn't stop the rest.
    // The route for a single room answers not found instead.
    for (const id of toIds(body.characterChatIds))
      if (characterChats.find(user.id, id)) characterChats.remove(id);
  });

  gen.patch("/character-chats/:chatId/pin", ({ user, params }) => {
    findRoom(user, params.chatId).pinnedAt = new Date().toISOString();
  });
  gen.patch("/character-chats/:chatId/unpin", ({ user, params }) => {
    findRoom(user, params.chatId).pinnedAt = null;
  });

  gen.get("/character-chats/:chatId/messages", ({ user, params, query }) =>
    paginateMessages(findRoom(user, params.chatId).messages, query),
  );

  gen.get(
    "/character-chats/:chatId/messages/:messageId",
    ({ user, params }) => findMessage(user, params.chatId, params.messageId).message,
  );

  gen.patch("/character-chats/:chatId/messages/:messageId", ({ user, params, body }) => {
    const { message } = findMessage(user, params.chatId, params.messageId);
    // The second argument tells the reader whether the text belongs to the character. The message
    // is the stored object, so this assignment is the whole update.
    message.content = readEditedMessage(body.message, !isUserMessage(message));
    return message;
  });

  gen.delete("/character-chats/:chatId/messages/:messageId", ({ user, params }) => {
    const { room, message } = findMessage(user, params.chatId, params.messageId);
    // Compares objects and not `parentMessageId`, so other versions of the same answer stay. A
    // deleted answer of the character is still remembered among the discarded ones.
    discardMessages(room, (stored) => stored === message);
  });

  gen.get("/character-chats/:chatId/summaries", ({ user, params }): CharacterChatSummaries => {
    const room = findRoom(user, params.chatId);
    const summary = summarize(room, getPersona(world, room)?.name);
    // A talk without a summary yet gives an empty list and not an error.
    return { summaries: summary ? [{ summary }] : [] };
  });

  gen.post("/character-chats/:chatId/summaries/read", ({ user, params }) => {
    findRoom(user, params.chatId).isSummaryUpdated = false;
  });

  gen.post("/character-chats/:chatId/snapshot/apply", ({ user, params }) => {
    const room = findRoom(user, params.chatId);
    // Passes on the character's current version and name and lifts `mustUpdate`. The room's
    // messages aren't part of these fields.
    applyNewestVersion(room, copyCharacterVersion(room.character));
  });

  gen.post("/characters/auto-gen/recommend-next-message", async ({ user, body }) => {
    const { room, message } = findMessage(user, body.characterChatId, body.rerollMessageId);
    if (isUserMessage(message)) throw refuse("추천할 답변이 없어요");
    // The suggestions are kept on the message, so a second request returns the same list without
    // generating it again.
    message.dynamicChipList ??= await suggestReplies(room, message);
    return { dynamicChipList: message.dynamicChipList };
  });
};
