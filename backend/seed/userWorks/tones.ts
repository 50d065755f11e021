import type { Tone } from "../../areas/builder/WorkText";
import type { SmallTalk } from "../characters/Voice";
import type { Intent } from "../stories/StoryWords";
import { casual } from "./casual";
import { courtly } from "./courtly";
import { polite } from "./polite";

/** What the lead says at certain moments of `scenes`, which contain them as placeholders. */
type Cue = "choose" | "hear" | "trust" | "odd" | "wait" | "ready" | "over";

/** The texts of characters that speak in one tone. {self} is the character's name. */
export type ToneWords = {
  smallTalk: Omit<SmallTalk, "crisis">;
  reactions: Record<Intent, string[]>;
  cues: Record<Cue, string>;
  /** Answers about a {noun} from the author's texts. */
  about: string[];
  /** Come before a tale. */
  taleIntros: string[];
};

export const tones: Record<Tone, ToneWords> = { polite, casual, courtly };
