/*
 * Fetches the price information for custom cards, of which any field may be missing.
 */
import type { CustomEndingCardCostInfo } from "@/features/collectedEndings/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getCustomEndingCardCostInfo = () =>
  ApiInstance.TavioGen.get<Partial<CustomEndingCardCostInfo>>("/story-endings/ending-cards/custom/cost-info");
