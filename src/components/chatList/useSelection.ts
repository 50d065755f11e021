import { useState } from "react";

/**
 * What a person has picked from a list, in the order of picking. What has left the list is no longer picked; a page
 * that is loaded later brings unpicked items.
 */
export function useSelection(ids: string[]) {
  const [picked, setPicked] = useState<string[]>([]);
  const listed = new Set(ids);
  const selectedIds = picked.filter((id) => listed.has(id));
  const allSelected = ids.length > 0 && selectedIds.length === ids.length;
  return {
    selectedIds,
    allSelected,
    toggle: (id: string) =>
      setPicked(
        selectedIds.includes(id) ? selectedIds.filter((other) => other !== id) : [...selectedIds, id],
      ),
    toggleAll: () => setPicked(allSelected ? [] : ids),
    clear: () => setPicked([]),
  };
}
