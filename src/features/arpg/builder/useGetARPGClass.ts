/*
 * Reads a game's classes through the query cache, without refetching on mount or focus.
 */
import { useQuery } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";

export const useGetARPGClass = ({ gameId }: { gameId: string }) =>
  useQuery({ ...ARPGQueryKeys.getARPGClass({ gameId }), refetchOnMount: false, refetchOnWindowFocus: false });
