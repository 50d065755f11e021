/*
 * Serves a story's page, its characters and similar stories, to guests as well as signed-in users.
 * Handlers resolve the story first and fail with a not-found error if there is none. Access is
 * then checked in two ways: `canOpen` decides how much of the story itself is shown, while
 * `canFind` filters the characters listed beside it.
 */
import type { SeriesReference, Story } from "@/features/content/records";
import type { Area } from "../../core/createService";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { findStories } from "../home/findStories";
import { canSeeSeries, createSeries, type StoredSeries } from "../series/createSeries";
import { canFind, canOpen, isWithdrawn } from "./access";
import type { StoredStory } from "./catalogue";
import { presentCharacter, presentStory } from "./present";

const findSeries = (
  world: World,
  viewer: Account | undefined,
  contains: (series: StoredSeries) => boolean,
): SeriesReference | null => {
  // Unpublished series and those hidden from this viewer are skipped. The first remaining one
  // wins, even if several contain the story.
  const found = [...world.part(createSeries).all.values()].find(
    (series) => series.isPublished && contains(series) && canSeeSeries(world, series, viewer),
  );
  return found ? { _id: found._id, name: found.name } : null;
};

/** Viewers without access only get basic data. */
function presentStoryPage(world: World, stored: StoredStory, viewer: Account | undefined): Story {
  const story = presentStory(world, stored, viewer);
  // Here fields are taken away rather than added, since `presentStory` includes the starting sets.
  // A new field with story content has to be cleared in this branch too. Description and tags go
  // only if the work is withdrawn, so a guest still sees them for an adult story.
  if (!canOpen(world, viewer, stored)) {
    return {
      ...story,
      ...(isWithdrawn(viewer, stored) && { simpleDescription: "", detailDescription: "", tags: [] }),
      startingSets: [],
      representativeComment: null,
      updateInfo: undefined,
    };
  }
  // One lookup covers the series' regular stories, the other its fan fiction. Each gives null if
  // nothing matches.
  return {
    ...story,
    series: findSeries(world, viewer, ({ storyIds }) => storyIds.includes(stored._id)),
    fanficSeriesSection: findSeries(world, viewer, ({ fanficIds }) => fanficIds.includes(stored._id)),
  };
}

/** Target groups of guests by the stories' names. */
const TARGETS: Record<string, string> = { female: "여성향", male: "남성향" };

/** Stories with common tags, best matches first. */
function findSimilar(
  world: World,
  viewer: Account | undefined,
  story: StoredStory,
  target?: string,
): StoredStory[] {
  // One shared tag in another genre scores 1 and is enough. The same genre without a shared tag
  // scores 0.5 and isn't.
  const countShared = ({ tags, genre }: StoredStory) =>
    tags.filter((tag) => story.tags.includes(tag)).length + (genre._id === story.genre._id ? 0.5 : 0);
  // The adult flag is passed on as text. Sorting is stable, so equal scores keep the order of
  // `findStories`.
  return findStories(world, viewer, { target: TARGETS[target ?? ""], isAdult: String(story.isAdult) })
    .filter((other) => other._id !== story._id && countShared(other) >= 1)
    .sort((a, b) => countShared(b) - countShared(a));
}

export const contentRoutes: Area = ({ world, services: { tavio } }) => {
  const findStory = (id: unknown) => {
    const story = world.catalogue.stories.get(String(id));
    if (!story) throw notFound("story");
    return story;
  };

  tavio.open.get("/stories/:storyId", ({ user, params }) =>
    presentStoryPage(world, findStory(params.storyId), user),
  );

  tavio.open.get("/stories/:storyId/associated-characters", ({ user, params }) => {
    const story = findStory(params.storyId);
    // A story that the viewer can't open gives an empty cast instead of an error. Otherwise each
    // character must still pass `canFind` on its own.
    const cast = canOpen(world, user, story) ? world.catalogue.castOf(story._id) : [];
    return {
      characters: cast
        .flatMap((id) => world.catalogue.characters.get(id) ?? [])
        .filter((character) => canFind(world, user, character))
        .map((character) => presentCharacter(world, character, user)),
    };
  });

  tavio.open.get("/story-recommendations/similar", ({ user, query }) => {
    // The whole ranking is computed for each request, then cut to a page before presenting.
    const found = findSimilar(world, user, findStory(query.storyId), query.target);
    return { stories: paginate(found, query, 10).items.map((story) => presentStory(world, story, user)) };
  });
};
