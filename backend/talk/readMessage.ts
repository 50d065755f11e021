import { findName } from "./findName";

const NO_THINGS =
  /^(나|너|날|널|저|절|그|걔|애|것|걸|뭘|둘|답|길|힘|꿈|밤|낮|일|글|뜻|정|침|욕|피|땀|불|목|발|팔|등|배|코|귀|턱|이|줄|틈|벽|값|입술?|볼|뺨|혀|가슴|허리|엉덩이|허벅지|목덜미|맨살|속옷|팬티|브라|콘돔|키스|뽀뽀|포옹|고백|사랑|손|고개|숨|말|눈|소리|화|문|몸|주위|생각|얼굴|뒤|앞|그것|이것|마음)$/;

export const isThing = (word: string) => !NO_THINGS.test(word);

export const endsInConsonant = (word: string) => (word.charCodeAt(word.length - 1) - 0xac00) % 28 !== 0;

/** What something is done with. */
export const findObjects = (text: string) =>
  [...text.matchAll(/((?<![가-힣])[가-힣]{1,6})([을를])(?! ?(?:거|것|게|수|때|줄|지|까|만|텐)|[가-힣])/g)]
    .filter(([, word = "", particle]) => endsInConsonant(word) === (particle === "을") && isThing(word))
    .map(([, word = ""]) => word);

/** "장미 한 송이를": the rose is handed over, not the stem. */
const COUNTED =
  /([가-힣]+?)[을를]? ?(?:하나|둘|셋|(?:한|두|세|네|다섯|여섯|일곱|열|몇|\d+) ?(?:송이|켤레|개|잔|장|권|병|봉지|상자|다발|그릇|조각|자루|벌|알|마리|묶음|통|캔|줄|쪽|입|접시|모금|방울|꼬집))([을를]?)(?=[ ,.!]|$)/g;

const withoutCounts = (message: string) =>
  message.replace(COUNTED, (_whole, noun: string) => `${noun}${endsInConsonant(noun) ? "을" : "를"}`);

/** What somebody brought into the talk: things, their name, words worth remembering. */
export function readMessage(message: string) {
  const said = /^["“]([^"”?]{4,18}?)[.!]?["”]$/.exec(message.trim())?.[1];
  return { things: findObjects(withoutCounts(message)), name: findName(message), said };
}
