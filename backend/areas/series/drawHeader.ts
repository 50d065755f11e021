import { ownSeries, series } from "../../seed/series";
import { cutWide, drawWork } from "../pictures/drawWork";
import { readDrawing } from "../pictures/readDrawing";

const drawStory = drawWork("stories");

/** "late-letters/header": a wide part of one of its stories' pictures. */
export async function drawHeader(name: string) {
  const { header } = [...series, ...ownSeries].find(({ id }) => name === `${id}/header`) ?? {};
  if (!header) return readDrawing(`series/${name}`);
  return cutWide(await drawStory(`${header.story}/art`), header.top);
}
