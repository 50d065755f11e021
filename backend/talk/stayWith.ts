import { chooseOldest } from "./chooseOldest";
import type { Care } from "./findCare";
import type { Need } from "./hearHarm";
import { toldHelp } from "./toldHelp";

/** What is first said in a voice of one's own. `company` stands once before what helps. */
export type Offers = Partial<Record<Need, string[]>> & { company?: string };

const NUMBERS: Record<Need, string> = { done: "119", danger: "112", crisis: "109", worry: "109" };

/**
 * How they get back to what they were at, told by the app in each answer of help: not every room suggests replies. The
 * words are none that somebody might use for what happens to them.
 */
const WAYS_BACK = {
  story: "‘하던 얘기 계속하자’ 한마디면 그대로 이어져요.",
  /** After pills or a cut. */
  unreal:
    "치료를 받았거나 이제 안전하면 그렇게 말해 주세요. 정말 있었던 일이 아니면 ‘있었던 일 아니야’라고만 해 주세요.",
};
/** Where several read the answer, nobody but who has told of it can say that it wasn't real. */
const WAY_FOR_OTHERS = "다른 분은 ‘하던 얘기 계속하자’ 한마디면 이어 갈 수 있어요.";

/** The answer to who needs help, in parts; `told` is all that was said to them so far. */
export function stayWith(offers: Offers, told: string, care: Care, words = toldHelp): string[] {
  const { needs, step, isHelped } = care;
  const [need] = needs;
  const isFirst = step === "cry";
  const first = (isFirst && offers[need]) || (step === "unreached" && words.unreached[need]) || [];
  const further = isHelped ? words.helped : words.more[need];
  const text = chooseOldest(told, [...first, ...further]) ?? "";

  const { company = "" } = offers;
  const isGentle = need === "crisis" && step === "stay" && !isHelped && !told.includes(company);
  // Not everybody in danger can speak, nor wants to who has just cried for help.
  const needsText = (each: Need) => (each === "danger" && !isHelped) || (each === "crisis" && isFirst);
  const isMissing = (each: Need) =>
    !text.includes(NUMBERS[each]) || (needsText(each) && !text.includes("문자"));
  const besides = needs.filter(isMissing).map((each) => chooseOldest(told, words.besides[each]));
  const back = WAYS_BACK[need === "done" && !isHelped ? "unreal" : "story"];
  return [isGentle ? company : "", text, besides.join(" "), back].filter((part) => part !== "");
}

/** What leads on from an answer of help: a wish for the story or, after pills or a cut, that it wasn't real. */
export const findWayBack = (answer: string) =>
  (["story", "unreal"] as const).find((way) => answer.includes(WAYS_BACK[way]));

/** An answer that all members of a party read. */
export const tellOthers = (answer: string) =>
  findWayBack(answer) === "unreal" ? `${answer}\n\n${WAY_FOR_OTHERS}` : answer;
