/**
 * Maps each auto sort key to the label users see.
 */
export const STORY_SERIES_AUTO_SORT_LABEL = {
  "firstPublicAt.desc": "최신순",
  "likeCount.desc": "좋아요 많은 순",
  "totalMessageCount.desc": "대화 많은 순",
} as const;

export type AutoSortKey = keyof typeof STORY_SERIES_AUTO_SORT_LABEL;
