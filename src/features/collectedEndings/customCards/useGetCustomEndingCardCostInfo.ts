import { useQuery } from "@tanstack/react-query";
import { collectedEndingsQueryKeys } from "@/features/collectedEndings/collectedEndingsQueryKeys";
import type { CustomEndingCardCostInfo } from "@/features/collectedEndings/records";
import { useGetPebbitCosts } from "@/features/wallet/useGetPebbitCosts";

const USUAL_PRICE = 200;

export function useGetCustomEndingCardCostInfo() {
  const { data: costs } = useGetPebbitCosts();
  const { data, isPending } = useQuery(collectedEndingsQueryKeys.getCustomEndingCardCostInfo());
  const costInfo: CustomEndingCardCostInfo = {
    originalPrice: costs?.customEndingCardGenerationCost ?? USUAL_PRICE,
    ...data,
  };
  return { costInfo, isPending };
}
