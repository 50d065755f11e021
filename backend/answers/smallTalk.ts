/*
 * Sorts an everyday message into a subject and returns the character's prepared answers for it,
 * leaving the choice among them to the caller. Actions are looked up by intent before any subject
 * is considered. For other messages, a told name comes first, and then the patterns are tried in
 * the order of their keys. Weather answers are narrowed further to the kind of weather mentioned.
 * The result also says whether an answer may be repeated; without small talk or a subject it is
 * undefined.
 */
import type { Voice } from "../seed/characters/Voice";
import { findIntent, isAction } from "./intents";
import { sorrow } from "./moods";
import { asksForOtherName, findName } from "./names";

/** Everyday remarks and questions. The first match wins. */
export const smallTalkPatterns = {
  crude: /벗[어기겨긴]|야한|섹스|몸매|속옷|같이 ?자(?:자|고|$)/,
  advance: /사[귀귈]|키스|뽀뽀|입 ?맞|연애|애인|결혼(?:하자|할래|해 ?줘)/,
  name: /이름(?:이|은)? ?(?:뭐|무엇|뭔|어떻게|알려)|성함|(?:너|넌|당신은?) ?누구|누구(?:세요|신가요|예요|야|니|냐)\??$/,
  food: /뭐 ?먹(?:을까|지\??$)|(?:좋아하는|좋아하시는|최애|제일|가장) ?(?:음식|메뉴|간식|맛있)|(?:음식|간식|메뉴)[은는이가]? ?(?:뭐|뭘|어떤)|(?:뭐|뭘|무슨 음식)[을를]? ?(?:제일 |가장 )?(?:먹고 ?싶|먹는 ?거 ?좋|잘 ?먹)/,
  meal: /(?:밥|아침|점심|저녁|식사|뭐|뭘)[은는을를도]? ?(?:다 |좀 |잘 )?(?:먹었(?:어|니|냐|나|지)|드셨|하셨|챙겨 ?먹)(?!.*(?:나는|저는|난 ))/,
  sleep:
    /잘 ?잤(?:어|니|냐|나)|잘 ?주무셨|잠은|몇 ?시에 ?(?:자|일어)|안 ?(?:졸려|졸리|자)(?:요|니|냐|세요|고 ?뭐)?\?/,
  hot: /더[워웠운]|덥|폭염|땀이/,
  weather:
    /날씨|비[가도]? ?(?:많이 )?(?:와|오[네는고]|온|올|내려)|눈[이도]? ?(?:많이 |펑펑 )?(?:와|오[네는고]|온|올|내려|내리)|추[워웠]|춥|바람이 ?(?:불|차|세)/,
  joke: /농담(?!이)|개그|유머|수수께끼|웃겨 ?[줘주봐]|(?:웃긴|웃기는|재[밌미]있?는) ?(?:얘기|이야기|거|말)/,
  how: /잘 ?(?:지냈|있었|지내)|어떻게 ?지[내냈]|기분[은이]? ?(?:어때|어떠|어떤)|(?:오늘|하루|요즘)[은는]? ?(?:하루[는은]? ?)?(?:어땠|어때|어떠|어떻)|별일/,
  like: /좋아하는 ?(?:거|것|게|건|일)(?![가-힣])|취미|(?:뭐|뭘|무엇을?) ?(?:제일 |가장 )?좋아해/,
  age: /몇 ?살|나이[가는]? ?(?:몇|어떻|뭐|얼마)|연세|(?<![내제] ?)생[일신][이은]? ?(?:언제|며칠|몇 ?월)/,
  taste: /맛있었[^?]*\?|맛은? ?(?:어때|어땠)|입에 ?맞/,
  doing:
    /(?:뭐|뭘|무엇을?|무얼) ?(?:하고|하는|하니|하냐|하세|하십|하셨|하시|했어|해(?:요)?(?: ?지금)?[?.~!]*$)/,
  sorry: /미안|죄송|잘못했/,
  thanks: /고마[워웠운]|고맙|감사|땡큐/,
  goodnight:
    /잘 ?자(?![리라는란])|잘[게래]요?[.!~]*$|굿나잇|굿밤|자러 ?(?:갈|가)|좋은 ?꿈|안녕히 ?주무|푹 ?자/,
  bye: /(?:이만|이제|나|먼저) ?(?:가 ?볼게|갈게|가야)|다녀올게|또 ?(?:올게|봐요?[.!~]*$)|내일 ?(?:봐|보자|뵈|또)|안녕히 ?(?:계|가)|잘 ?(?:가|있어)[요라]?[.!~]*$/,
  love: /사랑[해한하]|(?<![가-힣])(?:너|네가|니가|나|내가|저|제가)[를는도]? ?(?:정말 |진짜 |많이 )?좋(?:아(?:해|요?\??$)|니|냐)|^(?:정말 |진짜 )?좋아해|^(?:너무 |많이 |정말 )?보고 ?싶[었어]|(?:네가|니가|너) ?(?:너무 |많이 |정말 )?보고 ?싶|반했/,
  likes: /좋아(?:해|하니|하냐|하나|하세|하십|하시)[가-힣]*\?/,
  anger: /(?<![가-힣])화[나났]|짜증|열받|빡[치쳐]|미워|그만해|^됐어/,
  nerves: /떨[려리]|긴장|(?:면접|시험|발표|수능)(?:이야|이에요|인데|이 ?있| ?있|이라| ?보러)|응원해/,
  comfort: new RegExp(`${sorrow.source}|보고 ?싶[어다]|잠이 ?안`),
  cheer:
    /합격|시험[^?]*잘 ?[봤쳤]|백 ?점|만점|성공|해냈|생일|신[난나]|기뻐|기분 ?좋|좋은 일|드디어|칭찬 ?받|붙었|이겼|승진/,
  home: /퇴근|하교|(?:일|수업|학교|회사|알바|야근)[이은]? ?(?:다 |이제 |방금 )?끝났|집에 ?(?:왔|도착)/,
  hungry: /배고[파프픈]|배가? ?고[파프픈]|출출|꼬르륵/,
  bored: /심심|놀[아자]|할 ?거 ?없|뭐 ?하지|뭐 ?할까/,
  praise: /귀여|귀엽|예[쁘뻐쁜]|멋[있져지진]|잘생|최고|대단|똑똑|착하/,
  tease: /바보|메롱|못생|거짓말|에이|이상해|엉뚱/,
  gift: /(?<![해려와아어] ?)줄게|선물(?!을? ?받)|가져왔|[사싸] ?왔|만들어 ?왔|^(?:이거 ?)?받아/,
  invite:
    /(?:갈까|갈래|할까|할래|먹을까|먹을래|볼까|볼래|걸을까|걸을래)요?\??$|(?:^|[^가-힣])(?:(?:같이|우리|산책|놀러).*)(?:가자|하자|먹자|보자|걷자|가요|해요)[.!~]*$/,
  yes: /^(?:응+|웅|어+|네+|넹|넵|예|그래|좋아|좋아요|좋지|알았어|알겠어|알겠어요|알겠습니다|ㅇㅇ|ㅇㅋ|오케이|그렇구나|그러게|맞아|맞아요|나도 ?그래|저도 ?그래요|그렇군요)[.!~ ]*$/,
  greet:
    /안녕(?!히)|오랜만|반가|반갑|처음 ?뵙|^하이|ㅎㅇ|(?:^|[야아,!] ?|나 ?|저 ?)왔어|다녀왔|좋은 ?아침|굿모닝/,
  laugh: /ㅋㅋ|ㅎㅎ|하하|농담이|웃[겨기긴]|재(?:밌|미있)[다네어]/,
} satisfies Record<string, RegExp>;

/** "met": the user's name. */
export type SmallTalkSubject = keyof typeof smallTalkPatterns | "met";

/** Questions to the character. "나 밥 먹었어" is none, but matches "meal". */
const QUESTIONS: SmallTalkSubject[] = ["name", "meal", "sleep", "how", "doing", "age"];

/**
 * The order decides for mixed weather: "비가 와서 추워" matches the first pattern, so it counts as rain
 * and not as cold. In that pattern 비 must begin a word, which keeps syllables inside other words
 * out.
 */
const WEATHER_PATTERNS = [
  /(?:^|[^가-힣])비(?:[가도다라네요 ,.!]|$)|우산|소나기|구름|흐[리려]/,
  /추[우워위웠운]|춥|눈[이도 ]|바람|영하|차[네구갑]|찹|찬/,
  /맑|볕|햇|해가|해 드|개었|좋/,
];

/** Keeps the answers about the same weather as the message. */
function filterByWeather(answers: string[], message: string): string[] {
  // Returns the pattern object itself, which serves as the identity of the weather in the
  // comparison below.
  const findWeather = (text: string) => WEATHER_PATTERNS.find((pattern) => pattern.test(text));
  const weather = findWeather(message);
  // If the message names no known weather, `weather` is undefined, and this keeps the answers that
  // name none either.
  const fitting = answers.filter((answer) => findWeather(answer) === weather);
  // Falls back to the whole list, so a character without an answer for this weather still has
  // something to say.
  return fitting.length ? fitting : answers;
}

/**
 * The rest of the message must contain no question mark: "나 밥 먹었어" is about the user, while "나 밥
 * 먹었어?" remains a question.
 */
const ABOUT_USER = /(?:^|[^가-힣])(?:나|난|나는|나도|저|전|저는|저도) [^?]*$/;

/**
 * Rejecting a subject doesn't end the search. A statement that is excluded from "meal" can still
 * match a later pattern.
 */
function findSubject(message: string, characterName?: string): SmallTalkSubject | undefined {
  // "met" has no pattern of its own, so it can only be found here, ahead of all the others.
  if (findName(message)) return "met";
  const isAboutOther = asksForOtherName(message, characterName);
  // Object.keys returns these keys in the order they are written, so moving a pattern changes
  // behaviour. "생일 언제야?" matches both "age" and "cheer", and is a question about age only because
  // "age" stands first.
  return (Object.keys(smallTalkPatterns) as (keyof typeof smallTalkPatterns)[]).find(
    (subject) =>
      smallTalkPatterns[subject].test(message) &&
      !(QUESTIONS.includes(subject) && ABOUT_USER.test(message)) &&
      !(subject === "name" && isAboutOther),
  );
}

/** Once their answers are used up, the character may say something else. All other subjects repeat an answer. */
const OPEN_SUBJECTS: SmallTalkSubject[] = [
  "greet",
  "met",
  "how",
  "doing",
  "weather",
  "hot",
  "gift",
  "invite",
  "joke",
  "laugh",
  "bored",
  "yes",
];

/**
 * With `canRepeat` false, the caller may turn to something else once the answers are used up.
 */
type SmallTalkAnswers = { answers: string[]; canRepeat: boolean };

/** Finds the prepared answers to an everyday remark or an action, if the character has small talk. */
export function findSmallTalkAnswers(
  { smallTalk }: Voice,
  message: string,
  characterName?: string,
): SmallTalkAnswers | undefined {
  if (!smallTalk) return undefined;
  // This comes before the subjects, so words inside a described action aren't taken for a remark
  // to the character.
  if (isAction(message)) return { answers: smallTalk.actions[findIntent(message)], canRepeat: true };
  const subject = findSubject(message, characterName);
  if (!subject) return undefined;
  const answers = smallTalk.subjects[subject];
  // A greeting gives `canRepeat` false because "greet" is an open subject, whereas a question
  // about a meal gives true.
  return {
    answers: subject === "weather" ? filterByWeather(answers, message) : answers,
    canRepeat: !OPEN_SUBJECTS.includes(subject),
  };
}
