/*
 * Handles the requests about a user's story chats, from opening a room to branching it and reading
 * its stats. A handler finds the room by user and chat id, which gives a 404 if there is none,
 * changes the stored object directly and answers with a presented form of it. A new room combines
 * the story, the user's chat settings and a profile after the access check; a branch is opened the
 * same way from the beginning of another room. Shared rules for titles, notes and paging come from
 * the modules of the other chats.
 */
import type { EpisodeChatRoomListPage } from "@/features/storyChat/records";
import { suggestStoryReplies } from "../../answers/scenes";
import type { Area } from "../../core/createService";
import { HttpError, notFound, refuse } from "../../core/HttpError";
import { paginate, toIds } from "../../core/input";
import { findChatModel } from "../../seed/chatModels";
import type { Account } from "../accounts/accounts";
import { createChatFolders } from "../chatFolders/chatFolders";
import { createChatProfiles, getPersona } from "../chatProfiles/createChatProfiles";
import { readMaxOutputSettings } from "../chats/chatModels";
import { readEditedMessage } from "../chats/requests";
import { applyNewestVersion, paginateMessages, sortPinnedFirst, TITLE_LENGTH } from "../chats/rooms";
import { readUserNote } from "../chats/userNotes";
import { getPlayError } from "../content/access";
import { copyStoryVersion, getRoomSnapshot } from "../content/versions";
import { createEpilogues, presentMessage } from "../endings/epilogues";
import { type ChatRoom, presentListItem, presentRoom } from "./createChats";
import { getLatestHint } from "./hints";
import { describeStats, getStatValues } from "./stats";

export const storyChatRoutes: Area = ({ world, services: { gen } }) => {
  // This lookup gets no user, so the owner is handed out in `members`. The copy is shallow:
  // setting a field on it leaves the stored room alone, but its message list is the same array.
  world.rooms.add("story", (roomId) => {
    const room = world.chats.get(roomId);
    if (!room) return undefined;
    const { _id, isAdult } = room.story;
    return { ...room, members: [room.userId], work: { folder: "stories", _id, isAdult } };
  });

  const findRoom = (user: Account, chatId: string) => {
    const room = world.chats.find(user.id, chatId);
    if (!room) throw notFound("chat");
    return room;
  };
  // For an unknown id the index is -1, which finds no message and ends in a 404. Callers can
  // therefore use the index for splice and slice without another check.
  const findMessage = (user: Account, { chatId, messageId }: { chatId: string; messageId: string }) => {
    const room = findRoom(user, chatId);
    const index = room.messages.findIndex(({ _id }) => _id === messageId);
    const message = room.messages[index];
    if (!message) throw notFound("message");
    return { room, index, message };
  };

  // The profile comes after the spread, so the persona found for the room replaces the stored id.
  const present = (room: ChatRoom) => ({ ...presentRoom(room), chatProfileId: getPersona(world, room)?._id });

  gen.get("/v3/chats", ({ user, query }): EpisodeChatRoomListPage => {
    // There are three cases: no folderId lists all rooms, the text "null" those outside of
    // folders, and an id those of that folder, which must belong to the user.
    const wanted = query.folderId === "null" ? null : query.folderId;
    if (wanted && !world.part(createChatFolders).find(user.id, wanted)) throw notFound("folder");
    const rooms = world.chats
      .of(user.id)
      .filter(({ folderId }) => wanted === undefined || folderId === wanted);
    // Sorts before the list is cut into pages, so that pinned rooms lead the whole list and not
    // just their own page.
    const { items, nextCursor } = paginate(sortPinnedFirst(rooms), query, 40);
    return { chats: items.map(presentListItem), nextCursor };
  });

  gen.post("/v3/chats", ({ user, body }) => {
    const story = world.catalogue.stories.get(body.storyId);
    if (!story) throw notFound("story");
    const obstacle = getPlayError(world, user, story);
    if (obstacle) throw new HttpError(403, obstacle, { userMessage: obstacle });
    const { chatProfileId } = body;
    const profiles = world.part(createChatProfiles);
    // A chosen profile is looked up under the user's id; without a choice the representative one
    // is taken. The room can also open without a persona.
    const persona = chatProfileId
      ? profiles.find(user.id, chatProfileId)
      : profiles.representativeOf(user.id);
    // The profile and starting set follow the spread settings, so they win over fields of the same
    // name there.
    const room = world.chats.open({
      userId: user.id,
      story,
      ...world.chatSettings.getForNewRoom(user.id, story._id),
      chatProfileId: persona?._id,
      baseSetId: body.baseSetId,
    });
    return present(room);
  });

  // A story can have several rooms, for instance after branching; this gives the first in the
  // order of the list.
  gen.get("/v3/chats/stories/:storyId", ({ user, params }) => {
    const room = world.chats.of(user.id).find(({ story }) => story._id === params.storyId);
    if (!room) throw notFound("chat");
    return present(room);
  });

  gen.get("/v3/chats/:chatId", ({ user, params }) => present(findRoom(user, params.chatId)));

  // Only fields present in the body are changed, so the app can send a single setting. Null is not
  // the same as absent: for the note and the profile it goes on to be checked.
  gen.patch("/v3/chats/:chatId", async ({ user, params, body }) => {
    const room = findRoom(user, params.chatId);
    if (typeof body.title === "string") {
      // Trimming only serves to refuse blank titles; the title is stored as it was sent.
      if (!body.title.trim() || body.title.length > TITLE_LENGTH)
        throw new HttpError(400, "No such title", {
          userMessage: `이름은 1~${TITLE_LENGTH}자로 지어 주세요`,
        });
      room.title = body.title;
    }
    if (body.userNote !== undefined) room.userNote = readUserNote(world, body.userNote);
    if (body.chatProfileId !== undefined)
      room.chatProfileId = world.part(createChatProfiles).find(user.id, String(body.chatProfileId))._id;
    if (typeof body.isAutoRecommendUserNextMessage === "boolean") {
      room.isAutoRecommendUserNextMessage = body.isAutoRecommendUserNextMessage;
      const newest = room.messages.at(-1);
      // Switching recommendations on fills in the newest answer at once instead of waiting for the
      // next one. Suggestions that are already there stay, and no new ones are made.
      if (body.isAutoRecommendUserNextMessage && newest?.role === "assistant")
        newest.dynamicChipList ??= await suggestStoryReplies(getRoomSnapshot(room), newest.content);
    }
    if (body.maxOutputSettings !== undefined)
      room.maxOutputSettings = readMaxOutputSettings(body.maxOutputSettings);
    if (body.chatModelId !== undefined) {
      const model = findChatModel(body.chatModelId);
      // A deleted or blocked model can't be chosen anew, though a room may still have one from
      // before.
      if (!model || model.deletedAt || model.isBlock) throw refuse("사용할 수 없는 대화 모드예요");
      room.chatModelId = model._id;
    }
    return present(room);
  });

  gen.delete("/v3/chats/:chatId", ({ user, params }) => {
    world.chats.remove(findRoom(user, params.chatId)._id);
  });

  gen.post("/v3/chats/delete", ({ user, body }) => {
    // `remove` takes just an id, so ownership is checked here first. Ids that aren't the user's
    // are skipped without an error.
    for (const id of toIds(body.chatIds)) if (world.chats.find(user.id, id)) world.chats.remove(id);
  });

  gen.patch("/v3/chats/:chatId/pin", ({ user, params }) => {
    findRoom(user, params.chatId).pinnedAt = new Date().toISOString();
  });
  gen.patch("/v3/chats/:chatId/unpin", ({ user, params }) => {
    findRoom(user, params.chatId).pinnedAt = null;
  });

  gen.patch("/v3/chats/:chatId/apply-replacement-model", ({ user, params }) => {
    const room = findRoom(user, params.chatId);
    // presentRoom works out the replacement. Without one the room keeps its model, and the request
    // still succeeds.
    const { replacementChatModelId } = presentRoom(room);
    if (replacementChatModelId) room.chatModelId = replacementChatModelId;
    return present(room);
  });

  gen.get("/v3/chats/:chatId/messages", ({ user, params, query }) => {
    const page = paginateMessages(findRoom(user, params.chatId).messages, query);
    // Only the messages of the page are presented, after paging.
    return { ...page, messages: page.messages.map((message) => presentMessage(world, message)) };
  });

  gen.get("/v3/chats/:chatId/messages/:messageId", ({ user, params }) =>
    presentMessage(world, findMessage(user, params).message),
  );

  gen.patch("/v3/chats/:chatId/messages/:messageId", ({ user, params, body }) => {
    const { message } = findMessage(user, params);
    // The second argument tells whether this is an answer, which may be longer than a user's
    // message.
    message.content = readEditedMessage(body.message, message.role === "assistant");
    return presentMessage(world, message);
  });

  gen.delete("/v3/chats/:chatId/messages/:messageId", ({ user, params }) => {
    const { room, index } = findMessage(user, params);
    room.messages.splice(index, 1);
  });

  gen.post("/v3/chats/:chatId/branch", ({ user, params, body }) => {
    const { room, index } = findMessage(user, { ...params, messageId: body.messageId });
    // Takes out what a branch must not inherit unchanged: its own id, the pin, and an ending that
    // may lie after the chosen message.
    const { _id, title, messages, pinnedAt, memory, endingName, ...rest } = room;
    // Includes the chosen message: index 4 takes five messages.
    const taken = messages.slice(0, index + 1);
    // The fields after the spread replace those of the old room. The memory is cloned, so later
    // edits in one room don't show up in the other. The ending's name is only kept if the copied
    // part contains a reached ending.
    const branch = world.chats.open({
      ...rest,
      memory: structuredClone(memory),
      title: String(body.title || title).slice(0, TITLE_LENGTH),
      isCreatedFromBranch: true,
      messagedAt: new Date().toISOString(),
      ...(taken.some(({ endingInfo }) => endingInfo?.isReached) && { endingName }),
      messages: taken.map((message) => ({
        ...message,
        // One that is still being drawn appears where it was asked for.
        situationImages: message.situationImages.filter(({ status }) => status !== "running"),
      })),
    });
    // The copies still carry the old room's id, and the new one is known only once the branch is
    // open. They are objects of their own, so the original messages keep theirs.
    for (const message of branch.messages) message.chatId = branch._id;
    return present(branch);
  });

  // The values are read from the messages; this route uses no separate stats field of the room.
  gen.get("/v3/chats/:chatId/stats", ({ user, params }) => ({
    stats: describeStats(getStatValues(findRoom(user, params.chatId).messages)),
  }));

  gen.get("/v3/chats/:chatId/endings/hints/latest", ({ user, params }) =>
    getLatestHint(findRoom(user, params.chatId), world.part(createEpilogues).reachedBy(user.id)),
  );
  gen.post("/v3/chats/:chatId/endings/hints/:hintId/check", ({ user, params }) => {
    findRoom(user, params.chatId);
  });
  gen.post("/v3/chats/:chatId/endings/hints/:hintId/dismiss", ({ user, params }) => {
    // A set, so dismissing the same hint twice changes nothing more.
    findRoom(user, params.chatId).dismissedHints.add(params.hintId);
  });

  gen.post("/v3/chats/:chatId/snapshot/apply", ({ user, params }) => {
    const room = findRoom(user, params.chatId);
    // Passing the room's starting set asks for the newer version of the story with the same
    // beginning.
    applyNewestVersion(room, copyStoryVersion(room.story, room.baseSetId));
  });
};
