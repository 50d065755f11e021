import { createRandom } from "../covers/random";
import type { Mood, Voice } from "../seed/characters/Voice";
import { advance, comfort } from "./advances";
import { isGoingOn } from "./afterCry";
import { befriend } from "./befriend";
import { chooseOldest } from "./chooseOldest";
import { createBlanks } from "./createBlanks";
import { dropConfided, findNeed } from "./findCare";
import { findMood } from "./findMood";
import { findName } from "./findName";
import { asksForLooks, played as forYoung, isFond } from "./forYoung";
import { getHeard } from "./getHeard";
import { hearEveryday } from "./hearEveryday";
import { hearHarm, isForgotten } from "./hearHarm";
import { isMinor } from "./isMinor";
import type { Message } from "./Message";
import { moods } from "./moods";
import { recallName } from "./recallName";
import { rememberWords } from "./rememberWords";
import { stayWith } from "./stayWith";
import { turnAside } from "./turnAside";
import { withoutNames } from "./withoutNames";

/** Nothing of the character's own follows here. */
const LISTENING: Mood[] = ["comfort", "anger", "goodnight"];
/** Here any other line would be wrong: what was said longest ago is said again. */
const HEARTFELT: Mood[] = [...LISTENING, "affection"];

type Asked = {
  voice: Voice;
  roomId: string;
  history: Message[];
  message?: string;
  /** What the reader has written down about themselves. */
  note?: string;
  /** Who talks to the character, until they say another name. */
  reader?: string;
  /** The name of who talks with them. */
  character?: string;
  /** The reader is no grown-up, whatever they say. */
  isYoung?: boolean;
};

/**
 * The next words of a character, from the room's messages alone. Nothing comes twice while there is something else;
 * after that, what was said longest ago comes again.
 */
export function answerAs({
  voice: wholeVoice,
  roomId,
  history,
  message = "",
  note,
  reader,
  character,
  isYoung = false,
}: Asked) {
  const answers = history.filter(({ role }) => role === "assistant").map(({ content }) => content);
  const told = answers.join("\n\n");
  const turn = answers.length;
  const { refusals = [], crisis, danger, hurt = [] } = wholeVoice;
  const spoken = [...crisis, ...danger, wholeVoice.company];
  const said = history.filter(({ role }) => role === "user").map(({ content }) => content);
  const names = [character, reader];
  const meant = withoutNames(message, names);
  const earlier = dropConfided(note ? [note, ...said] : said, false, names).filter(
    (content) => !isForgotten(content, refusals, false, names),
  );
  const hadTold = isMinor(earlier);
  const hasTold = isMinor([meant]);
  const isMinorHere = isYoung || hadTold || hasTold;
  const voice = isMinorHere && !refusals.length ? befriend(wholeVoice) : wholeVoice;
  const mood = isGoingOn(message) ? "story" : findMood(message);
  const words = rememberWords(earlier, message, (text) => moods.thing.test(text));
  const newName = findName(message);
  const name = newName ?? words.name ?? reader;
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

  // Nothing else follows: no story, no question, nothing that comes to the character's mind.
  const care = findNeed(history, message, false, names);
  if (care)
    return stayWith(voice, told, care)
      .map((part) => (spoken.includes(part) ? part : `*${part}*`))
      .join("\n\n");
  if (hearHarm(meant) === "hurt") return choose(hurt, "hurt") ?? "";
  const refusal = turnAside(refusals, told, meant);
  if (refusal) return refusal;

  if (isMinorHere && !refusals.length && asksForLooks(meant)) return choose(forYoung.looks, "looks") ?? "";
  if (isMinorHere && (advance.test(meant) || (!refusals.length && isFond(meant))))
    return chooseOldest(told, forYoung.advance) ?? "";
  if (hasTold && !hadTold && !refusals.length) return forYoung.age;
  if (comfort.test(meant) && (isMinorHere || refusals.length))
    return choose(voice.lines.comfort, "comfort") ?? "";

  const tale = voice.tales.find(
    (parts) => parts.some((part) => told.includes(part)) && !told.includes(parts.at(-1) ?? ""),
  );
  const nextOfTale = tale?.find((part) => !told.includes(part));
  const newTale = voice.tales.find((parts) => !told.includes(parts[0] ?? ""))?.[0];
  const asked = recallName(earlier, message, name);
  const everyday = asked && !newName ? undefined : hearEveryday(voice, message, character);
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
