import { getFaceStyle } from "@/platform/getFaceStyle";
import type { Card, CardItem, CardPicture } from "./records";

/** Pixels of the picture for each point of the card, as on most phones. */
const SCALE = 3;

type Pen = CanvasRenderingContext2D;
type Item<Kind extends CardItem["kind"]> = CardItem & { kind: Kind };

async function loadPicture(uri: string) {
  const image = new Image();
  // Else the canvas may be drawn on, but no longer read.
  image.crossOrigin = "anonymous";
  image.src = uri;
  await image.decode();
  return image;
}

async function drawPicture(pen: Pen, { x, y, width, height, uri, fit }: Omit<Item<"picture">, "kind">) {
  const image = await loadPicture(uri);
  const choose = fit === "cover" ? Math.max : Math.min;
  const scale = choose(width / image.naturalWidth, height / image.naturalHeight);
  const [shownWidth, shownHeight] = [image.naturalWidth * scale, image.naturalHeight * scale];
  pen.save();
  pen.beginPath();
  pen.rect(x, y, width, height);
  pen.clip();
  pen.drawImage(image, x + (width - shownWidth) / 2, y + (height - shownHeight) / 2, shownWidth, shownHeight);
  pen.restore();
}

/** On a canvas of its own: the colour goes where the drawing is, and nowhere else. */
async function drawIcon(pen: Pen, { x, y, width, height, uri, color }: Item<"icon">) {
  const canvas = document.createElement("canvas");
  canvas.width = width * SCALE;
  canvas.height = height * SCALE;
  const brush = canvas.getContext("2d");
  if (!brush) return;
  await drawPicture(brush, { x: 0, y: 0, width: canvas.width, height: canvas.height, uri, fit: "contain" });
  brush.globalCompositeOperation = "source-in";
  brush.fillStyle = color;
  brush.fillRect(0, 0, canvas.width, canvas.height);
  pen.drawImage(canvas, x, y, width, height);
}

async function drawText(pen: Pen, { x, y, height, text, font, size, color }: Item<"text">) {
  const { fontFamily, fontWeight } = getFaceStyle(font);
  pen.font = `${fontWeight} ${size}px "${fontFamily}"`;
  // A canvas doesn't wait for its fonts, and each is kept in pieces by letters.
  await document.fonts.load(pen.font, text);
  const { actualBoundingBoxAscent: ascent, actualBoundingBoxDescent: descent } = pen.measureText(text);
  pen.fillStyle = color;
  pen.fillText(text, x, y + (height - ascent - descent) / 2 + ascent);
}

function drawBox(pen: Pen, { x, y, width, height, color, radius = 0, border }: Item<"box">) {
  pen.fillStyle = color;
  pen.beginPath();
  pen.roundRect(x, y, width, height, radius);
  pen.fill();
  if (!border) return;
  pen.strokeStyle = border;
  pen.stroke();
}

function drawItem(pen: Pen, item: CardItem) {
  if (item.kind === "box") return drawBox(pen, item);
  if (item.kind === "picture") return drawPicture(pen, item);
  return item.kind === "icon" ? drawIcon(pen, item) : drawText(pen, item);
}

async function take({ width, height, items }: Card): Promise<string | undefined> {
  const canvas = document.createElement("canvas");
  canvas.width = width * SCALE;
  canvas.height = height * SCALE;
  const pen = canvas.getContext("2d");
  if (!pen) return undefined;
  pen.scale(SCALE, SCALE);
  // What can't be loaded is missing on the screen, too.
  for (const item of items) await Promise.resolve(drawItem(pen, item)).catch(() => {});
  return canvas.toDataURL("image/png").replace(/^data:[^,]*,/, "");
}

const cardPicture: CardPicture = { stage: null, take };

export const useCardPicture = (): CardPicture => cardPicture;
