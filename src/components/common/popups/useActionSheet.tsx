import { cloneElement, type ReactElement } from "react";
import { ActionSheet } from "./ActionSheet";
import { ActionSheetItem, type ActionSheetItemProps } from "./ActionSheetItem";

export type ActionSheetOptions = {
  /** From top to bottom. */
  actions: ReactElement<ActionSheetItemProps>[];
  cancelText?: string;
  /** Called once the sheet has gone, whatever was chosen. */
  onHide?: () => void;
  itemHeight?: number;
};

const GAP = 10;

/** Opens a sheet of `ActionSheetItem`s: centred for menus, `useActionSheet(false)` for choices that mark one. */
export function useActionSheet(centered = true) {
  return ({ actions, cancelText = "취소", onHide, itemHeight }: ActionSheetOptions) => {
    const rows = actions.map((action) => cloneElement(action, { centered }));
    const cancelAction = <ActionSheetItem title={cancelText} />;
    void ActionSheet.show({ actions: rows, cancelAction, gap: GAP, itemHeight }).then(() => onHide?.());
  };
}
