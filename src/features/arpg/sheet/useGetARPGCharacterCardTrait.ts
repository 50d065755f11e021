/*
 * Reads a card's traits, cached by card id alone; regaining window focus triggers no new request.
 */
import { useQuery } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import type { ARPGCardParams } from "@/features/arpg/records/game";

export const useGetARPGCharacterCardTrait = (card: ARPGCardParams) =>
  useQuery({ ...ARPGQueryKeys.getARPGCharacterCardTrait(card), refetchOnWindowFocus: false });
