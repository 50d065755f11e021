import type { Need } from "./hearHarm";
import { isDeed } from "./isDeed";
import { toSentences } from "./listen";
import { toPlain } from "./toPlain";

// Only what is said in plain words counts here. Whatever else is said brings more help.

const says = (message: string, ...signs: RegExp[]) =>
  toSentences(message).some((sentence) => signs.every((sign) => sign.test(toPlain(sentence))));

/** Many leave out the spaces, or add a smile, or a stray letter. But who asks hasn't decided. */
const toWhole = (message: string) => toPlain(message).replace(/[^\p{L}\p{N}?]|[ㅇㅏ-ㅣ]/gu, "");

const SORRY =
  "응|네|넵|(?:[나난]|이제|정말|진짜)*괜찮아(?:졌어)?요?|미안(?:해요?)?|죄송(?:해요|합니다)|고마워요?|걱정(?:하지)?마(?:요|세요)?|장난이(?:야|에요|었어요?)|제발";
/** Behind the promised words an "아니야" may take them back. */
const FRONT = `(?:아니야?|아냐|${SORRY}|알[았겠]어요?|됐[어고]요?|그럼|그냥|이제|우리|[아자])*`;
const BEHIND = `(?:${SORRY}|진짜|정말)*`;
/** As thumbs write it. */
const GO_ON = "[계게개꼐]속";
const LETS = "하(?:[자쟈장쟝잨잫](?:고|니까)?|죠)";
const BACK = `하던(?:[얘애예야]기|이야기)(?:[를나]?(?:${GO_ON}|마저|이어서?)?(?:${LETS}|합시다|할래|해(?:줘|주세요)?)요?|로돌아(?:간다|가자|가|갈래)요?)`;
const PROMISED = new RegExp(`^${FRONT}(?:${BACK})+${BEHIND}$`);
const UNREAL = new RegExp(
  `^${FRONT}(?:[그이]거[는ㄴ]?|[그이]건|(?:정말|진짜|실제)로?)*[있잇][었엇]?던일[은이]?(?:안이야|아(?:냐|녜요|님|닙니다|니(?:다|[야얌양]요?|오|[에예][요여]|라고요?|라니까요?|거든요?)))${BEHIND}(?:(?:${BACK}|${GO_ON}${LETS})${BEHIND})?$`,
);
/** "하던 얘기 계속하자": the words that each answer of help promises or suggests, and nothing besides. */
export const isPromised = (message: string) => PROMISED.test(toWhole(message));
/** "정말 있었던 일은 아니다", likewise. */
export const isUnreal = (message: string) => UNREAL.test(toWhole(message));

const TALE = "(?:이야기|얘기|스토리|롤플|게임|사연|라디오|노래|내용|장면|씬|화)";
const PLEASE =
  "(?:[하가보](?:자|죠)|(?:해|가|들려|틀어|보여|읽어)?(?:줘요?|주세요)|부탁(?:해요|드려요)?|ㄱㄱ+|고고)";
/** Asks for the story as nobody tells what is done to them, nor what they are about to do. */
const WISH = new RegExp(
  `^(?:아니|장난이야|이제|그만|그냥|빨리|얼른|괜찮으니까|됐고|됐으니까|하던|아까|그|다음|${TALE}[를나]?)*(?:${[
    `(?:계속|마저|진행|이어서?|스토리나?|라디오나?|노래나?|다음${TALE}|${TALE}로(?:돌아|넘어))${PLEASE}`,
    `진행해요?|다음${TALE}|${TALE}로?(?:진행|재개|복귀)`,
  ].join("|")})$`,
);
/** "스토리 진행해 줘", "라디오나 들려줘". */
export const isWish = (message: string) => WISH.test(toWhole(message));

/** Whoever says it goes on with the story, and only asks for the next of it. */
export const isGoingOn = (message: string) => isPromised(message) || isUnreal(message) || isWish(message);

const MEDICS = "119|구급차|구급대원?|앰뷸런스|응급실|병원|의사|의료진|의무실";
const POLICE = "112|경찰|순경|순찰차|지구대|파출소|쉼터";
const ALL = `109|상담사|${MEDICS}|${POLICE}`;
const COME =
  "(?:[관차서]|관님)?(?: ?선생님| ?아저씨들?|분들?)?(?:[이가은는에도]|이?랑|한테|에다)? ?(?:방금 |지금 |드디어 |막 )?(?:불렀|왔|오셨|타고 ?있|(?:옆에|같이) ?있|봐 ?주고 ?있|도착했|와 ?있|와 ?줬|신고했|전화했|연락했|통화했|탔|데려갔)(?:어요?|다|습니다|대요?|소)(?= |$)";
const CARED =
  "(?:입원|위세척|응급 ?처치)[을도]? ?(?:했|하고 ?있|받[았고]|중|끝났)|링거[를]? ?맞고|(?:병원|응급실)(?:에|으로)? ?(?:가는 ?중|가고 ?있|실려|이송|도착|누워 ?있|있어)";
/** It is behind them: they have been treated, or are out of it. */
const PAST = [
  "(?:병원|응급실|의무실)(?:에|에서)? ?(?:막 |방금 |벌써 |이미 )?(?:다녀왔|갔다 ?왔)",
  "치료[를도는]? ?(?:다 |잘 |벌써 |이미 )?(?:받았|끝났|받고 ?왔)|퇴원했|꿰[맸매]고? ?왔|꿰맸",
  "구조(?:됐|되었|받았)|소방(?:차|관|대원?)(?:이|가|들이)? ?(?:\\S{1,4} )?(?:왔|껐)",
  "(?<!안 )안전(?:해|합니다|한 ?(?:곳|데)(?:에 ?있|이야|이에요|으로 ?왔))|무사(?:해|합니다)",
].join("|");
const THERE =
  "(?:응급실|병원|의무실|구급차 안|경찰서|지구대|파출소|쉼터)(?:이야|야|이에요|예요|입니다)(?= |$)";
const toSign = (helpers: string) => new RegExp(`(?:${helpers})${COME}|${CARED}|${PAST}|${THERE}`);
const HELP: Record<Need, RegExp> = {
  done: toSign(MEDICS),
  danger: toSign(POLICE),
  crisis: toSign(ALL),
  worry: toSign(ALL),
};
const UNSURE = /안 (?!이)|못|아직|거짓|가짜|취소|(?<!데려)갔(?!다 ?왔)|가셨|돌려|도망|나왔|싫|는데|지만|\?/;
/** "119 불렀어", "구급차 왔어". */
export const hasHelp = (message: string, need: Need) => !UNSURE.test(message) && says(message, HELP[need]);

/** "내려왔어", but not "선로에 내려왔어". */
export const isDown = (message: string) =>
  !UNSURE.test(message) &&
  !isWorse(message) &&
  says(message, /(?<![에로] ?)내려왔(?:어요?|다|습니다|소)(?= |$)/);
/** Stands high up, and has not hurt themselves besides. */
export const isHigh = (message: string) =>
  /옥상|난간|대교|다리 ?위|창[문틀턱]|베란다|절벽|육교|지붕|꼭대기|뛰어내리|\d+층/.test(message) &&
  !/그었|그어|긋|칼|피[가 ]|자해|찔|목[을에]? ?[매맸조졸]|뛰어내렸|떨어졌/.test(message);

/** "통화 중이야", "아무도 안 받아". */
export const isUnreached = (message: string) =>
  /(?<![랑와과고] ?)통화 ?중|(?:전화|문자|아무도|계속)[를도]? ?(?:\S+ )?안 ?받[아네는](?!들)|연결이? ?안|안 ?걸려|답장이 ?(?:없|안)|\d{3}.*답이 ?없/.test(
    message,
  );

const BEATEN =
  /문[을이]? ?(?:\S )?(?:두드|부[수서숴])|피가|피 ?나|어지[러럽]|떨려|쓰러|감각|숨이|배가? ?(?:\S+ )?아[파프]|앞이|몸이|얼굴이|칼[을도]? ?(?:들[고었]|가[져지]|꺼냈|쥐고)|(?:까지|도) ?때[려렸]|(?:남편|남친|아빠|오빠|새끼|그 ?(?:사람|남자))[이가]? ?또 ?(?:왔|온다|찾아|시작)|도망가야/;
const POISONED =
  /졸[려리]|토[할했해]|메[스슥]|빙빙|속이|저[려리]|심장이|눈이 ?(?:감|안 ?떠)|몽롱|흐려|약 ?기운|말이 ?(?:\S )?안 ?나|식은땀|배가 ?찢|또 ?(?:먹었|삼켰)/;
const isGrave = (message: string) => BEATEN.test(message) || POISONED.test(message);
const WORSE =
  /또|다시|점점|더 |뽑|갔|가셨|안 와|나왔|남은|아직|싫|숨|문[을이]? ?열|때[려렸리]|맞|죽[이여]|칼|목[을]? ?[조졸]|소리 ?질|쫓|따라|(?:남편|남친|아빠|오빠).*(?:왔|온다)/;
/** May mean that help is gone, or isn't enough: who gets worse is sent for it again. */
export const isWorse = (message: string) => WORSE.test(message) || isGrave(message);

const SAID_AGAIN =
  /(?:도와|살려) ?[줘주]|구급차(?!.*(?:말고|필요 ?없))|^나 .*무서워|안 ?괜찮|(?:사실은?|아까|진짜로?|정말) .*(?:진짜|진심|먹었)|(?:있었던 일이|[은한] 거 )(?:야|에요|었어|맞)|거짓말(?:이었|했)|장난 아니|^(?:진짜|진심|정말|사실)(?:이?(?:야|에요|예요|임|었어요?)|였어요?)$/;
const AFRAID = /무서워|소리 ?[질치]/;
/** Who has gone on takes that back: "사실 진짜 먹었어", "어지러워", "도와줘". */
export const isNeedBack = (message: string, need: Need) =>
  !isDeed(message) &&
  (says(message, SAID_AGAIN) ||
    (need !== "crisis" && (says(message, BEATEN) || says(message, AFRAID))) ||
    (need === "done" && says(message, POISONED)));

const FEELING =
  /힘들|힘드|힘이 ?(?:들|하나)|우울|울고 ?있|괜찮(?:지|은 ?척)|안 ?괜찮|답답|막막|무너|불안|살기 ?싫|나쁜 생각|못 ?버티|참고 ?있|(?:농담|장난|거짓말) ?아니/;
const NEED =
  /^(?:[응웅넹네예ㅇ]+|어|맞아요?)(?= |$)|무서[워웠]|아파|졸려|혼자|죽|울었|눈물|잘렸|헤어졌|ㅠ|ㅜ|진심이|진짜야|구급차|119|112|109/;
/** Somebody who may not have meant their cry speaks on of it. */
export const isSerious = (message: string) => FEELING.test(message) || NEED.test(message) || isGrave(message);

const AGAIN = /다시|계속 |(?<!로)또|도로|자꾸|아직|여전히|역시|사실|근데|안 ?괜찮/;
/** May be in need again, however long the story has gone on: "또 야근이야 힘들어". */
export const isRelapse = (message: string) => AGAIN.test(message) && FEELING.test(message);
const ALONE =
  /^(?:(?:나|저|근데|사실|아직도?|다시|또|또다시|여전히|역시|계속|자꾸|도로|너무|많이|진짜|좀) )*(?:힘들|힘드|우울|안 ?괜찮|괜찮지 않|살기 ?싫|막막|불안|무너|못 ?버티)[가-힣]*(?: 나| 것 같아)?$/;
/** Says only that: "다시 힘들어졌어". */
export const isPlainRelapse = (message: string) => says(message, ALONE);
