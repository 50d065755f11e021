import { useQuery } from "@tanstack/react-query";
import { myQueryKeys } from "./myQueryKeys";

/** A new one for each screen; it stays on offer, also when the app comes back from choosing another. */
export const useGetRandomProfileImage = (): string | undefined =>
  useQuery({
    ...myQueryKeys.getRandomProfileImage,
    staleTime: Number.POSITIVE_INFINITY,
    refetchOnMount: "always",
  }).data?.image;
