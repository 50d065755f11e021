import type { Tone } from "../../areas/builder/WorkText";
import { casual } from "./casual";
import { courtly } from "./courtly";
import { polite } from "./polite";
import type { ToneWords } from "./ToneWords";

export const tones: Record<Tone, ToneWords> = { polite, casual, courtly };
