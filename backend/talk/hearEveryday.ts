import type { Voice } from "../seed/characters/Voice";
import { findName } from "./findName";
import { fitWeather } from "./fitWeather";
import { getMove } from "./getMove";
import { isDeed } from "./isDeed";
import { asked, type Subject, subjects } from "./subjects";

const OF_ONESELF = /(?:^|[^가-힣])(?:나|난|나는|나도|저|전|저는|저도) [^?]*$/;

const findSubject = (message: string): Subject | undefined =>
  findName(message)
    ? "met"
    : (Object.keys(subjects) as (keyof typeof subjects)[]).find(
        (each) => subjects[each].test(message) && !(asked.includes(each) && OF_ONESELF.test(message)),
      );

/** The answers to everyday words or to a deed, from those who have some. */
export function hearEveryday({ everyday, topics }: Voice, message: string): string[] | undefined {
  // Replies to a scene are answered by the scene.
  const isAnswered = topics.some(([sign]) => sign.source.startsWith("^") && sign.test(message));
  if (!everyday || isAnswered) return undefined;
  if (isDeed(message)) return everyday.deeds[getMove(message)];
  const subject = findSubject(message);
  const lines = subject && everyday.subjects[subject];
  return lines && subject === "weather" ? fitWeather(lines, message) : lines;
}
