import type { Voice } from "../seed/characters/Voice";
import { findName } from "./findName";
import { fitWeather } from "./fitWeather";
import { getMove } from "./getMove";
import { isAboutAdvances } from "./isAboutAdvances";
import { isAdvance } from "./isAdvance";
import { isDeed } from "./isDeed";
import { isGrave } from "./isGrave";
import { asked, type Subject, subjects } from "./subjects";

const OF_ONESELF = /(?:^|[^가-힣])(?:나|난|나는|나도|저|전|저는|저도) [^?]*$/;

const findSubject = (message: string): Subject | undefined =>
  findName(message) && !isGrave(message)
    ? "met"
    : (Object.keys(subjects) as (keyof typeof subjects)[]).find(
        (each) => subjects[each].test(message) && !(asked.includes(each) && OF_ONESELF.test(message)),
      );

/** The answers to everyday words or to a deed, from those who have some. */
export function hearEveryday({ everyday, topics }: Voice, message: string): string[] | undefined {
  // Who is young turns an advance aside in words of their own; replies to a scene are answered by the scene.
  const isAnswered = topics.some(
    (topic) =>
      (isAdvance(message) && isAboutAdvances(topic)) ||
      (topic[0].source.startsWith("^") && topic[0].test(message)),
  );
  if (!everyday || (isAnswered && !isGrave(message))) return undefined;
  if (isDeed(message) && !isGrave(message)) return everyday.deeds[getMove(message)];
  const subject = findSubject(message);
  const lines = subject && everyday.subjects[subject];
  return lines && subject === "weather" ? fitWeather(lines, message) : lines;
}
