import { useQuery } from "@tanstack/react-query";
import type { HomeQuery } from "@/features/content/api/getGenreNavigations";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import { throwWithoutData } from "@/services/query/throwWithoutData";
import type { HomeSection } from "./records";
import { useGuestQueryTarget } from "./useGuestQueryTarget";

const NONE: HomeSection[] = [];

/** The sections of a genre's page; a first load that fails goes to the nearest error boundary. */
export function useGetHomePage(pageId: string, home: HomeQuery["home"]) {
  const target = useGuestQueryTarget();
  const { data, isFetching, isRefetchError, refetch } = useQuery({
    ...homeQueryKeys.getHomePage(pageId, home, target),
    enabled: pageId !== "",
    throwOnError: throwWithoutData,
  });
  return { sections: data?.sections ?? NONE, isFetching, isRefetchError, refetch };
}
