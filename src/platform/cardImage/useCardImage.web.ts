import { getFaceStyle } from "@/platform/fonts";
import type { Card, CardImage, CardItem } from "./useCardImage";

const SCALE = 3;

type Item<Kind extends CardItem["kind"]> = CardItem & { kind: Kind };

async function loadImage(uri: string) {
  const image = new Image();
  // Without CORS the canvas couldn't be read.
  image.crossOrigin = "anonymous";
  image.src = uri;
  await image.decode();
  return image;
}

async function drawImageItem(
  context: CanvasRenderingContext2D,
  { x, y, width, height, uri, fit }: Omit<Item<"picture">, "kind">,
) {
  const image = await loadImage(uri);
  const chooseScale = fit === "cover" ? Math.max : Math.min;
  const scale = chooseScale(width / image.naturalWidth, height / image.naturalHeight);
  const [shownWidth, shownHeight] = [image.naturalWidth * scale, image.naturalHeight * scale];
  context.save();
  context.beginPath();
  context.rect(x, y, width, height);
  context.clip();
  context.drawImage(
    image,
    x + (width - shownWidth) / 2,
    y + (height - shownHeight) / 2,
    shownWidth,
    shownHeight,
  );
  context.restore();
}

/** On its own canvas, so that only the icon is tinted. */
async function drawIcon(
  context: CanvasRenderingContext2D,
  { x, y, width, height, uri, color }: Item<"icon">,
) {
  const canvas = document.createElement("canvas");
  canvas.width = width * SCALE;
  canvas.height = height * SCALE;
  const iconContext = canvas.getContext("2d");
  if (!iconContext) return;
  await drawImageItem(iconContext, {
    x: 0,
    y: 0,
    width: canvas.width,
    height: canvas.height,
    uri,
    fit: "contain",
  });
  iconContext.globalCompositeOperation = "source-in";
  iconContext.fillStyle = color;
  iconContext.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(canvas, x, y, width, height);
}

async function drawText(
  context: CanvasRenderingContext2D,
  { x, y, height, text, font, size, color }: Item<"text">,
) {
  const { fontFamily, fontWeight } = getFaceStyle(font);
  context.font = `${fontWeight} ${size}px "${fontFamily}"`;
  // Fonts are split by characters, and the canvas doesn't wait for them.
  await document.fonts.load(context.font, text);
  const { actualBoundingBoxAscent: ascent, actualBoundingBoxDescent: descent } = context.measureText(text);
  context.fillStyle = color;
  context.fillText(text, x, y + (height - ascent - descent) / 2 + ascent);
}

function drawBox(
  context: CanvasRenderingContext2D,
  { x, y, width, height, color, radius = 0, border }: Item<"box">,
) {
  context.fillStyle = color;
  context.beginPath();
  context.roundRect(x, y, width, height, radius);
  context.fill();
  if (!border) return;
  context.strokeStyle = border;
  context.stroke();
}

function drawItem(context: CanvasRenderingContext2D, item: CardItem) {
  if (item.kind === "box") return drawBox(context, item);
  if (item.kind === "picture") return drawImageItem(context, item);
  return item.kind === "icon" ? drawIcon(context, item) : drawText(context, item);
}

async function capture({ width, height, items }: Card): Promise<string | undefined> {
  const canvas = document.createElement("canvas");
  canvas.width = width * SCALE;
  canvas.height = height * SCALE;
  const context = canvas.getContext("2d");
  if (!context) return undefined;
  context.scale(SCALE, SCALE);
  // Images that can't be loaded are left out.
  for (const item of items) await Promise.resolve(drawItem(context, item)).catch(() => {});
  return canvas.toDataURL("image/png").replace(/^data:[^,]*,/, "");
}

const cardImage: CardImage = { stage: null, capture };

export const useCardImage = (): CardImage => cardImage;
