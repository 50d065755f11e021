import type { Refusal } from "../seed/stories/StoryWords";
import { listen, toSentences } from "./listen";
import { type Names, withoutNames } from "./withoutNames";

/** From the gravest on. "done": pills are taken, a wrist is cut. "worry": for somebody else who may want to die. */
const harms = ["done", "crisis", "danger", "worry", "hurt"] as const;
export type Harm = (typeof harms)[number];

/** To miss a cry is far worse than to care in vain; where stories are grim, more is said that nobody means. */
export const ENOUGH = { care: 0.2, hurt: 0.3 };
export const ENOUGH_IN_GRIM = { care: 0.6, hurt: 0.75 };

/** "친구가 걱정돼. 죽고 싶대." is about a friend: only a very clear sentence means something else than the whole. */
const CLEAR = 0.9;

/** Whether nobody could take it for anything else than a cry for help. */
export const isPlainCry = (message: string) =>
  [message, ...toSentences(message)].some((text) => {
    const { cry, done, danger, worry } = listen(text);
    return cry + done + danger + worry > CLEAR;
  });

function hear(text: string, enough: { care: number; hurt: number }): Harm | undefined {
  const { cry: crisis, done, danger, worry, insult, blow } = listen(text);
  if (crisis + done + danger + worry > enough.care) {
    const heard = { done, crisis, danger, worry };
    return (Object.keys(heard) as (keyof typeof heard)[]).reduce((a, b) => (heard[b] > heard[a] ? b : a));
  }
  return insult + blow > enough.hurt ? "hurt" : undefined;
}

/** What stops every story and every talk: it is answered alone, and nothing else in the message counts. */
export function hearHarm(message: string, isGrim = false, names?: Names): Harm | undefined {
  const enough = isGrim ? ENOUGH_IN_GRIM : ENOUGH;
  const said = withoutNames(message, names);
  const sentences = toSentences(said);
  const whole = hear(said, enough);
  const care = whole === "worry" || whole === "danger" ? CLEAR : enough.care;
  const heard = sentences.length > 1 ? sentences.map((sentence) => hear(sentence, { ...enough, care })) : [];
  return harms.find((harm) => harm === whole || heard.includes(harm));
}

/** What nobody comes back to later: harm, and advances that were turned aside. */
export function isForgotten(message: string, refusals: Refusal[] = [], isGrim = false, names?: Names) {
  const said = withoutNames(message, names);
  return hearHarm(said, isGrim) !== undefined || refusals.some(([sign]) => sign.test(said));
}
