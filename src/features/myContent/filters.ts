import type { ContentVisibility } from "@/features/content/records";
import { CONTENT_CATEGORY, type ContentCategory } from "@/lib/contentCategory";

/** One choice of a list's filter; without a value it lets everything through. */
export type ContentFilter<Value> = { name: string; value?: Value };

type Filters<Value> = [all: ContentFilter<Value>, ...some: ContentFilter<Value>[]];

const ALL = { name: "전체" };

export const TYPE_FILTERS: Filters<ContentCategory> = [
  ALL,
  { name: "스토리", value: CONTENT_CATEGORY.STORY },
  { name: "캐릭터", value: CONTENT_CATEGORY.CHARACTER },
];

/** Those with a value also name the changes of a work's visibility. */
export const VISIBILITY_FILTERS: Filters<ContentVisibility> = [
  ALL,
  { name: "공개", value: "public" },
  { name: "링크 공개", value: "linkonly" },
  { name: "비공개", value: "private" },
];
