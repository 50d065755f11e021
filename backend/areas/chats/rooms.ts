import type { SituationImage, SituationImageTarget } from "@/features/chat/records";
import type { PlayedVersion } from "../content/versions";

export const TITLE_LENGTH = 32;

const cut = (text: string) => text.slice(0, TITLE_LENGTH);

/** Updates a room to the newest version of its work. The title follows the work's name, unless the user changed it. */
export function applyNewestVersion(room: PlayedVersion & { title: string }, newest: PlayedVersion) {
  const isOwnTitle = cut(room.title) !== cut(room.workName);
  Object.assign(room, newest, !isOwnTitle && { title: newest.workName });
}

/** Puts the room that was pinned last first. All others keep their order. */
export const sortPinnedFirst = <Room extends { pinnedAt?: string | null }>(rooms: Room[]): Room[] =>
  [...rooms].sort((a, b) => (b.pinnedAt ?? "").localeCompare(a.pinnedAt ?? ""));

type Paging = { sortOrder?: string; limit?: string; cursor?: string };

const PAGE_SIZE = 10;

/** The cursor contains the id of the last message, and its position in case it gets deleted. */
export function paginateMessages<Message extends { _id: string }>(
  messages: Message[],
  { sortOrder, limit, cursor = "" }: Paging,
) {
  const ordered = sortOrder === "asc" ? messages : [...messages].reverse();
  const [position, lastId] = cursor.split("_");
  const last = ordered.findIndex(({ _id }) => _id === lastId);
  const start = last < 0 ? Number(position) || 0 : last + 1;
  const end = start + Math.min(100, Math.max(1, Number(limit) || PAGE_SIZE));
  const page = ordered.slice(start, end);
  return { messages: page, nextCursor: end < ordered.length ? `${end - 1}_${page.at(-1)?._id}` : null };
}

/** What other areas need from a room of any kind. */
export type DirectoryRoom = {
  _id: string;
  /** User ids. */
  members: string[];
  work: { folder: "stories" | "characters"; _id: string; isAdult: boolean };
  messages: { _id?: string; role: string; situationImages?: SituationImage[] }[];
};

type Kind = SituationImageTarget["type"];

/** Finds rooms by the functions that each kind of chat registers. */
export function createRoomDirectory() {
  const finders = new Map<Kind, (roomId: string) => DirectoryRoom | undefined>();
  return {
    add: (kind: Kind, find: (roomId: string) => DirectoryRoom | undefined) => void finders.set(kind, find),
    /** Finds a room of which the user is a member. */
    find(kind: Kind, userId: string, roomId: string) {
      const room = finders.get(kind)?.(roomId);
      return room?.members.includes(userId) ? room : undefined;
    },
  };
}
