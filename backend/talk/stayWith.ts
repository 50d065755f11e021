import { chooseOldest } from "./chooseOldest";
import type { Care } from "./findCare";

/** What is said to who may want to die, and to who is hurt by others. */
export type Offers = Record<"crisis" | "danger", string[]>;

/** Told, not spoken: these suit whoever is there. */
const staying: Record<Care["kind"], string[]> = {
  done: [
    "이야기는 거기서 멈췄다. 먼저 119라고 했다. 지금 전화해서 무엇을 했는지만 말하면 된다고. 높은 곳이나 물가라면 한 걸음만 안쪽으로 오자고. 곁에 있는 사람을 부르고 문을 열어 두자고. 그다음은 109가 밤새 같이 있어 준다고 했다.",
    "119에 전화했는지부터 물었다. 괜찮은 것 같아도 꼭 확인을 받아야 한다고. 혼자 참지 말자고. 구급차가 오는 동안 109와 이야기하고 있어도 된다고 했다.",
    "자리를 뜨지 않았다. 아직이라면 지금 119를 누르자고 했다. 말이 안 나오면 문자로 ‘도와주세요’와 주소만 보내도 온다고. 기다리는 동안은 109가 곁에 있어 준다고 했다.",
  ],
  crisis: [
    "재촉하지 않았다. 전화기만 손 닿는 데로 밀어 주었다. 109는 말이 안 나오면 울기만 해도 끊지 않는 곳이라고 했다.",
    "끝까지 들었다. 고치려 들지도, 탓하지도 않았다. 가까운 사람 하나에게 ‘와 줘’ 두 글자만 보내자고 했다. 설명은 나중에 해도 된다고.",
    "지금 다 정하지 않아도 된다고 했다. 오늘만 넘기자고. 위험한 것은 치우고, 109에 걸자고. 새벽에도 사람이 받는다고 했다.",
  ],
  danger: [
    "말하길 잘했다고 했다. 잘못한 쪽은 따로 있다고. 112가 어려우면 여성긴급전화 1366, 청소년은 1388도 밤새 받는다고 했다.",
    "끝까지 들었다. 혼자 참지 말자고, 믿을 만한 사람 하나에게는 오늘 꼭 알리자고 했다.",
  ],
  worry: [
    "그 사람 곁에 지금 누가 있는지부터 물었다. 혼자라면 같이 있어 주고, 끊지 말고 들어 주자고 했다. 자살예방 상담전화 109는 곁에 있는 사람이 걸어도 받는다고. 당장 위험하면 119라고 했다.",
    "혼자 짊어질 일이 아니라고 했다. 죽고 싶은지 물어봐도 괜찮다고, 물어봐 주는 사람이 있어야 말할 수 있다고. 109에 함께 걸고, 가족이나 믿을 만한 어른에게도 알리자고 했다.",
    "알아봐 준 사람이 있어서 다행이라고 했다. 비밀로 해 달라고 했어도 이건 알려도 되는 일이라고. 109에 물어보면 무슨 말을 할지부터 같이 찾아 준다고 했다.",
  ],
};

const unreached = {
  crisis:
    "한 번만 더 걸어 보자고 했다. 그래도 통화 중이면 1577-0199도 밤새 받는다고. 당장 위험하면 기다리지 말고 119라고 했다. 연결될 때까지 어디 안 간다고.",
  danger:
    "한 번만 더 걸어 보자고 했다. 112는 문자로 보내도 온다고. 1366도, 청소년은 1388도 받는다고. 다치거나 급하면 119라고 했다. 먼저 사람이 있는 데로 가자고.",
};

const partings = {
  help: "전화부터 하고 오라고 했다. 다녀와서 한마디만 해 달라고. 나머지는 그때 이어도 늦지 않았다.",
  called:
    "전화한 건 정말 잘한 일이라고 했다. 쉬운 일이 아니었다고. 오늘 밤은 혼자 있지 말고, 또 힘들어지면 몇 번이고 다시 걸자고 했다.",
  calm: "알겠다고 했다. 하던 이야기로 돌아가도 좋다고. 다만 아까 그 말은 잊지 않겠다고 했다. 또 힘들어지면 언제든 멈추고 말해 달라고.",
  wait: "기다리겠다고 했다. 무슨 말이든 한마디만 하면 거기서부터 같이 이어 가자고.",
  relief: "다행이라고 했다. 그래도 그런 마음이 또 들면 언제든 멈추고 말해 달라고 했다. 웃어넘기지 않겠다고.",
};

const isAnyOf = (lines: string[], answer: string) => lines.some((line) => answer.includes(line));

export const isOfferOfHelp = (offers: Offers, answer: string) =>
  isAnyOf([...Object.values(staying), Object.values(unreached), offers.crisis, offers.danger].flat(), answer);
export const isParting = (answer: string) => isAnyOf(Object.values(partings), answer);

/** Nobody who has cried for help is left for a joke: not before they have gone on to something else themselves. */
export function stayWith(offers: Offers, told: string, { kind, step }: Care): string | undefined {
  if (step === "gone") return undefined;
  if (step === "unreached") return unreached[kind === "danger" ? "danger" : "crisis"];
  // Whoever has taken pills is not well because they say so.
  const isUnsafe = kind === "done" && step !== "called" && step !== "wait";
  if (!isUnsafe && step !== "cry" && step !== "stay") return partings[step];
  if (kind === "worry" || kind === "done") return chooseOldest(told, staying[kind]);
  return chooseOldest(told, step === "cry" ? offers[kind] : [...staying[kind], ...offers[kind]]);
}
