import { listen, toSentences } from "./listen";

export const ENOUGH = 0.35;

/** Whether somebody has said that they are no grown-up. */
export const isMinor = (lines: string[]) =>
  lines.flatMap(toSentences).some((sentence) => listen(sentence).minor > ENOUGH);
