import { createPopup } from "@/components/common/popups/core/createPopup";
import { ImperativeContextMenuView } from "./ImperativeContextMenuView";

/** One at a time: a new menu takes the place of the old one. */
export const menuPopup = createPopup(ImperativeContextMenuView, { keepsKeyboard: true });
