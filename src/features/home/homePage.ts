import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import type { HomeQuery } from "@/features/content/api";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { stringifyQueryParams } from "@/services/http/apiPath";
import { throwWithoutData } from "@/services/query/rootQueryClient";
import { isRankingGenre } from "./genres";
import type { HomeSection, HomeSectionResource, HomeSections, RankingFilterOption } from "./records";
import { useGuestQueryTarget } from "./targetPreference";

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

type Options = (RankingFilterOption | undefined)[];

export const getDefaultOption = (options: RankingFilterOption[]) =>
  options.find(({ isDefault }) => isDefault) ?? options[0];

/** The address of a section's list with one option of each filter, a later one winning. Empty without a list. */
export function getResourceAddress(
  resource: HomeSectionResource | undefined,
  chosen: Options = Object.values(resource?.property ?? {}).map(getDefaultOption),
): string {
  if (!resource?.resourcePath) return "";
  const params = Object.assign({}, ...chosen.map((option) => option?.param));
  return stringifyQueryParams(`/${resource.resourcePath.replace(/^\//, "")}`, params);
}

/** Sections that show story cards; events number them. */
export const isCharacterCardSection = ({ layout, type }: HomeSection) =>
  layout === "Carousel" && (type === "CharacterCarousel" || type === "CharacterRanking");

/** Whoever looks at the month's ranking has done the first step of the welcome mission. */
export function useReportMonthlyRanking(genreName: string, periodName?: string) {
  useEffect(() => {
    if (!isRankingGenre(genreName) || periodName !== "월간") return;
    import("@/features/welcomeMission/welcomeMission")
      .then(({ reportWelcomeMissionStep }) => reportWelcomeMissionStep({ step: 1 }))
      .catch(() => {});
  }, [genreName, periodName]);
}
