import type { StoryWords } from "../../seed/stories/StoryWords";
import type { ChatRoom } from "../storyChat/createChats";
import { getMark } from "../storyChat/getMark";

/** Whether a turn tells the last of a story's scenes: there it ends. Other versions of that turn end it, too. */
export function isLastScene({ acts }: StoryWords, room: ChatRoom, parentTurnId?: string, scenes = 1) {
  const told = room.messages
    .filter((message) => message.role === "assistant" && message.parentTurnId !== parentTurnId)
    .map(({ content }) => content)
    .join("\n\n");
  const untold = acts.flat().filter(({ text }) => !told.includes(getMark(text))).length;
  return untold > 0 && untold <= scenes;
}
