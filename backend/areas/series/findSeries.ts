import { notFound } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { mayFind } from "../content/access";
import { createSeries, type StoredSeries } from "./createSeries";

/**
 * Unpublished series and those without visible stories are only visible to their author. Adult stories count as visible
 * here, since the app shows a notice about them.
 */
export const maySeeSeries = (world: World, series: StoredSeries, user?: Account): boolean =>
  series.zorliUid === user?.zorliUid ||
  (series.isPublished &&
    series.storyIds.some((id) => {
      const story = world.catalogue.stories.get(id);
      return story !== undefined && mayFind(world, user, { ...story, isAdult: false });
    }));

export function findSeries(world: World, id: string, user?: Account): StoredSeries {
  const series = world.part(createSeries).all.get(id);
  if (!series || !maySeeSeries(world, series, user)) throw notFound("series");
  return series;
}
