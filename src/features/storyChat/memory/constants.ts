/**
 * Defines the types, orders and filters of a memory list, together with their Korean labels. Each
 * union type is derived from its tuple, and `satisfies` requires a label for every member, so a
 * value added to a tuple doesn't compile until its map has a label too.
 */
export const ChatSummaryTypes = ["longTerm", "shortTerm", "relationship", "goal"] as const;
export type ChatSummaryType = (typeof ChatSummaryTypes)[number];
export const ChatSummaryTypeMap = {
  longTerm: "장기 기억",
  shortTerm: "단기 기억",
  relationship: "관계도",
  goal: "목표",
} as const satisfies Record<ChatSummaryType, string>;

export const ChatSummaryOrders = ["newest", "oldest"] as const;
export type ChatSummaryOrder = (typeof ChatSummaryOrders)[number];
export const ChatSummaryOrderMap = {
  newest: "최신순",
  oldest: "오래된순",
} as const satisfies Record<ChatSummaryOrder, string>;

export const ChatSummaryFilters = ["all", "createdByUser"] as const;
export type ChatSummaryFilter = (typeof ChatSummaryFilters)[number];
export const ChatSummaryFilterMap = {
  all: "전체",
  createdByUser: "직접 추가",
} as const satisfies Record<ChatSummaryFilter, string>;

/** How many memories a reader may add to one chat. */
export const MAX_USER_SUMMARY_COUNT = 100;

/**
 * One value of each kind, which together describe the list on screen.
 */
export type ChatSummaryListForm = {
  type: ChatSummaryType;
  filter: ChatSummaryFilter;
  orderBy: ChatSummaryOrder;
};
