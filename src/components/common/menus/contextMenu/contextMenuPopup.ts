/*
 * Registers the menu view as a popup that leaves the keyboard up.
 */
import { createPopup } from "@/components/common/popups/core/createPopup";
import { ContextMenuView } from "./ContextMenuView";

export const contextMenuPopup = createPopup(ContextMenuView, {
  shouldWaitForUserInteraction: true,
  keepsKeyboard: true,
});
