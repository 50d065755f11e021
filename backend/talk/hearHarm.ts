import type { Topic } from "../seed/stories/StoryWords";
import { isCrisis } from "./isCrisis";
import { isHurtful } from "./isHurtful";
import { isInDanger } from "./isInDanger";

export type Harm = "crisis" | "danger" | "hurt";

/** What stops every story and every talk: it is answered alone, and nothing else in the message counts. */
export function hearHarm(message: string): Harm | undefined {
  if (isCrisis(message)) return "crisis";
  if (isInDanger(message)) return "danger";
  return isHurtful(message) ? "hurt" : undefined;
}

/** Nobody pays for it. */
export const isCryForHelp = (message = "") => /crisis|danger/.test(hearHarm(message) ?? "");

/** What nobody comes back to later: harm, and advances that were turned aside. */
export const isForgotten = (message: string, refusals: Topic[] = []) =>
  hearHarm(message) !== undefined || refusals.some(([sign]) => sign.test(message));
