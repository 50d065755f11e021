import type { WorkText } from "../../areas/builder/WorkText";
import { romance } from "../../talk/advances";
import type { Move, StoryWords } from "../stories/StoryWords";
import { beats, nearBeats, recalls, tails } from "./beats";
import { isNear } from "./isNear";
import { nearWords } from "./nearWords";
import { tones } from "./tones";
import { toPlain, toSentences } from "./toSentences";
import { writeActs } from "./writeActs";
import { escapeSign, writeTopics } from "./writeTopics";

const rotate = <Item>(items: Item[], index: number) => items[index % items.length] as Item;

const quote = (line: string) => `"${line}"`;

const FEWEST_LINES = 3;
const WHOLE_THOUGHT = 14;

/** What was said, with something that goes with it, now before and now after the words. */
const speak = (line: string, beat: string, index: number) =>
  index % 2 ? `${beat} "${line}"` : `"${line}" ${beat}`;

/** What a reader's own story is told from: their words, and for the rest the manner that they chose. */
export function writeWords(id: string, text: WorkText): StoryWords {
  const [lead] = text.cast;
  const tone = lead?.tone ?? "polite";
  const own = (lead?.lines ?? []).map(toPlain);
  const isFriend = isNear(text);
  const { moves } = isFriend ? nearWords[tone] : tones[tone];
  const { grave, hurt, refuse } = nearWords[tone];
  const react = (move: Move, offset: number, lines = moves[move]) =>
    lines.map((line, index) =>
      speak(line, rotate(isFriend ? nearBeats : beats, index + offset), index + offset),
    );
  /** The author's lines come first, the manner fills up. */
  const chat = [...own, ...moves.say.slice(0, Math.max(FEWEST_LINES, moves.say.length - own.length))];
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
      say: react("say", 7, chat),
    },
    tails,
    topics,
    recalls: [
      ...recalls,
      ...toSentences(text.situation)
        .filter(({ length }) => length >= WHOLE_THOUGHT)
        .slice(0, 6)
        .map((sentence) => `문득 처음이 떠올랐다. ${sentence}`),
    ],
    ...writeActs(id, text),
    ...(isFriend && { refusals: [[romance, refuse.map(quote)]] }),
    grave: grave.map(quote),
    hurt: hurt.map(quote),
    endings: text.endings.map(({ id, name, text: epilogue }) => ({
      id,
      name,
      hint: `“${toPlain(name)}”, 하고 말해 보세요.`,
      sign: escapeSign(toPlain(name)),
      epilogue: toPlain(epilogue),
    })),
  };
}
