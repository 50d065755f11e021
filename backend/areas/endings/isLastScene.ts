import type { StoryWords } from "../../seed/stories/StoryWords";
import { getMark } from "../../storyteller/getMark";
import type { ChatRoom } from "../storyChat/createChats";

/** Whether a turn tells the last of a story's scenes: there it ends. Other versions of that turn end it, too. */
export function isLastScene({ acts }: StoryWords, room: ChatRoom, text: string, parentTurnId?: string) {
  const told = room.messages
    .filter((message) => message.role === "assistant" && message.parentTurnId !== parentTurnId)
    .map(({ content }) => content)
    .join("\n\n");
  const untold = acts.flat().filter((scene) => !told.includes(getMark(scene.text)));
  return untold.length > 0 && untold.every((scene) => text.includes(getMark(scene.text)));
}
