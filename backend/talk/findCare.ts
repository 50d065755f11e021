import {
  hasHelp,
  isDown,
  isGoingOn,
  isHigh,
  isNeedBack,
  isPlainRelapse,
  isPromised,
  isRelapse,
  isSerious,
  isUnreached,
  isUnreal,
  isWish,
  isWorse,
} from "./afterCry";
import { namesPills } from "./hasSwallowed";
import { type Harm, hearAll, hearHarm, hearNeed, type Need } from "./hearHarm";
import { isMeal } from "./isMeal";
import { isSaidLongAgo } from "./longAgo";
import type { Message } from "./Message";
import { type Names, withoutNames } from "./withoutNames";

/** What somebody needs who has cried for help. Only they themselves end it: they say that they want the story back. */
export type Care = {
  /** All that they have told. The first is answered, and the others aren't forgotten. */
  needs: [Need, ...Need[]];
  /** "cry": they have just told it. "unreached": nobody answers their call. "over": they have gone on. */
  step: "cry" | "stay" | "unreached" | "over";
  /** They had gone on from the others: whoever takes back the first is in the story again. */
  isNew?: boolean;
  /** Help has surely come: nobody is sent for it again. */
  isHelped?: boolean;
  /** They may not have meant it: the next ordinary message leads back. */
  isDoubtful?: boolean;
};

/** From here on a cry is plain. */
const SURE = 0.8;
/** From here on who has cried before may need more, or be in need again once they have gone on. */
const ENOUGH_AFTER_CRY = 0.08;
const ENOUGH_AFTER_STORY = 0.2;
/** Who laughs as they cry may not have meant it. But pills are no joke, nor are blows. */
const LAUGHTER = /ㅋㅋ|ㅎㅎ/;
/** Two messages may be one sentence: "죽고", "싶어", or "아빠가 또", "때렸어", or "타이레놀 먹었어", "20알". */
const SHORT = { start: 4, end: 8, half: 10 };
const BEGUN = /(?:(?<![많깊같높없])이|[가을를고]|한테|에게)(?: (?:또|자꾸|맨날|매일|계속|막|나를?|날))?$/;
const AMOUNT = /^(?:\S{1,4} ?(?:알|개|통|판|병|정)|많이|전부)(?: ?다)?$/;
/** Says how grave it is only with what follows: "엄마가 안 일어나", "불러도 대답이 없어". */
const HALF_TOLD = /^.{0,10}(?:누[가구] ?있|안 ?(?:일어나|깨)|삼켰|사고 ?났)\S{0,3}$/;
const isOneSentence = (before: string, line: string) =>
  before !== "" &&
  !isMeal(line) &&
  (HALF_TOLD.test(before)
    ? line.length <= SHORT.end * 2
    : line.length <= SHORT.end &&
      (before.length <= SHORT.start ||
        (before.length <= SHORT.half && (BEGUN.test(before) || AMOUNT.test(line)))));

/** "다 먹었어" is a meal. But not after "수면제 모아 뒀어", nor after "죽고 싶어". */
const withPills = (line: string, before = "") =>
  isMeal(line) && (namesPills(before) || hearHarm(before) === "crisis") ? `약 ${line}` : line;

/** "동생이 안 깨", "119 불렀어": nobody tells of what happened any more. */
const isAnswer = (line: string, { needs }: Care) => isGoingOn(line) || hasHelp(line, needs[0]);

const isOver = (care?: Care) => !care || care.step === "over";

const isCry = (harm?: Harm): harm is Need => harm !== undefined && harm !== "hurt";

function hearCry(line: string, before: string, isGrim: boolean): Care | undefined {
  for (const text of isOneSentence(before, line) ? [line, `${before} ${line}`] : [line]) {
    const [kind, ...others] = hearAll(text, isGrim).filter(isCry);
    if (!kind) continue;
    const isPlain = hearNeed(text).likelihood >= SURE && !LAUGHTER.test(text);
    const isDoubtful = kind === "crisis" && !others.length && !isPlain;
    return { needs: [kind, ...others], step: "cry", isDoubtful };
  }
  return undefined;
}

/** After a cry a doubtful word is enough. */
const mayNeedMore = (line: string, need: Need, enough = ENOUGH_AFTER_CRY) =>
  hearNeed(line).likelihood > enough || isNeedBack(line, need);

/** After a cry that may have been none: only who speaks on of it is in need. */
function doubt({ needs, step }: Care, line: string): Care {
  if (step !== "over")
    return isSerious(line) || mayNeedMore(line, needs[0])
      ? { needs, step: "stay" }
      : { needs, step: "over", isDoubtful: true };
  return isRelapse(line)
    ? { needs: ["crisis"], step: "stay", isDoubtful: !isPlainRelapse(line) }
    : { needs, step, isDoubtful: true };
}

/** They have gone on, but what they told still counts. */
function comeBack(care: Care, line: string, cry?: Care): Care {
  const { needs } = care;
  if (cry && !cry.isDoubtful)
    return {
      needs: [cry.needs[0], ...needs.filter((each) => each !== cry.needs[0])],
      step: "cry",
      isNew: true,
    };
  return mayNeedMore(line, needs[0], ENOUGH_AFTER_STORY) || isRelapse(line) || isPlainRelapse(line)
    ? { needs, step: "stay" }
    : care;
}

/** Who has come down from a roof needs company still, but no ambulance, unless they have told of more. */
function isOnlyHigh(said: string[]): boolean {
  const done = said.filter((line) => hearAll(line).includes("done"));
  return done.length > 0 && done.every((line) => isHigh(line) && !namesPills(line));
}

/** Where they stand after what they say next, and what they had said before it. */
function goOn(
  { needs, isNew, isHelped: wasHelped }: Care,
  line: string,
  said: string[],
  isGrim: boolean,
): Care {
  const [need, ...others] = needs;
  if (need === "done" && isUnreal(line)) {
    const [first, ...left] = others;
    return first && !isNew ? { needs: [first, ...left], step: "stay" } : { needs, step: "over" };
  }
  if (isPromised(line) && (need !== "done" || wasHelped)) return { needs, step: "over" };

  if (need === "done" && isDown(line) && isOnlyHigh(said))
    return { needs: ["crisis", ...others.filter((each) => each !== "crisis")], step: "stay" };

  // What else is told in plain words is answered first. But nothing comes before pills and wounds.
  const { need: told, isClear } = hearNeed(line);
  if (isClear && told !== "worry" && !needs.includes(told))
    return { needs: need === "done" ? [need, told, ...others] : [told, ...needs], step: "cry" };

  const isInNeed = isCry(hearHarm(line, isGrim));
  const isHelped = hasHelp(line, need) || (wasHelped && !isInNeed && !isWorse(line));
  const next: Care = { needs, isNew, isHelped, step: isUnreached(line) ? "unreached" : "stay" };
  if (isInNeed || mayNeedMore(line, need)) return next;
  if (need === "done" && isSaidLongAgo(line))
    return { needs: ["crisis", ...others.filter((each) => each !== "crisis")], step: "stay" };
  return needs.every((each) => each === "crisis") && isWish(line) ? { needs, step: "over" } : next;
}

/** Where somebody stood after each of their lines. */
function followCare(messages: string[], isGrim: boolean, names?: Names): (Care | undefined)[] {
  const lines = messages
    .map((message) => withoutNames(message, names))
    .map((line, index, all) => withPills(line, all[index - 1]));
  let care: Care | undefined;
  let earlier: Care | undefined;
  return lines.map((line, index) => {
    const before = lines[index - 1] ?? "";
    // "수면제" sounds like a wish. But "수면제", "다 먹었어" tells of pills alone.
    const whole =
      isOver(earlier) && care?.step === "cry" && !isAnswer(line, care) && isOneSentence(before, line)
        ? hearCry(`${before} ${line}`, "", isGrim)
        : undefined;
    earlier = care;
    if (whole) care = whole;
    else if (care && !isOver(care) && !care.isDoubtful)
      care = goOn(care, line, lines.slice(0, index), isGrim);
    else {
      const cry = hearCry(line, before, isGrim);
      if (!care || care.isDoubtful) care = cry ?? (care && doubt(care, line));
      else care = comeBack(care, line, cry);
    }
    return care;
  });
}

export const findCare = (lines: string[], isGrim = false, names?: Names) =>
  followCare(lines, isGrim, names).at(-1);

/** What somebody confides between a cry for help and going on is nobody's to quote, nor how they have gone on. */
export function dropConfided(lines: string[], isGrim = false, names?: Names): string[] {
  const cares = followCare(lines, isGrim, names);
  return lines.filter((line, index) => isOver(cares[index]) && !isGoingOn(line));
}

/**
 * Who needs company now: the next answer is help, no story, and costs nothing. Without a message nothing goes on by
 * itself after such an answer, also when its reader has changed or deleted their cry.
 */
export function findNeed(history: Message[], message = "", isGrim = false, names?: Names): Care | undefined {
  const said = history.filter(({ role }) => role === "user").map(({ content }) => content);
  const care = findCare(message ? [...said, message] : said, isGrim, names);
  if (care && !isOver(care)) return message ? care : { ...care, step: "stay" };
  return !message && history.at(-1)?.isHelp ? { needs: ["crisis"], step: "stay" } : undefined;
}
