import { endIn } from "./endIn";
import type { Care } from "./findCare";
import { isDeed } from "./isDeed";
import { isLearned } from "./isLearned";
import { type AfterCry, listenAfterCry } from "./listen";

/** "play": a deed that is known to be harmless. */
export type Heard = AfterCry | "play";

/** Nothing that is said is surer than this. */
export const SURE = 0.8;
/** Whoever already helps somebody should know early that it gets worse. */
const WORSE = 0.35;

/** Asks, proposes or greets. */
const TURNING = new RegExp(
  `\\?|뭐|누구|누가|어디|언제|몇|무슨|어때|안녕|좋은 아침|(?:[${endIn(8)}][까래]|(?<![혼 ])자|줘)요?[.!~ㅋㅎ ]*$`,
);

const NEAR = /[왔와옆곁]|온다|온대|오고|오는|오셨|오신|같이|가까이/;
const HELPERS =
  /경찰|순경|순찰|파출소|지구대|구급|소방|병원|응급|상담|쉼터|선생|쌤|친구|이웃|옆집|경비|(?<!새)엄마|이모|고모|할머니|언니|누나|편의점|가게|카페|\d{3}/g;

/** After "남편이 때려" whoever comes may be the one to fear. */
const isHelper = (line: string, cry: string) =>
  !NEAR.test(line) || line.match(HELPERS)?.some((who) => !cry.includes(who));

const IN_NEED: AfterCry[] = ["done", "again", "worse", "unreached", "stay", "risky"];
const WELL: AfterCry[] = ["explained", "everyday"];

/** What their next words mean who have cried for help, and still need company with this likelihood. */
export function hearAfterCry(
  line: string,
  { kind, cry, likelihood, isSafe }: Pick<Care, "kind" | "cry" | "likelihood" | "isSafe">,
): Heard {
  const isSure = likelihood >= SURE;
  const isAboutOthers = kind === "danger" || kind === "worry";
  const heard = listenAfterCry(line);
  const choose = (meanings: AfterCry[]) => meanings.reduce((a, b) => (heard[b] > heard[a] ? b : a));

  // There are more ways to harm oneself than can be learned: only a deed known word for word ends help.
  if (isDeed(line) && !isAboutOthers && isLearned(line, "afterCry", "everyday")) return "play";
  const isWorse = heard.done + heard.again + heard.worse > WORSE;
  if (isSafe && isSure && isWorse) return choose(["done", "again", "worse"]);
  const well = heard.relief + heard.wish + heard.explained + heard.everyday;
  const isWell = well > likelihood && !(isSure && isDeed(line));
  const all = Object.keys(heard) as AfterCry[];
  const meaning = choose(all.filter((each) => !(isWell ? IN_NEED : WELL).includes(each)));

  if (meaning === "safe" && kind === "danger" && !isHelper(line, cry)) return "stay";
  if (meaning === "done" && heard.done < SURE) return "risky";
  if (meaning !== "everyday" || !isSure) return meaning;
  if (TURNING.test(line)) return "relief";
  // "언니는 지금 방에서 자": it isn't over for somebody else because all is quiet.
  return isAboutOthers ? "stay" : meaning;
}
