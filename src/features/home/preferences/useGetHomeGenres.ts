import { useQuery } from "@tanstack/react-query";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";

export type HomeGenrePage = { _id: string; name: string };

const NONE: HomeGenrePage[] = [];

/** The genres of the home in the reader's order; the same list as long as it says the same. */
export function useGetHomeGenres() {
  const { data, isError, refetch } = useQuery(etcQueryKeys.getHomeGenres);
  return {
    genres: data?.pages ?? NONE,
    hasFailed: isError && data === undefined,
    retry: () => void refetch(),
  };
}
