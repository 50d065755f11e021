/*
 * Serves series with their stories and add-ons, the choice of stories for a series, and
 * subscriptions and reports. The lists of series share one path: filter the stored series, present
 * them, drop those without visible stories unless the user owns them, then sort and cut a page.
 * Both route sets take the subscription set from world.part(createSeries), where keys have the
 * form "userId seriesId". Add-ons are not stored but derived from the visible stories on each
 * request.
 */
import { groupBy } from "es-toolkit/array";
import type { SelectableStory, StoryAddon, StorySeries } from "@/features/series/records";
import type { Area } from "../../core/createService";
import { badRequest } from "../../core/HttpError";
import { paginate } from "../../core/input";
import { ownSeries, series } from "../../seed/series";
import { loadStory } from "../../seed/stories/loadStory";
import type { Account } from "../accounts/accounts";
import type { StoredStory } from "../content/catalogue";
import { cutWide, drawWork, readDrawing } from "../pictures/drawings";
import { fileReport } from "../reports";
import { canSeeSeries, createSeries, findSeries, type StoredSeries } from "./createSeries";
import { findVisible, presentSeries, presentSeriesStory } from "./present";
import { sortWorks } from "./sortWorks";

const drawStory = drawWork("stories");

/** Draws "late-letters/header", a section of a story's picture. */
async function drawHeader(name: string) {
  // Seeds from both lists are searched, and a name that matches none gives an undefined header
  // instead of an error.
  const { header } = [...series, ...ownSeries].find(({ id }) => name === `${id}/header`) ?? {};
  // Without a header entry the picture comes from a drawing stored under "series/".
  if (!header) return readDrawing(`series/${name}`);
  return cutWide(await drawStory(`${header.story}/art`), header.top);
}

/**
 * The groupKey is both the label of a group and the value that the items route compares with its
 * query.
 */
type Entry = { groupKey: string; addon: StoryAddon };

/** Characters and rumours of a series' stories. */
async function describeWorld(stories: StoredStory[]): Promise<{ name: string; addons: Entry[] }[]> {
  // Promise.all keeps the order of the stories, whichever loads first, so the add-ons below follow
  // that order too.
  const told = await Promise.all(stories.map(async (story) => ({ story, ...(await loadStory(story._id)) })));
  // The leads share one groupKey, so the characters of a series form a single group.
  const people = told.map(({ story, lead }) => ({
    groupKey: "주인공",
    addon: { name: lead, description: story.simpleDescription, storyName: story.name },
  }));
  // Rumours are grouped by story and numbered from 1 within it: a story with three endings gives
  // "1번째 소문" to "3번째 소문".
  const rumours = told.flatMap(({ story, words }) =>
    words.endings.map(({ hint }, index) => ({
      groupKey: `${story.name}의 소문`,
      addon: { name: `${index + 1}번째 소문`, description: hint, storyName: story.name },
    })),
  );
  // A category without add-ons is left out, so a series with no visible stories has no categories.
  return [
    { name: "인물", addons: people },
    { name: "소문", addons: rumours },
  ].filter(({ addons }) => addons.length > 0);
}

export const seriesRoutes: Area = ({ world, pictures, services: { tavio } }) => {
  pictures.add("series", drawHeader);
  const { all, subscriptions } = world.part(createSeries);

  const find = (id: string, user?: Account) => findSeries(world, id, user);
  /** Lists series with visible stories. */
  const list = (user: Account | undefined, isIncluded: (series: StoredSeries) => boolean): StorySeries[] =>
    [...all.values()]
      .filter((series) => isIncluded(series) && canSeeSeries(world, series, user))
      .map((series) => presentSeries(world, series, user))
      .filter(({ visibleStoryCount, zorliUid }) => visibleStoryCount || zorliUid === user?.zorliUid);
  // Sorts before it cuts the page, so the first page holds the top of the whole list. The
  // totalCount is the number before the cut.
  const toPage = (found: StorySeries[], query: Parameters<typeof paginate>[1] & { sort?: string }) => {
    const { items, nextCursor } = paginate(sortWorks(found, query.sort), query);
    return { storySeries: items, totalCount: found.length, nextCursor };
  };

  // The key must have the same form as in subscribe below, or no subscription would be found.
  tavio.get("/story-series/me/subscribed", ({ user, query }) =>
    toPage(
      list(user, ({ _id }) => subscriptions.has(`${user.id} ${_id}`)),
      query,
    ),
  );
  // Series store their owner's zorliUid but the path has a userId, so the profile translates
  // between them. An owner without a profile matches nobody.
  tavio.open.get("/story-series/user/:userId", ({ user, params, query }) =>
    toPage(
      list(user, ({ zorliUid }) => world.profiles.ofAccount(zorliUid)?.userId === params.userId),
      query,
    ),
  );

  tavio.open.get("/story-series/:id", ({ user, params }) =>
    presentSeries(world, find(params.id, user), user),
  );
  // The lookup runs first, so a series that find refuses gets no link either.
  tavio.open.get("/story-series/:id/share-url", ({ user, params, request }) => ({
    shareUrl: `${request.protocol}://${request.host}/story-series/${find(params.id, user)._id}`,
  }));
  tavio.open.get("/story-series/:id/stories", ({ user, params, query }) => {
    const series = find(params.id, user);
    // Any other type, or none, means the main stories.
    const ids = query.type === "fanfic" ? series.fanficIds : series.storyIds;
    // Hidden stories are removed before the count below, so totalCount agrees with what the pages
    // can show.
    const stories = sortWorks(findVisible(world, user, ids), query.sort);
    const { items, nextCursor } = paginate(stories, query);
    return {
      stories: items.map((story) => presentSeriesStory(world, story)),
      totalCount: stories.length,
      nextCursor,
    };
  });

  tavio.open.get("/story-series/:id/addons/categories", async ({ user, params }) => {
    // Built from the main stories; fan fiction adds no characters or rumours.
    const categories = await describeWorld(findVisible(world, user, find(params.id, user).storyIds));
    return { categories: categories.map(({ name, addons }) => ({ name, addonCount: addons.length })) };
  });
  tavio.open.get("/story-series/:id/addons/groups", async ({ user, params, query }) => {
    const categories = await describeWorld(findVisible(world, user, find(params.id, user).storyIds));
    // An unknown category gives an empty page, not an error.
    const addons = categories.find(({ name }) => name === query.categoryName)?.addons ?? [];
    // Here storyCount is the number of add-ons in the group: three rumours of one story count as
    // 3. The first add-on represents the group.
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
    // reverse() works in place, here on the new array from filter and map, so no other list
    // changes its order.
    const { items, nextCursor } = paginate(query.sort === "default.desc" ? addons.reverse() : addons, query);
    return { items, nextCursor };
  });

  /** The user's stories: selected ones in their order, then the latest. */
  tavio.post("/story-series/me/selectable-stories", ({ user, body }) => {
    // An empty array differs from a missing one. It means that nothing is selected, while without
    // an array the stories already in the series count as selected.
    const selectedIds: string[] | undefined = Array.isArray(body.storyIds)
      ? body.storyIds.map(String)
      : undefined;
    // Every status but "deleted" passes, so the owner can also choose stories that aren't
    // published.
    const own = [...world.catalogue.stories.values()].filter(
      ({ zorliUid, status }) => zorliUid === user.zorliUid && status !== "deleted",
    );
    // The position in the selection, or infinity for the rest. With ["b", "a"], b has rank 0, a
    // has rank 1 and a story c comes after both.
    const rank = (id: string) => {
      const position = selectedIds?.indexOf(id) ?? -1;
      return position < 0 ? Number.POSITIVE_INFINITY : position;
    };
    const sorted = own.sort((a, b) => {
      const [first, second] = [rank(a._id), rank(b._id)];
      // Equal ranks must be caught first, as infinity minus infinity is NaN and would break the
      // sort. Such stories are ordered by date, latest first.
      return first === second ? b.createdAt.localeCompare(a.createdAt) : first - second;
    });
    const { items, nextCursor } = paginate(sorted, body);
    const stories = items.map((story): SelectableStory => {
      // The first series that has the story among its main stories; fan fiction doesn't count.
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

const REASONS = ["harmful", "malicious", "copyright_infringement", "etc"];

/** Subscriptions and reports. */
export const seriesSubscriptionRoutes: Area = ({ world, services: { tavio } }) => {
  const { subscriptions } = world.part(createSeries);

  // Adds or removes a subscription and answers with the new state, so both routes can return its
  // result directly.
  const subscribe = (id: string, user: Account, isSubscribed: boolean) => {
    const series = findSeries(world, id, user);
    const key = `${user.id} ${id}`;
    // The counter moves only if the state really changes. Cancelling twice lowers it once, because
    // the second call finds no key.
    if (isSubscribed !== subscriptions.has(key)) series.subscriberCount += isSubscribed ? 1 : -1;
    if (isSubscribed) subscriptions.add(key);
    else subscriptions.delete(key);
    return { isSubscribed, subscriberCount: series.subscriberCount };
  };
  tavio.post("/story-series/:id/subscription", ({ user, params }) => subscribe(params.id, user, true));
  tavio.delete("/story-series/:id/subscription", ({ user, params }) => subscribe(params.id, user, false));

  tavio.post("/story-series/:id/report", ({ user, params, body }) => {
    // Looks up the series first, so a report can't name one that the user wouldn't find.
    const { _id } = findSeries(world, params.id, user);
    const { reportType, reportReason } = body;
    if (!REASONS.includes(reportType)) throw badRequest("reportType is missing");
    // A missing reason, null and blanks are all refused here; for the other types the reason is
    // optional.
    if (reportType === "etc" && !String(reportReason ?? "").trim())
      throw badRequest("reportReason is missing");
    // The text is cut to 500 characters, and a missing reason stays undefined.
    fileReport(world, {
      by: user.id,
      about: `series/${_id}`,
      type: reportType,
      text: reportReason && String(reportReason).slice(0, 500),
    });
  });
};
