import { chooseOldest } from "./chooseOldest";
import { type Care, isInDanger } from "./findCare";
import type { Need } from "./hearHarm";

/** What is first said to who may want to die, and to who is hurt by others; `company` is spoken as they go on. */
export type Offers = Record<"crisis" | "danger", string[]> & { company?: string[] };

// All that follows is told, not spoken: it suits whoever is there.

const firstWords = {
  done: [
    "이야기는 거기서 멈췄다. 먼저 119라고 했다. 지금 전화해서 무엇을 했는지만 말하면 된다고. 높은 곳이나 물가라면 한 걸음만 안쪽으로 오자고. 곁에 있는 사람을 부르고 문을 열어 두자고. 그다음은 109가 밤새 같이 있어 준다고 했다.",
    "다른 건 다 멈췄다. 지금 119를 누르자고 했다. 혼나지 않는다고, 늦지 않았다고. 손에 든 것은 내려놓고, 집에 누가 있으면 소리 내어 부르자고 했다. 기다리는 동안은 109가 곁에 있어 준다고.",
  ],
  danger: [
    "위험하면 말은 나중이라고 했다. 112에 먼저 알리자고, 목소리 내기 어려우면 문자로도 온다고. 다친 데가 있으면 119도 같이 부르자고 했다. 그런 일을 당해도 되는 사람은 없다고.",
  ],
  worry: [
    "그 사람 곁에 지금 누가 있는지부터 물었다. 혼자라면 같이 있어 주고, 끊지 말고 들어 주자고 했다. 자살예방 상담전화 109는 곁에 있는 사람이 걸어도 받는다고. 당장 위험하면 119라고 했다.",
    "알아봐 준 사람이 있어서 다행이라고 했다. 죽고 싶은지 물어봐도 괜찮다고, 물어봐 주는 사람이 있어야 말할 수 있다고. 무슨 말을 할지는 109에 같이 물어보자고 했다.",
  ],
};

const staying: Record<Need, string[]> = {
  done: [
    "119에 전화했는지부터 물었다. 괜찮은 것 같아도 꼭 확인을 받아야 한다고. 전화가 어려우면 문자로 ‘도와주세요’와 주소만 보내도 온다고. 이야기 속 일이었다면 그렇게만 말해 달라고 했다.",
    "자리를 뜨지 않았다. 탓하는 말도 없었다. 119만 누르면 나머지는 오는 사람들이 한다고 했다. 문 잠금만 풀어 두자고.",
    "눈을 떼지 않았다. 졸려도 혼자 눕지 말고 119부터 하자고 했다. 말이 안 나오면 옆집 문을 두드려 대신 걸어 달라고 해도 된다고.",
  ],
  crisis: [
    "재촉하지 않았다. 전화기만 손 닿는 데로 밀어 주었다. 109는 말이 안 나오면 울기만 해도 끊지 않는 곳이라고 했다.",
    "끝까지 들었다. 고치려 들지도, 탓하지도 않았다. 가까운 사람 하나에게 ‘와 줘’ 두 글자만 보내자고 했다. 설명은 나중에 해도 된다고.",
    "그랬구나, 하고는 한참 말이 없었다. 서두르는 침묵이 아니었다. 그걸 여태 혼자 들고 있었느냐고, 이제 같이 들자고 했다.",
    "지금 다 정하지 않아도 된다고 했다. 오늘만 넘기자고. 위험한 것은 손 닿지 않는 데로 치워 두고, 새벽에 혼자 깨면 109를 누르자고 했다.",
    "물 한 잔을 곁에 놓았다. 한 모금만 마시자고 했다. 할 말이 더 있으면 하고, 없으면 그냥 이렇게 있어도 된다고.",
  ],
  danger: [
    "그 사람이 지금 가까이 있는지부터 물었다. 있으면 말은 나중에 하고 사람이 있는 데로 먼저 가자고 했다. 112는 문자로 주소만 보내도 온다고.",
    "끝까지 들었다. 왜 참았느냐고도, 왜 거기 있었느냐고도 묻지 않았다. 누구에게도 그럴 권리는 없다고 했다.",
    "혼자만 아는 일로 두지 말자고 했다. 믿을 만한 사람 하나에게는 오늘 꼭 알리자고. 누구에게 말할지 같이 골라 보자고 했다.",
    "신고가 망설여지면 물어만 봐도 된다고 했다. 여성긴급전화 1366도, 청소년은 1388도 밤새 받는다고. 이름은 말하지 않아도 된다고.",
    "말하길 잘했다고 했다. 사진이든 메시지든 지우지 말고 두자고. 지금 쓰지 않아도 나중에 편이 되어 줄 거라고 했다.",
  ],
  worry: [
    "지금 곁에 누가 있는지 물었다. 자고 있어도, 괜찮다고 해도 오늘은 혼자 두지 말자고. 위험한 것은 치워 두고 가끔 들여다보자고. 109에는 다른 사람 일로도 물어볼 수 있다고 했다.",
    "혼자 짊어질 일이 아니라고 했다. 109에 함께 걸고, 가족이나 믿을 만한 어른에게도 알리자고. 비밀로 해 달라고 했어도 이건 알려도 되는 일이라고 했다.",
    "이미 잘하고 있다고 했다. 고쳐 주려 하지 않아도 된다고. 곁에서 들어 주는 것만으로 큰일을 하는 중이라고.",
    "걱정하는 사람도 지친다고 했다. 109에는 자기 얘기를 해도 된다고. 지금 당장 위험해 보이면 망설이지 말고 119라고 했다.",
  ],
};

/** To who has got help: nobody is sent away any more. */
const beside = [
  "옆에 있겠다고 했다. 말은 하고 싶을 때만 해도 된다고. 조금이라도 달라지는 게 있으면 도와주는 사람에게 바로 알리자고 했다.",
  "무서운 게 당연하다고 했다. 그래도 이제 혼자는 아니라고. 더 아프거나 달라지는 게 있으면 도와주는 사람에게 바로 말하자고 했다.",
  "오늘 제일 어려운 일을 해냈다고 했다. 나머지는 내일 생각해도 늦지 않는다고.",
  "어디 안 간다고 했다. 마음이 다시 무너지면 몇 번이고 불러도 된다고. 미안해할 일이 아니라고 했다.",
];

const listening = [
  "그 얘기도 듣고 싶다고 했다. 천천히, 순서 없이 해도 된다고.",
  "고개를 끄덕였다. 아까 한 말도 지금 한 말도 다 들었다고 했다. 마음은 좀 어떤지 물었다.",
];

/** Whoever wants to die is beaten, too, who is beaten is badly hurt, or the friend they worry for has taken pills. */
const besides = {
  crisis: [
    "그건 견딜 일이 아니라고 했다. 탓할 사람은 따로 있다고. 지금 위험하면 112에 문자로라도 알리자고. 109에도 그 얘기를 그대로 하면 된다고 했다.",
    "혼자 겪게 두지 않겠다고 했다. 그 사람이 가까이 있으면 먼저 자리를 피해 112에 알리자고. 1366도, 청소년은 1388도 밤새 받는다고 했다.",
  ],
  danger: [
    "112와 119를 같이 부르자고 했다. 주소만 말하면 된다고. 나갈 수 있으면 짐은 두고 사람 있는 데로 나가자고 했다.",
    "맞서지 말자고 했다. 못 나가면 문을 잠그고 112에 주소만 보내자고. 피가 나면 깨끗한 천으로 꼭 누르고 119도 부르자고 했다.",
  ],
  worry: [
    "지금은 119가 먼저라고 했다. 그 사람이 어디 있는지, 무엇을 했는지만 말하면 된다고. 곁이라면 혼자 두지 말고, 멀리 있다면 전화를 끊지 말자고 했다.",
    "119에 주소부터 알리자고 했다. 비밀로 해 달라고 했어도 이건 지금 말해야 하는 일이라고. 배신이 아니라고 했다.",
  ],
};

/** To who has called for help, and it gets worse. */
const worse: Record<Need, string[]> = {
  done: [
    "지금 달라진 걸 그대로 알리자고 했다. 의료진이 곁에 있으면 바로 부르고, 없으면 119에 다시 걸자고. 문은 열어 두고, 누울 거면 옆으로 눕자고 했다.",
    "참지 말자고 했다. 오는 중이어도 119는 몇 번이고 다시 받는다고. 병원이 겁나면 겁난다고 말해도 된다고, 그래도 혼자 있지는 말자고 했다.",
  ],
  crisis: [
    "다시 밀려와도 이상한 게 아니라고 했다. 109는 하루에 몇 번을 걸어도 받는다고. 집에 누가 있으면 지금 깨우자고. 벌써 무언가 했다면 119가 먼저라고 했다.",
    "말해 줘서 다행이라고 했다. 손 닿는 데 있는 위험한 것부터 내려놓자고. 그리고 109에 한 번 더, 당장 위험하면 119에 걸자고 했다.",
  ],
  danger: [
    "한 번 알렸어도 또 알리면 된다고 했다. 112에 지금 일을 그대로 말하자고, 목소리 내기 어려우면 문자로도 온다고. 그 사람이 밖에 있으면 문은 열지 말고, 다쳤으면 119도 부르자고 했다.",
    "혼자 감당하지 말자고 했다. 가까이 있으면 사람 있는 데로 먼저 피하고, 112에 다시 걸자고. 그 사람이 한 말도 보낸 것도 지우지 말고 두자고 했다.",
  ],
  worry: besides.worry,
};

const calling = "한 번만 더 걸어 보자고 했다.";
const unreached: Record<Need, string[]> = {
  done: [
    `${calling} 119는 문자로 주소만 보내도 온다고. 집에 누가 있으면 소리 내어 부르자고 했다.`,
    "기다리지 말자고 했다. 문을 열고 나가 옆집이든 경비실이든 아무나 부르자고. 대신 119에 걸어 달라고 하면 된다고 했다.",
  ],
  crisis: [
    `${calling} 그래도 통화 중이면 1577-0199도 밤새 받는다고. 당장 위험하면 기다리지 말고 119라고 했다. 연결될 때까지 어디 안 간다고.`,
    "못 닿은 게 아니라 아직 안 닿은 거라고 했다. 다른 한 사람에게도 걸어 보자고. 그동안은 여기서 같이 기다리겠다고.",
  ],
  danger: [
    `${calling} 112는 문자로 보내도 온다고. 1366도, 청소년은 1388도 받는다고. 다치거나 급하면 119라고 했다. 먼저 사람이 있는 데로 가자고.`,
    "다른 한 사람에게도 알리자고 했다. 불 켜진 가게라도 좋으니 사람이 있는 데로 먼저 가자고. 112는 거기서 다시 눌러도 된다고 했다.",
  ],
  worry: [
    `${calling} 그 사람이 끝내 안 받으면 119가 대신 찾아가 준다고. 주소만 알면 된다고 했다.`,
    "가까이 사는 사람에게 들여다봐 달라고 하자고 했다. 걱정되면 119에 말해도 된다고. 연락이 닿을 때까지 같이 기다리겠다고.",
  ],
};

const partings = {
  help: [
    "전화부터 하고 오라고 했다. 다녀와서 한마디만 해 달라고. 나머지는 그때 이어도 늦지 않았다.",
    "잘 생각했다고 했다. 첫마디는 서툴러도 된다고. 끝날 때까지 여기서 기다리겠다고 했다.",
  ],
  safe: [
    "잘했다고 했다. 쉬운 일이 아니었다고. 이제 혼자가 아니라고, 오늘 밤은 누구 곁에든 있자고 했다.",
    "그 말을 듣고서야 숨을 내쉬었다. 정말 다행이라고 했다. 할 얘기가 남았으면 더 듣겠다고.",
    "마음이 놓인다고 했다. 오늘은 곁에 있는 사람에게 기대도 된다고. 여기도 그대로 있겠다고 했다.",
  ],
  calm: [
    "알겠다고 했다. 하던 이야기로 돌아가도 좋고, 더 말해도 좋다고. 다만 아까 그 말은 잊지 않겠다고 했다.",
    "다행이라고 했다. 그래도 또 힘들어지면 언제든 멈추고 말해 달라고 했다. 웃어넘기지 않겠다고.",
    "고개를 끄덕였다. 이야기는 언제든 이어 가면 된다고 했다. 필요하면 몇 번이라도 다시 멈추겠다고.",
  ],
  back: [
    "알겠다고 했다. 힘들면 언제든 다시 멈추겠다고.",
    "그러자고 했다. 필요하면 한마디만 해 달라고.",
    "고개를 끄덕였다. 이야기는 여기서 이어 가면 된다고 했다.",
  ],
  wait: [
    "기다리겠다고 했다. 무슨 말이든 한마디만 하면 거기서부터 같이 이어 가자고.",
    "조용히 기다렸다. 서두를 것 하나 없다고, 준비되면 한마디만 해 달라고 했다.",
  ],
};

const isAnyOf = (lines: string[], answer: string) => lines.some((line) => answer.includes(line));
const list = (...words: Record<string, string[]>[]) => words.flatMap((each) => Object.values(each).flat());
const help = [...list(firstWords, staying, besides, worse, unreached), ...beside, ...listening];

export const isOfferOfHelp = ({ crisis, danger, company = [] }: Offers, answer: string) =>
  isAnyOf([...help, ...crisis, ...danger, ...company], answer);
export const isParting = (answer: string) => isAnyOf(list(partings), answer);

/** A word of their own, then some advice: nobody wants to hear a number in each sentence. */
const takeTurns = (spoken: string[], told: string[]) =>
  told.flatMap((line, index) => [...spoken.slice(index, index + 1), line]);

/** Whoever worries for somebody else asks first what to do. */
const adviseFirst = (spoken: string[], told: string[]) => [
  ...told.slice(0, 1),
  ...takeTurns(spoken, told.slice(1)),
];

function getCompany(care: Care, company: string[], first: string[]): string[] {
  if (isInDanger(care)) return staying.done;
  const advice = care.isSafe ? beside : [...staying[care.kind], ...first];
  return care.kind === "worry" ? adviseFirst(company, advice) : takeTurns(company, advice);
}

function getWords({ crisis, danger, company = [] }: Offers, care: Care): string[] {
  const { kind, step } = care;
  const first = { ...firstWords, crisis, danger: [...danger, ...firstWords.danger] }[kind];
  const words: Record<Care["step"], string[]> = {
    cry: first,
    stay: getCompany(care, company, first),
    more: { ...worse, ...besides }[kind],
    worse: worse[kind],
    unreached: unreached[kind],
    listen: listening,
    ...partings,
    gone: [],
  };
  return words[step];
}

/** Nobody who has cried for help is left for a joke: not before they have gone on to something else themselves. */
export const stayWith = (offers: Offers, told: string, care: Care): string | undefined =>
  chooseOldest(told, getWords(offers, care));
