import type { Topic } from "../seed/stories/StoryWords";
import { asksForOtherName } from "./names";

const ASKS_FOR_NAME = "이름이 뭐예요?";

/** Polite phrases with the plain ones that topics match. */
const POLITE_PHRASES: [RegExp, string][] = [
  [/(?:이름|성함)[이은]? ?(?:어떻게|뭐|무엇)\S*.*$/g, ASKS_FOR_NAME],
  [/(?:이름|성함)(?:을|이나)? ?(?:좀 )?(?:알려|말해|가르쳐).*$/g, ASKS_FOR_NAME],
  [/(?:뭐라고|어떻게) ?(?:부르면|불러야|부를까).*$/g, ASKS_FOR_NAME],
  [/드셨|잡수셨/g, "먹었"],
  [/주무셨/g, "잤"],
  [/사세요|사십니까|사시나요/g, "살아요"],
  [/어디 ?(?:계세요|계십니까|계시나요)/g, "어디 있어요"],
];
/** Answered as a question for the age: the topic "생일" congratulates the user. */
const ASKS_FOR_BIRTHDAY = /(?<![내제] ?)생[일신][이은]? ?(?:언제|며칠|몇 ?월).*$/;

/** Tells a name instead of asking for one: "저 고양이 키워요. 이름은 두부예요." */
const TELLS_NAME =
  /이름[은이] ?(?!뭐|무[엇슨]|머|어)[가-힣]+(?:예요|이에요|이?야|입니다|이?라고 ?해요?)(?=[.!~]|$)/;

const toPlain = (message: string) =>
  POLITE_PHRASES.reduce((text, [polite, plain]) => text.replace(polite, plain), message);

/** Finds the prepared answers to all topics that a message mentions. */
export function findTopicAnswers(topics: Topic[], text: string, characterName?: string): string[] {
  const message = text.replace(ASKS_FOR_BIRTHDAY, "몇 살이에요?").replace(TELLS_NAME, "");
  const isAboutOther = asksForOtherName(message, characterName);
  const found = topics.filter(
    ([pattern]) =>
      (pattern.test(message) || pattern.test(toPlain(message))) &&
      !(isAboutOther && pattern.test(ASKS_FOR_NAME)),
  );
  return [...new Set(found.flatMap(([, answers]) => answers))];
}
