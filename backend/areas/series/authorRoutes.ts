/*
 * Lets authors create, edit, publish, unpublish and delete their series, and sort their stories.
 * Routes for an existing series start with `findOwn`; texts, pictures and stories pass
 * `readFields` and `readStories` before a series is stored. Refusals are thrown ahead of saving,
 * so a rejected request changes nothing. `publish` only builds a published copy, which the caller
 * must save. Subscribers are notified last, because they are looked up by the stored series.
 */
import { randomUUID } from "node:crypto";
import type { Area } from "../../core/createService";
import { notFound, refuse } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { getSizes } from "../pictures/settings";
import { isHostedPicture } from "../uploads/pictureUrls";
import { createSeries, DEFAULT_HEADER, findSeries, type StoredSeries } from "./createSeries";
import { notifySubscribers } from "./notifySubscribers";
import { presentSeries, presentSeriesStory } from "./present";
import { sortWorks } from "./sortWorks";

const NAME_LENGTH = 30;
const DESCRIPTION_LENGTH = 500;

type Fields = Partial<
  Record<"name" | "description" | "portraitImageUrl" | "headerImageUrl" | "headerImageType", unknown>
>;

const readPicture = (address: unknown): string => {
  if (!isHostedPicture(address)) throw refuse("등록할 수 없는 이미지예요");
  return address;
};

/** Validates the texts and pictures of a series. */
function readFields(body: Fields): Partial<StoredSeries> {
  const changes: Partial<StoredSeries> = {};
  // A missing field stays out of `changes`, so spreading these over a stored series keeps its old
  // value.
  if (body.name !== undefined) {
    const name = String(body.name);
    // A name of spaces fails, but outer spaces of other names are kept and count towards the 30.
    if (!name.trim() || name.length > NAME_LENGTH) throw refuse("시리즈 제목을 30자 이내로 입력해 주세요");
    changes.name = name;
  }
  if (body.description !== undefined) {
    const description = String(body.description);
    if (description.length > DESCRIPTION_LENGTH) throw refuse("설명을 500자 이내로 입력해 주세요");
    changes.description = description;
  }
  if (body.portraitImageUrl !== undefined) changes.cover = getSizes(readPicture(body.portraitImageUrl));
  if (body.headerImageUrl !== undefined) changes.headerImageUrl = readPicture(body.headerImageUrl);
  // Runs last, so "default" wins over a header sent in the same request.
  if (body.headerImageType === "default") changes.headerImageUrl = undefined;
  return changes;
}

type Choice = { storyIds: unknown; force?: unknown; isAgreedOriginal?: unknown };

/** Validates the stories of a series. */
function readStories(
  world: World,
  user: Account,
  series: StoredSeries | undefined,
  { storyIds, force, isAgreedOriginal }: Choice,
): string[] {
  // Anything but an array counts as no stories. Duplicates go and the first position stays: b, a,
  // b becomes b, a.
  const selected = Array.isArray(storyIds) ? [...new Set(storyIds.map(String))] : [];
  const present = series?.storyIds ?? [];
  const added = selected.filter((id) => !present.includes(id));
  const isOwn = (id: string) => {
    const story = world.catalogue.stories.get(id);
    return story?.zorliUid === user.zorliUid && story.status !== "deleted";
  };
  if (!added.every(isOwn)) throw refuse("본인의 작품만 추가할 수 있어요");

  const otherSeries = [...world.part(createSeries).all.values()].filter(
    ({ _id, storyIds: ids }) => _id !== series?._id && added.some((id) => ids.includes(id)),
  );
  // The separate status tells this conflict apart from invalid input; the same request with
  // `force` set to true gets past it.
  if (otherSeries.length > 0 && force !== true) throw refuse("다른 시리즈에 포함된 작품이 있어요", 409);
  // Even `force` can't take a story from an original.
  if (otherSeries.some(({ isOriginal }) => isOriginal))
    throw refuse("타비오 오리지널 시리즈의 작품은 옮길 수 없어요", 403);

  // Reordering an original passes both checks, as nothing is missing or added.
  if (series?.isOriginal) {
    if (present.some((id) => !selected.includes(id)))
      throw refuse("타비오 오리지널 시리즈에서는 작품을 뺄 수 없어요", 403);
    if (series.isPublished && added.length > 0 && isAgreedOriginal !== true)
      throw refuse("유의사항에 동의해 주세요");
  }
  return selected;
}

/** Endpoints to edit one's own series. */
export const seriesAuthorRoutes: Area = ({ world, services: { tavio } }) => {
  const { all, save, subscriptions } = world.part(createSeries);

  const findOwn = (id: string, user: Account) => {
    const series = findSeries(world, id, user);
    // A visible series of someone else gets the same 404 as an unknown one.
    if (series.zorliUid !== user.zorliUid) throw notFound("series");
    return series;
  };
  /** Saves a series. Public stories of a published original become originals, too. */
  const saveWithOriginals = (series: StoredSeries) => {
    save(series);
    if (!series.isOriginal || !series.isPublished) return;
    for (const id of series.storyIds) {
      const story = world.catalogue.stories.get(id);
      // Copies the other fields of `original` and sets the mark, which nothing here takes back.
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
    // Once set, `isOriginal` stays. The copy leaves the stored series untouched until it is saved.
    return { ...series, isPublished: true, isOriginal: series.isOriginal || containsOriginal };
  };

  tavio.post("/story-series", ({ user, body }) => {
    // `name` is read apart: when creating, a missing one becomes "" and is refused, while an edit
    // without a name keeps the old one.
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
    // `publish` may throw, and then not even the draft is stored.
    const series = isPublishing === true ? publish(draft) : draft;
    saveWithOriginals(series);
    return presentSeries(world, series, user);
  });

  tavio.patch("/story-series/:id", ({ user, params, body }) => {
    const old = findOwn(params.id, user);
    const storyIds = body.storyIds === undefined ? old.storyIds : readStories(world, user, old, body);
    // Authors can't empty a published series by hand; losing its stories to another series
    // unpublishes it instead.
    if (old.isPublished && storyIds.length === 0) throw refuse("작품을 한 개 이상 추가해 주세요");
    // A new object, so `old.storyIds` still holds the former list for the comparison below.
    const series = { ...old, ...readFields(body), storyIds };
    saveWithOriginals(series);
    // Relies on the stored state and so must follow the save. From a, b to b, c, a only c is
    // announced.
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
    // The space keeps an id from matching the end of a longer one: "hours" doesn't match "user-jiu
    // small-hours".
    for (const subscription of subscriptions)
      if (subscription.endsWith(` ${_id}`)) subscriptions.delete(subscription);
  });

  /** Sorts the given stories of the user. */
  tavio.post("/story-series/stories/sort", ({ user, body }) => {
    const ids: string[] = Array.isArray(body.storyIds) ? body.storyIds.map(String) : [];
    // Unknown ids and stories of others are silently left out.
    const own = ids
      .flatMap((id) => world.catalogue.stories.get(id) ?? [])
      .filter(({ zorliUid }) => zorliUid === user.zorliUid);
    // Here `firstPublicAt.desc` is sorted as `createdAt.desc`.
    const sort = String(body.sort).replace("firstPublicAt", "createdAt");
    return { stories: sortWorks(own, sort).map((story) => presentSeriesStory(world, story)) };
  });
};
