import type { Refusal } from "../seed/stories/StoryWords";
import { asksForOther } from "./asksForOther";

const WHO_ARE_YOU = "이름이 뭐예요?";

const POLITE: [RegExp, string][] = [
  [/드셨|잡수셨/g, "먹었"],
  [/주무셨/g, "잤"],
  [/사세요|사십니까|사시나요/g, "살아요"],
  [/어디 ?(?:계세요|계십니까|계시나요)/g, "어디 있어요"],
];
const toFamiliar = (message: string) =>
  POLITE.reduce((text, [polite, familiar]) => text.replace(polite, familiar), message);

/** The answers to what a message touches on, however politely it asks. Nobody's name but the hearer's is theirs. */
export function getHeard(topics: Refusal[], message: string, hearer?: string): string[] {
  const isOther = asksForOther(message, hearer);
  const heard = topics.filter(
    ([sign]) =>
      (sign.test(message) || sign.test(toFamiliar(message))) && !(isOther && sign.test(WHO_ARE_YOU)),
  );
  return [...new Set(heard.flatMap(([, answers]) => answers))];
}
