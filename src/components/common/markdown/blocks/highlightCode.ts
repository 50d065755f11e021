import { common, createLowlight } from "lowlight";

const lowlight = createLowlight(common);

/** Returns a tree of tokens, or undefined for an unknown language. */
export const highlightCode = (language: string, code: string) =>
  lowlight.registered(language) ? lowlight.highlight(language, code).children : undefined;

export type HighlightedNode = NonNullable<ReturnType<typeof highlightCode>>[number];
