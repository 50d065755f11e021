import type { ChatModel, MaxOutputMultiplier, MaxOutputSetting } from "@/features/chat/records";
import type { PebbitCosts } from "@/features/wallet/records";

/** In parties, whichever mode answers; the host pays as much for an answer ahead of time. */
export const PARTY_MESSAGE_PRICE = 25;

/** So many tokens past the usual length are paid together. */
const TOKEN_BAND = 100;

/** How many times the usual length an answer may have. */
export const OUTPUT_SCALE: Record<MaxOutputMultiplier, number> = {
  default: 1,
  "1.5x": 1.5,
  "3x": 3,
  "5x": 5,
};

type Priced = Pick<ChatModel, "pebbitQuantity" | "pebbitEvent">;
type Lengthy = Priced & Pick<ChatModel, "maxOutput">;

/** A discount holds as long as the server names it: phones may have another time. */
export const checkPebbitDiscount = ({ pebbitEvent }: Pick<ChatModel, "pebbitEvent">): boolean =>
  typeof pebbitEvent?.discountedPebbitQuantity === "number";

export const getModePrice = ({ pebbitQuantity, pebbitEvent }: Priced): number =>
  pebbitEvent?.discountedPebbitQuantity ?? pebbitQuantity;

/** How long an answer of a chat mode may grow, in tokens, and what it then costs. */
export function getLongestAnswer(model: Lengthy, multiplier: MaxOutputMultiplier) {
  const { defaultMaxOutput, pebbitPer100Token } = model.maxOutput;
  const tokens = defaultMaxOutput * OUTPUT_SCALE[multiplier];
  const extra = ((tokens - defaultMaxOutput) / TOKEN_BAND) * pebbitPer100Token;
  return { tokens, pebbits: getModePrice(model) + extra };
}

/** What an answer costs for its length: each begun band past the usual one. */
export function getLengthPrice(model: Lengthy, multiplier: MaxOutputMultiplier, length: number): number {
  const { defaultMaxOutput, pebbitPer100Token } = model.maxOutput;
  const tokens = Math.min(length, getLongestAnswer(model, multiplier).tokens);
  return Math.max(0, Math.ceil((tokens - defaultMaxOutput) / TOKEN_BAND)) * pebbitPer100Token;
}

export const getMultiplier = (settings: MaxOutputSetting[] = [], modelId: string): MaxOutputMultiplier =>
  settings.find(({ chatModelId }) => chatModelId === modelId)?.maxOutputMultiplier ?? "default";

/** In pebbits; what the app shows until it knows today's prices. Those of answers: `answerPrice.ts`. */
export const DEFAULT_COSTS: PebbitCosts = {
  situationImageCost: 90,
  imageGenerationCost: 95,
  customEndingCardGenerationCost: 200,
  updateStorySummaryCost: 100,
};

/** What a screen reader calls a button that shows its price as a coin and a number. */
export const getPriceLabel = (label: string, pebbits: number) => `${label}, 페빗 ${pebbits}개`;
