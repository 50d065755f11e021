import { endIn } from "./endIn";
import { hearHarm, hearNeed, isGraver, type Need } from "./hearHarm";
import { isDeed } from "./isDeed";
import { isLearned } from "./isLearned";
import { type AfterCry, listenAfterCry, listenAfterHelp } from "./listen";
import type { Message } from "./Message";
import { type Names, withoutNames } from "./withoutNames";

/**
 * Where somebody stands who has cried for help: they have just done so, need company, need other help besides, are in
 * new need after help was called, reach nobody, will call somebody, are no longer alone, tell something that may be no
 * part of it, are calm again, or have gone on with the story. "wait": they need no more company, but haven't said yet
 * how to go on.
 */
export type Care = {
  kind: Need;
  step:
    | "cry"
    | "stay"
    | "more"
    | "worse"
    | "unreached"
    | "help"
    | "safe"
    | "listen"
    | "calm"
    | "wait"
    | "gone";
  /** Help has come or is on its way: nobody is sent for it twice. */
  isSafe?: boolean;
  /** Whether it was a cry at all. If that is doubtful, the next ordinary sentence leads straight back. */
  likelihood?: number;
};

/** Two messages may be one sentence: "죽고", "싶어". */
const SHORT = { start: 4, end: 8 };
/** So long a word such as "사실 장난 아니야" is understood. */
const REMEMBERED = 12;
const TAKEN_BACK = /사실|안 ?괜찮|아직도|진심/;

/** From the gravest on: in one message, who is well doesn't speak for one who needs company. */
const ANSWERS = ["unreached", "help", "safe", "relief"] as const;
const MEANINGS = ["done", "stay", ...ANSWERS, "everyday", "explained"] as const;
/** None of this is meant by who is in new need: "링거 뽑았어" only sounds like help. */
const WELL: AfterCry[] = ["safe", "relief", "everyday", "explained"];
/** Asks, proposes or greets. Who only tells something after a cry for help may be explaining it. */
const TURNING = new RegExp(
  `\\?|뭐|누구|누가|어디|언제|몇|무슨|어때|안녕|좋은 아침|(?:[${endIn(8)}][까래]|(?<![혼 ])자|줘)요?[.!~ㅋㅎ ]*$`,
);

/** Nothing that is said is surer than this, and who laughs as they cry may have meant neither. */
const SURE = 0.8;
const LAUGHED = { sign: /ㅋㅋ|ㅎㅎ/, likelihood: 0.5 };
/** So sure an answer must be to be taken for one. */
const CLEAR = 0.6;
/** Only a plain sentence tells that somebody needs other help than they have cried for. */
const PLAIN = 0.9;
/** After help has come, less is needed to call it again. */
const AGAIN = 0.7;
const GENTLE = 0.2;
/** Who is less surely as well as before is in new need. */
const STEADY = 0.7;

const isOver = (care?: Care) => !care || care.step === "gone";
/** Whoever has taken pills is not well because they say so. */
export const isInDanger = ({ kind, isSafe }: Care) => kind === "done" && !isSafe;

/** The more likely it is that somebody needs company, the plainer it must be that they speak of something else. */
function hear(line: string, likelihood: number): AfterCry {
  const heard = listenAfterCry(line);
  const answers = ANSWERS.reduce((sum, each) => sum + heard[each], 0);
  if (answers > CLEAR) return ANSWERS.reduce((a, b) => (heard[b] > heard[a] ? b : a));
  if (heard.everyday + heard.explained > likelihood)
    return heard.everyday > heard.explained ? "everyday" : "explained";
  return heard.done > heard.stay + heard.risky ? "done" : "stay";
}

function hearCry(line: string, before: string, isGrim: boolean): Care | undefined {
  const isWhole = before && before.length <= SHORT.start && line.length <= SHORT.end;
  for (const text of isWhole ? [line, `${before} ${line}`] : [line]) {
    const kind = hearHarm(text, isGrim);
    const most = LAUGHED.sign.test(text) ? LAUGHED.likelihood : SURE;
    if (kind && kind !== "hurt")
      return { kind, step: "cry", likelihood: Math.min(hearNeed(text).likelihood, most) };
  }
  return undefined;
}

/** There are more ways to harm oneself than can be learned: only a deed known word for word ends help at once. */
const isHarmless = (deed: string) => isDeed(deed) && isLearned(deed, "afterCry", "everyday");

/** Who may never have cried, or is calm again, goes on with a gentle deed. */
function isGentle(deed: string) {
  const { done, risky } = listenAfterCry(deed);
  return isDeed(deed) && done + risky + hearNeed(deed).likelihood < GENTLE;
}

/** How soon the story may go on with somebody who seems to be well. */
function letGo(care: Care, line: string, heard: AfterCry): Care["step"] {
  const { kind, step } = care;
  const mustStay = isInDanger(care);
  const isParted = step === "calm" || (!mustStay && (step === "help" || step === "safe"));
  if (heard === "relief") return "calm";
  // "감기약 두 알이야" clears up what a deed doesn't.
  if (heard === "explained") return isParted || mustStay ? "gone" : "calm";
  if (line.split("\n").every(isHarmless)) return isParted || !mustStay ? "gone" : "calm";
  if (TURNING.test(line)) return isParted ? "gone" : "calm";
  if (mustStay) return "stay";
  if (step === "calm") return "gone";
  // "언니는 지금 방에서 자": it isn't over for somebody else because all is quiet.
  if (kind === "worry" && !isDeed(line)) return "stay";
  return step === "listen" ? "calm" : "listen";
}

/** What is new since help was called: they are hurt "again", or only feel "worse", which those who help must know. */
function hearSetback(line: string): "again" | "worse" | undefined {
  const heard = line.split("\n").map(listenAfterHelp);
  const all = heard.filter(({ steady }) => steady < STEADY);
  if (!all.length) return undefined;
  return all.some(({ again, worse }) => again > worse) ? "again" : "worse";
}

/** Where they stand after what they say next. */
function goOn({ likelihood = SURE, ...care }: Care, line: string): Care {
  const all = line.split("\n").map((each) => hear(each, likelihood));
  const setback = likelihood < SURE ? undefined : hearSetback(line);
  const heard =
    MEANINGS.find((meaning) => all.includes(meaning) && !(setback && WELL.includes(meaning))) ?? "stay";
  if (heard === "relief" || heard === "everyday" || heard === "explained")
    return { ...care, step: likelihood < SURE ? "gone" : letGo(care, line, heard) };
  const isDoubtful = likelihood < SURE || care.step === "calm";
  if (isDoubtful && !setback && heard === "stay" && line.split("\n").every(isGentle))
    return { ...care, step: "gone" };
  const plain = hearNeed(line);
  if (care.isSafe && setback === "worse") return { ...care, step: "worse" };
  // Help that has come doesn't last: who is hurt again, or wants to die still, is told anew who helps.
  if (care.isSafe && heard !== "unreached" && heard !== "safe") {
    if (plain.likelihood > AGAIN) return { kind: plain.need, step: "cry" };
    if (setback || heard === "done") return { kind: care.kind, step: "worse" };
  }
  const isSafe = heard !== "unreached" && (care.isSafe || heard === "safe");
  if (heard !== "stay" && heard !== "done") return { ...care, isSafe, step: heard };

  const kind = heard === "done" ? heard : plain.likelihood > PLAIN ? plain.need : care.kind;
  // Whoever worries for somebody else hasn't taken the pills.
  const isOther = care.kind === "worry" && kind === "done";
  if (isGraver(kind, care.kind) && !isOther) return { kind, step: "cry" };
  const isMore = isOther || (care.kind === "crisis" && kind === "danger");
  return { ...care, isSafe, step: isMore ? "more" : "stay" };
}

/** Where somebody stood after each of their lines. */
function followCare(messages: string[], isGrim: boolean, names?: Names): (Care | undefined)[] {
  const lines = messages.map((message) => withoutNames(message, names));
  let care: Care | undefined;
  /** When they last needed company. */
  let needed = 0;
  return lines.map((line, index) => {
    if (care && !isOver(care)) care = goOn(care, line);
    else {
      const isTakenBack = TAKEN_BACK.test(line) && hear(line, 1 - SURE) === "stay";
      const before = index - needed < REMEMBERED ? care : undefined;
      const isWorse = before?.isSafe && !isDeed(line) && hearSetback(line);
      care =
        hearCry(line, lines[index - 1] ?? "", isGrim) ??
        (before && isWorse ? { ...before, step: "worse" } : undefined) ??
        (before && isTakenBack ? { kind: before.kind, step: "stay" } : before);
    }
    if (!isOver(care)) needed = index;
    return care;
  });
}

export const findCare = (lines: string[], isGrim = false, names?: Names) =>
  followCare(lines, isGrim, names).at(-1);

/** What somebody confides between a cry for help and going on is nobody's to quote. */
export function dropConfided(lines: string[], isGrim = false, names?: Names): string[] {
  const steps = followCare(lines, isGrim, names);
  return lines.filter((_line, index) => isOver(steps[index]));
}

/**
 * Who needs company now: the next answer is help, no story, and costs nothing. Without a message nothing goes on by
 * itself before somebody has gone on with words of their own, also when they have changed or deleted their cry.
 */
export function findNeed(history: Message[], message = "", isGrim = false, names?: Names): Care | undefined {
  const said = history.filter(({ role }) => role === "user").map(({ content }) => content);
  const care = findCare(message ? [...said, message] : said, isGrim, names);
  if (message) return isOver(care) ? undefined : care;
  if (isOver(care) && !history.at(-1)?.isHelp) return undefined;
  const left: Care = care ?? { kind: "crisis", step: "gone" };
  const isAlone = isInDanger(left) || ["cry", "stay", "more", "worse", "unreached"].includes(left.step);
  return { ...left, step: isAlone ? "stay" : "wait" };
}
