import type { SituationImage, SituationImageTarget } from "@/features/chat/records";
import type { PlayedVersion } from "../content/versions";

export const TITLE_LENGTH = 32;

const cut = (text: string) => text.slice(0, TITLE_LENGTH);

/** A room takes over its work's newest version. A title that its reader never chose goes with the work's name. */
export function applyNewestVersion(room: PlayedVersion & { title: string }, newest: PlayedVersion) {
  const isChosen = cut(room.title) !== cut(room.workName);
  Object.assign(room, newest, !isChosen && { title: newest.workName });
}

/** For lists: the room that was pinned last leads, the others keep their order. */
export const sortPinnedFirst = <Room extends { pinnedAt?: string | null }>(rooms: Room[]): Room[] =>
  [...rooms].sort((a, b) => (b.pinnedAt ?? "").localeCompare(a.pinnedAt ?? ""));

type Paging = { sortOrder?: string; limit?: string; cursor?: string };

const PAGE_SIZE = 10;

/** The cursor names the last message told, and its place in case it is deleted: new messages shift nothing. */
export function paginateMessages<Message extends { _id: string }>(
  messages: Message[],
  { sortOrder, limit, cursor = "" }: Paging,
) {
  const ordered = sortOrder === "asc" ? messages : [...messages].reverse();
  const [place, lastId] = cursor.split("_");
  const last = ordered.findIndex(({ _id }) => _id === lastId);
  const start = last < 0 ? Number(place) || 0 : last + 1;
  const end = start + Math.min(100, Math.max(1, Number(limit) || PAGE_SIZE));
  const page = ordered.slice(start, end);
  return { messages: page, nextCursor: end < ordered.length ? `${end - 1}_${page.at(-1)?._id}` : null };
}

/** What the services around a conversation need to know of its room, whatever its kind. */
export type DirectoryRoom = {
  _id: string;
  /** Who may read and use it. */
  members: string[];
  /** What is told or played there. */
  work: { folder: "stories" | "characters"; _id: string; isAdult: boolean };
  messages: { _id?: string; role: string; situationImages?: SituationImage[] }[];
};

type Kind = SituationImageTarget["type"];

/** Finds the rooms of all kinds of chats; each kind registers how its own are found. */
export function createRoomDirectory() {
  const finders = new Map<Kind, (roomId: string) => DirectoryRoom | undefined>();
  return {
    add: (kind: Kind, find: (roomId: string) => DirectoryRoom | undefined) => void finders.set(kind, find),
    /** A room that this person is in; any other is as good as none. */
    find(kind: Kind, userId: string, roomId: string) {
      const room = finders.get(kind)?.(roomId);
      return room?.members.includes(userId) ? room : undefined;
    },
  };
}
