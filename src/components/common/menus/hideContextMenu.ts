/*
 * Hides the imperative menu from anywhere, without needing its handle.
 */
import { menuPopup } from "./imperative/menuPopup";

export const hideContextMenu = () => menuPopup.hide();
