/*
 * Finds the job and the position that a picture's name stands for and paints the picture if no
 * cache has it. A small map keeps promises by name. Behind it, cachePicture goes by a hash of what
 * determines the picture, so different jobs can share a result.
 */
import { createHash } from "node:crypto";
import { limitAsync } from "es-toolkit";
import type { Pictures } from "../pictures/createPictures";
import { cachePicture } from "../pictures/makePicture";
import type { ImageJob } from "./imageJobs";
import { isStyle } from "./imageStyles";
import { paintImage } from "./paintImage";

const MAX_CACHED_PICTURES = 40;
const MAX_PARALLEL = 2;
/** Increase it after changes of the rendering, to invalidate cached pictures. */
const RENDERING_VERSION = 1;

/** Creates pictures such as "job/0" on first use. Equal requests share a cached picture. */
export function drawGeneration(pictures: Pictures, findJob: (id: string) => ImageJob | undefined) {
  const paintLimited = limitAsync(paintImage, MAX_PARALLEL);
  const cache = new Map<string, Promise<Buffer>>();

  async function readSource({ originImageUrl = "" }: ImageJob): Promise<Buffer | undefined> {
    if (!originImageUrl) return undefined;
    const path = decodeURIComponent(originImageUrl.replace(/^\/cdn\//, ""));
    return Buffer.from((await pictures.find(path)).bytes);
  }

  async function paint(job: ImageJob, index: number): Promise<Buffer> {
    const { prompt, ratio, imageStyleId } = job;
    const source = await readSource(job);
    const options = { prompt, ratio, index, styleId: isStyle(imageStyleId) ? imageStyleId : undefined };
    // Hashes the source's bytes, not its address, so a changed source gives a new name.
    const name = createHash("sha1")
      .update(JSON.stringify([RENDERING_VERSION, options]))
      .update(source ?? "")
      .digest("hex");
    return cachePicture(name, () => paintLimited({ ...options, source }));
  }

  return async (name: string): Promise<Buffer | undefined> => {
    const [id = "", position = ""] = name.split("/");
    const job = findJob(id);
    const index = Number(position);
    // With an imageCount of 2, only positions 0 and 1 exist.
    if (!job || !Number.isInteger(index) || index < 0 || index >= job.imageCount) return undefined;
    const cached = cache.get(name);
    if (cached) return cached;
    const picture = paint(job, index);
    // Stored while still being painted, so simultaneous requests wait for one painting. A failed
    // one is removed, so the next request tries again.
    cache.set(name, picture);
    picture.catch(() => cache.delete(name));
    // A map lists its keys in order of insertion, and a hit doesn't move them: the 41st picture
    // displaces the one added first, even if it is in demand.
    const [oldest] = cache.keys();
    if (cache.size > MAX_CACHED_PICTURES && oldest) cache.delete(oldest);
    return picture;
  };
}
