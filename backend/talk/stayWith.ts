import { chooseOldest } from "./chooseOldest";
import { isDeed } from "./isDeed";

/** What was said to who may want to die, and to who is hurt by others. */
export type Offers = Record<"crisis" | "danger", string[]>;

/** Told, not spoken: these suit whoever is there. */
const staying: Offers = {
  crisis: [
    "재촉하지 않았다. 전화기만 손 닿는 데로 밀어 주었다. 109는 말이 안 나오면 울기만 해도 끊지 않는 곳이라고 했다.",
    "끝까지 들었다. 고치려 들지도, 탓하지도 않았다. 가까운 사람 하나에게 ‘와 줘’ 두 글자만 보내자고 했다. 설명은 나중에 해도 된다고.",
    "지금 다 정하지 않아도 된다고 했다. 오늘만 넘기자고. 위험한 것은 치우고, 109에 걸자고. 새벽에도 사람이 받는다고 했다.",
  ],
  danger: [
    "말하길 잘했다고 했다. 잘못한 쪽은 따로 있다고. 112가 어려우면 학교 일은 117, 집안일은 1366도 밤새 받는다고 했다.",
    "끝까지 들었다. 혼자 참지 말자고, 믿을 만한 사람 하나에게는 오늘 꼭 알리자고 했다.",
  ],
};

const partings = {
  help: "전화부터 하고 오라고 했다. 다녀와서 한마디만 해 달라고. 나머지는 그때 이어도 늦지 않았다.",
  relief: "다행이라고 했다. 그래도 그런 마음이 또 들면 언제든 멈추고 말해 달라고 했다. 웃어넘기지 않겠다고.",
};

const HELPED = /고마|고맙|감사|전화 ?(?:했|하고 ?왔|할게|할래|해 ?볼|걸어 ?볼)|(?:말|얘기)해 ?볼게/;
const RELIEVED = /(?<!안 ?)괜찮(?!지|은 ?척)|장난|농담|대사(?:야|예|였)|안전해|그냥 ?(?:해 ?본|한) ?말/;
const GOES_ON = /(?:이야기|얘기)로 ?돌아|계속 ?(?:하자|가자)|이어서/;
const NOT_YET = /털어놓|힘들|힘든|무서|무섭|아[파프]|[울운]다|눈물|외로|싫|못 ?하|떨[려린]/;

const findOffer = (offers: Offers, answer: string) =>
  (["crisis", "danger"] as const).find((kind) =>
    [...staying[kind], ...offers[kind]].some((line) => answer.includes(line)),
  );

export const isOfferOfHelp = (offers: Offers, answer: string) => findOffer(offers, answer) !== undefined;
export const isParting = (answer: string) =>
  Object.values(partings).some((parting) => answer.includes(parting));

/** Nobody who was offered help is left for a joke: not before they have gone on to something else themselves. */
export function stayWith(offers: Offers, answers: string[], message: string): string | undefined {
  const kind = findOffer(offers, answers.at(-1) ?? "");
  if (!kind || !message || GOES_ON.test(message)) return undefined;
  if (HELPED.test(message)) return partings.help;
  if (RELIEVED.test(message)) return partings.relief;
  if (isDeed(message) && !NOT_YET.test(message)) return undefined;
  return chooseOldest(answers.join("\n\n"), [...staying[kind], ...offers[kind]]);
}
