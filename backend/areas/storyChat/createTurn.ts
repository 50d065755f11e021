import type { ChatMessage } from "@/features/storyChat/records";
import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import { answerInStory } from "../../answers/answerInStory";
import { findIntent } from "../../answers/intents";
import type { Message } from "../../answers/memory";
import { findName } from "../../answers/names";
import { isAttack } from "../../answers/sensitiveMessages";
import { loadStory } from "../../seed/stories/loadStory";
import { getRoomSnapshot } from "../content/versions";
import type { ChatRoom } from "./createChats";
import { getMemories, getMentions } from "./memory/memory";
import type { UserAction } from "./stats";

/** Removes shortcuts, which are instructions and no part of the story. */
const toHistoryMessage = ({ role, content }: ChatMessage): Message => ({
  role: role === "user" ? "user" : "assistant",
  content: replaceShortcutTokens(content, () => ""),
});

const getUserAction = (message?: string): UserAction => {
  if (!message) return "none";
  return isAttack(message) ? "attack" : findIntent(message);
};

const MEMORY_INTERVAL = 7;

/** Texts of the user that this turn mentions: new ones, or regularly one of their memories. */
function chooseNotes(room: ChatRoom, turn: number, userMemories: string[], parentTurnId?: string) {
  const mentions = getMentions(room.memory, parentTurnId).map(({ text }) => text);
  if (mentions.length || turn % MEMORY_INTERVAL !== 0) return mentions;
  const memory = userMemories[(turn / MEMORY_INTERVAL) % userMemories.length];
  return memory ? [memory] : [];
}

type TurnOptions = {
  /** Set to create another version of this turn. */
  parentTurnId?: string;
  sceneCount?: number;
  userName?: string;
};

/** Creates the answer to the room's last message, or goes on without one. */
export async function createTurn(
  room: ChatRoom,
  { parentTurnId, sceneCount, userName }: TurnOptions = {},
): Promise<{ text: string; userAction: UserAction }> {
  const story = await loadStory(getRoomSnapshot(room));
  const otherTurns = room.messages.filter(
    (message) => !parentTurnId || message.parentTurnId !== parentTurnId,
  );
  const newest = otherTurns.at(-1);
  const userMessage = newest?.role === "user" ? newest : undefined;
  const message = userMessage && toHistoryMessage(userMessage).content;
  // Includes other versions of this turn, so that the new one doesn't repeat them.
  const history = room.messages.filter((stored) => stored !== userMessage).map(toHistoryMessage);
  const userMemories = getMemories(room.memory)
    .filter(({ createdBy }) => createdBy === "user")
    .map(({ summary }) => summary);
  const turn = history.filter(({ role }) => role === "assistant").length;
  const text = answerInStory({
    ...story,
    userName,
    notedName: [room.userNote.content, ...userMemories].map(findName).find(Boolean),
    roomId: room._id,
    history,
    message,
    notes: chooseNotes(room, turn, userMemories, parentTurnId),
    sceneCount,
  });
  return { text, userAction: getUserAction(message) };
}
