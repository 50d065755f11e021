/*
 * Serves the search overview, the paged searches for each kind of result, recent searches and the
 * keyword ranking. Every search passes its text through `readWords`, which cleans it, refuses
 * banned words and remembers it for signed-in users. The searches themselves return full lists;
 * the routes count them and then cut them to a page or a preview. Recent words are kept in one
 * store per world.
 */
import type { SearchResultsPreview, SearchSortFilter } from "@/features/search/records";
import type { Area } from "../../core/createService";
import { badRequest } from "../../core/HttpError";
import { hasRefusedWord, paginate } from "../../core/input";
import { popularWords, recentWords } from "../../seed/searches";
import type { Account } from "../accounts/accounts";
import { toSearchItem as toSeriesItem } from "../series/present";
import { findPeople, findTags, findWorks, normalizeText, searchSeries, toSearchItem } from "./findResults";

const MAX_KEYWORDS = 20;
/** Only links contain longer texts. */
const MAX_LENGTH = 50;

/** Recent searches of all users, latest first. */
function createRecentWords() {
  // Copies the seed's entries into a new map, so clearing a user's words leaves the seed alone.
  const words = new Map(Object.entries(recentWords));
  const of = (userId: string) => words.get(userId) ?? [];
  const remove = (userId: string, word: string) =>
    words.set(
      userId,
      of(userId).filter((other) => other !== word),
    );
  return {
    of,
    remove,
    clear: (userId: string) => words.delete(userId),
    add(userId: string, word: string) {
      // Skips empty searches, such as opening the page without a keyword.
      if (!word || word.length > MAX_LENGTH) return;
      remove(userId, word);
      // Puts the word in front and lets the oldest fall off: with 20 words stored, a new one
      // pushes out the last.
      words.set(userId, [word, ...of(userId)].slice(0, MAX_KEYWORDS));
    },
  };
}

const SORTS: SearchSortFilter[] = [
  { name: "정확도 순", value: "score.desc" },
  { name: "좋아요 많은 순", value: "likeCount.desc" },
  { name: "대화 많은 순", value: "totalMessageCount.desc" },
  { name: "최신순", value: "createdAt.desc" },
];

/** Results in the overview. */
const MAX_SERIES = 8;
const MAX_PROFILES = 3;
const MAX_TAGS = 5;

export const searchRoutes: Area = ({ world, services: { tavio, page } }) => {
  const recent = world.part(createRecentWords);

  /** Only banned words may cause status 400, since the app shows a notice about them. */
  function readWords(text: unknown, user: Account | undefined, cursor?: string): string {
    // Drops one leading "#" if a word follows directly: "#romance" becomes "romance", while "#
    // romance" stays as it is.
    const words = String(text ?? "")
      .replace(/^#(?=\S)/, "")
      .trim();
    // Checks the text without spaces, so putting spaces between letters doesn't hide a word.
    // Throwing here also keeps refused words out of the recent list.
    if (hasRefusedWord(normalizeText(words))) throw badRequest("Sensitive content");
    // A cursor means a later page of the same search, which must not be recorded again.
    if (user && !cursor) recent.add(user.id, words);
    return words;
  }

  page.open.get("/search", ({ user, query }): SearchResultsPreview => {
    const words = readWords(query.keyword, user);
    // The overview needs only the number of works; their items come from the content search.
    const count = (type: "story" | "character") => ({
      totalCount: findWorks(world, user, type, { query: words }).length,
      sortFilters: SORTS,
    });
    const series = searchSeries(world, user, words);
    const profiles = findPeople(world, user, words);
    const tags = findTags(world, user, words);
    // Totals are taken from the full lists, so they can exceed the number of items shown.
    return {
      storyResult: count("story"),
      characterResult: count("character"),
      seriesResult: { items: series.slice(0, MAX_SERIES).map(toSeriesItem), totalCount: series.length },
      profileResult: { profiles: profiles.slice(0, MAX_PROFILES), totalCount: profiles.length },
      tagResult: { tags: tags.slice(0, MAX_TAGS), totalCount: tags.length },
    };
  });

  tavio.open.get("/content/search", ({ user, query }) => {
    // A tag takes precedence over a query, here and in the condition below.
    const words = readWords(query.tag ?? query.query, user, query.cursor);
    // Any other value, or none, searches stories.
    const type = query.type === "character" ? "character" : "story";
    // Uses the cleaned words as the tag, so "#romance" and "romance" find the same works.
    const condition = query.tag === undefined ? { query: words } : { tag: words };
    const found = findWorks(world, user, type, { ...condition, sort: query.sort });
    const { items, nextCursor } = paginate(found, query);
    // Only the works of the current page are turned into items, while the total covers all pages.
    return {
      contents: items.map((work) => toSearchItem(world, type, work)),
      totalCount: found.length,
      nextCursor,
    };
  });
  tavio.open.get("/content/search/tag", ({ user, query }) => {
    const found = findTags(world, user, readWords(query.query, user, query.cursor));
    const { items, nextCursor } = paginate(found, query);
    return { tags: items, totalCount: found.length, nextCursor };
  });
  tavio.open.get("/profiles/search", ({ user, query }) => {
    const found = findPeople(world, user, readWords(query.query, user, query.cursor), query.sort);
    const { items, nextCursor } = paginate(found, query);
    return { profiles: items, totalCount: found.length, nextCursor };
  });
  tavio.open.get("/story-series/search", ({ user, query }) => {
    const found = searchSeries(world, user, readWords(query.keyword, user, query.cursor), query.sort);
    const { items, nextCursor } = paginate(found, query);
    return { items: items.map(toSeriesItem), totalCount: found.length, nextCursor };
  });

  // Guests get an empty list and no error, as their searches aren't recorded.
  tavio.open.get("/keyword/recent", ({ user }) => ({ keywords: user ? recent.of(user.id) : [] }));
  tavio.open.delete("/keyword/recent", ({ user, query }) => {
    if (user) recent.remove(user.id, String(query.keyword));
  });
  tavio.open.delete("/keyword/recent/purge", ({ user }) => {
    if (user) recent.clear(user.id);
  });
  tavio.open.get("/keyword/ranking", ({ user, query }) => {
    // A signed-in user's profile decides, and the query counts only for guests. A user without a
    // profile gets "all", whatever the query says.
    const wanted: unknown = user ? world.profiles.ofAccount(user.zorliUid)?.target : query.target;
    // Narrows an unknown value to a key of `popularWords`, so the lookup below can't miss.
    const target = wanted === "female" || wanted === "male" ? wanted : "all";
    return {
      keyword: popularWords[target].map((keyword, index) => ({ keyword, ranking: index + 1 })),
      target,
    };
  });
};
