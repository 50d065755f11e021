import type { ChatMessage } from "@/features/storyChat/records";
import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import { openStory } from "../../seed/stories/openStory";
import type { ChatRoom } from "./createChats";
import { getMove } from "./getMove";
import { getOwnWords } from "./memory/createMemory";
import { tellStory } from "./tellStory";

/** What a shortcut asks for is nothing that anybody said. */
const toTelling = ({ role, content }: ChatMessage) => ({
  role,
  content: replaceShortcutTokens(content, () => ""),
});

type Turn = {
  /** Earlier versions of this turn repeat nothing, but they don't answer the reader. */
  parentTurnId?: string;
  scenes?: number;
  /** What the reader is called until they say otherwise. */
  reader?: string;
};

/** Tells a room's next turn: the answer to its last message, or what comes by itself. */
export async function tellTurn(room: ChatRoom, { parentTurnId, scenes, reader }: Turn = {}) {
  const story = await openStory(room.story._id);
  const before = room.messages.filter((stored) => !parentTurnId || stored.parentTurnId !== parentTurnId);
  const newest = before.at(-1);
  const asked = newest?.role === "user" ? newest : undefined;
  const message = asked && toTelling(asked).content;
  const history = room.messages.filter((stored) => stored !== asked).map(toTelling);
  const ownWords = getOwnWords(room.memory, parentTurnId).map(({ text }) => text);
  return {
    text: tellStory({ ...story, reader, roomId: room._id, history, message, ownWords, scenes }),
    /** What the reader did, for the story's parameters. */
    move: message ? getMove(message) : undefined,
  };
}
