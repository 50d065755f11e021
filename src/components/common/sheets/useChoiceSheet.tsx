import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";

type Choices<Choice extends { name: string }> = {
  choices: Choice[];
  current?: { name: string };
  onChoose: (choice: Choice, index: number) => void;
  onHide?: () => void;
};

/** Offers the sorts, periods or filters of a list. Rows that aren't centred mark the current one. */
export function useChoiceSheet(centered = false) {
  const showActionSheet = useActionSheet(centered);
  return <Choice extends { name: string }>({ choices, current, onChoose, onHide }: Choices<Choice>) =>
    showActionSheet({
      actions: choices.map((choice, index) => (
        <ActionSheetItem
          key={choice.name}
          title={choice.name}
          selected={choice.name === current?.name}
          onPress={() => onChoose(choice, index)}
        />
      )),
      // The choice is told first.
      onHide: () => setTimeout(() => onHide?.()),
    });
}
