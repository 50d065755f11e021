/*
 * Fixed pebbit costs of generating pictures and ending cards and of updating a summary.
 */
import type { PebbitCosts } from "@/features/wallet/records";

export const COSTS: PebbitCosts = {
  situationImageCost: 90,
  imageGenerationCost: 95,
  customEndingCardGenerationCost: 200,
  updateStorySummaryCost: 100,
};
