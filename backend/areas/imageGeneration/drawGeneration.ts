import { createHash } from "node:crypto";
import { limitAsync } from "es-toolkit";
import type { Pictures } from "../pictures/createPictures";
import { cachePicture } from "../pictures/makePicture";
import type { ImageJob } from "./imageJobs";
import { isStyle } from "./imageStyles";
import { paintImage } from "./paintImage";

const MOST_AT_HAND = 40;
const AT_ONCE = 2;
/** Increase it after changes of the rendering, to invalidate cached pictures. */
const EDITION = 1;

/** Creates pictures such as "job/0" on first use. Equal requests share a cached picture. */
export function drawGeneration(pictures: Pictures, findJob: (id: string) => ImageJob | undefined) {
  const paintInTurn = limitAsync(paintImage, AT_ONCE);
  const painted = new Map<string, Promise<Buffer>>();

  async function readSource({ originImageUrl = "" }: ImageJob): Promise<Buffer | undefined> {
    if (!originImageUrl) return undefined;
    const path = decodeURIComponent(originImageUrl.replace(/^\/cdn\//, ""));
    return Buffer.from((await pictures.find(path)).bytes);
  }

  async function paint(job: ImageJob, index: number): Promise<Buffer> {
    const { prompt, ratio, imageStyleId } = job;
    const source = await readSource(job);
    const order = { prompt, ratio, index, styleId: isStyle(imageStyleId) ? imageStyleId : undefined };
    const name = createHash("sha1")
      .update(JSON.stringify([EDITION, order]))
      .update(source ?? "")
      .digest("hex");
    return cachePicture(name, () => paintInTurn({ ...order, source }));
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
    if (painted.size > MOST_AT_HAND && oldest) painted.delete(oldest);
    return picture;
  };
}
