import { randomUUID } from "node:crypto";
import type { ChatSummaryV1, ChatSummaryV2, ChatSummaryVersion } from "@/features/storyChat/records";

/** Deleted memories stay in the list, because a cursor may refer to them. */
export type StoredMemory = ChatSummaryV2 & { isDeleted?: boolean };

/** A text of the user that the story mentions once, in the turn with this id. */
type Mention = { id: string; text: string; turnId?: string };

export type RoomMemory = ChatSummaryVersion & {
  /** Version 1: one text. All its revisions, newest first. */
  texts: ChatSummaryV1[];
  /** Version 2: a list, newest first. */
  items: StoredMemory[];
  mentions: Mention[];
  isUpdated: boolean;
};

/** Rooms of this story have a memory of version 1. */
const VERSION_1_STORY = "orbit-letters";
const MAX_MENTIONS = 3;

export const createMemory = (storyId: string, items: StoredMemory[] = []): RoomMemory => ({
  version: storyId === VERSION_1_STORY ? "v1" : "v2",
  texts: [],
  items,
  mentions: [],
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

/** Lets the next turn mention the new sentences of a text. */
export function addMention(memory: RoomMemory, id: string, text: string, oldText = "") {
  removeMention(memory, id);
  const oldSentences = splitSentences(oldText);
  const newSentences = splitSentences(text).filter((sentence) => !oldSentences.includes(sentence));
  if (newSentences.length) memory.mentions.push({ id, text: newSentences.join(" ") });
}

export function removeMention(memory: RoomMemory, id: string) {
  memory.mentions = memory.mentions.filter((mention) => mention.id !== id);
}

/** The texts that a turn mentions. All versions of the turn mention the same. */
export const getMentions = ({ mentions }: RoomMemory, parentTurnId?: string) =>
  mentions.filter(({ turnId }) => turnId === undefined || turnId === parentTurnId).slice(-MAX_MENTIONS);

type Paging = { orderBy?: string; cursor?: string; limit?: string };

const PAGE_SIZE = 20;

export function paginateMemories(items: StoredMemory[], { orderBy, cursor, limit }: Paging) {
  const ordered = orderBy === "oldest" ? [...items].reverse() : items;
  const isVisible = ({ isDeleted }: StoredMemory) => !isDeleted;
  const rest = ordered.slice(ordered.findIndex(({ _id }) => _id === cursor) + 1).filter(isVisible);
  const summaries = rest.slice(0, Math.min(100, Math.max(1, Number(limit) || PAGE_SIZE)));
  return {
    summaries,
    totalCount: items.filter(isVisible).length,
    nextCursor: summaries.length < rest.length ? (summaries.at(-1)?._id ?? null) : null,
  };
}
