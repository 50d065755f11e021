import { chooseOldest } from "./chooseOldest";
import type { Care } from "./findCare";
import type { Need } from "./hearHarm";
import { toldHelp } from "./toldHelp";

/** What is first said in a voice of one's own. `company` stands once before what helps. */
export type Offers = Partial<Record<Need, string[]>> & { company?: string };

const NUMBERS: Record<Need, string> = { done: "119", danger: "112", crisis: "109", worry: "109" };

const sayHelped = (helped: string[], need: Need) =>
  helped.map((text) => text.replace("{number}", NUMBERS[need]));

/** The answer to who needs help, in parts; `told` is all that was said to them so far. */
export function stayWith(offers: Offers, told: string, care: Care, words = toldHelp): string[] {
  const { needs, step, isHelped } = care;
  const [need] = needs;
  const isFirst = step === "cry";
  const first = (isFirst && offers[need]) || (step === "unreached" && words.unreached[need]) || [];
  const further = isHelped ? sayHelped(words.helped, need) : words.more[need];
  const text = chooseOldest(told, [...first, ...further]) ?? "";

  const { company = "" } = offers;
  const isGentle = need === "crisis" && step === "stay" && !isHelped && !told.includes(company);
  // Not everybody in danger can speak.
  const isMissing = (each: Need) =>
    !text.includes(NUMBERS[each]) || (each === "danger" && !isHelped && !text.includes("문자"));
  const besides = needs.filter(isMissing).map((each) => chooseOldest(told, words.besides[each]));
  const back = need === "done" ? words.unreal : words.back;
  if (isFirst && needs.length === 1 && !text.includes(back)) besides.push(back);
  return [isGentle ? company : "", text, besides.join(" ")].filter((part) => part !== "");
}

const { more, unreached, helped } = toldHelp;
const afterHarm = [...more.done, ...unreached.done];
const others = [
  ...[more, unreached].flatMap((each) => Object.values(each).flat()),
  ...(Object.keys(NUMBERS) as Need[]).flatMap((need) => sayHelped(helped, need)),
];

/** What leads on from an answer of help: a wish for the story or, after pills or a cut, that it wasn't real. */
export function findWayBack({ crisis = [], danger = [] }: Offers, answer: string) {
  const isAnyOf = (lines: string[]) => lines.some((line) => answer.includes(line));
  if (isAnyOf(afterHarm)) return "unreal";
  return isAnyOf([...crisis, ...danger, ...others]) ? "story" : undefined;
}
