/*
 * Presents a single story along with the series that contain it. Without access, the viewer gets a
 * reduced record and no series are looked up.
 */
import type { SeriesReference, Story } from "@/features/content/records";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createSeries, maySeeSeries, type StoredSeries } from "../series/createSeries";
import { isTakenBack, mayOpen } from "./access";
import type { StoredStory } from "./catalogue";
import { presentStory } from "./present";

const findSeries = (
  world: World,
  viewer: Account | undefined,
  contains: (series: StoredSeries) => boolean,
): SeriesReference | null => {
  // Takes the first match in the map's order, so a story in several visible series links to just
  // one. Without a match the result is null.
  const found = [...world.part(createSeries).all.values()].find(
    (series) => series.isPublished && contains(series) && maySeeSeries(world, series, viewer),
  );
  return found ? { _id: found._id, name: found.name } : null;
};

/** Viewers without access only get basic data. */
export function presentStoryPage(world: World, stored: StoredStory, viewer: Account | undefined): Story {
  const story = presentStory(world, stored, viewer);
  // `presentStory` keeps the starting sets, so they must be emptied here, or the openings would
  // reach viewers without access.
  if (!mayOpen(world, viewer, stored)) {
    return {
      ...story,
      ...(isTakenBack(viewer, stored) && { simpleDescription: "", detailDescription: "", tags: [] }),
      startingSets: [],
      representativeComment: null,
      updateInfo: undefined,
    };
  }
  return {
    ...story,
    series: findSeries(world, viewer, ({ storyIds }) => storyIds.includes(stored._id)),
    fanficSeriesSection: findSeries(world, viewer, ({ fanficIds }) => fanficIds.includes(stored._id)),
  };
}
