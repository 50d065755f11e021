import { isOwnPicture } from "./isOwnPicture";

/** Where a link to a picture, or the note that names its address, would lead. */
const NOTES = /\]:\s*<?(?:https?:)?\/\//i;
const LINKS = /\]\(\s*<?([^\s)>]*)/g;

/**
 * Whether a text in markdown would have its readers load a picture from a stranger's server. `around`: all that is
 * shown together with it, since a note may stand apart from its picture.
 */
export const hasForeignPicture = (text: string, around = text): boolean =>
  (around.includes("![") && NOTES.test(text)) ||
  (text.includes("![") && [...text.matchAll(LINKS)].some(([, address]) => !isOwnPicture(address)));
