/*
 * Finds series for a keyword: published ones that the viewer may see are presented, ordered by
 * messages, matched and finally sorted as requested. The callback gives the matcher the name, the
 * tags and the other texts as separate groups.
 */
import type { StorySeries } from "@/features/series/records";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createSeries } from "../series/createSeries";
import { maySeeSeries } from "../series/findSeries";
import { findVisible, presentSeries } from "../series/present";
import { sortWorks } from "../series/sortWorks";
import { findMatches } from "./matchWords";

/** Finds published series by their own texts and their stories'. */
export function searchSeries(
  world: World,
  viewer: Account | undefined,
  keyword: string,
  sort?: string,
): StorySeries[] {
  // Authors may see their own unpublished series, hence the separate check. Series of only adult
  // stories pass `maySeeSeries`, but are dropped when the viewer can find none of them.
  const series = [...world.part(createSeries).all.values()]
    .filter((stored) => stored.isPublished && maySeeSeries(world, stored, viewer))
    .map((stored) => presentSeries(world, stored, viewer))
    .filter(({ visibleStoryCount }) => visibleStoryCount);
  const found = findMatches(
    sortWorks(series, "totalMessageCount.desc"),
    keyword,
    ({ name, storyIds, description, creator }) => {
      // Only stories visible to this viewer add words, so a hidden one can't cause a match.
      const stories = findVisible(world, viewer, storyIds);
      return [
        [name],
        stories.flatMap(({ tags }) => tags),
        [description, creator.nickname, ...stories.map((story) => story.name)],
      ];
    },
  );
  return sortWorks(found, sort);
}
