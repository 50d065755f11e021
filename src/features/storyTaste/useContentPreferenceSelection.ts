/*
 * Keeps an editor's keyword selection in three layers: the initial ids, the committed ones that
 * replace them, and the edits on top. What is shown derives from the topmost layer that is set.
 * The actions write edits through a ref, so that calls between two renders see each other's
 * result. The pure functions at the end make the hook's categories and initial ids out of keyword
 * groups.
 */
import { isEqual } from "es-toolkit/predicate/isEqual";
import { useRef, useState } from "react";
import type { PreferenceCategory, StoryTasteTagGroup } from "./records";

export const MAX_SELECTED_CHIPS = 30;

type Options = { categories: PreferenceCategory[]; initialSelectedIds: string[] };
export type ToggleResult = "ignored" | "limitExceeded" | "changed";

const unique = (ids: string[]) => [...new Set(ids)];

/** Edited selection beside the saved one. The order of keywords matters. */
export function useContentPreferenceSelection({ categories, initialSelectedIds }: Options) {
  const [activeKey, setActiveCategoryKey] = useState("");
  // Undefined means not edited yet, so initial ids that load late still come through; an empty
  // list is an edit that cleared everything.
  const [edited, setEdited] = useState<string[]>();
  const [committed, setCommitted] = useState<string[]>();

  const chips = new Map(categories.flatMap((category) => category.chips).map((chip) => [chip.id, chip]));
  const activeCategory = categories.find(({ key }) => key === activeKey) ?? categories[0];
  const saved = committed ?? unique(initialSelectedIds);
  const current = edited ?? saved;
  // Ids without a chip drop out here, and so from `selectedTagCodes`, but remain in `current`.
  const selectedChips = current.flatMap((id) => chips.get(id) ?? []);

  // Several taps before the next render build on each other.
  const latest = useRef<{ rendered: string[]; ids: string[] }>(undefined);
  // The ref counts only while `current` is the list it was based on. Once an edit is rendered,
  // `current` is another array and the ref is passed over.
  const read = () => (latest.current?.rendered === current ? latest.current.ids : current);
  const edit = (ids: string[]) => {
    latest.current = { rendered: current, ids };
    setEdited(ids);
  };

  return {
    actions: {
      toggleChip(id: string): ToggleResult {
        const ids = read();
        // Removal comes before the checks, so a selected keyword can be taken out at the limit or
        // when its chip is gone.
        if (ids.includes(id)) {
          edit(ids.filter((each) => each !== id));
          return "changed";
        }
        if (!chips.has(id)) return "ignored";
        // With 29 selected, two taps on new chips before a render give 30 and then
        // `limitExceeded`, since the second reads the first one's ids.
        if (ids.length >= MAX_SELECTED_CHIPS) return "limitExceeded";
        edit([...ids, id]);
        return "changed";
      },
      removeChip(id: string) {
        const ids = read();
        if (ids.includes(id)) edit(ids.filter((each) => each !== id));
      },
      reset: () => edit([]),
      // The edits stay; `hasChanges` turns false because the committed list equals them, order
      // included. The default also takes in taps not rendered yet.
      commitSelection: (ids = read()) => setCommitted(unique(ids)),
      setActiveCategoryKey,
    },
    editorState: {
      activeCategoryKey: activeCategory?.key ?? "",
      activeChips: activeCategory?.chips ?? [],
      selectedChips,
      selectedIds: new Set(current),
    },
    selectionState: {
      hasChanges: !isEqual(current, saved),
      hasSelection: current.length > 0,
      selectedTagCodes: selectedChips.map(({ code }) => code),
    },
  };
}

export const mapStoryTasteTagsToPreferenceCategories = (groups: StoryTasteTagGroup[]): PreferenceCategory[] =>
  groups.map(({ parentName, items }) => ({
    key: parentName,
    label: parentName,
    chips: items.map(({ code, name }) => ({ id: code, code, label: name, categoryKey: parentName })),
  }));

export const getSelectedTagCodesFromStoryTasteTags = (groups: StoryTasteTagGroup[]): string[] =>
  groups.flatMap(({ items }) => items.filter(({ isSelected }) => isSelected).map(({ code }) => code));
