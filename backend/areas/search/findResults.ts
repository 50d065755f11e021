/*
 * Finds works, people, tags and series for a viewer by keyword. Each search first narrows its
 * records to what the viewer may see, orders them by popularity, and then lets `findMatches`
 * filter and rank them through `matchWords`. Because that ranking is stable, the earlier order
 * decides between equal matches. A requested sort is applied last, on the matches only.
 */
import type { ContentSearchItem, ProfileSearchItem, TagSearchItem } from "@/features/search/records";
import type { StorySeries } from "@/features/series/records";
import type { ContentCategory } from "@/lib/contentCategory";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { isAuthorBlocked } from "../blocks/blocks";
import { canFind } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { countFollows } from "../profiles/presentProfile";
import { describeAuthor } from "../profiles/profiles";
import { canSeeSeries, createSeries } from "../series/createSeries";
import { findVisible, presentSeries } from "../series/present";
import { sortWorks } from "../series/sortWorks";

/** Ignores spaces and case: "북부대공" finds "북부 대공". */
export const normalizeText = (text: string) => text.normalize("NFC").toLowerCase().replace(/\s+/g, "");

/**
 * Returns the rank of a search result, with 0 for a match of the name. Undefined if a word is missing. `fields` are
 * ordered by weight.
 */
export function matchWords(keyword: string, fields: (string | null | undefined)[][]): number | undefined {
  // Splits before normalizing, since `normalizeText` removes the spaces that separate the words.
  const words = keyword.split(/\s+/).map(normalizeText).filter(Boolean);
  const texts = fields.map((field) => field.map((text) => normalizeText(text ?? "")));
  // Must come before the ranking: with no words, `Math.max` would return -Infinity and every
  // record would match.
  if (words.length === 0) return undefined;
  // Compares whole texts, not parts: "dark sea" equals the name "Darksea", while "dark" alone goes
  // on to the next step.
  if (texts[0]?.includes(words.join(""))) return 0;
  // Takes the weightiest field for each word. For "dark jiu" with the fields [Dark Sea],
  // [romance], [Jiu], the places are 0 and 2.
  const places = words.map((word) => texts.findIndex((field) => field.some((text) => text.includes(word))));
  // The worst place decides, so places 0 and 2 give rank 3. One word found nowhere (-1) drops the
  // record.
  return places.includes(-1) ? undefined : Math.max(...places) + 1;
}

/**
 * `Record` is a type parameter here and hides TypeScript's utility type of that name.
 */
type Fields<Record> = (record: Record) => (string | null | undefined)[][];

/** Filters and sorts records by their match. Equal matches keep their order. */
function findMatches<Record>(records: Record[], keyword: string, getFields: Fields<Record>): Record[] {
  return records
    .flatMap((record) => {
      const distance = matchWords(keyword, getFields(record));
      return distance === undefined ? [] : [{ record, distance }];
    })
    .sort((a, b) => a.distance - b.distance)
    .map(({ record }) => record);
}

type StoredWork = StoredStory | StoredCharacter;
type SearchOptions = { query?: string; tag?: string; sort?: string };

/**
 * Works without the field count as not adult.
 */
const isAdult = (work: StoredWork) => "isAdult" in work && work.isAdult;

/** Stories or characters that the viewer can find. */
export function listWorks(world: World, viewer: Account | undefined, type: ContentCategory): StoredWork[] {
  const { stories, characters } = world.catalogue;
  const works: StoredWork[] = [...(type === "character" ? characters : stories).values()];
  return works.filter((work) => canFind(world, viewer, work));
}

/**
 * A work has either several categories or one optional genre. A missing genre gives undefined,
 * which `matchWords` treats as an empty text that no word matches.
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
  // Sets the order of equal matches, and of all results when searching by tag.
  const works = sortWorks(listWorks(world, viewer, type), "totalMessageCount.desc");
  // A given tag replaces the keyword search, and `query` is then ignored. A tag must match as a
  // whole, apart from spaces and case: "fan" doesn't find "fantasy". In the keyword search, the
  // order of the four lists is their weight, so moving one changes the ranking.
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
 * The type in `_id` keeps a story and a character with equal ids apart in one list: "story-7" and
 * "character-7". `fanfic` and `portraitImage` are left out entirely for works without a `fanfic`
 * field, as spreading false adds nothing.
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

const KINDS = ["story", "character"] as const;

/** Finds profiles by nickname and introduction. Authors come first by default. */
export function findPeople(
  world: World,
  viewer: Account | undefined,
  keyword: string,
  sort?: string,
): ProfileSearchItem[] {
  // Listed once for all profiles, so that access isn't checked again for each of them.
  const works = KINDS.flatMap((kind) => listWorks(world, viewer, kind));
  const byFollowers = <Item extends { followerCount?: number }>(items: Item[]) =>
    items.toSorted((a, b) => (b.followerCount ?? 0) - (a.followerCount ?? 0));
  // Blocked authors are removed before counting and matching, so they can't appear under any sort.
  const known = world.profiles.all().filter(({ zorliUid }) => !isAuthorBlocked(world, viewer, zorliUid));
  const people = known.map((profile) => ({
    ...countFollows(world, profile),
    contentCount: works.filter(({ zorliUid }) => zorliUid === profile.zorliUid).length,
  }));
  // A stable second sort: people with at least one visible work move up, and followers still
  // decide within each group.
  const authorsFirst = byFollowers(people).sort(
    (a, b) => Number(b.contentCount > 0) - Number(a.contentCount > 0),
  );
  const found = findMatches(authorsFirst, keyword, ({ nickname, introduction }) => [
    [nickname],
    [introduction],
  ]);
  // Builds each item field by field, so other fields of the stored profile don't reach the
  // response.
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
  // Counts a tag as it is written, so two spellings that differ in case are separate entries.
  const counts = new Map<string, number>();
  for (const { tags = [] } of KINDS.flatMap((kind) => listWorks(world, viewer, kind)))
    for (const tag of tags) counts.set(tag, (counts.get(tag) ?? 0) + 1);
  const tags = [...counts].map(([tag, count]) => ({ tag, count })).sort((a, b) => b.count - a.count);
  // The keyword becomes one text without spaces, so its words must stand together in the tag.
  const wanted = normalizeText(keyword);
  return wanted ? findMatches(tags, wanted, ({ tag }) => [[tag]]) : [];
}

/** Finds published series by their own texts and their stories'. */
export function searchSeries(
  world: World,
  viewer: Account | undefined,
  keyword: string,
  sort?: string,
): StorySeries[] {
  // Series are presented before matching because the search needs the presented fields, such as
  // the creator. Those with no story visible to this viewer are dropped.
  const series = [...world.part(createSeries).all.values()]
    .filter((stored) => stored.isPublished && canSeeSeries(world, stored, viewer))
    .map((stored) => presentSeries(world, stored, viewer))
    .filter(({ visibleStoryCount }) => visibleStoryCount);
  const found = findMatches(
    sortWorks(series, "totalMessageCount.desc"),
    keyword,
    ({ name, storyIds, description, creator }) => {
      // Only the stories visible to this viewer lend their tags and names, so a hidden story can't
      // make its series turn up.
      const stories = findVisible(world, viewer, storyIds);
      return [
        [name],
        stories.flatMap(({ tags }) => tags),
        [description, creator.nickname, ...stories.map((story) => story.name)],
      ];
    },
  );
  return sortWorks(found, sort);
}
