/*
 * Gives a picture's price, with a default until the costs are there.
 */
import { useGetPebbitCosts } from "@/features/wallet/costs";
import { GEN_IMAGE_DEFAULT_PEBBIT_COST } from "./constants";

export function useSituationImageCost(): number {
  const { data: costs } = useGetPebbitCosts();
  // `??` keeps a price of 0.
  return costs?.situationImageCost ?? GEN_IMAGE_DEFAULT_PEBBIT_COST;
}
