import type { ChatModel, MaxOutputMultiplier } from "@/features/chat/records";
import { MaxOutputValueProps } from "./constants";

/** How long an answer of a chat mode may grow, in tokens, and what it then costs. */
export function getLongestAnswer(
  { maxOutput: { defaultMaxOutput, pebbitPer100Token }, pebbitQuantity }: ChatModel,
  multiplier: MaxOutputMultiplier,
) {
  const tokens = defaultMaxOutput * MaxOutputValueProps[multiplier].multiply;
  return { tokens, pebbits: pebbitQuantity + ((tokens - defaultMaxOutput) / 100) * pebbitPer100Token };
}
