import { useQuery } from "@tanstack/react-query";
import { homeQueryKeys } from "@/features/content/homeQueries";

const NONE: string[] = [];

/** What the reader searched for lately. The server keeps it. */
export function useRecentSearchKeywords() {
  const { data, isLoading } = useQuery(homeQueryKeys.getRecentSearchKeywords);
  return { keywords: data?.keywords ?? NONE, isLoading };
}
