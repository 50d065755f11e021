import { stringifyQueryParams } from "@/services/http/stringifyQueryParams";
import type { HomeSectionResource, RankingFilterOption } from "./records";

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
