import { useState } from "react";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import type { SortOption } from "@/components/common/popups/SortView";
import { useActionSheet } from "@/components/common/popups/useActionSheet";

/** The value tells choices of one name apart. */
type Named = { name: string; value?: string };
type Choices<Choice extends Named> = {
  choices: Choice[];
  current?: Named;
  onChoose: (choice: Choice, index: number) => void;
  onHide?: () => void;
};

const getId = ({ name, value = name }: Named) => value;

/** Offers the sorts, periods or filters of a list. Rows that aren't centred mark the current one. */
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
      // The choice is told first.
      onHide: () => setTimeout(() => onHide?.()),
    });
}

/** The order of a list: at first the first of these. */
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
