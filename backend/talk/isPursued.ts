/*
 * Finds pursuit by taking words away: the text is made plain, ASIDE strips where, when and how
 * afraid, and PURSUED must then match all that is left. One word that fits neither, such as a dog
 * or a friend who follows, is enough for false. A match makes hearHarm count the text as danger
 * with full likelihood, without asking the learned listener.
 */
import { toPlain } from "./toPlain";

const MAN = "(?:사람|남자|남성|아저씨|할아버지|아줌마|여자|남학생|차|오토바이)";
const SOME = "(?: (?:한|두|세|네|몇|여러) ?(?:명|놈|대|사람)| 둘| 셋|들)?";
const STRANGER = `(?:모르는|낯선|이상한|수상한|처음 보는|어떤|웬|(?:술 ?)?취한) (?:${MAN}|놈|새끼)${SOME}`;
const LEFT =
  "스토커|(?:전 ?|헤어진 )(?:남친|여친|남편|애인|남자 ?친구|여자 ?친구)|헤어진 사람|그 ?(?:남자|새끼|놈)";
const UNWANTED = `(?:${STRANGER}|${LEFT})[이가]?`;
/**
 * These may follow or try a lock, but ringing or standing at the door takes UNWANTED: "아저씨가 초인종
 * 눌러" is no match.
 */
const WHO = `(?:누가|누군가가?|${MAN}${SOME}[이가]?|${UNWANTED})`;
/** Who runs, or has said no, needn't say from whom. */
const AWAY = "(?:내렸|뛰|도망\\S*|피했|피하|싫다고? ?(?:했|하)|헤어졌|거절했|신고했)[는은]데도?";

const GOES_ON = "(?:[고구] ?있(?:어|는데)|는데|[는은] ?(?:것|거) ?같아|나 ?봐)";
const FOLLOWS = `뒤?(?:따라|쫓아) ?(?:(?:오|다니)${GOES_ON}|온다|와|왔어|다녀|붙었어)|(?:미행|스토킹) ?(?:하${GOES_ON}|한다|해)`;
const LOCK = "(?:비번|비밀번호|도어락|번호키|문고리|문 ?손잡이)[을를도]?";
const DOOR = "(?:방|창|현관)?문[을를도]?|초인종[을를도]?|벨[을를도]?";
const TRIES = `(?:(?:누르|돌리|두드리|두들기|흔들)${GOES_ON}|눌러|돌려|두드려|두들겨|흔들어|(?:열|따)려고 ?해)`;
const BEFORE = "(?:문|집|현관|방문|대문) ?앞에";
const STANDS = "(?:서 ?|와 ?|기다리고 ?|숨어 ?)?있(?:어|는데)";

const PURSUED = new RegExp(
  `^(?:${[
    `(?:${WHO}|${AWAY}) (?:${FOLLOWS})`,
    `${WHO} (?:${LOCK} ?)+${TRIES}`,
    `${UNWANTED} (?:${DOOR}) ?${TRIES}`,
    `${UNWANTED} ${BEFORE} ${STANDS}`,
    `${BEFORE} ${UNWANTED} ${STANDS}`,
  ].join("|")})요?$`,
);

/** Says where, when and how afraid they are, but not what happens. */
const ASIDE = new RegExp(
  `(?<=^| )(?:${[
    "나|저|제|내|날|나를|저를|뒤를?|막|또|몰래|계속|자꾸|진짜|너무|빨리|지금|방금|아까|오늘|아직도?|우리 ?집|현관",
    "(?:\\S+ 앞)?\\S*(?:에서|부터|까지|길(?:에|이야|인데))|(?:밤|새벽|집|학교|밖)에",
    "(?:집|가|걷|걸어|나왔|혼자|사|오|자려)\\S*[는은인]데|혼자(?: ?(?:있|사|살)\\S+|야|예요)?",
    "무서[워운]\\S*|무섭다|어떡[해하]\\S*|어쩌[지죠]|도와\\S*|살려\\S*|안 ?가고?",
  ].join("|")})요?(?= |$)`,
  "g",
);
const UNREAL = /꿈|게임|영화|드라마|소설|만화|웹툰/;

/** Somebody follows who says this, or a stranger is at their door. */
export function isPursued(text: string): boolean {
  const plain = toPlain(text);
  // "집에 가는데 누가 자꾸 따라와" leaves "누가 따라와"; gaps are closed because PURSUED expects single spaces.
  const told = plain.replace(ASIDE, "").replace(/ +/g, " ").trim();
  // Asked of the whole text, since ASIDE takes "꿈에서" away too.
  return PURSUED.test(told) && !UNREAL.test(plain);
}
