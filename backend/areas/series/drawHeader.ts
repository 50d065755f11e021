/*
 * Draws the header of a series as a wide cut of a story's art, starting from the seeded `top`, or
 * reads a ready drawing when no such section is seeded.
 */
import { ownSeries, series } from "../../seed/series";
import { cutWide, drawWork, readDrawing } from "../pictures/drawings";

const drawStory = drawWork("stories");

/** Draws "late-letters/header", a section of a story's picture. */
export async function drawHeader(name: string) {
  const { header } = [...series, ...ownSeries].find(({ id }) => name === `${id}/header`) ?? {};
  if (!header) return readDrawing(`series/${name}`);
  return cutWide(await drawStory(`${header.story}/art`), header.top);
}
