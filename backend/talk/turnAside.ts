import type { Refusal } from "../seed/stories/StoryWords";
import { chooseOldest } from "./chooseOldest";

/** The answer to an advance, from who is nobody's sweetheart. The gravest sign stands first, and it alone counts. */
export const turnAside = (refusals: Refusal[], told: string, message: string): string | undefined =>
  chooseOldest(told, refusals.find(([sign]) => sign.test(message))?.[1] ?? []);
