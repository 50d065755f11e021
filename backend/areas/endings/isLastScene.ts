import type { StoryWords } from "../../seed/stories/StoryWords";
import { findScene } from "../../storyteller/findScene";
import type { ChatRoom } from "../storyChat/createChats";

/** Whether a turn tells the last of a story's scenes: there it ends. Other versions of that turn end it, too. */
export function isLastScene(
  words: StoryWords,
  room: Pick<ChatRoom, "messages">,
  text: string,
  parentTurnId?: string,
) {
  const told = room.messages
    .filter((message) => message.role === "assistant" && message.parentTurnId !== parentTurnId)
    .map(({ content }) => content)
    .join("\n\n");
  const last = words.acts.at(-1)?.at(-1);
  // A new version may bring other scenes to who has come to the end: it ends once.
  return last !== undefined && findScene(told, last) < 0 && findScene(text, last) >= 0;
}
