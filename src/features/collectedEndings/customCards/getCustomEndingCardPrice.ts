import type { CustomEndingCardCostInfo } from "@/features/collectedEndings/records";

/** What the next card costs. */
export const getCustomEndingCardPrice = ({ currentPrice, originalPrice }: CustomEndingCardCostInfo) =>
  currentPrice ?? originalPrice;
