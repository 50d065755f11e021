import type { ChatMessage } from "@/features/storyRooms/records";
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

/** What a shortcut asks for is nothing that anybody said. */
const toTalk = ({ role, content }: ChatMessage): Message => ({
  role: role === "user" ? "user" : "assistant",
  content: replaceShortcutTokens(content, () => ""),
});

type Turn = {
  /** Earlier versions of this turn repeat nothing, but they don't answer the reader. */
  parentTurnId?: string;
  scenes?: number;
  /** What the reader is called until they say otherwise. */
  reader?: string;
};

const RECALL_TURNS = 7;

/** Tells a room's next turn: the answer to its last message, or what comes by itself. */
export async function createTurn(room: ChatRoom, { parentTurnId, scenes, reader }: Turn = {}) {
  const story = await loadStory(getRoomSnapshot(room));
  const before = room.messages.filter((stored) => !parentTurnId || stored.parentTurnId !== parentTurnId);
  const newest = before.at(-1);
  const asked = newest?.role === "user" ? newest : undefined;
  const message = asked && toTalk(asked).content;
  const history = room.messages.filter((stored) => stored !== asked).map(toTalk);
  const own = getMemories(room.memory)
    .filter(({ createdBy }) => createdBy === "user")
    .map(({ summary }) => summary);
  const remembered = getMentions(room.memory, parentTurnId).map(({ text }) => text);
  const turn = history.filter(({ role }) => role === "assistant").length;
  // Now and then an older one comes back by itself, each in its turn.
  const older = turn % RECALL_TURNS === 0 ? own[(turn / RECALL_TURNS) % own.length] : undefined;
  if (!remembered.length && older) remembered.push(older);
  // The note gives a name and is never quoted.
  const name = [room.userNote.content, ...own].map(findName).find(Boolean);
  const text = answerInStory({
    ...story,
    userName: reader,
    notedName: name,
    roomId: room._id,
    history,
    message,
    notes: remembered,
    sceneCount: scenes,
  });
  const getDoing = (): UserAction => {
    if (!message) return "none";
    return isAttack(message) ? "attack" : findIntent(message);
  };
  return { text, doing: getDoing() };
}
