/*
 * Holds the story chat rooms in memory and shapes them for the client. Opening a room copies the
 * played version of its story, fills in defaults and, unless messages are given, writes the
 * opening messages of the starting set. The rest of the backend then changes these room objects
 * directly, and the present functions derive what the client sees from their current state,
 * including whether the model is still available.
 */
import { randomUUID } from "node:crypto";
import type { UserNote } from "@/features/chat/records";
import type { StartingSet } from "@/features/content/records";
import type { ChatMessage, ChatRoomInfo, EpisodeChatRoomListItem } from "@/features/storyChat/records";
import { defaultChatModel, findChatModel } from "../../seed/chatModels";
import type { StoredStory } from "../content/catalogue";
import {
  copyStoryVersion,
  getAvailableUpdate,
  getRoomSnapshot,
  type PlayedVersion,
} from "../content/versions";
import { createMemory, type RoomMemory } from "./memory/memory";

/**
 * The story is the stored work, while the fields of the played version belong to the room. Names
 * shown to the client come from the room's version, so they can differ from the story's present
 * name.
 */
export type ChatRoom = PlayedVersion & {
  _id: string;
  userId: string;
  story: StoredStory;
  baseSetId: string;
  startingSet?: StartingSet;
  hasEnding: boolean;
  title: string;
  chatModelId: string;
  folderId: string | null;
  pinnedAt: string | null;
  /** The user's persona. */
  chatProfileId?: string;
  userNote: UserNote;
  memory: RoomMemory;
  isAutoRecommendUserNextMessage: boolean;
  maxOutputSettings: ChatRoomInfo["maxOutputSettings"];
  isCreatedFromBranch: boolean;
  /** The reached ending. */
  endingName?: string;
  /** Oldest first. */
  messages: ChatMessage[];
  /**
   * An ISO timestamp, so comparing the strings also sorts the rooms by time.
   */
  messagedAt: string;
  dismissedHints: Set<string>;
};

type NewRoom = Pick<ChatRoom, "userId" | "story"> & Partial<ChatRoom>;

/** Length of the ids of users' stories, which have no stats. */
const USER_STORY_ID_LENGTH = 36;

/** Half of the stories have stats. */
export const hasStats = ({ _id }: StoredStory) => _id.length % 2 === 0 && _id.length !== USER_STORY_ID_LENGTH;

/**
 * The given fields come last and win over the defaults; one passed explicitly as undefined still
 * replaces its default. Each message gets its own images array, so pictures added to one do not
 * appear on others.
 */
export const createMessage = (room: Pick<ChatRoom, "_id">, fields: Partial<ChatMessage>): ChatMessage => ({
  _id: randomUUID(),
  chatId: room._id,
  userId: "",
  role: "assistant",
  content: "",
  pebbitModel: "",
  model: "",
  isContinued: false,
  isContinuallyGeneratable: false,
  situationImages: [],
  ...fields,
});

export function createChats() {
  const rooms = new Map<string, ChatRoom>();
  return {
    open({ userId, story, ...fields }: NewRoom): ChatRoom {
      const played = copyStoryVersion(story, fields.baseSetId);
      // A starting set passed by the caller takes precedence over the one of the played version.
      const set = fields.startingSet ?? played.startingSet;
      // The order of the spreads decides: defaults override the played version, and the caller's
      // fields override both. The baseSetId comes last, so it names the set really in use, or is
      // empty if there is none.
      const room: ChatRoom = {
        _id: randomUUID(),
        userId,
        story,
        ...played,
        title: story.name,
        chatModelId: defaultChatModel._id,
        folderId: null,
        pinnedAt: null,
        userNote: { content: "", isExtend: false },
        memory: createMemory(story._id),
        isAutoRecommendUserNextMessage: true,
        maxOutputSettings: [],
        isCreatedFromBranch: false,
        messages: [],
        messagedAt: new Date().toISOString(),
        dismissedHints: new Set(),
        ...fields,
        // The requested starting set may not exist.
        baseSetId: set?.baseSetId ?? "",
      };
      // Given messages are kept as they are, even an empty list. Otherwise each opening message
      // gets its own turn id, so a set with two of them starts the room with two turns.
      if (!fields.messages) {
        room.messages = (set?.initialMessages ?? []).map((content) =>
          createMessage(room, {
            content,
            chatModelId: room.chatModelId,
            pebbitModel: room.chatModelId,
            parentTurnId: randomUUID(),
            dynamicChipList: set?.replySuggestions ?? [],
          }),
        );
      }
      rooms.set(room._id, room);
      return room;
    },
    // Looks up by id alone, without regard to the owner; use find for ids that come from a user's
    // request.
    get: (id: string) => rooms.get(id),
    /** Finds a room of the user. */
    find: (userId: string, id: string) => {
      // A room of another user gives the same undefined as one that does not exist, so callers
      // cannot tell them apart.
      const room = rooms.get(id);
      return room?.userId === userId ? room : undefined;
    },
    /** The latest first. */
    of: (userId: string) =>
      [...rooms.values()]
        .filter((room) => room.userId === userId)
        .sort((a, b) => b.messagedAt.localeCompare(a.messagedAt)),
    remove: (id: string) => void rooms.delete(id),
  };
}

export function presentRoom(room: ChatRoom): ChatRoomInfo {
  const model = findChatModel(room.chatModelId);
  // Rooms keep the id of a retired model. The client is then told so and offered the default model
  // as a replacement; the room itself is not changed here.
  const isChatModelAvailable = model !== undefined && model.deletedAt === null;
  return {
    _id: room._id,
    title: room.title,
    chatModelId: room.chatModelId,
    isChatModelAvailable,
    ...(!isChatModelAvailable && {
      replacementChatModelId: defaultChatModel._id,
      deprecateAnnouncementId: "model-farewell",
    }),
    isAutoRecommendUserNextMessage: room.isAutoRecommendUserNextMessage,
    isSummaryUpdated: room.memory.isUpdated,
    maxOutputSettings: room.maxOutputSettings,
    updateInfo: getAvailableUpdate(room.story, room),
    story: {
      _id: room.story._id,
      name: room.workName,
      baseSetId: room.baseSetId,
      hasEnding: room.hasEnding,
      hasStat: hasStats(room.story),
      snapshotId: getRoomSnapshot(room),
      startingSet: room.startingSet,
      userNote: room.userNote,
    },
  };
}

export function presentListItem(room: ChatRoom): EpisodeChatRoomListItem {
  // The display name is taken from the room below instead, as it belongs to the played version.
  // The preview joins runs of whitespace before cutting, so line breaks do not use up its 200
  // characters, and it is undefined for a room without messages.
  const { _id, isAdult, profileImage, portraitImage } = room.story;
  return {
    _id: room._id,
    title: room.title,
    story: { _id, name: room.workName, isAdult, baseSetId: room.baseSetId, profileImage, portraitImage },
    lastMessage: room.messages.at(-1)?.content.replace(/\s+/g, " ").slice(0, 200),
    endingName: room.endingName,
    messagedAt: room.messagedAt,
    pinnedAt: room.pinnedAt,
    hasUserNote: room.userNote.content !== "",
    isCreatedFromBranch: room.isCreatedFromBranch,
  };
}

/** All versions of an answer belong to one turn. */
export const getTurnIds = (messages: ChatMessage[]) => [
  ...new Set(messages.filter(({ role }) => role === "assistant").map(({ parentTurnId }) => parentTurnId)),
];
