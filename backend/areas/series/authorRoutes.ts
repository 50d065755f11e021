import { randomUUID } from "node:crypto";
import type { Area } from "../../core/createService";
import { notFound, refuse } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { createSeries, DEFAULT_HEADER, type StoredSeries } from "./createSeries";
import { findSeries } from "./findSeries";
import { notifySubscribers } from "./notifySubscribers";
import { presentSeries, presentSeriesStory } from "./present";
import { readFields, readStories } from "./readInput";
import { sortWorks } from "./sortWorks";

/** Endpoints to edit one's own series. */
export const seriesAuthorRoutes: Area = ({ world, services: { tavio } }) => {
  const { all, save, subscriptions } = world.part(createSeries);

  const findOwn = (id: string, user: Account) => {
    const series = findSeries(world, id, user);
    if (series.zorliUid !== user.zorliUid) throw notFound("series");
    return series;
  };
  /** Saves a series. Public stories of a published original become originals, too. */
  const saveWithOriginals = (series: StoredSeries) => {
    save(series);
    if (!series.isOriginal || !series.isPublished) return;
    for (const id of series.storyIds) {
      const story = world.catalogue.stories.get(id);
      if (story?.visibility === "public") story.original = { ...story.original, isOriginal: true };
    }
  };
  const publish = (series: StoredSeries) => {
    if (!series.cover) throw refuse("커버 이미지를 등록해 주세요");
    if (series.storyIds.length === 0) throw refuse("작품을 한 개 이상 추가해 주세요");
    // Unpublished series don't become originals.
    const containsOriginal =
      !series.isPublished &&
      series.storyIds.some((id) => world.catalogue.stories.get(id)?.original.isOriginal);
    return { ...series, isPublished: true, isOriginal: series.isOriginal || containsOriginal };
  };

  tavio.post("/story-series", ({ user, body }) => {
    const { force, initialStoryIds, isPublishing, name, ...fields } = body;
    const draft: StoredSeries = {
      _id: randomUUID(),
      name: "",
      zorliUid: user.zorliUid,
      cover: null,
      defaultHeaderUrl: DEFAULT_HEADER,
      fanficIds: [],
      isOriginal: false,
      isPublished: false,
      subscriberCount: 0,
      createdAt: new Date().toISOString(),
      ...readFields({ ...fields, name: name ?? "" }),
      storyIds: readStories(world, user, undefined, { storyIds: initialStoryIds, force }),
    };
    const series = isPublishing === true ? publish(draft) : draft;
    saveWithOriginals(series);
    return presentSeries(world, series, user);
  });

  tavio.patch("/story-series/:id", ({ user, params, body }) => {
    const old = findOwn(params.id, user);
    const storyIds = body.storyIds === undefined ? old.storyIds : readStories(world, user, old, body);
    if (old.isPublished && storyIds.length === 0) throw refuse("작품을 한 개 이상 추가해 주세요");
    const series = { ...old, ...readFields(body), storyIds };
    saveWithOriginals(series);
    notifySubscribers(
      world,
      series,
      storyIds.filter((id) => !old.storyIds.includes(id)),
    );
    return presentSeries(world, series, user);
  });

  tavio.post("/story-series/:id/publish", ({ user, params }) => {
    saveWithOriginals(publish(findOwn(params.id, user)));
  });
  tavio.post("/story-series/:id/unpublish", ({ user, params }) => {
    const series = findOwn(params.id, user);
    if (series.isOriginal) throw refuse("타비오 오리지널 시리즈는 발행을 취소할 수 없어요", 403);
    save({ ...series, isPublished: false });
  });
  tavio.delete("/story-series/:id", ({ user, params }) => {
    const { _id, isOriginal } = findOwn(params.id, user);
    if (isOriginal) throw refuse("타비오 오리지널 시리즈는 삭제할 수 없어요", 403);
    all.delete(_id);
    for (const subscription of subscriptions)
      if (subscription.endsWith(` ${_id}`)) subscriptions.delete(subscription);
  });

  /** Sorts the given stories of the user. */
  tavio.post("/story-series/stories/sort", ({ user, body }) => {
    const ids: string[] = Array.isArray(body.storyIds) ? body.storyIds.map(String) : [];
    const own = ids
      .flatMap((id) => world.catalogue.stories.get(id) ?? [])
      .filter(({ zorliUid }) => zorliUid === user.zorliUid);
    const sort = String(body.sort).replace("firstPublicAt", "createdAt");
    return { stories: sortWorks(own, sort).map((story) => presentSeriesStory(world, story)) };
  });
};
