/*
 * Searches profiles and tags. Both searches start from the works that the viewer may find, so
 * hidden works add nothing to a person's work count or a tag's use. Candidates are put in their
 * default order before `findMatches` ranks them, and that order then settles equal matches.
 */
import type { ProfileSearchItem, TagSearchItem } from "@/features/search/records";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { isAuthorBlocked } from "../blocks/blocks";
import { countFollows } from "../profiles/presentProfile";
import { listWorks } from "./findWorks";
import { findMatches, normalizeText } from "./matchWords";

const KINDS = ["story", "character"] as const;

/** Finds profiles by nickname and introduction. Authors come first by default. */
export function findPeople(
  world: World,
  viewer: Account | undefined,
  keyword: string,
  sort?: string,
): ProfileSearchItem[] {
  const works = KINDS.flatMap((kind) => listWorks(world, viewer, kind));
  const byFollowers = <Item extends { followerCount?: number }>(items: Item[]) =>
    items.toSorted((a, b) => (b.followerCount ?? 0) - (a.followerCount ?? 0));
  const known = world.profiles.all().filter(({ zorliUid }) => !isAuthorBlocked(world, viewer, zorliUid));
  const people = known.map((profile) => ({
    ...countFollows(world, profile),
    contentCount: works.filter(({ zorliUid }) => zorliUid === profile.zorliUid).length,
  }));
  // The sort is stable, so authors and non-authors each stay ordered by followers. It may work in
  // place because `byFollowers` returns a new array.
  const authorsFirst = byFollowers(people).sort(
    (a, b) => Number(b.contentCount > 0) - Number(a.contentCount > 0),
  );
  // The whole nickname ranks 0, words within the nickname 1, and words that need the introduction
  // 2.
  const found = findMatches(authorsFirst, keyword, ({ nickname, introduction }) => [
    [nickname],
    [introduction],
  ]);
  // Sorting by followers overrides the match rank, leaving it only to settle ties.
  return (sort === "followerCount.desc" ? byFollowers(found) : found).map(
    ({ _id, zorliUid, nickname, introduction, profileImage, followerCount, contentCount }) => ({
      _id,
      zorliUid,
      nickname,
      introduction,
      profileImage,
      followerCount,
      contentCount,
    }),
  );
}

/** Finds tags with their number of works, most used first. */
export function findTags(world: World, viewer: Account | undefined, keyword: string): TagSearchItem[] {
  const counts = new Map<string, number>();
  // A work without tags counts as having none.
  for (const { tags = [] } of KINDS.flatMap((kind) => listWorks(world, viewer, kind)))
    for (const tag of tags) counts.set(tag, (counts.get(tag) ?? 0) + 1);
  const tags = [...counts].map(([tag, count]) => ({ tag, count })).sort((a, b) => b.count - a.count);
  // Removes inner spaces, so "dark sea" is sought as the single text "darksea" and not as two
  // words.
  const wanted = normalizeText(keyword);
  return wanted ? findMatches(tags, wanted, ({ tag }) => [[tag]]) : [];
}
