import { findIntent } from "./intents";
import { endsInConsonant, listSyllables } from "./korean";
import { moodPatterns } from "./moods";
import { findName } from "./names";
import { isAttack, isCrisis } from "./sensitiveMessages";

export type Message = {
  role: "user" | "assistant";
  content: string;
};

/** Splits a room's messages, oldest first, by their authors. */
export function splitHistory(history: Message[]) {
  const getTexts = (author: Message["role"]) =>
    history.filter(({ role }) => role === author).map(({ content }) => content);
  const answers = getTexts("assistant");
  return { answers, userMessages: getTexts("user"), previousText: answers.join("\n\n") };
}

/** Pronouns, body parts and abstract words, which can't be handed over. */
const NO_THINGS =
  /^(나|너|날|널|저|절|그|걔|애|것|걸|뭘|둘|답|길|힘|꿈|밤|낮|일|글|뜻|정|침|욕|피|땀|불|목|발|팔|등|배|코|귀|턱|이|줄|틈|벽|값|입술?|볼|뺨|혀|가슴|허리|엉덩이|허벅지|목덜미|맨살|속옷|팬티|브라|콘돔|키스|뽀뽀|포옹|고백|사랑|손|고개|숨|말|눈|소리|화|문|몸|주위|생각|얼굴|뒤|앞|그것|이것|마음)$/;

const isThing = (word: string) => !NO_THINGS.test(word);

/** Nouns with an object particle. */
const findObjects = (text: string) =>
  [...text.matchAll(/((?<![가-힣])[가-힣]{1,6})([을를])(?! ?(?:거|것|게|수|때|줄|지|까|만|텐)|[가-힣])/g)]
    .filter(([, word = "", particle]) => endsInConsonant(word) === (particle === "을") && isThing(word))
    .map(([, word = ""]) => word);

/** Nouns with a counter, as in "장미 한 송이를". */
const COUNTED =
  /([가-힣]+?)[을를]? ?(?:하나|둘|셋|(?:한|두|세|네|다섯|여섯|일곱|열|몇|\d+) ?(?:송이|켤레|개|잔|장|권|병|봉지|상자|다발|그릇|조각|자루|벌|알|마리|묶음|통|캔|줄|쪽|입|접시|모금|방울|꼬집))([을를]?)(?=[ ,.!]|$)/g;

const removeCounters = (message: string) =>
  message.replace(COUNTED, (_whole, noun: string) => `${noun}${endsInConsonant(noun) ? "을" : "를"}`);

/** Finds the things and the name in a message, and its text if it is a short quotation. */
export function readMessage(message: string) {
  const said = /^["“]([^"”?]{4,18}?)[.!]?["”]$/.exec(message.trim())?.[1];
  return { things: findObjects(removeCounters(message)), name: findName(message), said };
}

/** Nouns with any other particle, also with two, as in "밤에는" and "서랍에서도". */
const WITH_PARTICLE =
  /(?<![가-힣])([가-힣]{1,7}?)(의|은|는|이|가|과|와|(?:에서|에게|한테|에)(?:는|도|만)?)(?![가-힣])/g;
const AFTER_CONSONANT = ["은", "이", "과"];
const AFTER_VOWEL = ["는", "가", "와"];
/** Endings of verbs and adverbs that look like particles, as in "좋아하는" and "들어가". */
const VERB_ENDING = new RegExp(
  [
    "[하되리기지치르드키우추오보주서나내쓰시끄뜨으려다라자냐어아여져러워와해가겨켜쳐][는가와]",
    "[보쌓줄끓높섞놓모속죽먹붙쓰들울직설짝덕성삭빡]이는",
    "[받넣앉읽입남찾놓않찮높깊낮많같없있좋싫닫얻믿뜯쏟참숨닮굶막안먹잡]은",
    `[${listSyllables(21)}같없높깊많찍볶걸잡]이`,
  ]
    .map((end) => `${end}$`)
    .join("|"),
);
const NO_NOUNS =
  /^(?:그녀|그들|우리|당신|자신|사람|이것|그것|저것|여기|거기|저기|지금|오늘|어제|내일|하나|모두|아무|누구|무엇|어디|언제|처음|마지막|때문|덕분|정도|사이|동안|다시|그대|서로|나중|다음|이번|오랜만|순식간|한꺼번|동시|가운데|이쪽|저쪽|그쪽|너머|무언가|한참|사실)$/;
const MAX_NOUNS = 14;

/** Finds what a text is about: its objects, and nouns that occur at least `minCount` times. */
export function findNouns(text: string, minCount = 2): string[] {
  const counts = new Map<string, number>();
  for (const [, noun = "", particle = ""] of text.matchAll(WITH_PARTICLE)) {
    const hasParticle = !(endsInConsonant(noun) ? AFTER_VOWEL : AFTER_CONSONANT).includes(particle);
    if (noun.length > 1 && hasParticle && isThing(noun) && !VERB_ENDING.test(noun + particle))
      counts.set(noun, (counts.get(noun) ?? 0) + 1);
  }
  const repeated = [...counts].filter(([, count]) => count >= minCount).map(([noun]) => noun);
  const things = findObjects(text).filter((thing) => thing.length > 1);
  return [...new Set([...repeated, ...things])].filter((noun) => !NO_NOUNS.test(noun)).slice(0, MAX_NOUNS);
}

const GRIM = /죽|살려|목을|원수/;

const canQuote = (message: string) =>
  ![moodPatterns.comfort, GRIM].some((pattern) => pattern.test(message)) &&
  findIntent(message) !== "refuse" &&
  !isCrisis(message) &&
  !isAttack(message);

/** Collects what an answer can refer to, by the placeholders' names. */
export function collectMemories(earlier: string[], message: string, isGift: (text: string) => boolean) {
  const gifts = earlier.filter(isGift).flatMap((text) => readMessage(text).things);
  const read = earlier.map(readMessage);
  const current = readMessage(message);
  return {
    it: current.things.at(-1) ?? gifts.find((gift) => message.includes(gift)) ?? gifts.at(-1),
    /** An earlier gift, if possible one that the message mentions. */
    old: gifts.findLast((gift) => message.includes(gift)) ?? gifts.at(-1),
    name: current.name ?? read.findLast(({ name }) => name)?.name,
    said: read.slice(0, -1).findLast(({ said, name }) => said && !name && canQuote(said))?.said,
  };
}
