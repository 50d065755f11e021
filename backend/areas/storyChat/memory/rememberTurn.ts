import { randomUUID } from "node:crypto";
import type { ChatRoom } from "../createChats";
import { getTurns } from "../getTurns";
import { getOwnWords, toText } from "./createMemory";
import { digestTurns } from "./digestTurns";

/** After so many answers the latest turns become a memory. */
const TURNS = 4;
const TEXT_LENGTH = 3000;

/** What doesn't fit any more is forgotten from the beginning. */
function append(text = "", more = "") {
  const parts = [text, more].filter(Boolean).join("\n\n").split("\n\n");
  while (parts.join("\n\n").length > TEXT_LENGTH && parts.length > 1) parts.shift();
  return parts.join("\n\n");
}

/** Notes what a kept answer came back to, and now and then what has happened. */
export function rememberTurn(room: ChatRoom, reader: string, parentTurnId?: string) {
  const { memory, messages } = room;
  for (const own of getOwnWords(memory, parentTurnId)) own.turnId = parentTurnId;

  const turns = getTurns(messages);
  // The first message is the story's own; another version of a turn is nothing new.
  const isNew = messages.filter((message) => message.parentTurnId === parentTurnId).length === 1;
  if (!isNew || (turns.length - 1) % TURNS !== 0) return;
  const begin = messages.findIndex((message) => message.parentTurnId === turns.at(-TURNS - 1));
  const digest = digestTurns(messages.slice(begin + 1), reader);
  if (memory.version === "v2") memory.items.unshift({ _id: randomUUID(), ...digest, createdBy: "assistant" });
  else memory.texts.unshift(toText(append(memory.texts[0]?.summary, digest.summary), room.messagedAt));
  memory.isUpdated = true;
}
