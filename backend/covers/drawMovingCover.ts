/*
 * Turns a cover into an animated PNG with rising sparks. The cover is rendered once as a still,
 * the sparks are painted as transparent pixel layers for the later steps, and both are joined into
 * one file. Results are kept in memory by seed and shape.
 */
import { readFile } from "node:fs/promises";
import { initWasm, Resvg } from "@resvg/resvg-wasm";
import { createMovingPng } from "./createMovingPng";
import { type Cover, drawCover } from "./drawCover";
import { palettes } from "./palettes";
import { createRandom } from "./random";

const WIDTH = 400;
const STEPS = 20;
const STEP_MS = 110;

/**
 * Holds the promise rather than a flag, so that simultaneous first calls wait for one load.
 * initWasm may run only once.
 */
let start: Promise<void> | undefined;
const startPainter = () => {
  start ??= readFile(require.resolve("@resvg/resvg-wasm/index_bg.wasm")).then(initWasm);
  return start;
};

type Spark = { x: number; y: number; radius: number; sway: number; rise: number };

/**
 * Paints one moment of the animation, with way running from 0 to 1. Light is 0 at both ends and
 * full at 0.5, so sparks fade in and out and the loop has no visible jump.
 */
function paintSparks(sparks: Spark[], color: number[], height: number, way: number): Buffer {
  const pixels = Buffer.alloc(WIDTH * height * 4);
  const light = Math.sin(way * Math.PI);
  for (const { x, y, radius, sway, rise } of sparks) {
    const [left, top] = [x + Math.sin(way * 4) * sway, y - rise * way];
    for (let row = Math.floor(top - radius - 1); row <= top + radius + 1; row++) {
      for (let column = Math.floor(left - radius - 1); column <= left + radius + 1; column++) {
        // Softens the edge over one pixel. With a radius of 2, a pixel at distance 1.5 is fully
        // covered, at 2 half and from 2.5 not at all.
        const cover = Math.min(1, Math.max(0, radius + 0.5 - Math.hypot(column - left, row - top)));
        // Without the column check, a spark at the side would continue on a neighbouring row, as
        // rows lie one after another in the buffer.
        if (cover === 0 || row < 0 || row >= height || column < 0 || column >= WIDTH) continue;
        pixels.set([...color, Math.round(255 * cover * light)], (row * WIDTH + column) * 4);
      }
    }
  }
  return pixels;
}

async function paint(seed: string, cover: Cover, shape: "portrait" | "square"): Promise<Buffer> {
  await startPainter();
  const still = new Resvg(drawCover(seed, cover, shape), { fitTo: { mode: "width", value: WIDTH } }).render();
  const { between } = createRandom(`${seed} sparks`);
  const sparks = Array.from({ length: 26 }, () => ({
    x: between(0, WIDTH),
    y: between(still.height * 0.35, still.height),
    radius: between(1, 3.2),
    sway: between(-14, 14),
    rise: between(50, 130),
  }));
  // The palette's sixth colour as three bytes: "#FFE29A" would give 255, 226 and 154.
  const color = [...Buffer.from(palettes[cover.palette][5].slice(1), "hex")];
  // Step 0 would be invisible, so the still takes its place. The 19 overlays run from 1/20 to
  // 19/20, and 20 frames of 110 ms make a loop of 2.2 seconds.
  const overlays = Array.from({ length: STEPS - 1 }, (_, step) =>
    paintSparks(sparks, color, still.height, (step + 1) / STEPS),
  );
  return createMovingPng(Buffer.from(still.asPng()), overlays, STEP_MS);
}

const painted = new Map<string, Promise<Buffer>>();

/** A cover over which sparks rise. Pixels, as phones don't play drawings and browsers play them at a high price. */
export function drawMovingCover(seed: string, cover: Cover, shape: "portrait" | "square"): Promise<Buffer> {
  const name = `${seed} ${shape}`;
  const picture = painted.get(name) ?? paint(seed, cover, shape);
  // Stores the promise before painting is done, so that requests in the meantime share the work.
  painted.set(name, picture);
  return picture;
}
