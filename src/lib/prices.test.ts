/*
 * Checks the highest price and the surcharge of an answer for a model with 800 default tokens.
 */
import type { ChatModel } from "@/features/chat/records";
import { getLengthPrice, getLongestAnswer } from "./prices";

const model = {
  _id: "river",
  pebbitQuantity: 10,
  maxOutput: { defaultMaxOutput: 800, pebbitPer100Token: 6 },
} as ChatModel;

// For "1.5x", 400 extra tokens are four hundreds at 6, so 10 + 24 = 34.
test.each([
  ["default", 800, 10],
  ["1.5x", 1200, 34],
  ["5x", 4000, 202],
] as const)(
  "with the length setting %s an answer has at most %i tokens for %i pebbits",
  (multiplier, tokens, pebbits) => expect(getLongestAnswer(model, multiplier)).toEqual({ tokens, pebbits }),
);

// One token over 800 already costs a full step of 6. With "1.5x", 2000 tokens are capped at 1200,
// so four steps cost 24.
test.each([
  ["default", 2000, 0],
  ["1.5x", 800, 0],
  ["1.5x", 801, 6],
  ["1.5x", 2000, 24],
] as const)("with the length setting %s an answer of %i tokens costs %i extra", (multiplier, length, price) =>
  expect(getLengthPrice(model, multiplier, length)).toBe(price),
);

// Only the base price drops: 7 + 24 = 31.
test("a discount lowers the price for every length setting", () => {
  const discounted = { ...model, pebbitEvent: { discountedPebbitQuantity: 7 } } as ChatModel;
  expect(getLongestAnswer(discounted, "default").pebbits).toBe(7);
  expect(getLongestAnswer(discounted, "1.5x").pebbits).toBe(31);
});
