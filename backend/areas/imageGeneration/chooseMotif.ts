import { createRandom } from "../../covers/random";
import { pictureMotifs } from "../../seed/pictureMotifs";

const MOTIFS = Object.entries(pictureMotifs).map(([drawing, words]) => ({
  drawing,
  words: words.split(" "),
}));
const PORTRAITS = MOTIFS.filter(({ drawing }) => drawing.startsWith("characters/"));

/** Those nearly as fitting as the best one take turns in a job of several pictures. */
const NEARLY = 0.6;

/** A word of one letter must stand alone: "용" is a dragon, "사용" is not. */
const findIn = (prompt: string, word: string) =>
  word.length > 1
    ? prompt.replaceAll(" ", "").includes(word)
    : new RegExp(`(^|[^가-힣])${word}([이가은는을를의과와도]|에서?)?([^가-힣]|$)`).test(prompt);

/** The drawing that shows what is described, at this place of a job. */
export function chooseMotif(prompt: string, index: number): string {
  const ranked = MOTIFS.map(({ drawing, words }) => {
    const found = words.filter((word) => findIn(prompt, word));
    // What a motif names first is what it is about.
    const isMain = found.some((word) => words.indexOf(word) < 2);
    return { drawing, score: found.join("").length + (isMain ? 1 : 0) };
  }).sort((a, b) => b.score - a.score);
  const best = ranked[0]?.score ?? 0;
  if (best === 0) return createRandom(`${prompt} ${index}`).pick(PORTRAITS).drawing;
  const fitting = ranked.filter(({ score }) => score >= best * NEARLY).slice(0, 3);
  return fitting[index % fitting.length]?.drawing ?? "";
}
