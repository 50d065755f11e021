/**
 * Holds the Korean sort and report texts of the series screens, as tables from key to label and as
 * ordered lists of options. Labels used in several places come from shared constants, so a change
 * to one reaches the tables and lists together. `as const` keeps keys and texts as literal types.
 */
const LATEST = "최신순";
const MOST_LIKED = "좋아요 많은 순";
const MOST_PLAYED = "대화 많은 순";
const BEST_MATCH = "정확도 순";

/** For the stories of a series and the series on a profile. */
export const STORY_SERIES_SORT_LABEL = {
  "createdAt.desc": LATEST,
  "likeCount.desc": MOST_LIKED,
  "seriesOrder.asc": "기본순",
  "totalMessageCount.desc": MOST_PLAYED,
} as const;

export const FANFIC_SERIES_SORT_LABEL = {
  "createdAt.desc": LATEST,
  "likeCount.desc": MOST_LIKED,
  "totalMessageCount.desc": MOST_PLAYED,
} as const;

export const FANFIC_SERIES_SORT_OPTIONS = [
  { label: MOST_PLAYED, value: "totalMessageCount.desc" },
  { label: MOST_LIKED, value: "likeCount.desc" },
  { label: LATEST, value: "createdAt.desc" },
] as const;

export const SERIES_SEARCH_SORT_LABEL = {
  "createdAt.desc": LATEST,
  "likeCount.desc": MOST_LIKED,
  "score.desc": BEST_MATCH,
  "totalMessageCount.desc": MOST_PLAYED,
} as const;

/**
 * These options call their text `name`, while the fanfic options call it `label`, so the two lists
 * can't stand in for each other.
 */
export const SERIES_SEARCH_SORT_OPTIONS = [
  { name: BEST_MATCH, value: "score.desc" },
  { name: MOST_LIKED, value: "likeCount.desc" },
  { name: MOST_PLAYED, value: "totalMessageCount.desc" },
  { name: LATEST, value: "createdAt.desc" },
] as const;

/**
 * Taken by position: moving "likeCount.desc" to the front would also change the default. It is the
 * whole option, so the sort key is in its `value`.
 */
export const SERIES_SEARCH_DEFAULT_SORT = SERIES_SEARCH_SORT_OPTIONS[0];

export const STORY_SERIES_REPORT_LABEL = {
  harmful: "유해한 내용이 있어요",
  malicious: "악의적인 의도를 포함하고 있어요",
  copyright_infringement: "저작권에 침해되는 내용을 포함하고 있어요",
  etc: "기타",
} as const;

/**
 * `allowInput` and `placeholder` exist on "etc" alone. Code that reads them has to narrow the item
 * first, for example with `"allowInput" in item`.
 */
export const STORY_SERIES_REPORT_ITEMS = [
  { value: "harmful", desc: STORY_SERIES_REPORT_LABEL.harmful },
  { value: "malicious", desc: STORY_SERIES_REPORT_LABEL.malicious },
  { value: "copyright_infringement", desc: STORY_SERIES_REPORT_LABEL.copyright_infringement },
  {
    value: "etc",
    desc: STORY_SERIES_REPORT_LABEL.etc,
    allowInput: true,
    placeholder: "기타 사유를 작성해 주세요 (필수)",
  },
] as const;
