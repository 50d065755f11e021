import { useQuery } from "@tanstack/react-query";
import { myQueryKeys } from "./myQueryKeys";

/** One picture stays on offer, also when the app comes back from choosing another. */
export const useGetRandomProfileImage = (): string | undefined =>
  useQuery({ ...myQueryKeys.getRandomProfileImage, staleTime: Number.POSITIVE_INFINITY }).data?.image;
