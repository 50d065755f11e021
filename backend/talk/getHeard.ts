import type { Topic } from "../seed/stories/StoryWords";
import { isAboutAdvances } from "./isAboutAdvances";
import { isAdvance } from "./isAdvance";

/** The answers to what a message touches on. An advance gets those to advances, whatever else is heard in it. */
export function getHeard(topics: Topic[], message: string): string[] {
  const heard = topics.filter(([sign]) => sign.test(message));
  const refusals = isAdvance(message) ? topics.filter(isAboutAdvances) : [];
  const chosen = refusals.length ? [...heard.filter(isAboutAdvances), ...refusals] : heard;
  return [...new Set(chosen.flatMap(([, answers]) => answers))];
}
