import { limitAsync } from "es-toolkit";
import type { Pictures } from "../pictures/createPictures";
import type { ImageJob } from "./createImageJobs";
import { isStyle } from "./imageStyles";
import { paintImage } from "./paintImage";

const MOST_KEPT = 80;

/** Paints "job/0" when it is first asked for, one at a time, and keeps the latest. */
export function drawGeneration(pictures: Pictures, findJob: (id: string) => ImageJob | undefined) {
  const paintInTurn = limitAsync(paintImage, 1);
  const painted = new Map<string, Promise<Buffer>>();

  async function readSource({ originImageUrl = "" }: ImageJob): Promise<Buffer | undefined> {
    if (!originImageUrl) return undefined;
    const path = decodeURIComponent(originImageUrl.replace(/^\/cdn\//, ""));
    return Buffer.from((await pictures.find(path)).bytes);
  }

  async function paint(job: ImageJob, index: number): Promise<Buffer> {
    const { prompt, ratio, imageStyleId } = job;
    const source = await readSource(job);
    return paintInTurn({
      prompt,
      ratio,
      index,
      source,
      styleId: isStyle(imageStyleId) ? imageStyleId : undefined,
    });
  }

  return async (name: string): Promise<Buffer | undefined> => {
    const [id = "", place = ""] = name.split("/");
    const job = findJob(id);
    const index = Number(place);
    if (!job || !Number.isInteger(index) || index < 0 || index >= job.imageCount) return undefined;
    const known = painted.get(name);
    if (known) return known;
    const picture = paint(job, index);
    painted.set(name, picture);
    picture.catch(() => painted.delete(name));
    const [oldest] = painted.keys();
    if (painted.size > MOST_KEPT && oldest) painted.delete(oldest);
    return picture;
  };
}
