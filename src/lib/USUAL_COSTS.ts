import type { PebbitCosts } from "@/features/wallet/records";

/** In pebbits; what the app shows until it knows today's prices. Those of answers: `answerPrice.ts`. */
export const USUAL_COSTS: PebbitCosts = {
  situationImageCost: 90,
  imageGenerationCost: 95,
  customEndingCardGenerationCost: 200,
  updateStorySummaryCost: 100,
};
