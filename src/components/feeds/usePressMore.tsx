/*
 * Turns a list of named actions into a function that opens them as an action sheet.
 */
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";

/**
 * `name` also serves as the React key, so it must be unique within one menu.
 */
export type MoreEntry = { name: string; handleAction: (name: string) => void };

/** Opens a menu of these entries. `onPressMore` hears of it first. */
export function usePressMore(entries: MoreEntry[], onPressMore?: () => void) {
  const showActionSheet = useActionSheet();
  return function pressMore() {
    onPressMore?.();
    showActionSheet({
      actions: entries.map(({ name, handleAction }) => (
        <ActionSheetItem key={name} title={name} onPress={handleAction} />
      )),
    });
  };
}
