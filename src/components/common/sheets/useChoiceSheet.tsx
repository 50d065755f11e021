import { useState } from "react";
import type { SortOption } from "@/components/common/lists/SortView";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";

/** `value` identifies options with the same name. */
type Named = { name: string; value?: string };
type Choices<Choice extends Named> = {
  choices: Choice[];
  current?: Named;
  onChoose: (choice: Choice, index: number) => void;
  onHide?: () => void;
};

const getId = ({ name, value = name }: Named) => value;

/** Shows the sort orders, periods or filters of a list. */
export function useChoiceSheet(centered = false) {
  const showActionSheet = useActionSheet(centered);
  return <Choice extends Named>({ choices, current, onChoose, onHide }: Choices<Choice>) =>
    showActionSheet({
      actions: choices.map((choice, index) => (
        <ActionSheetItem
          key={getId(choice)}
          title={choice.name}
          selected={current && getId(choice) === getId(current)}
          onPress={() => onChoose(choice, index)}
        />
      )),
      // Runs `onHide` after `onChoose`.
      onHide: () => setTimeout(() => onHide?.()),
    });
}

/** Sort order of a list; starts with the first option. */
export function useSort(sorts: [SortOption, ...SortOption[]], onSelect?: (sort: SortOption) => void) {
  const [currentSort, setSort] = useState(sorts[0]);
  const showChoices = useChoiceSheet();
  return {
    currentSort,
    onPressSelectSort: () =>
      showChoices({
        choices: sorts,
        current: currentSort,
        onChoose(sort) {
          setSort(sort);
          onSelect?.(sort);
        },
      }),
  };
}
