/*
 * Reads a card's skills under the key that a reroll invalidates; returning to the window doesn't
 * refetch.
 */
import { useQuery } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import type { ARPGCardParams } from "@/features/arpg/records/game";

export const useGetARPGCharacterCardSkill = (card: ARPGCardParams) =>
  useQuery({ ...ARPGQueryKeys.getARPGCharacterCardSkill(card), refetchOnWindowFocus: false });
