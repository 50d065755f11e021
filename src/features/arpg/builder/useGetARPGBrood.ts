import { useQuery } from "@tanstack/react-query";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";

/** The list stays as it was first read. */
export const useGetARPGBrood = ({ gameId }: { gameId: string }) =>
  useQuery({ ...ARPGQueryKeys.getARPGBrood({ gameId }), refetchOnMount: false, refetchOnWindowFocus: false });
