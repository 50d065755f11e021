import type { Topic } from "../seed/stories/StoryWords";
import { isAdvance } from "./isAdvance";

/** Whether a topic is about advances, and not only heard in one by chance ("…할래?"). */
const isAboutAdvances = ([sign]: Topic) => /사\[?귀|사귈|키스|뽀뽀|입 ?\??맞|연애|애인/.test(sign.source);

/** The answers to what a message touches on. An advance gets those to advances, whatever else is heard in it. */
export function getHeard(topics: Topic[], message: string): string[] {
  const heard = topics.filter(([sign]) => sign.test(message));
  const refusals = isAdvance(message) ? topics.filter(isAboutAdvances) : [];
  const chosen = refusals.length ? [...heard.filter(isAboutAdvances), ...refusals] : heard;
  return [...new Set(chosen.flatMap(([, answers]) => answers))];
}
