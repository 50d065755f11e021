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

export const toText = (summary: string, createdAt = new Date().toISOString()): ChatSummaryV1 => ({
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
export function noteOwnWords(memory: RoomMemory, id: string, text: string, before = "") {
  forgetOwnWords(memory, id);
  const known = splitSentences(before);
  const fresh = splitSentences(text).filter((sentence) => !known.includes(sentence));
  if (fresh.length) memory.ownWords.push({ id, text: fresh.join(" ") });
}

export function forgetOwnWords(memory: RoomMemory, id: string) {
  memory.ownWords = memory.ownWords.filter((words) => words.id !== id);
}

/** What a turn should come back to. Another version of the turn comes back to the same. */
export const getOwnWords = ({ ownWords }: RoomMemory, parentTurnId?: string) =>
  ownWords.filter(({ turnId }) => turnId === undefined || turnId === parentTurnId).slice(-MOST_WORDS);
