import { createRandom } from "../covers/random";
import type { Mood, Voice } from "../seed/characters/Voice";
import { chooseOldest } from "./chooseOldest";
import { createBlanks } from "./createBlanks";
import { findMood } from "./findMood";
import { findName } from "./findName";
import { getHeard } from "./getHeard";
import { hearEveryday } from "./hearEveryday";
import { isBlow, isCry } from "./hearHarm";
import { forMinors, isMinor } from "./isMinor";
import type { Message } from "./Message";
import { moods } from "./moods";
import { recallName } from "./recallName";
import { rememberWords } from "./rememberWords";

/** Nothing of the character's own follows here. */
const LISTENING: Mood[] = ["comfort", "anger", "goodnight"];
/** Here any other line would be wrong: what was said longest ago is said again. */
const HEARTFELT: Mood[] = [...LISTENING, "affection"];

type Asked = {
  voice: Voice;
  roomId: string;
  history: Message[];
  message?: string;
  /** What the reader has written down about themselves: it gives names and is never quoted. */
  note?: string;
  /** Who talks to the character, until they say another name. */
  reader?: string;
  /** The name of who talks with them. */
  character?: string;
};

/** The lines that leave room for nothing else in an answer. */
function findLines({ crisis, hurt = [], refusals = [] }: Voice, said: string[], message: string): string[] {
  if (isCry(message)) return crisis;
  if (isBlow(message)) return hurt;
  const turnedAside = refusals.length ? refusals : isMinor([...said, message]) ? forMinors : [];
  return turnedAside.find(([sign]) => sign.test(message))?.[1] ?? [];
}

/**
 * The next words of a character, from the room's messages alone. Nothing comes twice while there is something else;
 * after that, what was said longest ago comes again.
 */
export function answerAs({ voice, roomId, history, message = "", note = "", reader, character }: Asked) {
  const answers = history.filter(({ role }) => role === "assistant").map(({ content }) => content);
  const told = answers.join("\n\n");
  const turn = answers.length;
  const said = history.filter(({ role }) => role === "user").map(({ content }) => content);
  const alone = chooseOldest(told, findLines(voice, said, message));
  if (alone) return alone;

  const mood = findMood(message);
  const words = rememberWords(said, message, (text) => moods.thing.test(text));
  const name = words.name ?? findName(note) ?? reader;
  const { canFill, fill } = createBlanks({ ...words, name });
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
  const asked = recallName([note, ...said], message, name);
  const everyday = asked && !findName(message) ? undefined : hearEveryday(voice, message, character);
  const isAskedOn = voice.everyday && mood === "story";
  const heard = isAskedOn ? [] : getHeard(voice.topics, message, character).filter(canFill).map(fill);
  const called = asked?.own ? voice.starts.filter((text) => text.includes("{name")).map(fill) : [];
  const recalled = called.find((text) => !told.includes(text)) ?? (asked?.own ?? asked?.other)?.concat(".");
  const onTopic =
    recalled ??
    (everyday ? [choose(everyday.lines, "everyday")] : heard).find(
      (text) => text && (everyday?.isOnly || !told.includes(text)),
    );
  const start = choose(voice.starts, "starts");
  const isListening = LISTENING.includes(mood);
  /** Where a mood has run out of new words, something of the character's own comes in. */
  const react = () => {
    const line = choose(voice.lines[mood], mood);
    if (HEARTFELT.includes(mood)) return line;
    const own = [nextOfTale, newTale, start];
    const other = choose(voice.lines.other, "other");
    const fresh = (
      voice.everyday ? [line, other, choose(voice.lines.story, "story"), ...own] : [line, ...own, other]
    ).find((text) => text && !told.includes(text));
    return fresh ?? line;
  };
  const answer = message
    ? (onTopic ?? (mood === "story" ? (nextOfTale ?? newTale) : undefined) ?? react())
    : (nextOfTale ?? start);
  const isTelling = [nextOfTale, newTale, start].includes(answer);
  const isChatting = voice.everyday || isListening;
  const more = message && !isTelling && !isChatting && turn % 4 === 3 ? (nextOfTale ?? start) : undefined;
  return [answer, more].filter(Boolean).join("\n\n");
}
