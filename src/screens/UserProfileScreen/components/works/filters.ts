/*
 * Defines the filter choices of the works tab as pairs of label and query value. The type filters
 * are compared by identity elsewhere, so these objects must be reused, not copied.
 */
import type { ContentVisibility } from "@/features/content/records";
import { CONTENT_CATEGORY, type ContentCategory } from "@/lib/contentCategory";

type Filter<Value> = { name: string; value: Value };
export type TypeFilter = Filter<ContentCategory>;
/** Without a value: works of any visibility. */
export type VisibilityFilter = Filter<ContentVisibility | undefined>;

const [STORIES, CHARACTERS]: [TypeFilter, TypeFilter] = [
  { name: "스토리", value: CONTENT_CATEGORY.STORY },
  { name: "캐릭터", value: CONTENT_CATEGORY.CHARACTER },
];
export const TYPE_FILTERS = [STORIES, CHARACTERS] as const;

/**
 * The tuple type guarantees a first entry, which serves as the initial choice.
 */
export const VISIBILITY_FILTERS: [VisibilityFilter, ...VisibilityFilter[]] = [
  { name: "전체", value: undefined },
  { name: "공개", value: "public" },
  { name: "링크 공개", value: "linkonly" },
  { name: "비공개", value: "private" },
];
