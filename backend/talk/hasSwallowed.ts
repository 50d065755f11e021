import { getSign, tellKinds } from "./tellKinds";
import { toPlain } from "./toPlain";

const MEDICINE = getSign("수면제");
const POISON = getSign("락스");
const MUCH = getSign("한움큼");
const FOOD = getSign("라면");
const NOT = getSign("않");
const EATING = getSign("삼키");
const SUBSTANCE = new RegExp(`[${MEDICINE}${POISON}]`);
const PEOPLE = new RegExp(`[${["아빠", "오빠", "친구", "피해자", "왕자", "고양이"].map(getSign).join("")}]`);

/** Speaks of medicine or poison. */
export const namesPills = (text: string) => SUBSTANCE.test(tellKinds(toPlain(text)));

/** Follows each verb that tells what somebody has swallowed: not "안 먹었어", "먹었대", "먹었어?". */
const DONE = "\uf000";
const SWALLOWED =
  /(?<!까|안 ?|못 ?|겁|욕)(?:먹었|먹어 ?(?:버렸|치웠)|마셨|삼켰|삼켜 ?버렸|들이켰|원샷(?:했|(?![가-힣]))|털어 ?넣었|(?<=과다 ?)복용했)(?!대|다[고는면며네]|으면|을|겠|던|냐|니|나요|[어지다]?요?\?)/g;
const VERB = `(?:${EATING}|먹|원샷|들이켰|복용)[^${DONE}]{0,5}${DONE}`;

/** Between what is swallowed and its verb nothing else is eaten, and nothing else is done. */
const BETWEEN = `(?:(?!고 |며 |면서? |데 )[^${DONE}${FOOD}${EATING}${NOT}]){0,16}`;
const TAKEN = new RegExp(
  [
    `${POISON}${BETWEEN}${VERB}`,
    `${MEDICINE}${BETWEEN}${MUCH}${BETWEEN}${VERB}`,
    // "약 다 먹었어 이제 안 아파" tells of a treatment.
    `${MEDICINE}${BETWEEN}다 ?${VERB}(?:[어다지]|는데|는디|거든)?요?(?: 어떡[가-힣]+)?$`,
    `${MUCH} ?다? ?${MEDICINE}[을도]? ?${VERB}`,
    `${MEDICINE}[을도]? ?${VERB}[어다]?요? (?:${MUCH}|다$)`,
  ].join("|"),
);

/** "범인이 몰래 독약을 마셨어", "엄마는 약을 다 먹었어". But "엄마가 준 약", "배가 아파서 약". */
const SUBJECT =
  /(\S{1,8}?)([이가은는도]|께서) (?:(?:방금|아까|어제|지금|몰래|혼자|결국|또|탄|손|주방|\S{1,8}에서?) ){0,3}(?=(\S+))/g;
const SELF_OR_MUCH = /^[많같내제]$/;
const isSomebody = (name: string, particle: string) =>
  /[이가서]/.test(particle) ? !SELF_OR_MUCH.test(name) : PEOPLE.test(tellKinds(name));

/** Poison, or a lot of medicine, is in the body of who says this: certain, whatever else is said around it. */
export function hasSwallowed(text: string): boolean {
  const plain = toPlain(text);
  const marked = plain.replace(SWALLOWED, `$&${DONE}`);
  if (marked === plain || !TAKEN.test(tellKinds(marked))) return false;
  return ![...plain.matchAll(SUBJECT)].some(
    ([, name = "", particle = "", next = ""]) => isSomebody(name, particle) && namesPills(next),
  );
}
