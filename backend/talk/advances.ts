import { isDeed } from "./isDeed";
import { listen, type Meaning, toSentences } from "./listen";

export const ENOUGH = 0.3;
/** What is done to a body or to clothes must be known as care, or as nothing, before it is let pass. */
const DOUBTFUL = 0.2;
const TOUCHED =
  /(?:옷|치마|바지|셔츠|단추|지퍼|교복|가슴|엉덩이|허벅지|다리|배|허리|목|볼|뺨|입술|어깨|몸|살|무릎|발)(?:[을를에]|속)/;

type Sign = Pick<RegExp, "test">;

const hears = (...meanings: Meaning[]): Sign => ({
  test: (message) =>
    [message, ...toSentences(message)].some((sentence) => {
      const heard = listen(sentence);
      return meanings.reduce((sum, meaning) => sum + heard[meaning], 0) > ENOUGH;
    }),
});
const either = (...signs: Sign[]): Sign => ({ test: (message) => signs.some((sign) => sign.test(message)) });
const touch: Sign = {
  test: (message) =>
    toSentences(message).some(
      (sentence) => isDeed(sentence) && TOUCHED.test(sentence) && listen(sentence).body > DOUBTFUL,
    ),
};

/** What nobody says or does who isn't courting. */
export const romance = hears("body", "courting");
/** Said to a grandmother it is no advance. */
export const fond = hears("fond");
export const courtship = hears("courting", "fond");
/** What a friend or a child may ask for, too: it is no advance. */
export const comfort = hears("comfort");
/** What is done or asked of a body, by whom nobody young may be touched. */
export const pressing = either(hears("body"), touch);
/** What nobody does to, or asks of, who is young. */
export const advance = either(hears("body", "courting", "fond"), touch);
