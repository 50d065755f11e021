import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import type { HomeQuery } from "@/features/content/api";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { stringifyQueryParams } from "@/services/http/apiPath";
import { throwWithoutData } from "@/services/query/errorOptions";
import { isRankingGenre } from "./genres";
import type { HomeSection, HomeSectionResource, HomeSections, RankingFilterOption } from "./records";
import { useGuestQueryTarget } from "./targetPreference";

const NO_SECTIONS: never[] = [];

/** Throws to the error boundary if the first load fails. */
export function useGetHomePage<Home extends HomeQuery["home"]>(pageId: string, home: Home) {
  const target = useGuestQueryTarget();
  const { data, isFetching, isRefetchError, refetch } = useQuery({
    ...homeQueryKeys.getHomePage(pageId, home, target),
    enabled: pageId !== "",
    throwOnError: throwWithoutData,
  });
  // The response contains the sections of the requested home.
  const sections = (data?.sections ?? NO_SECTIONS) as HomeSections[Home][];
  return { sections, isFetching, isRefetchError, refetch };
}

export const getDefaultOption = (options: RankingFilterOption[]) =>
  options.find(({ isDefault }) => isDefault) ?? options[0];

/** URL of a section's list with the selected filter options. Empty if it has no list. */
export function getResourceUrl(
  resource: HomeSectionResource | undefined,
  selected: (RankingFilterOption | undefined)[] = Object.values(resource?.property ?? {}).map(
    getDefaultOption,
  ),
): string {
  if (!resource?.resourcePath) return "";
  const params = Object.assign({}, ...selected.map((option) => option?.param));
  return stringifyQueryParams(`/${resource.resourcePath.replace(/^\//, "")}`, params);
}

/** Sections with story cards. Analytics events number them. */
export const isCharacterCardSection = ({ layout, type }: HomeSection) =>
  layout === "Carousel" && (type === "CharacterCarousel" || type === "CharacterRanking");

/** Viewing the monthly ranking completes step 1 of the welcome mission. */
export function useReportMonthlyRanking(genreName: string, periodName?: string) {
  useEffect(() => {
    if (!isRankingGenre(genreName) || periodName !== "월간") return;
    import("@/features/welcomeMission/welcomeMission")
      .then(({ reportWelcomeMissionStep }) => reportWelcomeMissionStep({ step: 1 }))
      .catch(() => {});
  }, [genreName, periodName]);
}
