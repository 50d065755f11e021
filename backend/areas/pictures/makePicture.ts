import { createHash, randomUUID } from "node:crypto";
import { mkdir, readFile, rename, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { limitAsync } from "es-toolkit";
import sharp from "sharp";
import { drawFrames, isMoving } from "./drawFrames";
import type { Drawing } from "./readDrawing";
import type { Settings } from "./settings";

const FOLDER = ".backend/pictures";
/** Changes when the same drawing is to give another picture. */
const EDITION = 1;
const TYPES: Record<string, string> = {
  png: "image/png",
  jpg: "image/jpeg",
  jpeg: "image/jpeg",
  gif: "image/gif",
};
const MOST_WIDTH = 2000;
const BLURRED_WIDTH = 100;
const MOVING_WIDTH = 330;
/** One thread fewer than Node has for files, so that the app's own files never wait for a picture. */
const AT_ONCE = 3;

/** Small drawings are shown as small as they are, on screens with up to three dots a point. */
const getSharpWidth = (width: number) => Math.max(width, Math.min(width * 3, 600));

async function paint(drawing: Drawing, extension: string, { width, isBlurred }: Settings): Promise<Buffer> {
  const source = Buffer.from(drawing);
  const { width: own = MOST_WIDTH } = await sharp(source).metadata();
  const isDrawn = typeof drawing === "string";
  const wanted = isBlurred ? BLURRED_WIDTH : (width ?? (isDrawn ? getSharpWidth(own) : own));
  const size = Math.min(wanted, MOST_WIDTH);
  const density = isDrawn ? { density: (72 * size) / own } : {};
  if (isDrawn && isMoving(drawing) && !isBlurred) return drawFrames(drawing, Math.min(size, MOVING_WIDTH));
  const picture = sharp(source, density).autoOrient().resize({ width: size });
  if (isBlurred) picture.blur(5);
  if (extension === "png") return picture.png().toBuffer();
  if (extension === "jpg") return picture.flatten({ background: "#fff" }).jpeg().toBuffer();
  return picture.webp({ quality: isBlurred ? 60 : 84 }).toBuffer();
}

const paintInTurn = limitAsync(paint, AT_ONCE);
const inWork = new Map<string, Promise<Buffer>>();

async function findOrPaint(name: string, ...order: Parameters<typeof paint>): Promise<Buffer> {
  const file = join(FOLDER, name);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;
  const picture = await paintInTurn(...order);
  // Another backend may write the same picture: it appears whole or not at all. Without a place to keep it, it is made anew.
  const draft = `${file}.${randomUUID()}`;
  await mkdir(FOLDER, { recursive: true })
    .then(() => writeFile(draft, picture))
    .then(() => rename(draft, file))
    .catch(() => undefined);
  return picture;
}

/** A drawing as phones like it. It is made when it is first asked for, and kept. */
export async function makePicture(drawing: Drawing, extension: string, settings: Settings) {
  const type = TYPES[extension] ?? "image/webp";
  if (!settings.isBlurred && !settings.width) {
    if (Buffer.isBuffer(drawing)) return { type, bytes: drawing };
    if (extension === "svg") return { type: "image/svg+xml", bytes: Buffer.from(drawing) };
  }
  const name = createHash("sha1")
    .update(drawing)
    .update(JSON.stringify([EDITION, extension, settings]))
    .digest("hex");
  const bytes = inWork.get(name) ?? findOrPaint(name, drawing, extension, settings);
  inWork.set(name, bytes);
  void bytes.catch(() => undefined).finally(() => inWork.delete(name));
  return { type, bytes: await bytes };
}
