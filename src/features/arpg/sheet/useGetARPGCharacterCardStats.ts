/*
 * Reads a card's stats; a reroll waits for this query's refetch when it is on screen.
 */
import { useQuery } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import type { ARPGCardParams } from "@/features/arpg/records/game";

export const useGetARPGCharacterCardStats = (card: ARPGCardParams) =>
  useQuery({ ...ARPGQueryKeys.getARPGCharacterCardStats(card), refetchOnWindowFocus: false });
