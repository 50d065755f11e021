import { isOwnPicture } from "./isOwnPicture";

/** Where a link to a picture, or the note that names its address, would lead. */
const NOTES = /\]:\s*<?(?:https?:)?\/\//i;
const LINKS = /\]\(\s*<?([^\s)>]*)/g;

/** Whether a text in markdown would have its readers load a picture from a stranger's server. */
export const hasForeignPicture = (text: string): boolean =>
  NOTES.test(text) ||
  (text.includes("![") && [...text.matchAll(LINKS)].some(([, address]) => !isOwnPicture(address)));
