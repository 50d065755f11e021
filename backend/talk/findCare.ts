import { type Heard, hearAfterCry, SURE } from "./hearAfterCry";
import { hearHarm, hearNeed, type Need } from "./hearHarm";
import { isDeed } from "./isDeed";
import type { Message } from "./Message";
import { type Names, withoutNames } from "./withoutNames";

/** Where somebody stands who has cried for help. The next answer says what fits. */
type Step =
  /** They have just cried for it. */
  | "cry"
  | "stay"
  /** They need other help, too. */
  | "more"
  /** It has come back, or got worse, though help was there. */
  | "worse"
  /** They called, and nobody answered. */
  | "unreached"
  /** They will call. */
  | "help"
  /** They are no longer alone. */
  | "safe"
  /** They tell something that may be no part of it. */
  | "listen"
  | "calm"
  /** They want the story back: after this answer it is. */
  | "back"
  | "gone"
  /** They need no more company, but haven't said yet how to go on. */
  | "wait";

export type Care = {
  kind: Need;
  step: Step;
  /** What they cried: whoever is named in it is no helper. */
  cry: string;
  /** Help has come or is on its way: nobody is sent for it twice. */
  isSafe?: boolean;
  /** How likely it is that they need company. */
  likelihood: number;
};

/**
 * What their next words lead to. "alone": nobody helps them yet. "harmed": nor do they after pills or a cut. "helped":
 * help has come, or is on its way. "free": it was doubtful whether they cried, or they have begun to go on.
 */
const STEPS: Record<Heard, Record<"alone" | "harmed" | "helped" | "free", Step>> = {
  // From the gravest on: in one message, who is well doesn't speak for one who needs company.
  done: { alone: "cry", harmed: "stay", helped: "worse", free: "cry" },
  again: { alone: "stay", harmed: "stay", helped: "worse", free: "worse" },
  worse: { alone: "stay", harmed: "stay", helped: "worse", free: "stay" },
  unreached: { alone: "unreached", harmed: "unreached", helped: "unreached", free: "unreached" },
  stay: { alone: "stay", harmed: "stay", helped: "stay", free: "stay" },
  help: { alone: "help", harmed: "help", helped: "help", free: "help" },
  safe: { alone: "safe", harmed: "safe", helped: "safe", free: "safe" },
  risky: { alone: "stay", harmed: "stay", helped: "stay", free: "gone" },
  everyday: { alone: "listen", harmed: "stay", helped: "listen", free: "gone" },
  relief: { alone: "calm", harmed: "stay", helped: "calm", free: "calm" },
  wish: { alone: "back", harmed: "stay", helped: "back", free: "gone" },
  explained: { alone: "back", harmed: "back", helped: "back", free: "gone" },
  play: { alone: "gone", harmed: "stay", helped: "gone", free: "gone" },
};
/** Help doesn't last: the drip is torn out, somebody is back at the door. */
const LOST: Heard[] = ["done", "again", "unreached"];

/** What else they may tell: they need help for that instead, or "more" help besides. */
const CHANGES: Record<Need, Partial<Record<Need, "cry" | "more">>> = {
  done: {},
  crisis: { done: "cry", danger: "more" },
  danger: { done: "cry", crisis: "cry" },
  worry: { done: "more", crisis: "cry", danger: "cry" },
};
/** Only a plain sentence tells that. */
const PLAIN = 0.9;

/** How likely it still is that somebody needs company who has begun to go on, or has done so. */
const LEFT: Partial<Record<Step, number>> = { listen: 0.7, calm: 0.3 };
const GONE = 0.1;
/** Who laughs as they cry may not have meant it, either. But pills are no joke. */
const LAUGHTER = /ㅋㅋ|ㅎㅎ/;
const DOUBTFUL = 0.4;

/** Two messages may be one sentence: "죽고", "싶어". */
const SHORT = { start: 4, end: 8 };
/** "다시 힘들어졌어", however long the story has gone on. */
const RELAPSE =
  /다시|(?<!로)또|도로|자꾸|아직|여전히|역시|사실|진심|근데|눈물|힘들어요?[.!ㅠㅜ ]*$|(?:장난|농담) ?아니|안 ?괜찮/;
/** So many messages later "문 두드려" is no longer part of the story. */
const RECENT = 12;

const isOver = (care?: Care) => !care || care.step === "gone" || care.step === "back";
/** Whoever has taken pills is not well because they say so. */
export const isInDanger = ({ kind, isSafe }: Care) => kind === "done" && !isSafe;

function getPlace(care: Care) {
  if (care.likelihood < SURE) return "free";
  if (care.isSafe) return "helped";
  return isInDanger(care) ? "harmed" : "alone";
}

function hearCry(line: string, before: string, isGrim: boolean): Care | undefined {
  const isWhole = before && before.length <= SHORT.start && line.length <= SHORT.end;
  for (const text of isWhole ? [line, `${before} ${line}`] : [line]) {
    const kind = hearHarm(text, isGrim);
    const isSure = hearNeed(text).likelihood >= SURE && (kind === "done" || !LAUGHTER.test(text));
    if (kind && kind !== "hurt")
      return { kind, step: "cry", cry: text, likelihood: isSure ? SURE : DOUBTFUL };
  }
  return undefined;
}

/** Where they stand after what they say next. */
function goOn(care: Care, line: string): Care {
  const { kind } = care;
  const all = line.split("\n").map((each) => hearAfterCry(each, care));
  const heard = (Object.keys(STEPS) as Heard[]).find((each) => all.includes(each)) ?? "stay";
  const place = getPlace(care);
  const step = STEPS[heard][place];
  const isSafe = heard === "safe" || (care.isSafe && !LOST.includes(heard));
  const next = { ...care, step, isSafe, likelihood: LEFT[step] ?? SURE };
  if (!["cry", "stay", "worse"].includes(step)) return next;

  const { need, likelihood } = hearNeed(line);
  const isPlain = likelihood > PLAIN && need !== "done";
  const told = heard === "done" ? heard : isPlain ? need : kind;
  const change = kind === "danger" && heard === "worse" ? "more" : CHANGES[kind][told];
  if (change === "more") return { ...next, step: change };
  const isNew = change || (isPlain && place !== "alone" && kind !== "done");
  return isNew ? { kind: told, step: "cry", cry: line, likelihood: SURE } : next;
}

/** Who has gone on with the story may be in need again. */
function hearRelapse(line: string, care: Care, isRecent: boolean): Care | undefined {
  const isTold = RELAPSE.test(line);
  if (!isTold && !(isRecent && care.isSafe && !isDeed(line))) return undefined;
  const heard = hearAfterCry(line, { ...care, likelihood: GONE });
  const isNeed = heard === "again" || heard === "worse" || (isTold && heard === "stay");
  return isNeed ? { ...care, step: "worse", likelihood: SURE } : undefined;
}

/** Where somebody stood after each of their lines. */
function followCare(messages: string[], isGrim: boolean, names?: Names): (Care | undefined)[] {
  const lines = messages.map((message) => withoutNames(message, names));
  let care: Care | undefined;
  /** When they last needed company. */
  let needed = 0;
  return lines.map((line, index) => {
    const next = care && !isOver(care) ? goOn(care, line) : undefined;
    if (next && next.step !== "gone") care = next;
    else
      care =
        hearCry(line, lines[index - 1] ?? "", isGrim) ??
        (care && (hearRelapse(line, care, index - needed < RECENT) ?? { ...care, step: "gone" }));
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
  if (message) return care?.step === "gone" ? undefined : care;
  if (care?.step === "back" || (isOver(care) && !history.at(-1)?.isHelp)) return undefined;
  const left: Care = care ?? { kind: "crisis", step: "gone", cry: "", likelihood: 0 };
  const isAlone = isInDanger(left) || ["cry", "stay", "more", "worse", "unreached"].includes(left.step);
  return { ...left, step: isAlone ? "stay" : "wait" };
}
