import { groupBy } from "es-toolkit/array";
import type { SelectableStory, StorySeries } from "@/features/series/records";
import type { Area } from "../../core/createService";
import { paginate } from "../../core/input";
import type { Account } from "../accounts/accounts";
import { createSeries, type StoredSeries } from "./createSeries";
import { drawHeader } from "./drawHeader";
import { findSeries, maySeeSeries } from "./findSeries";
import { findVisible, presentSeries, presentSeriesStory } from "./present";
import { sortWorks } from "./sortWorks";
import { describeWorld } from "./worldview";

export const seriesRoutes: Area = ({ world, pictures, services: { tavio } }) => {
  pictures.add("series", drawHeader);
  const { all, subscriptions } = world.part(createSeries);

  const find = (id: string, user?: Account) => findSeries(world, id, user);
  /** Lists series with visible stories. */
  const list = (user: Account | undefined, isIncluded: (series: StoredSeries) => boolean): StorySeries[] =>
    [...all.values()]
      .filter((series) => isIncluded(series) && maySeeSeries(world, series, user))
      .map((series) => presentSeries(world, series, user))
      .filter(({ visibleStoryCount, zorliUid }) => visibleStoryCount || zorliUid === user?.zorliUid);
  const toPage = (found: StorySeries[], query: Parameters<typeof paginate>[1] & { sort?: string }) => {
    const { items, nextCursor } = paginate(sortWorks(found, query.sort), query);
    return { storySeries: items, totalCount: found.length, nextCursor };
  };

  tavio.get("/story-series/me/subscribed", ({ user, query }) =>
    toPage(
      list(user, ({ _id }) => subscriptions.has(`${user.id} ${_id}`)),
      query,
    ),
  );
  tavio.open.get("/story-series/user/:userId", ({ user, params, query }) =>
    toPage(
      list(user, ({ zorliUid }) => world.profiles.ofAccount(zorliUid)?.userId === params.userId),
      query,
    ),
  );

  tavio.open.get("/story-series/:id", ({ user, params }) =>
    presentSeries(world, find(params.id, user), user),
  );
  tavio.open.get("/story-series/:id/share-url", ({ user, params, request }) => ({
    shareUrl: `${request.protocol}://${request.host}/story-series/${find(params.id, user)._id}`,
  }));
  tavio.open.get("/story-series/:id/stories", ({ user, params, query }) => {
    const series = find(params.id, user);
    const ids = query.type === "fanfic" ? series.fanficIds : series.storyIds;
    const stories = sortWorks(findVisible(world, user, ids), query.sort);
    const { items, nextCursor } = paginate(stories, query);
    return {
      stories: items.map((story) => presentSeriesStory(world, story)),
      totalCount: stories.length,
      nextCursor,
    };
  });

  tavio.open.get("/story-series/:id/addons/categories", async ({ user, params }) => {
    const categories = await describeWorld(findVisible(world, user, find(params.id, user).storyIds));
    return { categories: categories.map(({ name, addons }) => ({ name, addonCount: addons.length })) };
  });
  tavio.open.get("/story-series/:id/addons/groups", async ({ user, params, query }) => {
    const categories = await describeWorld(findVisible(world, user, find(params.id, user).storyIds));
    const addons = categories.find(({ name }) => name === query.categoryName)?.addons ?? [];
    const groups = Object.entries(groupBy(addons, ({ groupKey }) => groupKey)).flatMap(([groupKey, group]) =>
      group[0] ? [{ groupKey, storyCount: group.length, representativeStoryAddon: group[0].addon }] : [],
    );
    const { items, nextCursor } = paginate(groups, query);
    return { groups: items, totalCount: groups.length, nextCursor };
  });
  tavio.open.get("/story-series/:id/addons/items", async ({ user, params, query }) => {
    const categories = await describeWorld(findVisible(world, user, find(params.id, user).storyIds));
    const addons = (categories.find(({ name }) => name === query.categoryName)?.addons ?? [])
      .filter(({ groupKey }) => groupKey === query.groupKey)
      .map(({ addon }) => addon);
    const { items, nextCursor } = paginate(query.sort === "default.desc" ? addons.reverse() : addons, query);
    return { items, nextCursor };
  });

  /** The user's stories: selected ones in their order, then the latest. */
  tavio.post("/story-series/me/selectable-stories", ({ user, body }) => {
    const selectedIds: string[] | undefined = Array.isArray(body.storyIds)
      ? body.storyIds.map(String)
      : undefined;
    const own = [...world.catalogue.stories.values()].filter(
      ({ zorliUid, status }) => zorliUid === user.zorliUid && status !== "deleted",
    );
    const rank = (id: string) => {
      const place = selectedIds?.indexOf(id) ?? -1;
      return place < 0 ? Number.POSITIVE_INFINITY : place;
    };
    const sorted = own.sort((a, b) => {
      const [first, second] = [rank(a._id), rank(b._id)];
      return first === second ? b.createdAt.localeCompare(a.createdAt) : first - second;
    });
    const { items, nextCursor } = paginate(sorted, body);
    const stories = items.map((story): SelectableStory => {
      const home = [...all.values()].find(({ storyIds }) => storyIds.includes(story._id));
      return {
        ...presentSeriesStory(world, story),
        simpleDescription: story.simpleDescription,
        tags: story.tags,
        isSelected: selectedIds
          ? selectedIds.includes(story._id)
          : home !== undefined && home._id === body.seriesId,
        isInOtherSeries: home !== undefined && home._id !== body.seriesId,
      };
    });
    return { stories, nextCursor };
  });
};
