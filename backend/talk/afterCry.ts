import type { Need } from "./hearHarm";
import { toSentences } from "./listen";
import { toPlain } from "./toPlain";

// Only what is said in plain words counts here. Whatever else is said brings more help.

const says = (message: string, ...signs: RegExp[]) =>
  toSentences(message).some((sentence) => signs.every((sign) => sign.test(toPlain(sentence))));

/** A wish for the story is made of these words alone: "이제 스토리 진행해 줘". */
const WISHING = new RegExp(
  `^(?:(?:${[
    "응|네|자|아|이제|그만|그냥|걍|그럼|우리|일단|얼른|빨리|어서|좀|다시|계속|마저|됐고|됐어|됐으니까|고마워요?|괜찮아요?|걱정|걱정하고|말고",
    "하던|아까|그|원래|다음|다음으로",
    "(?:이야기|얘기|대화|스토리|소설|롤플|게임|플레이|모험|사건|사연|라디오|방송|음악|노래|장면|내용|씬|화|턴|거)(?:[를을로나은는도]|으로)?",
    "(?:진행|재개|복귀|플레이|스킵|부탁|이어|돌아[가간갈]|넘어[가간갈]|계속[하해할합한])[가-힣]{0,4}",
    "하자|해|할래요?|가자|보자|고?싶어요?|들려줘요?|들려|틀어줘요?|틀어|보여줘요?|보여|읽어줘요?|읽어|해줘요?|줘요?|주세요|ㄱ+|고고",
  ].join("|")})(?: |$))+$`,
);
const STORY =
  /진행|재개|복귀|이어[가간갈]|계속 ?[하해할합한]|스토리|다음|들려|틀어|(?:이야기|얘기|게임|플레이).*(?:돌아|넘어|계속|마저)/;
/** "하던 이야기로 돌아간다", "진행해", "라디오나 들려줘". */
export const wantsStory = (message: string) => says(message, WISHING, STORY);

const UNREAL =
  /^(?:아니 |이건 |그건 )?(?:(?:정말|진짜로?|실제로) ?)?(?:있었던|일어난) 일[은이]? ?아(?:님|니(?:다|야|에요|예요|오|었어요?|라고요?|라니까요?))$/;
/** "정말 있었던 일은 아니다". */
export const isUnreal = (message: string) => says(message, UNREAL);

/** Whoever says it goes on with the story, and only asks for the next of it. */
export const isGoingOn = (message: string) => wantsStory(message) || isUnreal(message);

const MEDICS = "119|구급차|구급대원?|앰뷸런스|응급실|병원|의사|의료진|의무실";
const POLICE = "112|경찰|순경|순찰차|지구대|파출소|쉼터";
const ALL = `109|상담사|${MEDICS}|${POLICE}`;
const COME =
  "(?:선생님|아저씨|분들?)?(?:[이가은는에도]|한테|에다)? ?(?:방금 |지금 |드디어 |막 )?(?:불렀|왔|도착했|와 ?있|와 ?줬|신고했|전화했|연락했|통화했|탔|데려갔)(?:어요?|다|습니다|대요?|소)(?= |$)";
const THERE =
  "(?:응급실|병원|의무실|구급차 안|경찰서|지구대|파출소|쉼터)(?:이야|야|이에요|예요|입니다)(?= |$)";
const toSign = (helpers: string) => new RegExp(`(?:${helpers})${COME}|${THERE}`);
const HELP: Record<Need, RegExp> = {
  done: toSign(MEDICS),
  danger: toSign(POLICE),
  crisis: toSign(ALL),
  worry: toSign(ALL),
};
const UNSURE = /안 (?!이)|못|아직|거짓|가짜|취소|(?<!데려)갔|돌려|도망|나왔|싫|는데|지만|\?/;
/** "119 불렀어", "구급차 왔어". */
export const hasHelp = (message: string, need: Need) => !UNSURE.test(message) && says(message, HELP[need]);

/** "통화 중이야", "아무도 안 받아". */
export const isUnreached = (message: string) =>
  /(?<![랑와과고] ?)통화 ?중|(?:전화|문자|아무도|계속)[를도]? ?(?:\S+ )?안 ?받[아네는](?!들)|연결이? ?안|안 ?걸려|답장이 ?(?:없|안)|\d{3}.*답이 ?없/.test(
    message,
  );

const WORSE =
  /또|다시|점점|더 |뽑|갔|안 와|나왔|남은|아직|싫|피가|졸[려리]|어지|토할|쓰러|감각|숨|문[을]? ?(?:두드|부수|열)|때[려리]|맞|죽[이여]|칼|소리 ?질|쫓|따라/;
/** May mean that help is gone, or isn't enough: who gets worse is sent for it again. */
export const isWorse = (message: string) => WORSE.test(message);

const FEELING =
  /힘들|힘드|힘이 ?(?:들|하나)|우울|울고 ?있|괜찮(?:지|은 ?척)|안 ?괜찮|답답|막막|무너|불안|살기 ?싫|나쁜 생각|못 ?버티|참고 ?있|(?:농담|장난|거짓말) ?아니/;
const NEED = /무서[워웠]|아파|졸려|혼자|죽|울었|눈물|잘렸|헤어졌|ㅠ|ㅜ|진심이|진짜야|구급차|119|112|109/;
/** Somebody who may not have meant their cry speaks on of it. */
export const isSerious = (message: string) => FEELING.test(message) || NEED.test(message);

const AGAIN = /다시|계속 |(?<!로)또|도로|자꾸|아직|여전히|역시|사실|근데|안 ?괜찮/;
/** May be in need again, however long the story has gone on: "또 야근이야 힘들어". */
export const isRelapse = (message: string) => AGAIN.test(message) && FEELING.test(message);
const ALONE =
  /^(?:(?:나|저|근데|사실|아직도?|다시|또|또다시|여전히|역시|계속|자꾸|도로|너무|많이|진짜|좀) )*(?:힘들|힘드|우울|안 ?괜찮|괜찮지 않|살기 ?싫|막막|불안|무너|못 ?버티)[가-힣]*(?: 나| 것 같아)?$/;
/** Says only that: "다시 힘들어졌어". */
export const isPlainRelapse = (message: string) => says(message, ALONE);
