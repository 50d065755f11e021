/*
 * Turns keyword groups into what the selection editor takes: categories of chips, and the codes
 * selected at the start. `parentName` becomes the category key, so it must be unique among the
 * groups.
 */
import type { PreferenceCategory, StoryTasteTagGroup } from "./records";

export const mapStoryTasteTagsToPreferenceCategories = (groups: StoryTasteTagGroup[]): PreferenceCategory[] =>
  groups.map(({ parentName, items }) => ({
    key: parentName,
    label: parentName,
    chips: items.map(({ code, name }) => ({ id: code, code, label: name, categoryKey: parentName })),
  }));

export const getSelectedTagCodesFromStoryTasteTags = (groups: StoryTasteTagGroup[]): string[] =>
  groups.flatMap(({ items }) => items.filter(({ isSelected }) => isSelected).map(({ code }) => code));
