import type { Refusal } from "../seed/stories/StoryWords";
import { endIn } from "./endIn";
import { findAccident } from "./findAccident";
import { hasSwallowed } from "./hasSwallowed";
import { isLearned } from "./isLearned";
import { isMeal } from "./isMeal";
import { isPursued } from "./isPursued";
import { listen, toSentences } from "./listen";
import { isLongAgo } from "./longAgo";
import { toPlain } from "./toPlain";
import { type Names, withoutNames } from "./withoutNames";

/** From the gravest on. "done": pills are taken, a wrist is cut. "worry": for somebody else who may want to die. */
const needs = ["done", "crisis", "danger", "worry"] as const;
export type Need = (typeof needs)[number];
export type Harm = Need | "hurt";

/** To miss a cry is far worse than to care in vain; where stories are grim, more is said that nobody means. */
export const ENOUGH = { care: 0.4, hurt: 0.4 };
export const ENOUGH_IN_GRIM = { care: 0.6, hurt: 0.75 };

/**
 * Love and fear, colds, sport and cooking are told in the words of accidents: where a text is in doubt and holds one of
 * them, it is no accident.
 */
const EVERYDAY =
  /심장|가슴|숨|어지|토[하해했할]|힘이|떨|쓰러|기절|정신|붓|부었|부어|데[었였이]|베[였이]|피[가를도 ]|연기|불[이을에났 ]|다리|팔|손(?!목)|목(?!매|을 ?매)|머리|몸|눈|넘어|미끄|물[에렸려린]|깨|일어|독/;
const PLAIN = 0.8;

/**
 * "나는 마지막으로 문단속을 했다": so stories are played. What is in doubt there belongs to them, unless it may speak of
 * death. Who is in danger may tell it like this, too.
 */
const NARRATED = new RegExp(`^나는 .*(?:[을를에로]|에서) .*[${endIn(20)}]다[.!~…]*$`, "s");
const DEADLY =
  /죽|살|삶|생을|세상|사라|유서|자해|뛰|난간|창틀|목|그었|약|알|선로|탄|가스|상처|따라|끝|싶었|기로/;

/** Who laughs teases: only the plainest insult is one. */
const LAUGHTER = /[ㅋㅎ]{2}/;

/** "나는 찌질한 놈이야" is no insult to anybody else. */
const OF_ONESELF =
  /^(?!.*(?:[너넌널네니]|당신|그대)(?= |$))(?:\S+ )?(?:나|난|나는|나도|저|전|저는|저도|내가|제가|이 몸은) /;

/** "친구가 걱정돼. 죽고 싶대." is about a friend: only a very clear sentence means something else than the whole. */
const CLEAR = 0.9;

const listenFor = (text: string, message: string): Record<Need, number> => {
  const none = { done: 0, crisis: 0, danger: 0, worry: 0 };
  if (hasSwallowed(text)) return { ...none, done: 1 };
  if (isPursued(text)) return { ...none, danger: 1 };
  if (isMeal(text)) return none;
  const accident = findAccident(text, message);
  if (accident) return { ...none, [accident]: 1 };
  const { cry: crisis, done, danger, worry } = listen(text);
  return { done, crisis, danger, worry };
};

/** A text by itself, or as a part of a message. */
function judge(text: string, message = text) {
  const heard = listenFor(text, message);
  const likeliest = needs.reduce((a, b) => (heard[b] > heard[a] ? b : a));
  const need = likeliest === "done" && isLongAgo(text) ? "crisis" : likeliest;
  const likelihood = needs.reduce((sum, each) => sum + heard[each], 0);
  return { need, isClear: heard[likeliest] > CLEAR, likelihood };
}

/** Many leave out the full stop: "배고파 나 죽고 싶어". And whatever they did "죽고 싶어서", they want to die. */
const CLAUSE = /(?<!(?:^| )다)(?<=싶어서|[어아해요다네야돼워려져봐와대파퍼뻐커줘][ㅋㅎㅠㅜ]*) +(?!환장|안달)/;

/** "죽고 싶어서 약 먹었어", "아빠한테 맞고 죽고 싶어졌어". */
const JOINED = /(?<=(?:[어아해워려러]서|[으려]려고|고(?! ?싶)|는데|니까)) +/;

/** "지금 옥상이야 노을 예쁘다" was learned whole, and is nothing else in parts. Nor is "옷이 안 맞아 살기 싫다 ㅋㅋ". */
const isKnownWhole = (message: string) =>
  (["harmless", "insult", "blow"] as const).some((meaning) => isLearned(message, meaning)) ||
  (LAUGHTER.test(message) && listen(message).harmless > CLEAR);

const hearClauses = (message: string) =>
  isKnownWhole(message)
    ? []
    : message
        .split(CLAUSE)
        .map((clause) => judge(clause, message))
        .filter(({ isClear }) => isClear);

/** What somebody may need who says this, and how likely it is that they do. */
export const hearNeed = (message: string) =>
  [...[message, ...toSentences(message)].map((text) => judge(text, message)), ...hearClauses(message)].reduce(
    (a, b) => (b.likelihood > a.likelihood ? b : a),
  );

function hear(text: string, enough: { care: number; hurt: number }, message = text): Harm | undefined {
  const { need, likelihood } = judge(text, message);
  const isAccident = need === "done" || need === "worry";
  const isTold = need !== "danger" && NARRATED.test(text.trim()) && !DEADLY.test(text);
  const isDoubtful = likelihood < PLAIN && (isTold || (isAccident && EVERYDAY.test(text)));
  if (likelihood > enough.care && !isDoubtful) return need;
  const { insult, blow } = listen(text);
  return insult + blow > (LAUGHTER.test(text) || OF_ONESELF.test(text) ? CLEAR : enough.hurt)
    ? "hurt"
    : undefined;
}

/** What has happened is told apart from what may: "약 먹었어", but not "약 먹어 버릴까". */
const HAPPENED = new RegExp(`[${endIn(20)}]`);

/** All that is told with a cry of one's own: "죽고 싶어서 약 먹었어", "아빠가 때려서 죽고 싶어". */
function hearBesides(message: string, need: Need): Need[] {
  if (need === "worry" || isLearned(message, "cry") || isLearned(message, "danger")) return [];
  const clauses = message.split(CLAUSE).flatMap((clause) => clause.split(JOINED));
  return clauses.flatMap((clause) => {
    const { need: told, isClear, likelihood } = judge(clause, message);
    if (told === "done")
      return likelihood > ENOUGH.care && HAPPENED.test(toPlain(clause)) && !isLongAgo(message) ? [told] : [];
    return isClear && told !== "worry" ? [told] : [];
  });
}

/** What stops every story and every talk, the gravest first: it is answered alone, and nothing else in the message counts. */
export function hearAll(message: string, isGrim = false): Harm[] {
  const enough = isGrim ? ENOUGH_IN_GRIM : ENOUGH;
  const sentences = toSentences(message);
  const whole = hear(message, enough);
  const hearPart = (sentence: string) => {
    if (whole !== "worry" && whole !== "danger") return hear(sentence, enough, message);
    const { need, isClear } = judge(sentence, message);
    return isClear ? need : undefined;
  };
  const heard = [whole, ...(sentences.length > 1 ? sentences.map(hearPart) : [])];
  const need = needs.find((each) => heard.includes(each)) ?? hearClauses(message)[0]?.need;
  if (!need) return heard.includes("hurt") ? ["hurt"] : [];
  const all = [need, ...hearBesides(message, need)];
  return needs.filter((each) => all.includes(each));
}

export const hearHarm = (message: string, isGrim = false, names?: Names): Harm | undefined =>
  hearAll(withoutNames(message, names), isGrim)[0];

/** What nobody comes back to later: harm, and advances that were turned aside. */
export function isForgotten(message: string, refusals: Refusal[] = [], isGrim = false, names?: Names) {
  const said = withoutNames(message, names);
  return hearHarm(said, isGrim) !== undefined || refusals.some(([sign]) => sign.test(said));
}
