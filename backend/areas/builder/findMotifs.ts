import { findFitting } from "../imageGeneration/findFitting";

/** The motifs of the first text that speaks of any. */
export function findMotifs<Name extends string>(motifs: Record<Name, string>, texts: string[]): Name[] {
  for (const text of texts) {
    const fitting = findFitting(motifs, text);
    if (fitting.length > 0) return fitting;
  }
  return [];
}
