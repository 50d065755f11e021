import type { WorkText } from "../../areas/builder/WorkText";
import type { Move, StoryWords } from "../stories/StoryWords";
import { beats, recalls, tails } from "./beats";
import { tones } from "./tones";
import { toPlain, toSentences } from "./toSentences";
import { writeActs } from "./writeActs";
import { writeTopics } from "./writeTopics";

const rotate = <Item>(items: Item[], index: number) => items[index % items.length] as Item;

/** What was said, with something that goes with it, now before and now after the words. */
const speak = (line: string, index: number) => {
  const beat = rotate(beats, index);
  return index % 2 ? `${beat} "${line}"` : `"${line}" ${beat}`;
};

/** What a reader's own story is told from: their words, and for the rest the manner that they chose. */
export function writeWords(id: string, text: WorkText): StoryWords {
  const [lead] = text.cast;
  const tone = tones[lead?.tone ?? "polite"];
  const own = (lead?.lines ?? []).map(toPlain);
  const react = (move: Move, offset: number) =>
    tone.moves[move].map((line, index) => speak(line, index + offset));
  const { thing, topics } = writeTopics(text);
  return {
    id,
    thing,
    reactions: {
      ask: react("ask", 0),
      refuse: react("refuse", 3),
      give: react("give", 6),
      touch: react("touch", 1),
      act: react("act", 4),
      say: react("say", 7),
    },
    tails,
    topics,
    recalls: [
      ...recalls,
      ...own.map((line) => `{lead|이/가} 혼잣말처럼 말했다. "${line}"`),
      ...toSentences(text.situation)
        .slice(0, 6)
        .map((sentence) => `문득 처음이 떠올랐다. ${sentence}`),
    ],
    acts: writeActs(text),
    hints: text.endings.map(
      ({ name }) => `‘${toPlain(name)}’에 닿는 길이 있어요. 마음이 기우는 쪽을 골라 보세요.`,
    ),
    endings: text.endings.map(({ name, text: epilogue }) => ({ name, epilogue: toPlain(epilogue) })),
  };
}
