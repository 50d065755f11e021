import type { Topic } from "../seed/stories/StoryWords";

/** Whether a topic is about advances, and not only heard in one by chance ("…할래?"). */
export const isAboutAdvances = ([sign]: Topic) =>
  /사\[?귀|사귈|키스|뽀뽀|입 ?\??맞|연애|애인/.test(sign.source);
