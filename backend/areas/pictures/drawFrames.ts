/*
 * Turns an SVG with animations into an animated WebP, since sharp renders an SVG only as a still
 * picture. For each step of one cycle, drawFrame swaps a group's animations for fixed attributes
 * with values from getValue, and sharp renders the result to raw pixels. The frames are then
 * stacked into one tall image and encoded together.
 */
import sharp from "sharp";
import type { Drawing } from "./drawings";

const FRAMES = 20;

/** Density at which sharp renders a drawing in the given width; at least 1. */
export const getDensity = (width: number, own: number) => Math.max(1, (72 * width) / own);

/** A group with animations, which must come first. */
const ANIMATED_GROUP = /<g>((?:\s*<animate(?:Transform)? [^>]*\/>)+)/g;

/**
 * Bytes count as still, whatever format they hold.
 */
export const isAnimated = (drawing: Drawing): drawing is string =>
  typeof drawing === "string" && drawing.includes("<animate");

/** Removes the animations. */
export const removeAnimations = (drawing: string) => drawing.replace(/<animate(Transform)? [^>]*\/>/g, "");

const readAttribute = (element: string, name: string) =>
  new RegExp(` ${name}="([^"]*)"`).exec(element)?.[1] ?? "";

/** Interpolates values such as "0 0;8 3;0 0" for a time from 0 to 1. */
function getValue(values: string, time: number): string {
  const steps = values.split(";").map((step) => step.trim().split(/[ ,]+/).map(Number));
  // "0 0;8 3;0 0" at 0.25 gives position 0.5, halfway from [0, 0] to [8, 3], so the result is "4
  // 1.5".
  const position = time * (steps.length - 1);
  const from = steps[Math.floor(position)] ?? [];
  const to = steps[Math.ceil(position)] ?? from;
  return from.map((value, index) => value + ((to[index] ?? value) - value) * (position % 1)).join(" ");
}

function drawFrame(drawing: string, time: number): string {
  return drawing.replace(ANIMATED_GROUP, (_group, animations: string) => {
    const looks = { opacity: "", transform: "" };
    for (const [animation] of animations.matchAll(/<animate[^>]*>/g)) {
      const value = getValue(readAttribute(animation, "values"), time);
      const type = readAttribute(animation, "type");
      if (type) looks.transform += `${type}(${value}) `;
      else looks.opacity = value;
    }
    const { opacity, transform } = looks;
    // Both looks are strings, so an opacity of "0" is truthy and is kept.
    return `<g${opacity && ` opacity="${opacity}"`}${transform && ` transform="${transform.trim()}"`}>`;
  });
}

/** Renders an animated drawing as WebP. All its animations must have the same duration. */
export async function drawFrames(drawing: string, width: number): Promise<Buffer> {
  const { width: own = width } = await sharp(Buffer.from(drawing)).metadata();
  // "1.5s" gives 1500 ms, which is 75 ms for each of the 20 frames.
  const duration = Number.parseFloat(readAttribute(drawing, "dur")) * 1000;
  const frames: Buffer[] = [];
  let height = 0;
  // The time ends at 0.95: a frame at 1 would repeat the first one in a cycle that ends where it
  // began.
  for (let frame = 0; frame < FRAMES; frame++) {
    const { data, info } = await sharp(Buffer.from(drawFrame(drawing, frame / FRAMES)), {
      density: getDensity(width, own),
    })
      .resize({ width })
      .ensureAlpha()
      .raw()
      .toBuffer({ resolveWithObject: true });
    frames.push(data);
    height = info.height;
  }
  // Stacking works because each frame has the same width, height and four channels; pageHeight
  // tells sharp where to split them again.
  const raw = { width, height: height * FRAMES, channels: 4 as const, pageHeight: height };
  return sharp(Buffer.concat(frames), { raw })
    .webp({ quality: 62, loop: 0, delay: Array(FRAMES).fill(Math.round(duration / FRAMES)) })
    .toBuffer();
}
