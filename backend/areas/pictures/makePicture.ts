import { createHash, randomUUID } from "node:crypto";
import { mkdir, readFile, rename, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import { limitAsync } from "es-toolkit";
import sharp from "sharp";
import { drawFrames, getDensity, isAnimated, removeAnimations } from "./drawFrames";
import type { Drawing } from "./drawings";
import type { Settings } from "./settings";

const FOLDER = ".backend/pictures";

/** Returns a picture from the file cache, or creates it. */
export async function cachePicture(name: string, paint: () => Promise<Buffer>): Promise<Buffer> {
  const file = join(FOLDER, name);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;
  const picture = await paint();
  // Rename atomically, since another backend may write the same file.
  const draft = `${file}.${randomUUID()}`;
  await mkdir(FOLDER, { recursive: true })
    .then(() => writeFile(draft, picture))
    .then(() => rename(draft, file))
    .catch((error) => console.warn("A picture can't be kept:", error.message));
  return picture;
}

/** Increase it after changes of the rendering, to invalidate the cache. */
const CACHE_VERSION = 3;
const TYPES: Record<string, string> = {
  png: "image/png",
  jpg: "image/jpeg",
  jpeg: "image/jpeg",
  gif: "image/gif",
};
const MAX_WIDTH = 2000;
const BLURRED_WIDTH = 100;
/** Looks like WebP with quality 84. A higher effort takes ten times as long and saves little. */
const AVIF_OPTIONS = { quality: 52, effort: 2 };
const MAX_ANIMATION_WIDTH = 330;
/** Fewer than Node's worker threads, so that static files don't wait for pictures. */
const MAX_PARALLEL = 3;
const ANIMATION_TIMEOUT_MS = 400;

/** Renders small drawings for screens with a pixel density of up to 3. */
const getSharpWidth = (width: number) => Math.max(width, Math.min(width * 3, 600));

async function paint(
  drawing: Drawing,
  extension: string,
  { width, isBlurred, isAvif }: Settings,
): Promise<Buffer> {
  const source = Buffer.from(drawing);
  const { width: own = MAX_WIDTH } = await sharp(source).metadata();
  const isDrawn = typeof drawing === "string";
  const wanted = isBlurred ? BLURRED_WIDTH : (width ?? (isDrawn ? getSharpWidth(own) : own));
  const size = Math.min(wanted, MAX_WIDTH);
  if (isDrawn && isAnimated(drawing)) return drawFrames(drawing, Math.min(size, MAX_ANIMATION_WIDTH));
  const picture = sharp(source, isDrawn ? { density: getDensity(size, own) } : {})
    .autoOrient()
    .resize({ width: size });
  if (isBlurred) picture.blur(5);
  if (extension === "png") return picture.png().toBuffer();
  if (extension === "jpg") return picture.flatten({ background: "#fff" }).jpeg().toBuffer();
  if (isAvif) return picture.avif(AVIF_OPTIONS).toBuffer();
  return picture.webp({ quality: isBlurred ? 60 : 84 }).toBuffer();
}

const paintStill = limitAsync(paint, MAX_PARALLEL - 1);
const paintAnimated = limitAsync(paint, 1);
const pending = new Map<string, Promise<Buffer>>();

const findOrPaint = (name: string, ...[drawing, ...order]: Parameters<typeof paint>): Promise<Buffer> =>
  cachePicture(name, () => (isAnimated(drawing) ? paintAnimated : paintStill)(drawing, ...order));

/** Creates each picture once, also for parallel requests. */
function getPicture(...order: Parameters<typeof paint>): Promise<Buffer> {
  const [drawing, ...rest] = order;
  const name = createHash("sha1")
    .update(drawing)
    .update(JSON.stringify([CACHE_VERSION, ...rest]))
    .digest("hex");
  const known = pending.get(name);
  if (known) return known;
  const picture = findOrPaint(name, ...order).finally(() => pending.delete(name));
  pending.set(name, picture);
  return picture;
}

export type Picture = {
  type: string;
  bytes: Buffer;
  /** Temporary replacement for an animation that isn't ready. */
  isTemporary?: boolean;
};

/** Converts a drawing to the requested format. */
export async function makePicture(
  drawing: Drawing,
  extension: string,
  { isAvif, ...size }: Settings,
): Promise<Picture> {
  const type = TYPES[extension] ?? "image/webp";
  if (!size.isBlurred && !size.width) {
    if (Buffer.isBuffer(drawing)) return { type, bytes: drawing };
    if (extension === "svg") return { type: "image/svg+xml", bytes: Buffer.from(drawing) };
  }
  async function getStill(still: Drawing) {
    if (!isAvif || size.isBlurred || type !== "image/webp")
      return { type, bytes: await getPicture(still, extension, size) };
    return { type: "image/avif", bytes: await getPicture(still, extension, { ...size, isAvif }) };
  }
  if (!isAnimated(drawing)) return getStill(drawing);
  if (size.isBlurred) return getStill(removeAnimations(drawing));
  // Rendering an animation takes some seconds: return a static picture until then.
  const moving = getPicture(drawing, extension, size);
  const bytes = await Promise.race([moving, wait(ANIMATION_TIMEOUT_MS, undefined, { ref: false })]);
  if (bytes) return { type, bytes };
  return { ...(await getStill(removeAnimations(drawing))), isTemporary: true };
}
