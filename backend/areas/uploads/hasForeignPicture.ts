import { isOwnPicture } from "./isOwnPicture";

/** Reference definitions and link targets in Markdown. */
const REFERENCES = /\]:\s*<?(?:https?:)?\/\//i;
const LINKS = /\]\(\s*<?([^\s)>]*)/g;

/**
 * Whether a Markdown text contains pictures from other hosts. `around` is all text that is rendered together with it,
 * since it can contain the reference definitions.
 */
export const hasForeignPicture = (text: string, around = text): boolean =>
  (around.includes("![") && REFERENCES.test(text)) ||
  (text.includes("![") && [...text.matchAll(LINKS)].some(([, address]) => !isOwnPicture(address)));
