/*
 * Keeps character chat rooms in memory and turns them into the shape that lists show.
 * `createCharacterChats` owns the map of rooms, and its lookups hand out the stored objects
 * themselves, so callers change a room by writing to it. Messages are built with `createMessage`
 * and leave a room through `discardMessages`, which remembers the character's answers in
 * `discarded`. `presentRoom` derives what the client sees, such as the model's availability and a
 * short preview.
 */
import { randomUUID } from "node:crypto";
import type { CharacterChatMessage, ListedCharacterChat } from "@/features/characterChat/records";
import type { UserNote } from "@/features/chat/records";
import { defaultChatModel, findChatModel } from "../../seed/chatModels";
import type { StoredCharacter } from "../content/createCharacters";
import { getAvailableUpdate, getSnapshotId, getVersion, type PlayedVersion } from "../content/versions";

export type CharacterRoom = PlayedVersion & {
  _id: string;
  userId: string;
  character: StoredCharacter;
  title: string;
  chatModelId: string;
  /** The user's persona. */
  chatProfileId?: string;
  userNote: UserNote;
  isSummaryUpdated: boolean;
  contactSetting: { isEnabled: boolean };
  /** Unread messages that the character sent first. */
  unreadMessageCount: number;
  pinnedAt: string | null;
  messagedAt: string;
  /** Oldest first. */
  messages: StoredMessage[];
  /** Deleted answers and unused versions, so that new answers don't repeat them. */
  discarded: StoredMessage[];
};

export type StoredMessage = CharacterChatMessage & { _id: string };

type NewRoom = Pick<CharacterRoom, "userId" | "character"> & Partial<CharacterRoom>;

/** The fields of a room that an update replaces. */
export const copyCharacterVersion = (character: StoredCharacter) => ({
  version: getVersion(character),
  workName: character.name,
  mustUpdate: false,
});

/**
 * The given fields come last and replace the defaults. Without a `parentMessageId` the message
 * gets a fresh one and so isn't a version of any other.
 */
export const createMessage = (
  { _id }: Pick<CharacterRoom, "_id">,
  fields: Partial<StoredMessage>,
): StoredMessage => ({
  _id: randomUUID(),
  chatId: _id,
  role: "assistant",
  content: "",
  parentMessageId: randomUUID(),
  situationImages: [],
  ...fields,
});

/**
 * The special roles set the opening apart from real turns: `discardMessages` doesn't remember it,
 * and it can't be rerolled. A character without initial messages gets an empty list.
 */
const createOpening = (room: CharacterRoom) =>
  (room.character.initialMessages ?? []).map(({ role, content }) =>
    createMessage(room, { role: role === "user" ? "starting-set-user" : "starting-set-assistant", content }),
  );

export function createCharacterChats() {
  const rooms = new Map<string, CharacterRoom>();
  // ISO dates sort by time when compared as text. Two unpinned rooms tie on the first comparison,
  // so the time of the last message decides. Filtering makes a new array, so sorting doesn't touch
  // the map.
  const of = (userId: string) =>
    [...rooms.values()]
      .filter((room) => room.userId === userId)
      .sort(
        (a, b) =>
          (b.pinnedAt ?? "").localeCompare(a.pinnedAt ?? "") || b.messagedAt.localeCompare(a.messagedAt),
      );
  const remove = (id: string) => void rooms.delete(id);
  return {
    // Whatever the caller passes replaces the defaults, even the id or the version. A key passed
    // as undefined replaces its default too, so leave the key out to keep it.
    open({ userId, character, ...fields }: NewRoom): CharacterRoom {
      const room: CharacterRoom = {
        _id: randomUUID(),
        userId,
        character,
        ...copyCharacterVersion(character),
        title: character.name,
        chatModelId: defaultChatModel._id,
        userNote: { content: "", isExtend: false },
        isSummaryUpdated: false,
        contactSetting: { isEnabled: true },
        unreadMessageCount: 0,
        pinnedAt: null,
        messagedAt: new Date().toISOString(),
        messages: [],
        discarded: [],
        ...fields,
      };
      // The opening needs the id of the finished room, so it can't be built inside the literal.
      // Passing `messages`, even an empty array, skips it.
      if (!fields.messages) room.messages = createOpening(room);
      rooms.set(room._id, room);
      return room;
    },
    get: (id: string) => rooms.get(id),
    /** Finds a room of the user. */
    find: (userId: string, id: string) => {
      const room = rooms.get(id);
      // Another user's room gives the same result as a missing one, so callers can't tell them
      // apart.
      return room?.userId === userId ? room : undefined;
    },
    /** Pinned rooms first, then the latest. */
    of,
    remove,
    removeOf(userId: string, characterId: string) {
      // The loop runs over an array made beforehand, so removing rooms on the way doesn't disturb
      // it.
      for (const { _id, character } of of(userId)) if (character._id === characterId) remove(_id);
    },
  };
}

/**
 * Matching messages leave the room, but just those with the role `assistant` are remembered. They
 * have to be collected before the list is replaced. `room.messages` becomes a new array, so an
 * earlier reference to it goes stale.
 */
export function discardMessages(room: CharacterRoom, isDiscarded: (message: StoredMessage) => boolean) {
  room.discarded.push(...room.messages.filter((each) => each.role === "assistant" && isDiscarded(each)));
  room.messages = room.messages.filter((message) => !isDiscarded(message));
}

/**
 * Fields are named one by one, which keeps `userId`, `messages` and `discarded` out of the result.
 * The preview drops images and asterisks, joins whitespace and stops at 200 characters, so
 * “**안녕**”, a blank line and “반가워” become “안녕 반가워”. A room without messages has no preview.
 */
export function presentRoom(room: CharacterRoom): ListedCharacterChat {
  const { _id, title, character, chatModelId, messages, ...rest } = room;
  const model = findChatModel(chatModelId);
  // An id that no longer matches a model counts as unavailable, just like a deleted model, and the
  // default is then offered as the replacement.
  const isChatModelAvailable = model !== undefined && model.deletedAt === null;
  return {
    _id,
    title,
    character: {
      _id: character._id,
      name: rest.workName,
      profileImage: character.profileImage,
      isAdult: false,
    },
    chatModelId,
    isChatModelAvailable,
    ...(!isChatModelAvailable && { replacementChatModelId: defaultChatModel._id }),
    chatProfileId: rest.chatProfileId,
    snapshotId: getSnapshotId(character, rest.version),
    updateInfo: getAvailableUpdate(character, rest),
    userNote: rest.userNote,
    isSummaryUpdated: rest.isSummaryUpdated,
    contactSetting: rest.contactSetting,
    pinnedAt: rest.pinnedAt,
    unreadMessageCount: rest.unreadMessageCount,
    messagedAt: rest.messagedAt,
    lastMessage: messages
      .at(-1)
      ?.content.replace(/!\[[^\]]*\]\([^)]*\)|\*/g, "")
      .replace(/\s+/g, " ")
      .trim()
      .slice(0, 200),
  };
}
