import { randomUUID } from "node:crypto";
import type { ChatSummaryV1, ChatSummaryV2, ChatSummaryVersion } from "@/features/storyRooms/records";

/** Deleted ones keep their place: the pages that follow are counted from them. */
export type StoredMemory = ChatSummaryV2 & { isDeleted?: boolean };

/** What the reader wrote themselves; the story comes back to it once, in the turn that is noted here. */
type OwnWords = { id: string; text: string; turnId?: string };

export type RoomMemory = ChatSummaryVersion & {
  /** The one text of the first version, newest first. */
  texts: ChatSummaryV1[];
  /** The long-term memories of the second version, newest first. */
  items: StoredMemory[];
  ownWords: OwnWords[];
  isUpdated: boolean;
};

/** Its rooms still have one text for a memory. */
const STORY_WITH_TEXT = "orbit-letters";
const MOST_WORDS = 3;

export const createMemory = (storyId: string, items: StoredMemory[] = []): RoomMemory => ({
  version: storyId === STORY_WITH_TEXT ? "v1" : "v2",
  texts: [],
  items,
  ownWords: [],
  isUpdated: false,
});

export const getMemories = ({ items }: RoomMemory) => items.filter(({ isDeleted }) => !isDeleted);

export const createTextMemory = (summary: string, createdAt = new Date().toISOString()): ChatSummaryV1 => ({
  _id: randomUUID(),
  summary,
  createdAt,
});

const splitSentences = (text: string) =>
  text
    .split(/(?<=[.!?…])\s+|\n+/)
    .map((sentence) => sentence.replace(/^[-*#>\s]+|[*\s]+$/g, ""))
    .filter(Boolean);

/** Lets the story take up what the reader has just written, or has changed in it. */
export function addMention(memory: RoomMemory, id: string, text: string, before = "") {
  removeMention(memory, id);
  const known = splitSentences(before);
  const fresh = splitSentences(text).filter((sentence) => !known.includes(sentence));
  if (fresh.length) memory.ownWords.push({ id, text: fresh.join(" ") });
}

export function removeMention(memory: RoomMemory, id: string) {
  memory.ownWords = memory.ownWords.filter((words) => words.id !== id);
}

/** What a turn should come back to. Another version of the turn comes back to the same. */
export const getMentions = ({ ownWords }: RoomMemory, parentTurnId?: string) =>
  ownWords.filter(({ turnId }) => turnId === undefined || turnId === parentTurnId).slice(-MOST_WORDS);

type Paging = { orderBy?: string; cursor?: string; limit?: string };

const PAGE_SIZE = 20;

/** The cursor names the last memory told. It keeps its place when it is deleted, so that none is passed over. */
export function paginateMemories(items: StoredMemory[], { orderBy, cursor, limit }: Paging) {
  const ordered = orderBy === "oldest" ? [...items].reverse() : items;
  const isThere = ({ isDeleted }: StoredMemory) => !isDeleted;
  const rest = ordered.slice(ordered.findIndex(({ _id }) => _id === cursor) + 1).filter(isThere);
  const summaries = rest.slice(0, Math.min(100, Math.max(1, Number(limit) || PAGE_SIZE)));
  return {
    summaries,
    totalCount: items.filter(isThere).length,
    nextCursor: summaries.length < rest.length ? (summaries.at(-1)?._id ?? null) : null,
  };
}
