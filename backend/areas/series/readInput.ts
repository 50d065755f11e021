/*
 * Checks what an author sends for a series and turns it into values that can be stored.
 * `readFields` handles texts and pictures, `readStories` the list of stories with the rules about
 * ownership, other series and originals. Both throw a refusal at the first problem and leave the
 * stored series as they are, so saving is up to the caller.
 */
import { refuse } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { getSizes } from "../pictures/settings";
import { isHostedPicture } from "../uploads/pictureUrls";
import { createSeries, type StoredSeries } from "./createSeries";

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
export function readFields(body: Fields): Partial<StoredSeries> {
  const changes: Partial<StoredSeries> = {};
  if (body.name !== undefined) {
    const name = String(body.name);
    // The limit applies to the untrimmed name, which is stored as it was sent.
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
  // The key is set rather than left out, so spreading the result over a stored series clears its
  // own header.
  if (body.headerImageType === "default") changes.headerImageUrl = undefined;
  return changes;
}

type Choice = { storyIds: unknown; force?: unknown; isAgreedOriginal?: unknown };

/** Validates the stories of a series. */
export function readStories(
  world: World,
  user: Account,
  series: StoredSeries | undefined,
  { storyIds, force, isAgreedOriginal }: Choice,
): string[] {
  const selected = Array.isArray(storyIds) ? [...new Set(storyIds.map(String))] : [];
  const present = series?.storyIds ?? [];
  // Only new ids are checked for ownership and other series, so a story that is already here
  // doesn't block an edit.
  const added = selected.filter((id) => !present.includes(id));
  const isOwn = (id: string) => {
    const story = world.catalogue.stories.get(id);
    // An unknown id has no author and so is refused like someone else's story.
    return story?.zorliUid === user.zorliUid && story.status !== "deleted";
  };
  if (!added.every(isOwn)) throw refuse("본인의 작품만 추가할 수 있어요");

  const otherSeries = [...world.part(createSeries).all.values()].filter(
    ({ _id, storyIds: ids }) => _id !== series?._id && added.some((id) => ids.includes(id)),
  );
  if (otherSeries.length > 0 && force !== true) throw refuse("다른 시리즈에 포함된 작품이 있어요", 409);
  // Comes after the check of `force`: without it, 409 is the answer even for a story of an
  // original.
  if (otherSeries.some(({ isOriginal }) => isOriginal))
    throw refuse("타비오 오리지널 시리즈의 작품은 옮길 수 없어요", 403);

  if (series?.isOriginal) {
    if (present.some((id) => !selected.includes(id)))
      throw refuse("타비오 오리지널 시리즈에서는 작품을 뺄 수 없어요", 403);
    // Agreement matters only when a published original grows; a new order needs none.
    if (series.isPublished && added.length > 0 && isAgreedOriginal !== true)
      throw refuse("유의사항에 동의해 주세요");
  }
  return selected;
}
