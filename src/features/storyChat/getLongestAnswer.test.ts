/*
 * Checks the token limit and price for three multipliers: at 5x, 3200 tokens above the default add
 * 32 × 6 = 192 to the base of 10.
 */
import type { ChatModel } from "@/features/chat/records";
import { getLongestAnswer } from "./getLongestAnswer";

test.each([
  ["default", 800, 10],
  ["1.5x", 1200, 34],
  ["5x", 4000, 202],
] as const)(
  "an answer of %s the usual length has %i tokens for %i pebbits at most",
  (multiplier, tokens, pebbits) => {
    const model = { pebbitQuantity: 10, maxOutput: { defaultMaxOutput: 800, pebbitPer100Token: 6 } };
    expect(getLongestAnswer(model as ChatModel, multiplier)).toEqual({ tokens, pebbits });
  },
);
