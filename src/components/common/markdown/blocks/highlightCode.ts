import { common, createLowlight } from "lowlight";

const lowlight = createLowlight(common);

/** The code as a tree of marked runs, or nothing for a language that is not known. */
export const highlightCode = (language: string, code: string) =>
  lowlight.registered(language) ? lowlight.highlight(language, code).children : undefined;

export type HighlightedNode = NonNullable<ReturnType<typeof highlightCode>>[number];
