import type { StoryScene, StoryWords, Topic } from "../seed/stories/StoryWords";
import { isIntimate, isTender } from "../talk/isTender";
import { getMark } from "./getMark";

/** The scene as it goes without what belongs to lovers; none, where nothing else happens in it. */
function toPlain(scene: StoryScene): StoryScene[] {
  const { text, plain, marks = [getMark(text)] } = scene;
  // Known by both: whoever has read the one isn't told the other.
  if (typeof plain === "object") return [{ ...plain, marks: [...marks, getMark(plain.text)] }];
  return (plain ?? !isTender(text)) ? [scene] : [];
}

/** Sentences, and what is said between quotation marks, with the spaces before them. */
const PARTS = /\s*(?:["“][^"“”]*["”](?![가-힣])|(?:["“][^"“”]*["”]|[^"“”.!?…])+[.!?…]*)/g;

/** The last scene ends a story: what can't be told of it is left out. */
function toPlainEnd(scene: StoryScene): StoryScene[] {
  const { text, plain, marks = [getMark(text)] } = scene;
  if (plain !== undefined || !isTender(text)) return toPlain(scene);
  const paragraphs = text
    .split("\n\n")
    .map((paragraph) =>
      (paragraph.match(PARTS) ?? [])
        .filter((part) => !isTender(part))
        .join("")
        .trim(),
    )
    .filter(Boolean);
  const left = paragraphs.join("\n\n");
  return left ? [{ ...scene, text: left, marks: [...marks, getMark(left)] }] : [];
}

const keepPlain = (lines: string[]) => lines.filter((line) => !isIntimate(line));

/** For who has said that they are no grown-up: what happens, without what belongs to lovers. It still comes to its end. */
export function withoutCourtship(words: StoryWords): StoryWords {
  // There, nobody is courted anyway.
  if (words.refusals) return words;
  const { acts, afterwards, reactions, topics, recalls } = words;
  const { ask, refuse, give, act, say } = reactions;
  return {
    ...words,
    acts: acts.map((scenes, index) =>
      scenes.flatMap((scene, place) =>
        index === acts.length - 1 && place === scenes.length - 1 ? toPlainEnd(scene) : toPlain(scene),
      ),
    ),
    afterwards: afterwards.flatMap(toPlain),
    reactions: {
      ask: keepPlain(ask),
      refuse: keepPlain(refuse),
      give: keepPlain(give),
      touch: keepPlain(act),
      act: keepPlain(act),
      say: keepPlain(say),
    },
    topics: topics
      .map(([sign, answers]): Topic => [sign, keepPlain(answers)])
      .filter(([, answers]) => answers.length > 0),
    recalls: recalls.filter((line) => !isTender(line)),
  };
}

/** The endings that may be theirs: at least those that say nothing of love, if a story has any. */
export function getPlainEndings<Ending extends { name: string; epilogue: string }>(endings: Ending[]) {
  const leave = (isLeftOut: (text: string) => boolean) =>
    endings.filter(({ name, epilogue }) => !isLeftOut(`${name} ${epilogue}`));
  return [leave(isIntimate), leave(isTender)].find(({ length }) => length > 0) ?? endings;
}
