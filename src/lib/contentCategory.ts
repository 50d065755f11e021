/**
 * Defines the kinds of content and of story chat as constant objects, and derives the union types
 * from their values, so that a new entry widens its type by itself. Two helpers give a category's
 * Korean label and its counterpart.
 */
export const CONTENT_CATEGORY = { STORY: "story", CHARACTER: "character" } as const;
export type ContentCategory = (typeof CONTENT_CATEGORY)[keyof typeof CONTENT_CATEGORY];

/** The two kinds of story chat. */
export const STORY_CONTENT_CATEGORY = { EPISODE: "episode", PARTY: "party" } as const;
export type StoryContentCategory = (typeof STORY_CONTENT_CATEGORY)[keyof typeof STORY_CONTENT_CATEGORY];

/**
 * Anything but "character", undefined included, is labelled as a story.
 */
export function getContentCategoryLabel(category?: string): string {
  return category === CONTENT_CATEGORY.CHARACTER ? "캐릭터" : "스토리";
}

/**
 * Relies on there being two categories: a third would be answered with story.
 */
export function getOtherCategory(category: ContentCategory): ContentCategory {
  return category === CONTENT_CATEGORY.STORY ? CONTENT_CATEGORY.CHARACTER : CONTENT_CATEGORY.STORY;
}
