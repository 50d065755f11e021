/*
 * Turns plain values from the search screen into analytics events. Loggers map their arguments to
 * event property names, and nearly all send through `log`, which adds the shared service detail.
 * The hook at the end watches the state of one search and reports its outcome through the same
 * object. It remembers the last outcome it sent, so rerenders with unchanged values stay silent.
 */
import { useEffect, useRef } from "react";
import type { ContentCategory } from "@/lib/contentCategory";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import type { SearchEntryPoint } from "./records";
import type { SearchResultType } from "./useSearchStore";

/**
 * Events use other words than the app: a "story" is sent as "character", while a "character" is
 * sent as "single_character". The Record type makes a new result type fail to compile until it has
 * a word here.
 */
const EVENT_RESULT_TYPE: Record<SearchResultType, string> = {
  story: "character",
  series: "series",
  character: "single_character",
  profile: "user",
  tag: "tag",
};

const getEventResultType = (type: SearchResultType): string => EVENT_RESULT_TYPE[type];

type RecentKeyword = { keyword: string; impId: string };
type PopularKeyword = RecentKeyword & { rankingNumber: number; type: PopularKeywordsLocation };
export type PopularKeywordsLocation = "search_input_view" | "no_results_view";

type SearchResults = {
  type: SearchResultType;
  tabName: string;
  query: string;
  isError: boolean;
  totalCount: number;
  entryPoint?: SearchEntryPoint;
  searchId?: string;
};

const FEATURE = { feature_name: "character" };

/**
 * `service_detail` comes after the spread and so wins over a value in `properties`. An event that
 * needs another one must call Analytics directly, as `logPressCreateCharacter` does.
 */
const log = (event: string, properties: EventProperties) =>
  Analytics.logEvent(event, { ...properties, service_detail: "home" });

const logSearch = (keyword: string) => log("search_character_home", { ...FEATURE, search_keyword: keyword });

const getPopularProperties = ({ rankingNumber, keyword, type, impId }: PopularKeyword) => ({
  imp_id: impId,
  location: type === "search_input_view" ? "search_input" : "search_footer",
  rank: rankingNumber,
  search_keyword: keyword,
});

/**
 * The error is checked first, so a failed search with a count of 0 is a "fail" and not a
 * "no_result".
 */
function getResult({ isError, totalCount }: SearchResults) {
  if (isError) return "fail";
  return totalCount === 0 ? "no_result" : "success";
}

/** Events of the search screen. `cardEvents` has those of its cards. */
export const SearchScreenAnalytics = {
  logSubmitSearch: logSearch,
  logSelectKeyword: logSearch,
  logClickTab: ({ keyword, tab }: { keyword: string; tab: string }) =>
    log("click_character_search_tab", { ...FEATURE, search_keyword: keyword, tab_name: tab }),
  logPressSearchSort: ({ order, type }: { order: string; type: ContentCategory }) =>
    log(
      type === "character"
        ? "click_single_character_search_array_order"
        : "click_character_search_array_order",
      { ...FEATURE, order },
    ),
  logPressProfileItem: ({ nickname }: { nickname?: string }) =>
    log("click_character_user_card", { ...FEATURE, character_user_nickname: nickname }),
  /** `query` is the search that found the tag. */
  logPressTagItem: ({ query }: { query: string }) =>
    log("search_character_hashtag_in_tag", { ...FEATURE, search_keyword: query }),
  logImpRecentSearchKeyword: ({ keyword, impId }: RecentKeyword) =>
    log("imp_recent_search_keyword_btn", { imp_id: impId, search_keyword: keyword }),
  logClickRecentSearchKeyword: ({ keyword, impId }: RecentKeyword) =>
    log("click_recent_search_keyword_btn", { imp_id: impId, search_keyword: keyword }),
  logImpPopularSearchKeyword: (keyword: PopularKeyword) =>
    log("imp_trending_search_keyword_btn", getPopularProperties(keyword)),
  logClickPopularSearchKeyword: (keyword: PopularKeyword) =>
    log("click_trending_search_keyword_btn", getPopularProperties(keyword)),
  // The default argument allows a call with no search at hand; the event then has no `search_id`
  // property.
  logPressCreateCharacter: ({ searchId }: { searchId?: string } = {}) =>
    Analytics.logEvent("click_character_build_btn", {
      ...FEATURE,
      ...(searchId && { search_id: searchId }),
      service_detail: "my_character",
    }),
  logSearchResults: (results: SearchResults) =>
    log("search_character_home_done", {
      ...(results.entryPoint && { entry_point: results.entryPoint }),
      ...(results.searchId && { search_id: results.searchId }),
      feature_name: "search",
      result: getResult(results),
      search_keyword: results.query,
      search_type: getEventResultType(results.type),
      tab_name: results.tabName,
    }),
};

/** Logs the result of each search once, and again when it changes. */
export function useSearchDoneLogger({ isReady, ...results }: SearchResults & { isReady: boolean }) {
  // A ref, because storing the key must not cause another render.
  const lastKey = useRef("");
  const { type, tabName, query, isError, totalCount, entryPoint, searchId } = results;
  useEffect(() => {
    // Returning before the key is stored keeps half-loaded values from counting as a logged
    // outcome.
    if (!isReady) return;
    // `tabName` is left out of the key, so a change of tab name alone logs nothing. A story search
    // for "cat" with id "s1" from "url" and 3 hits gives "story|cat|s1|url|false|3"; if the count
    // becomes 4, the key differs and a second event goes out.
    const key = [type, query, searchId ?? "", entryPoint ?? "", isError, totalCount].join("|");
    if (key === lastKey.current) return;
    // Just the latest key is kept, so going from one search to another and back logs the first one
    // again.
    lastKey.current = key;
    SearchScreenAnalytics.logSearchResults({
      type,
      tabName,
      query,
      isError,
      totalCount,
      entryPoint,
      searchId,
    });
  }, [isReady, type, tabName, query, isError, totalCount, entryPoint, searchId]);
}
