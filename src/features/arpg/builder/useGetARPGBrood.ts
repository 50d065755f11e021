/*
 * Reads a game's broods through the query cache, without refetching on mount or window focus.
 */
import { useQuery } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";

export const useGetARPGBrood = ({ gameId }: { gameId: string }) =>
  useQuery({ ...ARPGQueryKeys.getARPGBrood({ gameId }), refetchOnMount: false, refetchOnWindowFocus: false });
