import { createRandom } from "../../covers/random";
import { pictureMotifs } from "../../seed/pictureMotifs";
import { findFitting } from "./findFitting";

const PORTRAITS = Object.keys(pictureMotifs).filter((drawing) => drawing.startsWith("characters/"));

/** The drawing that shows what is described, at this place of a job. */
export function chooseMotif(prompt: string, index: number): string {
  const fitting = findFitting(pictureMotifs, prompt).slice(0, 3);
  return fitting[index % fitting.length] ?? createRandom(`${prompt} ${index}`).pick(PORTRAITS);
}
