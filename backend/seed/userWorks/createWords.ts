import { findNouns } from "../../answers/memory";
import { romance } from "../../answers/patterns";
import { smallTalkPatterns } from "../../answers/smallTalk";
import { fillPlaceholders, shuffle } from "../../answers/texts";
import type { WorkText } from "../../areas/builder/WorkText";
import type { Intent, StoryScene, StoryWords, Topic } from "../stories/StoryWords";
import { isPlatonic } from "./isPlatonic";
import { platonicWords } from "./platonicWords";
import { gestures, platonicGestures, recalls, tails } from "./reactions";
import { eventEndings, lastScene, scenes } from "./scenes";
import { tones } from "./tones";

/** Removes braces, which would begin a placeholder. */
export const toPlain = (text: string) => text.replace(/[{}]/g, "").trim();

const quote = (text: string) => `"${text}"`;

const toPattern = (text: string) => new RegExp(text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&"));

const getLead = ({ cast: [lead] }: WorkText) => ({
  name: toPlain(lead?.name ?? ""),
  tone: lead?.tone ?? "polite",
  lines: (lead?.lines ?? []).map(toPlain),
});

// Topics

const SMALL_TALK_TOPICS = [
  "name",
  "thanks",
  "sorry",
  "comfort",
  "hungry",
  "joke",
  "praise",
  "greet",
] as const satisfies (keyof typeof smallTalkPatterns)[];

/** Creates topics for small talk, the other characters and the things in the author's texts. */
function createTopics(text: WorkText): { thing: string; topics: Topic[] } {
  const { cast, situation, opening, intro, events } = text;
  const { name, tone, lines } = getLead(text);
  const smallTalk = { ...tones[tone].smallTalk, ...(isPlatonic(text) && platonicWords[tone].smallTalk) };
  const { about } = tones[tone];
  const answerAbout = (noun: string, index: number) =>
    [
      ...lines.filter((line) => line.includes(noun)),
      fillPlaceholders(about[index % about.length] ?? "", { noun }),
    ].map(quote);

  const smallTalkTopics = SMALL_TALK_TOPICS.map(
    (subject): Topic => [
      smallTalkPatterns[subject],
      smallTalk[subject].map((line) => quote(fillPlaceholders(line, { self: name }))),
    ],
  );
  const characterTopics = cast
    .slice(1)
    .map((character) => ({ name: toPlain(character.name), lines: character.lines.map(toPlain) }))
    .filter((character) => character.name)
    .map((character, index): Topic => {
      const interrupt = fillPlaceholders("{name|이/가} 끼어들었다.", { name: character.name });
      return [
        toPattern(character.name),
        [
          ...answerAbout(character.name, index),
          ...character.lines.map((line) => `${quote(line)} ${interrupt}`),
        ],
      ];
    });

  const names = cast.map((character) => toPlain(character.name));
  const isName = (noun: string) => names.some((each) => each.includes(noun) || noun.includes(each));
  const nouns = [
    ...findNouns([situation, opening, intro, ...events].join("\n")),
    ...lines.flatMap((line) => findNouns(line, 1)),
  ];
  const things = [...new Set(nouns)].filter((noun) => !isName(noun));
  const thingTopics = things.map((noun, index): Topic => [toPattern(noun), answerAbout(noun, index)]);
  return {
    thing: things[0] ?? "주머니 속 동전",
    topics: [...smallTalkTopics, ...characterTopics, ...thingTopics],
  };
}

// Scenes

const AFTERWARDS = 5;
const MIN_SCENES = 3;

/** Alternates the author's events with scenes that fit every story. */
function createActs(id: string, text: WorkText): Pick<StoryWords, "acts" | "afterwards"> {
  const { name: lead, tone } = getLead(text);
  const fill = (part: string) => fillPlaceholders(part, { ...tones[tone].cues, lead });
  const fillScene = ({ text, replies: [first, second, third] }: StoryScene): StoryScene => ({
    text: fill(text),
    replies: [fill(first), fill(second), fill(third)],
  });

  /** A line of another character that the event mentions. */
  const quoteCharacter = (event: string, index: number) => {
    const character = text.cast
      .slice(1)
      .find(({ name, lines }) => name && lines.length > 0 && event.includes(name));
    const line = character?.lines[index % character.lines.length];
    if (!character || !line) return "";
    const speaker = fillPlaceholders("{name|이/가} 말했다.", { name: toPlain(character.name) });
    return `\n\n${quote(toPlain(line))} ${speaker}`;
  };
  const events = text.events.map((event, index): StoryScene => {
    const ending = eventEndings[index % eventEndings.length] ?? lastScene;
    return { ...ending, text: `${toPlain(event)}${quoteCharacter(event, index)}\n\n${ending.text}` };
  });

  const shuffled = shuffle(scenes, id);
  const afterwards = shuffled.splice(0, AFTERWARDS);
  const between = shuffled.splice(0, events.length || MIN_SCENES);
  const story = Array.from({ length: Math.max(events.length, between.length) }, (_, index) => [
    ...events.slice(index, index + 1),
    ...between.slice(index, index + 1),
  ]).flat();
  if (text.endings.length) story.push(lastScene);
  return {
    acts: story.map((scene) => [fillScene(scene)]),
    afterwards: [...afterwards, ...shuffled].map(fillScene),
  };
}

// The whole story

const MIN_SAY_LINES = 3;
const MAX_SITUATION_RECALLS = 6;
const MIN_SENTENCE_LENGTH = 14;

const toSentences = (text: string): string[] =>
  toPlain(text)
    .split(/(?<=[.!?…]["”’]?)\s+|\n+/)
    .map((sentence) => sentence.trim())
    .filter(({ length }) => length >= MIN_SENTENCE_LENGTH);

/** Creates the texts of a user's story from what its author wrote and the lead's tone. */
export function createWords(id: string, text: WorkText): StoryWords {
  const { tone, lines } = getLead(text);
  const isWithoutRomance = isPlatonic(text);
  const { reactions } = isWithoutRomance ? platonicWords[tone] : tones[tone];
  const { crisis, attack, refusals } = platonicWords[tone];

  const leadGestures = isWithoutRomance ? platonicGestures : gestures;
  /** Puts a gesture before or after each line. The offset gives each intent other gestures. */
  const addGestures = (texts: string[], offset: number) =>
    texts.map((line, index) => {
      const gesture = leadGestures[(index + offset) % leadGestures.length];
      return (index + offset) % 2 ? `${gesture} ${quote(line)}` : `${quote(line)} ${gesture}`;
    });
  const react = (intent: Intent, offset: number) => addGestures(reactions[intent], offset);
  const sayCount = Math.max(MIN_SAY_LINES, reactions.say.length - lines.length);
  return {
    ...createTopics(text),
    reactions: {
      ask: react("ask", 0),
      refuse: react("refuse", 3),
      give: react("give", 6),
      touch: react("touch", 1),
      act: react("act", 4),
      say: addGestures([...lines, ...reactions.say.slice(0, sayCount)], 7),
    },
    tails,
    recalls: [
      ...recalls,
      ...toSentences(text.situation)
        .slice(0, MAX_SITUATION_RECALLS)
        .map((sentence) => `문득 처음이 떠올랐다. ${sentence}`),
    ],
    ...createActs(id, text),
    ...(isWithoutRomance && { refusals: [[romance, refusals.map(quote)]] }),
    crisis: crisis.map(quote),
    attack: attack.map(quote),
    endings: text.endings.map(({ id, name, text: epilogue }) => ({
      id,
      name,
      hint: `“${toPlain(name)}”, 하고 말해 보세요.`,
      pattern: toPattern(toPlain(name)),
      epilogue: toPlain(epilogue),
    })),
  };
}
