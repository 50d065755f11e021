import { useQuery } from "@tanstack/react-query";
import type { HomeQuery } from "@/features/content/api/getGenreNavigations";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
import type { HomeSection } from "./records";
import { useGuestQueryTarget } from "./useGuestQueryTarget";

const NONE: HomeSection[] = [];

/** The sections of a genre's page; a failure goes to the nearest error boundary. */
export function useGetHomePage(pageId: string, home: HomeQuery["home"]) {
  const target = useGuestQueryTarget();
  const { data, isLoading } = useQuery({
    ...homeQueryKeys.getHomePage(pageId, home, target),
    enabled: pageId !== "",
    throwOnError: true,
  });
  return { sections: data?.sections ?? NONE, isLoading };
}
