/*
 * Serves the shortcuts in users' lists, in chats and in the public hub. Handlers look up the chat,
 * party or shortcut first and throw 404 if the user has no access, then validate, and change the
 * store last. Pins belong to a place: the user's id for the own list, the room's id for a chat,
 * and "userId partyChatId" for a party chat. The routes that show pins and those that toggle them
 * must build the same place text.
 */
import type { ShortcutCommand, ShortcutCommandFields } from "@/features/shortcuts/records";
import { SHORTCUT_NAME_MAX } from "@/lib/shortcutTokens";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import type { World } from "../../world";
import { fileReport } from "../reports";
import { LIST_LENGTH, type StoredShortcut } from "./createShortcuts";

/** For the lists of users and chats. */
function presentListed(
  world: World,
  userId: string,
  { pinnedIn, command }: { pinnedIn: string; command: StoredShortcut },
): ShortcutCommand {
  const { _id, name, description, prompt, isPublic, authorId, storyId, adminBlockedAt } = command;
  // For imports isOwn is false, as authorId still names the original author. The adminBlockedAt
  // field is left out unless it is set.
  return {
    _id,
    name,
    description,
    prompt,
    isPublic,
    isPinned: world.shortcuts.isPinned(pinnedIn, _id),
    isOwn: !storyId && authorId === userId,
    sourceType: storyId ? "CREATOR" : "PERSONAL",
    ...(adminBlockedAt && { adminBlockedAt }),
  };
}

/** For the public hub, with the author. */
function presentHub(
  world: World,
  userId: string,
  { _id, name, description, prompt, importCount, authorId }: StoredShortcut,
): ShortcutCommand {
  // Entries outlive their author's profile; the fallbacks below fill in the name, picture and
  // badge.
  const author = world.profiles.all().find((profile) => profile.userId === authorId);
  return {
    _id,
    name,
    description,
    prompt,
    importCount,
    isOwn: authorId === userId,
    sourceType: "HUB",
    nickname: author?.nickname ?? "탈퇴한 이용자",
    profileImage: author?.profileImage?.w600 ?? null,
    badge: author?.representativeBadge ?? null,
  };
}

const LIMITS = { name: SHORTCUT_NAME_MAX, description: 30, prompt: 400 } as const;

/**
 * Returns the first problem of one field, or undefined if it is valid. Texts of spaces alone count
 * as empty.
 */
function findError(property: keyof typeof LIMITS, text: unknown): string | undefined {
  if (typeof text !== "string" || !text.trim()) return "내용을 입력해 주세요";
  if (text.length > LIMITS[property]) return `${LIMITS[property]}자 이하로 입력해 주세요`;
  // In messages the name is followed by ")".
  if (property === "name" && /[\s)]/.test(text)) return "띄어쓰기와 닫는 괄호는 쓸 수 없어요";
  return undefined;
}

/** Validates a shortcut. The error contains a message for each invalid field. */
function readFields(body: Partial<ShortcutCommandFields>): Required<ShortcutCommandFields> {
  const { name = "", description = "", prompt = "", isPublic } = body;
  // Collects the errors of the three fields instead of stopping at the first, so a form can show
  // them together.
  const errors = (["name", "description", "prompt"] as const).flatMap((property) => {
    // Reads the body and not the defaults above, so that missing fields are reported.
    const message = findError(property, body[property]);
    return message ? { property, message } : [];
  });
  if (errors.length) throw new HttpError(400, "The shortcut is not valid", { data: errors });
  return { name, description, prompt, isPublic: isPublic === true };
}

const REPORT_TYPES = ["malicious", "sexual", "violence", "wrong_information"];

export const shortcutRoutes: Area = ({ world, services: { gen } }) => {
  const { shortcuts } = world;

  // Puts pinned shortcuts first. The sort is stable, so within both parts the given order stays.
  const present = (userId: string, pinnedIn: string, commands: StoredShortcut[]) =>
    commands
      .map((command) => presentListed(world, userId, { pinnedIn, command }))
      .sort((a, b) => Number(b.isPinned) - Number(a.isPinned));

  const findListed = (userId: string, id: string) => {
    // A shortcut that exists but is not on the user's list gives the same 404 as an unknown id.
    const found = shortcuts.has(userId, id) && shortcuts.find(id);
    if (!found) throw notFound("shortcut");
    return found;
  };
  const findInHub = (id: string) => {
    const found = shortcuts.findInHub(id);
    if (!found) throw notFound("shortcut");
    return found;
  };
  const checkListLength = (userId: string) => {
    // Runs before a shortcut is added: with 49 there is room for one more, with 50 the request
    // fails.
    if (shortcuts.getOwn(userId).length >= LIST_LENGTH)
      throw new HttpError(409, "The list is full", {
        userMessage: `단축어는 ${LIST_LENGTH}개까지 담을 수 있어요`,
      });
  };
  // The story's shortcuts come before the user's own ones, apart from pins, which move up from
  // both. Without a storyId the story's part is empty.
  const answerChat = (userId: string, pinnedIn: string, storyId?: string) => ({
    total: present(userId, pinnedIn, [
      ...(storyId ? shortcuts.ofStory(storyId) : []),
      ...shortcuts.getOwn(userId),
    ]),
    hub: shortcuts.getPopular(storyId).map((command) => {
      // Takes the prompt out of the hub entries in a chat's panel. The hub's own routes do return
      // it.
      const { prompt: _secret, ...item } = presentHub(world, userId, command);
      return item;
    }),
  });

  gen.get("/shortcut-commands/chats/:chatId", ({ user, params: { chatId } }) => {
    const room = world.chats.find(user.id, chatId);
    if (!room) throw notFound("chat");
    // The pin route below also uses room._id, so both work with the same place.
    return answerChat(user.id, room._id, room.story._id);
  });
  const findParty = (userId: string, id: string) => {
    // Looks for a membership, so a party that the user hasn't joined is answered with 404.
    const party = world.parties.findMembership(userId, id)?.party;
    if (!party) throw notFound("party");
    return party;
  };
  // Members share the id of a party chat, so the user's id in the place keeps their pins apart.
  gen.get("/shortcut-commands/party-chats/:partyChatId", ({ user, params: { partyChatId } }) =>
    answerChat(user.id, `${user.id} ${partyChatId}`, findParty(user.id, partyChatId).story._id),
  );

  gen.get("/shortcut-commands/me", ({ user }) => ({
    items: present(user.id, user.id, shortcuts.getOwn(user.id)),
  }));
  gen.get("/shortcut-commands/me/:id", ({ user, params: { id } }) =>
    presentListed(world, user.id, { pinnedIn: user.id, command: findListed(user.id, id) }),
  );

  gen.get("/shortcut-commands/hub/search", ({ user, query }) => {
    // Without a keyword the empty text matches every name, so the search lists the whole hub.
    const found = shortcuts.getHub().filter(({ name }) => name.includes(query.keyword ?? ""));
    // Other values of sort keep the order of getHub, by number of imports.
    if (query.sort === "LATEST") found.sort((a, b) => b.createdAt.localeCompare(a.createdAt));
    const { items, nextCursor } = paginate(found, query);
    const list = items.map((command) => presentHub(world, user.id, command));
    // Counts the matches before paging, not the entries on this page.
    return { list, nextCursor, totalCount: found.length };
  });
  gen.get("/shortcut-commands/hub/:id", ({ user, params: { id } }) =>
    presentHub(world, user.id, findInHub(id)),
  );

  gen.post("/shortcut-commands", ({ user, body }) => {
    const fields = readFields(body);
    // Comes after the validation, so invalid fields are reported even if the list is full.
    checkListLength(user.id);
    return presentListed(world, user.id, { pinnedIn: user.id, command: shortcuts.add(user.id, fields) });
  });
  gen.put("/shortcut-commands/:id", ({ user, params: { id }, body }) => {
    // The lookup comes first, so editing a shortcut outside the user's list gives 404 whatever the
    // body contains.
    const command = findListed(user.id, id);
    const fields = readFields(body);
    // Imported shortcuts can be edited but not published.
    if (command.importedFrom && fields.isPublic)
      throw new HttpError(400, "Another's shortcut", {
        userMessage: "허브에서 담은 단축어는 공개할 수 없어요",
      });
    // The fields replace the texts and isPublic, while the id, author, date and number of imports
    // stay.
    shortcuts.save({ ...command, ...fields });
  });
  gen.delete("/shortcut-commands/:id", ({ user, params: { id } }) => {
    // The store's remove checks no ownership, so findListed must do it here.
    shortcuts.remove(user.id, findListed(user.id, id)._id);
  });

  gen.patch("/shortcut-commands/:id/pinned", ({ user, params: { id } }) => {
    // Uses the user's id as the place, as the "me" routes do, so this doesn't affect pins in
    // chats.
    shortcuts.togglePin(user.id, findListed(user.id, id)._id);
  });
  gen.patch("/shortcut-commands/:id/chats/:chatId/pinned", ({ user, params: { id, chatId } }) => {
    const room = world.chats.find(user.id, chatId);
    if (!room) throw notFound("chat");
    // The story's shortcuts are usually not on the user's list, where findListed would refuse
    // them, so belonging to the story is enough. An unknown id has no storyId and goes on to
    // findListed.
    const isCreators = shortcuts.find(id)?.storyId === room.story._id;
    shortcuts.togglePin(room._id, isCreators ? id : findListed(user.id, id)._id);
  });
  gen.patch("/shortcut-commands/:id/party-chats/:partyChatId/pinned", ({ user, params }) => {
    const { id, partyChatId } = params;
    const isCreators = shortcuts.find(id)?.storyId === findParty(user.id, partyChatId).story._id;
    // The place must have the same form as in the GET route for party chats, or the pin wouldn't
    // show there.
    shortcuts.togglePin(`${user.id} ${partyChatId}`, isCreators ? id : findListed(user.id, id)._id);
  });

  gen.post("/shortcut-commands/hub/:id/import", ({ user, params: { id } }) => {
    const found = findInHub(id);
    // A copy has a new id, so an earlier import is recognised by importedFrom.
    const isThere = shortcuts.getOwn(user.id).some(({ importedFrom }) => importedFrom === id);
    if (isThere || found.authorId === user.id)
      throw new HttpError(409, "Already in the list", { userMessage: "이미 내 단축어에 있어요" });
    checkListLength(user.id);
    // Happens after the checks, so a refused import doesn't raise the count.
    shortcuts.save({ ...found, importCount: found.importCount + 1 });
    const { name, description, prompt, authorId } = found;
    // Keeps the original author and the hub id. The importedFrom field keeps the copy out of the
    // hub and stops its publication in the PUT route.
    shortcuts.add(user.id, { name, description, prompt, isPublic: false, authorId, importedFrom: id });
  });
  gen.post("/shortcut-commands/hub/:id/report", ({ user, params: { id }, body: { reportType: type } }) => {
    // Accepts only shortcuts in the hub, so private, imported and blocked ones can't be reported
    // here.
    const { _id } = findInHub(id);
    if (!REPORT_TYPES.includes(type)) throw badRequest("No such reason");
    fileReport(world, { by: user.id, about: `shortcuts/${_id}`, type });
  });
};
