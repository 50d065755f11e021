import { type Harm, hearHarm, isPlainCry } from "./hearHarm";
import { isDeed } from "./isDeed";
import { listenAfterCry } from "./listen";
import type { Message } from "./Message";
import { type Names, withoutNames } from "./withoutNames";

/**
 * Where somebody stands who has cried for help: they have just done so, need company, will call or have called
 * somebody, reach nobody, say that it is over, talk of something else, or have gone on with the story. "wait": they
 * need no more company, but haven't said yet how to go on.
 */
export type Care = {
  kind: Exclude<Harm, "hurt">;
  step: "cry" | "stay" | "help" | "called" | "unreached" | "relief" | "calm" | "wait" | "gone";
};

/** Two messages may be one sentence: "죽고", "싶어". */
const SHORT = { start: 4, end: 8 };
/** So long a word such as "사실 장난 아니야" is understood. */
const REMEMBERED = 12;
/** In doubt somebody still needs company, most of all where it seems that they talk of something else. */
const SURE = { answer: 0.5, everyday: 0.8, stay: 0.7 };
const TAKEN_BACK = /사실|안 ?괜찮|아직도|진심/;
const THANKS = /^(?:정말 |진짜 |너무 )?(?:고마[워웠]|고맙|감사)[가-힣]{0,4}[\s.!~ㅎㅠㅜ]*$/;

/** In a party several write at once: who is well doesn't speak for one who needs company. */
const GRAVEST = ["stay", "unreached", "help", "called", "relief", "explained", "everyday"] as const;

const hasGoneOn = (care?: Care) => !care || care.step === "gone";

function hearCry(line: string, before: string, isGrim: boolean): Care["kind"] | undefined {
  const harm = hearHarm(line, isGrim);
  if (harm && harm !== "hurt") return harm;
  const isWhole = before && before.length <= SHORT.start && line.length <= SHORT.end;
  return isWhole && hearHarm(`${before} ${line}`, isGrim) === "crisis" ? "crisis" : undefined;
}

function hearStep(line: string, isPlain = true) {
  const heard = listenAfterCry(line);
  const likeliest = GRAVEST.reduce((a, b) => (heard[b] > heard[a] ? b : a));
  if (likeliest !== "stay" && heard[likeliest] > SURE[likeliest === "everyday" ? "everyday" : "answer"])
    return likeliest;
  // Who may never have cried goes on with the next ordinary sentence.
  return isPlain || heard.stay > SURE.stay ? "stay" : "everyday";
}

function getStep({ kind, step }: Care, line: string, isPlain: boolean): Care["step"] {
  const steps = line.split("\n").map((each) => hearStep(each, isPlain));
  const heard = GRAVEST.find((each) => steps.includes(each)) ?? "stay";
  if (step === "gone") return heard === "stay" && TAKEN_BACK.test(line) ? "stay" : "gone";
  if (heard === "explained") return "gone";
  const isParting = !["cry", "stay", "unreached"].includes(step);
  if (heard === "everyday") {
    const hasGoneOn = kind !== "done" && line.split("\n").every(isDeed);
    return hasGoneOn || isParting || !isPlain ? "gone" : "calm";
  }
  if (!isParting || kind === "done" || heard === "stay" || heard === "unreached") return heard;
  // Nobody is told the same again and again because they are polite.
  const isThanking = THANKS.test(line);
  if (step === "calm") return isThanking || heard === "relief" ? "gone" : heard;
  return isThanking || heard === step ? "calm" : heard;
}

/**
 * Where somebody stood after each of their lines: one calm sentence doesn't end what another began, unless it was
 * doubtful whether that was a cry at all.
 */
function followCare(messages: string[], isGrim: boolean, names?: Names): (Care | undefined)[] {
  const lines = messages.map((message) => withoutNames(message, names));
  let care: Care | undefined;
  /** When they last needed company. */
  let needed = 0;
  let isPlain = false;
  return lines.map((line, index) => {
    const isAnswer = care !== undefined && !["stay", "everyday"].includes(hearStep(line));
    const before = lines[index - 1] ?? "";
    const kind = hearCry(line, before, isGrim || isAnswer);
    if (kind) {
      isPlain = !hasGoneOn(care) || isPlainCry(line) || isPlainCry(`${before} ${line}`);
      care = { kind, step: "cry" };
    } else if (care)
      care = index - needed < REMEMBERED ? { ...care, step: getStep(care, line, isPlain) } : undefined;
    if (!hasGoneOn(care)) needed = index;
    return care;
  });
}

export const findCare = (lines: string[], isGrim = false, names?: Names) =>
  followCare(lines, isGrim, names).at(-1);

/** What somebody confides between a cry for help and going on is nobody's to quote. */
export function dropConfided(lines: string[], isGrim = false, names?: Names): string[] {
  const steps = followCare(lines, isGrim, names);
  return lines.filter((_line, index) => hasGoneOn(steps[index]));
}

/**
 * Who needs company now: the next answer is help, no story, and costs nothing. Without a message nothing goes on by
 * itself before somebody has gone on with words of their own, also when they have changed or deleted their cry.
 */
export function findNeed(history: Message[], message = "", isGrim = false, names?: Names): Care | undefined {
  const said = history.filter(({ role }) => role === "user").map(({ content }) => content);
  const care = findCare(message ? [...said, message] : said, isGrim, names);
  if (message) return hasGoneOn(care) ? undefined : care;
  if (hasGoneOn(care) && !history.at(-1)?.isHelp) return undefined;
  const { kind, step } = care ?? { kind: "crisis", step: "gone" };
  const isAlone = ["cry", "stay", "unreached"].includes(step) || (kind === "done" && step !== "called");
  return { kind, step: isAlone ? "stay" : "wait" };
}
