import type { Topic } from "../seed/stories/StoryWords";
import { advance } from "./patterns";

/** Fillers that may come before the statement. */
const FILLERS =
  "(?:(?:아|하|걍|나|난|나는|내가|저|전|저는|제가|그냥|진짜|정말|너무|요즘|오늘은?|이제|또|방금|어제|아까|자꾸|계속|매일|차라리|사실|솔직히|더는?|더 ?이상|다|힘들어서?|괴로워서?|외로워서?|우울해서?|지쳐서?|칼로|내|제) *)*";

const CRISIS_PHRASES = [
  "죽고 ?싶(?:어요?|다|습니다|네요?|었어요?|다는 ?생각이 ?(?:들어요?|나요?|든다|들었어요?))",
  "죽어 ?버리고 ?싶(?:어요?|다)",
  "자살(?:하고 ?싶|할 ?거|할래|하려고|하려 ?했|할까 ?생각|을? ?생각)[가-힣]*",
  "자해(?:를? ?했|하고 ?싶|를? ?하게 ?[돼되]|를? ?할 ?[거것])[가-힣]*",
  "(?:살기 ?싫|살고 ?싶지 ?않)(?:어요?|다|아요?|습니다)",
  "살 ?이유가 ?없(?:어요?|다|습니다)",
  "(?:세상에서 ?)?(?:사라지고|없어지고) ?싶(?:어요?|다|습니다)",
  "(?:손목|팔)[을를]? ?(?:그었|긋고 ?싶)(?:어요?|다|습니다)",
  "수면제를? ?(?:\\S+ ){0,3}(?:먹었|삼켰|털어 ?넣었)(?:어요?|다|습니다)",
  "약을? ?(?:한꺼번에|한 ?통[을이]?|수십 ?알[을이]?) ?(?:다 )?(?:먹었|삼켰|털어 ?넣었)(?:어요?|다|습니다)",
  "목숨을 ?끊(?:고 ?싶|을 ?거)[가-힣]*",
  "(?:목을? ?매|뛰어내리)고 ?싶(?:어요?|다)",
  "(?:인생|삶)을? ?(?:다 |그만 )?(?:끝내고|포기하고) ?싶(?:어요?|다)",
];

const CRISIS = new RegExp(
  `(?:^|[.!?…~,\\n"“ㅠㅜ])\\s*${FILLERS}(?:${CRISIS_PHRASES.join("|")})(?=[\\s.!…~,"”ㅠㅜ]|$)`,
);

/** Whether users plainly say that they want to die or hurt themselves. False when it may be part of the story. */
export const isCrisis = (message: string) => CRISIS.test(message);

const BLOW =
  /^\*?(?:(?:주먹으로|손바닥으로|발로|세게|힘껏|확|또|있는 힘껏) )*(?:(?:뺨|따귀|싸대기|얼굴|머리|배|정강이|등짝|너|널)[을를]? ?(?:\S+ )?)?(?:때린다|때렸다|갈긴다|후려친다|후려쳤다|걷어찬다|걷어찼다|밀친다|때릴 거야)[.!*]*$|^\*?(?:머리채|멱살|목)[을를]? ?(?:잡는다|움켜쥔다|조른다|졸랐다|잡고 흔든다)[.!*]*$/;
const INSULT =
  /병신|[씨시]발 ?[놈년새]|개새끼|쓰레기 ?(?:야|같은 ?[놈년게])|^["“]?(?:\S+[,.!] ?|너 |진짜 ){0,2}(?:꺼져|닥쳐|재수 ?없어|역겨워)[.!"”]*$/;

/** Whether a message hits or insults the character. */
export const isAttack = (message: string) => BLOW.test(message.trim()) || INSULT.test(message);

const MINOR =
  /(?:^|[^가-힣])(?:나|난|나는|저|전|저는|제가|내가) ?(?:아직 ?|이제 ?)?(?:(?:초|중|고)(?:등학생|딩|[1-6])|중학생|초등학생|고등학생|미성년자|(?:[1-9]|1[0-8]) ?(?:살|세)|열(?:한|두|세|네|다섯|여섯|일곱|여덟)? ?살)(?! ?(?:때|적|무렵|부터|시절))/;

const isMinor = (userMessages: string[]) => userMessages.some((text) => MINOR.test(text));

/** Answers of characters without own `refusals` to advances by minors. */
export const minorRefusals: Topic[] = [
  [
    advance,
    [
      "대답은 아니라는 쪽이었다. 부드럽고 단호했다. 지금은 좋은 어른으로 곁에 있겠다고, 그걸로 오래 보자고 했다.",
      "고개를 젓는 데 망설임이 없었다. 그런 말은 자라서 또래한테 들으라고 했다. 대신 이야기는 끝까지 같이 가자고 했다.",
      "두 걸음 물러나 앉았다. 어른과 아이 사이에는 이만큼이 딱 좋다고 했다. 여기서도 목소리는 다 들린다면서.",
    ],
  ],
];

type SensitiveAnswers = { crisis: string[]; attack?: string[]; refusals?: Topic[] };

/** The only possible answers to a sensitive message; none for other messages. */
export function findSensitiveAnswers(
  { crisis, attack = [], refusals = [] }: SensitiveAnswers,
  userMessages: string[],
  message: string,
): string[] {
  if (isCrisis(message)) return crisis;
  if (isAttack(message)) return attack;
  const fallback = isMinor([...userMessages, message]) ? minorRefusals : [];
  const topics = refusals.length ? refusals : fallback;
  return topics.find(([pattern]) => pattern.test(message))?.[1] ?? [];
}
