import type { ChatMessage } from "@/features/storyRooms/records";
import type { StoryWords } from "../../../seed/stories/StoryWords";
import { isTurnedAside } from "../../../storyteller/answerAlone";
import { isGoingOn } from "../../../talk/afterCry";
import { isForgotten } from "../../../talk/hearHarm";
import type { Names } from "../../../talk/withoutNames";

/** What may be told again: a cry for help, a blow and what was turned aside are gone, with all that belongs to them. */
export const dropForgotten = (messages: ChatMessage[], words: StoryWords, names: Names) => {
  const isAlone = (message?: ChatMessage) =>
    message?.role === "assistant" && (message.isHelp || isTurnedAside(words, message.content));
  return messages.filter(
    (message, index) =>
      !isAlone(message) &&
      !(
        message.role === "user" &&
        (isAlone(messages[index + 1]) ||
          isGoingOn(message.content) ||
          isForgotten(message.content, words.refusals, words.isGrim, names))
      ),
  );
};
