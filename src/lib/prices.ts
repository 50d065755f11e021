import type { ChatModel, MaxOutputMultiplier, MaxOutputSetting } from "@/features/chat/records";
import type { PebbitCosts } from "@/features/wallet/records";

/** The price of a message in party chats, for every chat mode. */
export const PARTY_MESSAGE_PRICE = 25;

/** Answers longer than the default are charged per started hundred tokens. */
const TOKEN_STEP = 100;

export const OUTPUT_SCALE: Record<MaxOutputMultiplier, number> = {
  default: 1,
  "1.5x": 1.5,
  "3x": 3,
  "5x": 5,
};

type ModelPrice = Pick<ChatModel, "pebbitQuantity" | "pebbitEvent">;
type ModelWithLength = ModelPrice & Pick<ChatModel, "maxOutput">;

/** Without comparing dates, because the device's clock may be wrong. */
export const checkPebbitDiscount = ({ pebbitEvent }: Pick<ChatModel, "pebbitEvent">): boolean =>
  typeof pebbitEvent?.discountedPebbitQuantity === "number";

export const getModePrice = ({ pebbitQuantity, pebbitEvent }: ModelPrice): number =>
  pebbitEvent?.discountedPebbitQuantity ?? pebbitQuantity;

/** The maximum length of a chat mode's answers in tokens, and their price. */
export function getLongestAnswer(model: ModelWithLength, multiplier: MaxOutputMultiplier) {
  const { defaultMaxOutput, pebbitPer100Token } = model.maxOutput;
  const tokens = defaultMaxOutput * OUTPUT_SCALE[multiplier];
  const extra = ((tokens - defaultMaxOutput) / TOKEN_STEP) * pebbitPer100Token;
  return { tokens, pebbits: getModePrice(model) + extra };
}

/** The surcharge for an answer that is longer than the default. */
export function getLengthPrice(
  model: ModelWithLength,
  multiplier: MaxOutputMultiplier,
  length: number,
): number {
  const { defaultMaxOutput, pebbitPer100Token } = model.maxOutput;
  const tokens = Math.min(length, getLongestAnswer(model, multiplier).tokens);
  return Math.max(0, Math.ceil((tokens - defaultMaxOutput) / TOKEN_STEP)) * pebbitPer100Token;
}

export const getMultiplier = (settings: MaxOutputSetting[] = [], modelId: string): MaxOutputMultiplier =>
  settings.find(({ chatModelId }) => chatModelId === modelId)?.maxOutputMultiplier ?? "default";

/** In pebbits, shown until the server's prices have loaded. */
export const DEFAULT_COSTS: PebbitCosts = {
  situationImageCost: 90,
  imageGenerationCost: 95,
  customEndingCardGenerationCost: 200,
  updateStorySummaryCost: 100,
};

/** Accessibility label of a button that shows its price next to a coin icon. */
export const getPriceLabel = (label: string, pebbits: number) => `${label}, 페빗 ${pebbits}개`;
