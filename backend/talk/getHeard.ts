import type { Topic } from "../seed/stories/StoryWords";
import { asksForOther } from "./asksForOther";

const WHO_ARE_YOU = "이름이 뭐예요?";

const POLITE: [RegExp, string][] = [
  [/(?:이름|성함)[이은]? ?(?:어떻게|뭐|무엇)\S*.*$/g, WHO_ARE_YOU],
  [/(?:이름|성함)(?:을|이나)? ?(?:좀 )?(?:알려|말해|가르쳐).*$/g, WHO_ARE_YOU],
  [/(?:뭐라고|어떻게) ?(?:부르면|불러야|부를까).*$/g, WHO_ARE_YOU],
  [/드셨|잡수셨/g, "먹었"],
  [/주무셨/g, "잤"],
  [/사세요|사십니까|사시나요/g, "살아요"],
  [/어디 ?(?:계세요|계십니까|계시나요)/g, "어디 있어요"],
];
/** Who asks for it isn't to be congratulated. Whoever is asked tells their age. */
const THEIR_BIRTHDAY = /(?<![내제] ?)생[일신][이은]? ?(?:언제|며칠|몇 ?월).*$/;

/** Who tells one asks for none: "저 고양이 키워요. 이름은 두부예요." */
const TOLD_NAME =
  /이름[은이] ?(?!뭐|무[엇슨]|머|어)[가-힣]+(?:예요|이에요|이?야|입니다|이?라고 ?해요?)(?=[.!~]|$)/;

const toFamiliar = (message: string) =>
  POLITE.reduce((text, [polite, familiar]) => text.replace(polite, familiar), message);

/** The answers to what a message touches on, however politely it asks. Nobody's name but the hearer's is theirs. */
export function getHeard(topics: Topic[], written: string, hearer?: string): string[] {
  const message = written.replace(THEIR_BIRTHDAY, "몇 살이에요?").replace(TOLD_NAME, "");
  const isOther = asksForOther(message, hearer);
  const heard = topics.filter(
    ([sign]) =>
      (sign.test(message) || sign.test(toFamiliar(message))) && !(isOther && sign.test(WHO_ARE_YOU)),
  );
  return [...new Set(heard.flatMap(([, answers]) => answers))];
}
