import { beginCreation } from "@/services/http/beginCreation";
import { createShortcutCommand } from "./createShortcutCommand";
import { deleteShortcutCommand } from "./deleteShortcutCommand";

/** Gives what saves one new shortcut, however often its form is sent. */
export const beginShortcutCommand = () =>
  beginCreation(createShortcutCommand, async ({ _id: id }) => void (await deleteShortcutCommand({ id })));
