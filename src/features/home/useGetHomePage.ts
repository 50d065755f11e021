import { useQuery } from "@tanstack/react-query";
import type { HomeQuery } from "@/features/content/api";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { throwWithoutData } from "@/services/query/throwWithoutData";
import type { HomeSections } from "./records";
import { useGuestQueryTarget } from "./useGuestQueryTarget";

const NONE: never[] = [];

/** The sections of a genre's page; a first load that fails goes to the nearest error boundary. */
export function useGetHomePage<Home extends HomeQuery["home"]>(pageId: string, home: Home) {
  const target = useGuestQueryTarget();
  const { data, isFetching, isRefetchError, refetch } = useQuery({
    ...homeQueryKeys.getHomePage(pageId, home, target),
    enabled: pageId !== "",
    throwOnError: throwWithoutData,
  });
  // The server fills a page with the works of the home that it was asked for.
  const sections = (data?.sections ?? NONE) as HomeSections[Home][];
  return { sections, isFetching, isRefetchError, refetch };
}
