/*
 * Combines the general price table with the card's own cost answer into one record that has a
 * price from the first render on.
 */
import { useQuery } from "@tanstack/react-query";
import { collectedEndingsQueryKeys } from "@/features/collectedEndings/collectedEndingsQueryKeys";
import type { CustomEndingCardCostInfo } from "@/features/collectedEndings/records";
import { useGetPebbitCosts } from "@/features/wallet/costs";
import { USUAL_COSTS } from "@/lib/USUAL_COSTS";

export function useGetCustomEndingCardCostInfo() {
  const { data: costs } = useGetPebbitCosts();
  const { data, isPending } = useQuery(collectedEndingsQueryKeys.getCustomEndingCardCostInfo());
  // The spread comes last, so a loaded `originalPrice` replaces the one from the table.
  const costInfo: CustomEndingCardCostInfo = {
    originalPrice: (costs ?? USUAL_COSTS).customEndingCardGenerationCost,
    ...data,
  };
  return { costInfo, isPending };
}
