/*
 * Paints the picture for an order as a PNG. The ground is either a drawing whose keywords fit the
 * prompt or a section of the source picture, scaled to the requested ratio. Colours and weather
 * found in the prompt are laid over it, and the style filter then covers both together. The index
 * in the job varies the motif, section and hue, and random choices are seeded with prompt and
 * index. Pixel art takes a separate path at the end, because it comes from shrinking and
 * enlarging.
 */
import sharp from "sharp";
import { createRandom, type Random } from "../../covers/random";
import { drop, falling, flake, HEIGHT, petal, stars, WIDTH } from "../../covers/shapes";
import { pictureKeywords } from "../../seed/pictureKeywords";
import { removeAnimations } from "../pictures/drawFrames";
import { hideTitle, readDrawing } from "../pictures/drawings";
import { imageStyles, type StyleId, styleFilters } from "./imageStyles";
import { matchMotifs } from "./matchMotifs";

/**
 * Fallback for prompts that match no drawing.
 */
const PORTRAITS = Object.keys(pictureKeywords).filter((drawing) => drawing.startsWith("characters/"));

/** Chooses a drawing for the description and the picture's index. */
function chooseMotif(prompt: string, index: number): string {
  const fitting = matchMotifs(pictureKeywords, prompt).slice(0, 3);
  // Pictures of a job take turns among up to three motifs, so with three the fourth picture
  // returns to the first. Without a match the index becomes NaN, the lookup gives undefined and a
  // portrait is picked.
  return fitting[index % fitting.length] ?? createRandom(`${prompt} ${index}`).pick(PORTRAITS);
}

/** Overlay for the whole picture. Plain colours are transparent. */
const tint = (color: string, opacity: number) => () =>
  `<rect width="${WIDTH}" height="${HEIGHT}" fill="${color}" opacity="${opacity}"/>`;

/**
 * Every matching entry is drawn, in this order, so snow, rain and stars lie above the tints. Word
 * boundaries around short words such as "비" and "별" keep them from matching inside longer words.
 */
const MOODS: [words: RegExp, draw: (random: Random) => string][] = [
  [/밤|야경|달빛|심야|어두/, tint("#141A5C", 0.42)],
  [/노을|석양|해 ?질|저녁/, tint("#FF7A3D", 0.3)],
  [/새벽|아침|햇살|햇빛|따뜻/, tint("#FFDC8A", 0.26)],
  [/안개|흐린|몽환/, tint("#EEF1F6", 0.34)],
  [/붉은|빨간|빨갛|핏빛/, tint("#E0283A", 0.2)],
  [/푸른|파란|파랗|차가운/, tint("#1F63E8", 0.22)],
  [/초록|녹색|풀빛/, tint("#1F9D5A", 0.22)],
  [/보라|자주/, tint("#7A35D6", 0.24)],
  [/분홍|핑크/, tint("#FF7FB0", 0.24)],
  [/금빛|황금|노란|노랗/, tint("#FFC42E", 0.24)],
  [
    /눈(이|송이|보라|을 맞)? ?(내리|오는|날리|맞|쌓|덮)|눈송이|눈보라|함박눈|설원/,
    (random) => falling(random, 90, flake("#fff")),
  ],
  [
    /(^|[^가-힣])비(가|를)? ?(오|내리|맞|그친|갠)|빗방울|빗속|소나기|장마/,
    (random) => falling(random, 130, drop("#fff")),
  ],
  [/벚꽃|꽃잎|매화|봄날/, (random) => falling(random, 46, petal("#FFC4D6"))],
  [/(^|[^가-힣])별(이|을|빛|들)|은하|반짝/, (random) => stars(random, 130, HEIGHT * 0.7, "#FFF6D0")],
  [/불꽃|불티|화염|불타/, (random) => falling(random, 60, flake("#FFB04A"))],
];

/** Light, colours and weather from the description. */
const drawMood = (prompt: string, random: Random): string =>
  MOODS.filter(([words]) => words.test(prompt))
    .map(([, draw]) => draw(random))
    .join("");

type Order = {
  prompt: string;
  ratio: string;
  /** Index in the job; each picture differs slightly. */
  index: number;
  /**
   * Takes precedence over a style named in the prompt.
   */
  styleId?: StyleId;
  /** Source picture of a variation. */
  source?: Buffer;
};
type Size = { width: number; height: number };

const LONG_SIDE = 960;
/**
 * Width of a pixel art block: a picture 640 wide is reduced to 64 blocks.
 */
const PIXEL = 10;
/**
 * Degrees of hue per index: the first picture keeps its colours, the fourth is turned by 30.
 */
const HUE_STEP = 10;
/**
 * Expects a view box from the origin, directly followed by width and height. The same match is
 * later replaced with the chosen section.
 */
const DRAWING = /viewBox="0 0 (\d+) (\d+)" width="\d+" height="\d+"/;
/** Faces are usually above the centre. */
const FOCUS = 0.36;

function getSize(ratio: string): Size {
  const [across = 1, down = 1] = ratio.split(":").map(Number);
  // For "16:9" the unit is 960 / 16 = 60, which gives 960 × 540.
  const unit = LONG_SIDE / Math.max(across, down);
  return { width: Math.round(across * unit), height: Math.round(down * unit) };
}

/** Section of a drawing with the requested ratio, closer for each further picture. */
function chooseView(width: number, height: number, size: Size, index: number) {
  // The largest section that fits, 10% smaller for each index. For 640 × 960 from a square of
  // 1000, picture 0 gets about 667 × 1000 and picture 1 gets 600 × 900, at left 168 and top 36.
  const scale = Math.min(width / size.width, height / size.height) * (1 - index * 0.1);
  const across = size.width * scale;
  const down = size.height * scale;
  const side = index % 2 === 0 ? 0.5 : 0.42;
  return { left: (width - across) * side, top: (height - down) * FOCUS, width: across, height: down };
}

async function drawMotif(prompt: string, size: Size, index: number): Promise<Buffer> {
  const drawing = hideTitle(removeAnimations((await readDrawing(chooseMotif(prompt, index))) ?? ""));
  const [, width, height] = DRAWING.exec(drawing) ?? [];
  const view = chooseView(Number(width), Number(height), size, index);
  // Changing the view box before rendering keeps the lines sharp, whereas enlarging a finished
  // bitmap would blur them.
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
  // The rotation is written out first, so that width and height describe the upright picture from
  // which the section is chosen.
  const upright = await sharp(source).autoOrient().toBuffer({ resolveWithObject: true });
  const view = chooseView(upright.info.width, upright.info.height, size, index);
  // Extraction needs whole numbers. Rounding down keeps the section inside the picture, and the
  // minimum of 1 below covers extremely narrow sources.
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

/** Finds a style in the text, such as "수채화처럼". */
const findStyle = (prompt: string) =>
  imageStyles.find(({ name }) => prompt.includes(name.split(" ")[0] ?? name))?.styleId as StyleId | undefined;

const frame = ({ width, height }: Size, content: string) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}">${content}</svg>`,
  );

/** Creates a picture for a description and style. Equal requests give the same picture. */
export async function paintImage({ prompt, ratio, index, source, ...order }: Order): Promise<Buffer> {
  const size = getSize(ratio);
  // Without a chosen style, the first word of a style's name in the prompt is enough: "연필" selects
  // the pencil sketch.
  const styleId = order.styleId ?? findStyle(prompt);
  const ground = await (source ? cutSource(source, size, index) : drawMotif(prompt, size, index));
  const mood = drawMood(prompt, createRandom(`${prompt} ${index}`));
  // With no filter the group below gets no filter reference either, so it is drawn unchanged.
  const filter = styleId && styleId !== "pixel" ? styleFilters[styleId] : "";
  // The ground is embedded as data so that one filter can cover it and the mood. The mood keeps
  // its own coordinates and is cropped to fill other ratios. `unlimited` lifts parser limits that
  // a large embedded picture could exceed.
  const painted = sharp(
    frame(
      size,
      `<filter id="style" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">${filter}</filter><g ${filter && 'filter="url(#style)"'}><image width="${size.width}" height="${size.height}" xlink:href="data:image/png;base64,${ground.toString("base64")}"/><svg viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${size.width}" height="${size.height}" preserveAspectRatio="xMidYMid slice">${mood}</svg></g>`,
    ),
    { unlimited: true },
  );
  if (styleId !== "pixel") return painted.flatten({ background: "#fff" }).png().toBuffer();
  // Few colours and no dithering give flat blocks. The small picture has to be encoded before it
  // is enlarged, since one sharp pipeline keeps a single resize.
  const small = await painted
    .resize({ width: Math.round(size.width / PIXEL), kernel: "cubic" })
    .png({ palette: true, colours: 32, dither: 0 })
    .toBuffer();
  // "nearest" keeps the block edges hard, and "fill" restores the exact size after the height was
  // rounded.
  return sharp(small)
    .resize({ ...size, fit: "fill", kernel: "nearest" })
    .png()
    .toBuffer();
}
