/*
 * Reads a card's items under the shared key, so a reroll's invalidation reaches them; window focus
 * doesn't refetch.
 */
import { useQuery } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import type { ARPGCardParams } from "@/features/arpg/records/game";

export const useGetARPGCharacterCardItem = (card: ARPGCardParams) =>
  useQuery({ ...ARPGQueryKeys.getARPGCharacterCardItem(card), refetchOnWindowFocus: false });
