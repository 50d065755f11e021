import sharp from "sharp";
import { createRandom } from "../../covers/random";
import { HEIGHT, WIDTH } from "../../covers/shapes";
import { holdStill } from "../pictures/drawFrames";
import { hideTitle } from "../pictures/drawWork";
import { readDrawing } from "../pictures/readDrawing";
import { chooseMotif } from "./chooseMotif";
import { drawMood } from "./drawMood";
import { imageStyles, type StyleId } from "./imageStyles";
import { styleFilters } from "./styleFilters";

type Order = {
  prompt: string;
  ratio: string;
  /** The picture's place in its job: each is a little different. */
  index: number;
  styleId?: StyleId;
  /** What a variation is made from. */
  source?: Buffer;
};
type Size = { width: number; height: number };

const LONG_SIDE = 960;
const PIXEL = 10;
const HUE_STEP = 10;
const DRAWING = /viewBox="0 0 (\d+) (\d+)" width="\d+" height="\d+"/;
/** Faces and what matters most lie a little above the middle. */
const FOCUS = 0.36;

function getSize(ratio: string): Size {
  const [across = 1, down = 1] = ratio.split(":").map(Number);
  const unit = LONG_SIDE / Math.max(across, down);
  return { width: Math.round(across * unit), height: Math.round(down * unit) };
}

/** The part of a box that fills the size, closer for each further picture. */
function chooseView(width: number, height: number, size: Size, index: number) {
  const scale = Math.min(width / size.width, height / size.height) * (1 - index * 0.1);
  const across = size.width * scale;
  const down = size.height * scale;
  const side = index % 2 === 0 ? 0.5 : 0.42;
  return { left: (width - across) * side, top: (height - down) * FOCUS, width: across, height: down };
}

async function drawMotif(prompt: string, size: Size, index: number): Promise<Buffer> {
  const drawing = hideTitle(holdStill((await readDrawing(chooseMotif(prompt, index))) ?? ""));
  const [, width, height] = DRAWING.exec(drawing) ?? [];
  const view = chooseView(Number(width), Number(height), size, index);
  const framed = drawing.replace(
    DRAWING,
    `viewBox="${view.left} ${view.top} ${view.width} ${view.height}" width="${size.width}" height="${size.height}"`,
  );
  return sharp(Buffer.from(framed))
    .modulate({ hue: index * HUE_STEP })
    .png()
    .toBuffer();
}

async function cutSource(source: Buffer, size: Size, index: number): Promise<Buffer> {
  const upright = await sharp(source).autoOrient().toBuffer({ resolveWithObject: true });
  const view = chooseView(upright.info.width, upright.info.height, size, index);
  const [left, top, width, height] = [view.left, view.top, view.width, view.height].map(Math.floor);
  return sharp(upright.data)
    .extract({
      left: left ?? 0,
      top: top ?? 0,
      width: Math.max(1, width ?? 1),
      height: Math.max(1, height ?? 1),
    })
    .resize({ ...size, fit: "fill" })
    .modulate({ hue: index * HUE_STEP })
    .png()
    .toBuffer();
}

/** "수채화처럼" asks for a style in words. */
const findStyle = (prompt: string) =>
  imageStyles.find(({ name }) => prompt.includes(name.split(" ")[0] ?? name))?.styleId as StyleId | undefined;

const frame = ({ width, height }: Size, content: string) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}">${content}</svg>`,
  );

/** Paints what the words describe, in the style that was chosen; the same order gives the same picture. */
export async function paintImage({ prompt, ratio, index, source, ...order }: Order): Promise<Buffer> {
  const size = getSize(ratio);
  const styleId = order.styleId ?? findStyle(prompt);
  const ground = await (source ? cutSource(source, size, index) : drawMotif(prompt, size, index));
  const mood = drawMood(prompt, createRandom(`${prompt} ${index}`));
  const filter = styleId && styleId !== "pixel" ? styleFilters[styleId] : "";
  const painted = sharp(
    frame(
      size,
      `<filter id="style" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">${filter}</filter><g ${filter && 'filter="url(#style)"'}><image width="${size.width}" height="${size.height}" xlink:href="data:image/png;base64,${ground.toString("base64")}"/><svg viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${size.width}" height="${size.height}" preserveAspectRatio="xMidYMid slice">${mood}</svg></g>`,
    ),
    { unlimited: true },
  );
  if (styleId !== "pixel") return painted.flatten({ background: "#fff" }).png().toBuffer();
  const small = await painted
    .resize({ width: Math.round(size.width / PIXEL), kernel: "cubic" })
    .png({ palette: true, colours: 32, dither: 0 })
    .toBuffer();
  return sharp(small)
    .resize({ ...size, fit: "fill", kernel: "nearest" })
    .png()
    .toBuffer();
}
