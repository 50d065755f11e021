import type { MaxOutputMultiplier } from "@/features/chat/records";

/** How many times the usual length an answer may have. */
export const OUTPUT_SCALE: Record<MaxOutputMultiplier, number> = {
  default: 1,
  "1.5x": 1.5,
  "3x": 3,
  "5x": 5,
};
