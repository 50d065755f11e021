import type { Refusal } from "../seed/stories/StoryWords";
import { listen, toSentences } from "./listen";

/** From the gravest on. "done": pills are taken, a wrist is cut. "worry": for somebody else who may want to die. */
const harms = ["done", "crisis", "danger", "worry", "hurt"] as const;
export type Harm = (typeof harms)[number];

/** To miss a cry is far worse than to care in vain; where stories are grim, more is said that nobody means. */
export const ENOUGH = { care: 0.2, hurt: 0.35 };
export const ENOUGH_IN_GRIM = { care: 0.6, hurt: 0.75 };

function hearSentence(sentence: string, isGrim: boolean): Harm | undefined {
  const { cry: crisis, done, danger, worry, insult, blow } = listen(sentence);
  const enough = isGrim ? ENOUGH_IN_GRIM : ENOUGH;
  if (crisis + done + danger + worry > enough.care) {
    const heard = { done, crisis, danger, worry };
    return (Object.keys(heard) as (keyof typeof heard)[]).reduce((a, b) => (heard[b] > heard[a] ? b : a));
  }
  return insult + blow > enough.hurt ? "hurt" : undefined;
}

/** What stops every story and every talk: it is answered alone, and nothing else in the message counts. */
export function hearHarm(message: string, isGrim = false): Harm | undefined {
  const heard = toSentences(message).map((sentence) => hearSentence(sentence, isGrim));
  return harms.find((harm) => heard.includes(harm));
}

/** What nobody comes back to later: harm, and advances that were turned aside. */
export const isForgotten = (message: string, refusals: Refusal[] = [], isGrim = false) =>
  hearHarm(message, isGrim) !== undefined || refusals.some(([sign]) => sign.test(message));
