/*
 * Sorts a message into one mood by trying Korean word patterns in a fixed order. Messages that fit
 * no specific pattern are checked for touch before they count as `other`. The sorrow pattern is
 * exported by itself and is also the core of `comfort`.
 */
import type { Mood } from "../seed/characters/Voice";
import { findIntent } from "./intents";
import { loss } from "./patterns";

/**
 * The lookahead after "아[파프]" keeps "아파트" and "아프리카" from counting as pain.
 */
export const sorrow = new RegExp(
  [
    loss.source,
    "힘들|힘드|지쳤|지쳐|지친|피곤|슬프|슬퍼|우울|울[었고]|서운|섭섭|상처|눈물|속상|외로|서러|최악|엉망|답답|막막|막혀|허무|위로|스트레스|불안|걱정|무[서섭]|아[파프](?!트|리카)|ㅠ|ㅜ",
    "망했|망쳤|망쳐 ?버|불합격|탈락|(?:시험|면접|대학|서류|오디션)(?:에서|에|도|은)? ?(?:또 )?떨어[졌져]|혼났|잘렸|해고|차였|차인",
    "감기|몸살|열이 ?(?:나|심)|못 ?하겠|안 괜찮|욕만|욕 ?먹|무시당|그립|그리워|왜 사|왜 살|미치겠|못 ?자|^(?:하아*|휴우*|에휴|후우*)[.…~]*$",
  ].join("|"),
);

/** The first match wins. */
export const moodPatterns: Record<Mood, RegExp> = {
  greet: /^(?:안녕(?!히)|오랜만|반가|처음 ?뵙|나야|하이|ㅎㅇ|왔어|나 왔|다녀왔|좋은 아침|굿모닝)/,
  goodnight:
    /잘 ?자(?!리)|잘[게래]요?[.!~]*$|굿나잇|자러|졸[려리]|잠이? ?와|불 ?껐|누웠어|좋은 꿈|안녕히 주무/,
  comfort: new RegExp(`${sorrow.source}|아무도|아무한테|(?:엄마|아빠|할머니|할아버지) 보고`),
  cheer:
    /합격|시험[^?]*잘 ?[봤쳤]|백 ?점|만점|성공|해냈|생일|신[난나]|기뻐|기분 ?좋|좋은 일|드디어|잘했|재밌|웃[겨기었]|ㅎㅎ|ㅋㅋ/,
  bored: /심심|뭐 ?해|놀[아자]|할 거 없|뭐 ?하지|뭐 ?할까/,
  tease: /바보|메롱|못생|거짓말|에이|설마|이상해|특이해|엉뚱/,
  affection: /좋아해(?!요?\?)|(?:나|저) 좋아해|사랑|보고 ?싶|안아|손 ?잡|예[쁘뻐]|멋[있져]|귀여|귀엽/,
  anger: /화[나났]|짜증|열받|싫어|미워|그만해|^됐어/,
  gift: /줄게|선물(?!을? ?받)|가져왔|[사싸] ?왔|만들어 ?왔|건[네넨]|내[민밀]|^(?:이거 ?)?받아/,
  story:
    /(?:얘기|이야기)(?: 더| 좀| 하나)? ?해|옛날|어릴 때|들려줘|읽어 ?[줘주]|있었던 일|그래서요?\??$|어떻게 ?됐|그다음|다음 ?(?:이야기|얘기)|이어서|계속 ?해|^더 ?해/,
  question: /\?|왜|누구|어디|무슨|언제|어떻게|뭐야/,
  other: /./,
};

export function findMood(message: string): Mood {
  // Keys keep the order in which they are written. The fallback serves the empty message, which
  // even `/./` doesn't match.
  const mood =
    (Object.keys(moodPatterns) as Mood[]).find((each) => moodPatterns[each].test(message)) ?? "other";
  // "손을 잡는다" has a particle that the affection pattern doesn't expect, but its intent is `touch`.
  return mood === "other" && findIntent(message) === "touch" ? "affection" : mood;
}
