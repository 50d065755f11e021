import { type Harm, hearHarm } from "./hearHarm";
import { isDeed } from "./isDeed";
import { listenAfterCry } from "./listen";
import type { Message } from "./Message";

/**
 * Where somebody stands who has cried for help: they have just done so, need company, will call or have called
 * somebody, reach nobody, say that it is over, talk of something else, or have gone on with the story.
 */
export type Care = {
  kind: Exclude<Harm, "hurt">;
  step: "cry" | "stay" | "help" | "called" | "unreached" | "relief" | "calm" | "gone";
};

/** Two messages may be one sentence: "죽고", "싶어". */
const SHORT = { start: 4, end: 8 };
/** So long a word such as "사실 장난 아니야" is understood. */
const REMEMBERED = 12;
/** In doubt somebody still needs company, most of all where it seems that they talk of something else. */
const SURE = { answer: 0.5, everyday: 0.7 };
const TAKEN_BACK = /사실|안 ?괜찮|아직도|진심/;

function hearCry(line: string, before: string, isGrim: boolean): Care["kind"] | undefined {
  const harm = hearHarm(line, isGrim);
  if (harm && harm !== "hurt") return harm;
  const isWhole = before && before.length <= SHORT.start && line.length <= SHORT.end;
  return isWhole && hearHarm(`${before} ${line}`, isGrim) === "crisis" ? "crisis" : undefined;
}

function hearStep(line: string) {
  const heard = listenAfterCry(line);
  const likeliest = (Object.keys(heard) as (keyof typeof heard)[]).reduce((a, b) =>
    heard[b] > heard[a] ? b : a,
  );
  return heard[likeliest] > SURE[likeliest === "everyday" ? "everyday" : "answer"] ? likeliest : "stay";
}

function getStep({ kind, step }: Care, line: string): Care["step"] {
  // In a party several write at once: one who acts doesn't speak for one who needs company.
  const steps = line.split("\n").map(hearStep);
  const heard = steps.find((each) => each !== "everyday") ?? "everyday";
  if (step === "gone") return heard === "stay" && TAKEN_BACK.test(line) ? "stay" : "gone";
  if (heard === "explained") return "gone";
  if (heard !== "everyday") return heard;
  const hasGoneOn = kind !== "done" && line.split("\n").every(isDeed);
  return hasGoneOn || !["cry", "stay", "unreached"].includes(step) ? "gone" : "calm";
}

/** Where somebody stood after each of their lines: one calm sentence doesn't end what another began. */
function followCare(lines: string[], isGrim: boolean): (Care | undefined)[] {
  let care: Care | undefined;
  let cried = 0;
  return lines.map((line, index) => {
    const isAnswer = care !== undefined && !["stay", "everyday"].includes(hearStep(line));
    const kind = hearCry(line, lines[index - 1] ?? "", isGrim || isAnswer);
    if (kind) {
      cried = index;
      care = { kind, step: "cry" };
    } else if (care) care = index - cried < REMEMBERED ? { ...care, step: getStep(care, line) } : undefined;
    return care;
  });
}

export const findCare = (lines: string[], isGrim = false) => followCare(lines, isGrim).at(-1);

const hasGoneOn = (care?: Care) => !care || care.step === "gone";

/** What somebody confides between a cry for help and going on is nobody's to quote. */
export function dropConfided(lines: string[], isGrim = false): string[] {
  const steps = followCare(lines, isGrim);
  return lines.filter((_line, index) => hasGoneOn(steps[index]));
}

/** Who needs company now. Who asks to go on without a word is stayed with once, then the story goes on. */
export function findNeed(history: Message[], message = "", isGrim = false): Care | undefined {
  const said = history.filter(({ role }) => role === "user").map(({ content }) => content);
  if (!message && history.at(-2)?.role !== "user") return undefined;
  const care = findCare(message ? [...said, message] : said, isGrim);
  if (!care || hasGoneOn(care)) return undefined;
  if (message) return care;
  return ["cry", "stay", "unreached"].includes(care.step) ? { ...care, step: "stay" } : undefined;
}

/** Until they have gone on with the story, nobody pays for company. */
export const isCaredFor = (lines: string[], isGrim = false) => !hasGoneOn(findCare(lines, isGrim));
