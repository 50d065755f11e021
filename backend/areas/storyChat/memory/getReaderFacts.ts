import type { ChatRoom } from "../createChats";
import { getMemories } from "./createMemory";

/** What the reader has written down for the story: the note, then their own memories. */
export const getReaderFacts = ({ memory, userNote }: Pick<ChatRoom, "memory" | "userNote">): string[] =>
  [
    userNote.content,
    ...getMemories(memory)
      .filter(({ createdBy }) => createdBy === "user")
      .map(({ summary }) => summary),
  ].filter(Boolean);
