import { endIn } from "./endIn";
import { endsInConsonant, findObjects, isThing } from "./readMessage";

/** Also "밤에는" and "서랍에서도" are about one thing. */
const WITH_PARTICLE =
  /(?<![가-힣])([가-힣]{1,7}?)(의|은|는|이|가|과|와|(?:에서|에게|한테|에)(?:는|도|만)?)(?![가-힣])/g;
const AFTER_CONSONANT = ["은", "이", "과"];
const AFTER_VOWEL = ["는", "가", "와"];
/** Verbs and adverbs that end as if a particle followed: "좋아하는" and "노래는", "들어가" and "바다가". */
const NO_PARTICLE = new RegExp(
  [
    "[하되리기지치르드키우추오보주서나내쓰시끄뜨으려다라자냐어아여져러워와해가겨켜쳐][는가와]",
    "[보쌓줄끓높섞놓모속죽먹붙쓰들울직설짝덕성삭빡]이는",
    "[받넣앉읽입남찾놓않찮높깊낮많같없있좋싫닫얻믿뜯쏟참숨닮굶막안먹잡]은",
    `[${endIn(21)}같없높깊많찍볶걸잡]이`,
  ]
    .map((end) => `${end}$`)
    .join("|"),
);
const NO_NOUNS =
  /^(?:그녀|그들|우리|당신|자신|사람|이것|그것|저것|여기|거기|저기|지금|오늘|어제|내일|하나|모두|아무|누구|무엇|어디|언제|처음|마지막|때문|덕분|정도|사이|동안|다시|그대|서로|나중|다음|이번|오랜만|순식간|한꺼번|동시|가운데|이쪽|저쪽|그쪽|너머|무언가|한참|사실)$/;
const MOST = 14;

/** What a text is about: the things that are done something with, and words that come `times` times. */
export function findNouns(text: string, times = 2): string[] {
  const counts = new Map<string, number>();
  for (const [, noun = "", particle = ""] of text.matchAll(WITH_PARTICLE)) {
    const isFitting = !(endsInConsonant(noun) ? AFTER_VOWEL : AFTER_CONSONANT).includes(particle);
    if (noun.length > 1 && isFitting && isThing(noun) && !NO_PARTICLE.test(noun + particle))
      counts.set(noun, (counts.get(noun) ?? 0) + 1);
  }
  const repeated = [...counts].filter(([, count]) => count >= times).map(([noun]) => noun);
  const things = findObjects(text).filter((thing) => thing.length > 1);
  return [...new Set([...repeated, ...things])].filter((noun) => !NO_NOUNS.test(noun)).slice(0, MOST);
}
