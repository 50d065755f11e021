/*
 * Checks the price of an answer in three parts: the greatest length a multiplier allows, the
 * surcharge for length, and the span from the usual price to the highest. The cases build on one
 * model, with 800 tokens for 10 pebbits and 6 more for each further 100.
 */
import type { ChatModel } from "@/features/chat/records";
import { getAnswerPrice, getLengthPrice, getLongestAnswer } from "./answerPrice";

const model = {
  _id: "river",
  pebbitQuantity: 10,
  maxOutput: { defaultMaxOutput: 800, pebbitPer100Token: 6 },
} as ChatModel;
const discounted = { ...model, pebbitEvent: { discountedPebbitQuantity: 7 } };

// At 1.5x, 1200 tokens are 400 above the usual 800, so the price is 10 + 4 × 6 = 34.
test.each([
  ["default", 800, 10],
  ["1.5x", 1200, 34],
  ["5x", 4000, 202],
] as const)(
  "an answer of %s the usual length has %i tokens for %i pebbits at most",
  (multiplier, tokens, pebbits) => expect(getLongestAnswer(model, multiplier)).toEqual({ tokens, pebbits }),
);

// A hundred that has begun counts in full, so token 801 already costs 6. The limit caps the
// charge: at 1.5x, 2000 tokens are priced as 1200, hence 24.
test.each([
  ["default", 2000, 0],
  ["1.5x", 800, 0],
  ["1.5x", 801, 6],
  ["1.5x", 2000, 24],
] as const)("with the limit %s an answer of %i tokens costs %i more", (multiplier, length, price) =>
  expect(getLengthPrice(model, multiplier, length)).toBe(price),
);

const longer = { maxOutputSettings: [{ chatModelId: "river", maxOutputMultiplier: "1.5x" as const }] };
// The 5 passed below is what an extended note adds: 7 + 5 = 12. A longer limit raises only `most`,
// by 24, from 7 to 31.
test.each([
  ["its mode's price", model, {}, 10, 10],
  ["the discounted one", discounted, {}, 7, 7],
  ["more with an extended note", discounted, { userNote: { content: "가", isExtend: true } }, 12, 12],
  ["the same with a short note", model, { userNote: { content: "가", isExtend: false } }, 10, 10],
  ["up to its greatest length", discounted, longer, 7, 31],
])("an answer costs %s", (_name, mode, room, usual, most) =>
  expect(getAnswerPrice(mode, room, 5)).toEqual({ usual, most }),
);
