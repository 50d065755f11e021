import { createHash } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import { limitAsync } from "es-toolkit";
import sharp from "sharp";
import { drawFrames, getDensity, holdStill, isMoving } from "./drawFrames";
import { keepPicture } from "./keepPicture";
import type { Drawing } from "./readDrawing";
import type { Settings } from "./settings";

/** Changes when the same drawing is to give another picture. */
const EDITION = 3;
const TYPES: Record<string, string> = {
  png: "image/png",
  jpg: "image/jpeg",
  jpeg: "image/jpeg",
  gif: "image/gif",
};
const MOST_WIDTH = 2000;
const BLURRED_WIDTH = 100;
/** Looks like the usual 84. More effort takes ten times as long, and saves little. */
const DENSE = { quality: 52, effort: 2 };
const MOVING_WIDTH = 330;
/** Fewer than Node's threads for files, so that the app's own files never wait for a picture. */
const AT_ONCE = 3;
const PATIENCE_MS = 400;

/** Small drawings are shown as small as they are, on screens with up to three dots a point. */
const getSharpWidth = (width: number) => Math.max(width, Math.min(width * 3, 600));

async function paint(
  drawing: Drawing,
  extension: string,
  { width, isBlurred, isDense }: Settings,
): Promise<Buffer> {
  const source = Buffer.from(drawing);
  const { width: own = MOST_WIDTH } = await sharp(source).metadata();
  const isDrawn = typeof drawing === "string";
  const wanted = isBlurred ? BLURRED_WIDTH : (width ?? (isDrawn ? getSharpWidth(own) : own));
  const size = Math.min(wanted, MOST_WIDTH);
  if (isDrawn && isMoving(drawing)) return drawFrames(drawing, Math.min(size, MOVING_WIDTH));
  const picture = sharp(source, isDrawn ? { density: getDensity(size, own) } : {})
    .autoOrient()
    .resize({ width: size });
  if (isBlurred) picture.blur(5);
  if (extension === "png") return picture.png().toBuffer();
  if (extension === "jpg") return picture.flatten({ background: "#fff" }).jpeg().toBuffer();
  if (isDense) return picture.avif(DENSE).toBuffer();
  return picture.webp({ quality: isBlurred ? 60 : 84 }).toBuffer();
}

const paintStill = limitAsync(paint, AT_ONCE - 1);
const paintMoving = limitAsync(paint, 1);
const inWork = new Map<string, Promise<Buffer>>();

const findOrPaint = (name: string, ...[drawing, ...order]: Parameters<typeof paint>): Promise<Buffer> =>
  keepPicture(name, () => (isMoving(drawing) ? paintMoving : paintStill)(drawing, ...order));

/** Each picture is made when it is first asked for, once however many ask, and kept. */
function getPicture(...order: Parameters<typeof paint>): Promise<Buffer> {
  const [drawing, ...rest] = order;
  const name = createHash("sha1")
    .update(drawing)
    .update(JSON.stringify([EDITION, ...rest]))
    .digest("hex");
  const begun = inWork.get(name);
  if (begun) return begun;
  const picture = findOrPaint(name, ...order).finally(() => inWork.delete(name));
  inWork.set(name, picture);
  return picture;
}

export type Picture = {
  type: string;
  bytes: Buffer;
  /** Stands in for one that isn't ready yet. */
  isStandIn?: boolean;
};

/** A drawing as phones like it. */
export async function makePicture(
  drawing: Drawing,
  extension: string,
  { isDense, ...size }: Settings,
): Promise<Picture> {
  const type = TYPES[extension] ?? "image/webp";
  if (!size.isBlurred && !size.width) {
    if (Buffer.isBuffer(drawing)) return { type, bytes: drawing };
    if (extension === "svg") return { type: "image/svg+xml", bytes: Buffer.from(drawing) };
  }
  async function getStill(still: Drawing) {
    if (!isDense || size.isBlurred || type !== "image/webp")
      return { type, bytes: await getPicture(still, extension, size) };
    return { type: "image/avif", bytes: await getPicture(still, extension, { ...size, isDense }) };
  }
  if (!isMoving(drawing)) return getStill(drawing);
  if (size.isBlurred) return getStill(holdStill(drawing));
  // It takes a second or two: until then the picture stands still.
  const moving = getPicture(drawing, extension, size);
  const bytes = await Promise.race([moving, wait(PATIENCE_MS, undefined, { ref: false })]);
  if (bytes) return { type, bytes };
  return { ...(await getStill(holdStill(drawing))), isStandIn: true };
}
