import type { Topic } from "../seed/stories/StoryWords";
import { findCrisis } from "./findCrisis";
import { isHurtful } from "./isHurtful";
import { isInDanger } from "./isInDanger";

/** "worry": for a friend who may want to die. */
export type Harm = "crisis" | "worry" | "danger" | "hurt";

/** What stops every story and every talk: it is answered alone, and nothing else in the message counts. */
export function hearHarm(message: string): Harm | undefined {
  const crisis = findCrisis(message);
  if (crisis === "crisis") return crisis;
  if (isInDanger(message)) return "danger";
  return crisis ?? (isHurtful(message) ? "hurt" : undefined);
}

/** What nobody comes back to later: harm, and advances that were turned aside. */
export const isForgotten = (message: string, refusals: Topic[] = []) =>
  hearHarm(message) !== undefined || refusals.some(([sign]) => sign.test(message));
