import sharp from "sharp";
import type { Drawing } from "./readDrawing";

const FRAMES = 20;

/** Dots an inch, at which a drawing is as wide as wanted: the painter takes no fewer than one. */
export const getDensity = (width: number, own: number) => Math.max(1, (72 * width) / own);

/** A group that moves: its animations stand before all else in it. */
const MOVING_GROUP = /<g>((?:\s*<animate(?:Transform)? [^>]*\/>)+)/g;

export const isMoving = (drawing: Drawing): drawing is string =>
  typeof drawing === "string" && drawing.includes("<animate");

/** The same drawing, standing still. */
export const holdStill = (drawing: string) => drawing.replace(/<animate(Transform)? [^>]*\/>/g, "");

const readAttribute = (element: string, name: string) =>
  new RegExp(` ${name}="([^"]*)"`).exec(element)?.[1] ?? "";

/** The value between the two of "0 0;8 3;0 0" that are nearest to this moment, from 0 to 1. */
function getValue(values: string, moment: number): string {
  const steps = values.split(";").map((step) => step.trim().split(/[ ,]+/).map(Number));
  const place = moment * (steps.length - 1);
  const from = steps[Math.floor(place)] ?? [];
  const to = steps[Math.ceil(place)] ?? from;
  return from.map((value, index) => value + ((to[index] ?? value) - value) * (place % 1)).join(" ");
}

function drawMoment(drawing: string, moment: number): string {
  return drawing.replace(MOVING_GROUP, (_group, animations: string) => {
    const looks = { opacity: "", transform: "" };
    for (const [animation] of animations.matchAll(/<animate[^>]*>/g)) {
      const value = getValue(readAttribute(animation, "values"), moment);
      const type = readAttribute(animation, "type");
      if (type) looks.transform += `${type}(${value}) `;
      else looks.opacity = value;
    }
    const { opacity, transform } = looks;
    return `<g${opacity && ` opacity="${opacity}"`}${transform && ` transform="${transform.trim()}"`}>`;
  });
}

/** Plays a drawing's animations, all of which take equally long and begin anew together. */
export async function drawFrames(drawing: string, width: number): Promise<Buffer> {
  const { width: own = width } = await sharp(Buffer.from(drawing)).metadata();
  const duration = Number.parseFloat(readAttribute(drawing, "dur")) * 1000;
  const frames: Buffer[] = [];
  let height = 0;
  for (let frame = 0; frame < FRAMES; frame++) {
    const { data, info } = await sharp(Buffer.from(drawMoment(drawing, frame / FRAMES)), {
      density: getDensity(width, own),
    })
      .resize({ width })
      .ensureAlpha()
      .raw()
      .toBuffer({ resolveWithObject: true });
    frames.push(data);
    height = info.height;
  }
  const raw = { width, height: height * FRAMES, channels: 4 as const, pageHeight: height };
  return sharp(Buffer.concat(frames), { raw })
    .webp({ quality: 62, loop: 0, delay: Array(FRAMES).fill(Math.round(duration / FRAMES)) })
    .toBuffer();
}
