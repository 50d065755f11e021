import { createRandom } from "../covers/random";
import type { Mood, Voice } from "../seed/characters/Voice";
import { chooseOldest } from "./chooseOldest";
import { createBlanks } from "./createBlanks";
import { getHeard } from "./getHeard";
import { isAdvance } from "./isAdvance";
import type { Message } from "./Message";
import { moods } from "./moods";
import { rememberWords } from "./rememberWords";

/** Nothing of the character's own follows here. */
const LISTENING: Mood[] = ["comfort", "anger", "goodnight"];

type Asked = { voice: Voice; roomId: string; history: Message[]; message?: string };

/**
 * The next words of a character, from the room's messages alone. Nothing comes twice while there is something else;
 * after that, what was said longest ago comes again.
 */
export function answerAs({ voice, roomId, history, message = "" }: Asked) {
  const answers = history.filter(({ role }) => role === "assistant").map(({ content }) => content);
  const told = answers.join("\n\n");
  const turn = answers.length;
  const mood = (Object.keys(moods) as Mood[]).find((each) => moods[each].test(message)) ?? "other";
  const earlier = history.filter(({ role }) => role === "user").map(({ content }) => content);
  const { canFill, fill } = createBlanks(rememberWords(earlier, message, (text) => moods.thing.test(text)));
  /** New words first, then those that were said longest ago. */
  const choose = (texts: string[], salt: string) => {
    const random = createRandom(`${roomId} ${turn} ${salt}`);
    return texts
      .filter(canFill)
      .map((text) => ({ text: fill(text), at: random.between(0, 1) }))
      .sort((a, b) => told.lastIndexOf(a.text) - told.lastIndexOf(b.text) || a.at - b.at)
      .at(0)?.text;
  };

  const tale = voice.tales.find(
    (parts) => parts.some((part) => told.includes(part)) && !told.includes(parts.at(-1) ?? ""),
  );
  const nextOfTale = tale?.find((part) => !told.includes(part));
  const newTale = voice.tales.find((parts) => !told.includes(parts[0] ?? ""))?.[0];
  const heard = getHeard(voice.topics, message).filter(canFill).map(fill);
  const onTopic =
    heard.find((text) => !told.includes(text)) ??
    (isAdvance(message) ? chooseOldest(told, heard) : undefined);
  const answer = message
    ? (onTopic ?? (mood === "story" ? (nextOfTale ?? newTale) : undefined) ?? choose(voice.lines[mood], mood))
    : (nextOfTale ?? choose(voice.starts, "starts"));
  const isTelling = answer === nextOfTale || answer === newTale;
  const more =
    message && !isTelling && !LISTENING.includes(mood) && turn % 4 === 3
      ? (nextOfTale ?? choose(voice.starts, "starts"))
      : undefined;
  return { text: [answer, more].filter(Boolean).join("\n\n"), replies: voice.replies[mood] };
}
