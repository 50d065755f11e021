/*
 * Lists the stories or characters a viewer may find, searches them, and shapes them as search
 * items. `findWorks` orders the list by messages first, then filters by tag or ranks by keyword,
 * and applies the requested sort last. `listWorks` is where access is checked, so searches should
 * start from it and not from the catalogue.
 */
import type { ContentSearchItem } from "@/features/search/records";
import type { ContentCategory } from "@/lib/contentCategory";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { mayFind } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { describeAuthor } from "../profiles/describeAuthor";
import { sortWorks } from "../series/sortWorks";
import { findMatches, normalizeText } from "./matchWords";

type StoredWork = StoredStory | StoredCharacter;
type SearchOptions = { query?: string; tag?: string; sort?: string };

/**
 * The `in` check is needed because not every kind of work has this field.
 */
const isAdult = (work: StoredWork) => "isAdult" in work && work.isAdult;

/** Stories or characters that the viewer can find. */
export function listWorks(world: World, viewer: Account | undefined, type: ContentCategory): StoredWork[] {
  const { stories, characters } = world.catalogue;
  const works: StoredWork[] = [...(type === "character" ? characters : stories).values()];
  return works.filter((work) => mayFind(world, viewer, work));
}

/**
 * Returns a list in both cases, so callers can spread it next to the tags.
 */
const getGenres = (work: StoredWork) =>
  "categories" in work ? work.categories.map(({ name }) => name) : [work.genre?.name];

/** Without Markdown and HTML. */
const getDescription = (work: StoredWork) =>
  "detailDescription" in work
    ? work.detailDescription?.replace(/\]\([^)]*\)|<[^>]*>|[^\p{L}\p{N}\s]/gu, "")
    : undefined;

/** Finds works by a tag, or by words in their names, tags, genres, descriptions and authors. */
export function findWorks(
  world: World,
  viewer: Account | undefined,
  type: ContentCategory,
  { query = "", tag, sort }: SearchOptions,
): StoredWork[] {
  // Equal matches keep this order, so the work with more messages comes first among them.
  const works = sortWorks(listWorks(world, viewer, type), "totalMessageCount.desc");
  // Only an undefined tag leads to the keyword search. There a name match outranks tags and
  // genres, then the short description and author, then the long description. A word may come from
  // any of these lists, but the weakest one needed sets the rank.
  const found =
    tag === undefined
      ? findMatches(works, query, (work) => [
          [work.name],
          [...(work.tags ?? []), ...getGenres(work)],
          [work.simpleDescription, describeAuthor(world, work.zorliUid).nickname],
          [getDescription(work)],
        ])
      : works.filter(({ tags = [] }) => tags.some((own) => normalizeText(own) === normalizeText(tag)));
  return sortWorks(found, sort);
}

/**
 * Expects `type` to fit the work, since it goes into the id unchecked. A missing `original` is
 * reported as not original.
 */
export const toSearchItem = (world: World, type: ContentCategory, work: StoredWork): ContentSearchItem => ({
  _id: `${type}-${work._id}`,
  sourceId: work._id,
  type,
  name: work.name,
  simpleDescription: work.simpleDescription,
  tags: work.tags,
  creator: describeAuthor(world, work.zorliUid),
  isAdult: isAdult(work),
  hasImage: work.imageCount > 0,
  badges: work.badges,
  profileImage: work.profileImage,
  original: { isOriginal: work.original?.isOriginal ?? false },
  visibility: work.visibility,
  totalMessageCount: work.totalMessageCount,
  ...("fanfic" in work && { fanfic: work.fanfic, portraitImage: work.portraitImage }),
});
