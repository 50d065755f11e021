import { createPopup } from "./core/createPopup";
import { DialogView } from "./dialog/DialogView";

/** The app's dialog: `Dialog.show({ title, primaryActionLabel })`. Several wait for each other. */
export const Dialog = createPopup(DialogView, { shouldWaitForUserInteraction: true });
