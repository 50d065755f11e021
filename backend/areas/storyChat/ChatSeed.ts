import type { ChatRoom } from "./createChats";

/** What the reader wrote, oldest first; an empty line stands for one of the suggested replies. */
export type ChatSeed = {
  storyId: string;
  lines: string[];
  hoursAgo: number;
  /** The epilogue that its last answer led to. */
  epilogueId?: string;
  /** So many of the newest answers have had a picture drawn. */
  pictures?: number;
} & Partial<ChatRoom>;
