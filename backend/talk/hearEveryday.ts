import type { Voice } from "../seed/characters/Voice";
import { asksForOther } from "./asksForOther";
import { findName } from "./findName";
import { fitWeather } from "./fitWeather";
import { getMove } from "./getMove";
import { isDeed } from "./isDeed";
import { asked, type Subject, subjects } from "./subjects";

const OF_ONESELF = /(?:^|[^가-힣])(?:나|난|나는|나도|저|전|저는|저도) [^?]*$/;

/** After these something new may be said; after the rest nothing else would be an answer. */
const OPEN: Subject[] = [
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

function findSubject(message: string, hearer?: string): Subject | undefined {
  if (findName(message)) return "met";
  const isOther = asksForOther(message, hearer);
  return (Object.keys(subjects) as (keyof typeof subjects)[]).find(
    (each) =>
      subjects[each].test(message) &&
      !(asked.includes(each) && OF_ONESELF.test(message)) &&
      !(each === "name" && isOther),
  );
}

type Heard = {
  lines: string[];
  /** Rather one of these again than anything else. */
  isOnly: boolean;
};

/** The answers to everyday words or to a deed, from those who have some. */
export function hearEveryday({ everyday }: Voice, message: string, hearer?: string): Heard | undefined {
  if (!everyday) return undefined;
  if (isDeed(message)) return { lines: everyday.deeds[getMove(message)], isOnly: true };
  const subject = findSubject(message, hearer);
  if (!subject) return undefined;
  const lines = everyday.subjects[subject];
  return {
    lines: subject === "weather" ? fitWeather(lines, message) : lines,
    isOnly: !OPEN.includes(subject),
  };
}
