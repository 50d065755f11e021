import type { ImageSet } from "@/lib/ImageSet";

export type Settings = {
  width?: number;
  isBlurred?: boolean;
  /** For browsers that support AVIF, which needs less than half the bytes. */
  isAvif?: boolean;
};

/** Ignores invalid widths. */
function readWidth(text = ""): number | undefined {
  const width = Math.round(Number(text));
  return width > 0 ? width : undefined;
}

/** Splits "a/b_w200.webp" into name, width and extension. */
export function parsePicturePath(path: string) {
  const [, name = path, width, extension = ""] = /^(.*?)(?:_w(\d{2,4}))?\.(\w+)$/.exec(path) ?? [];
  return { name, extension, width: readWidth(width) };
}

/** Parses "blur=40,quality=90,format=auto,width=300". */
export function parseSettings(text: string): Settings {
  const settings = new Map(text.split(",").map((each) => each.split("=") as [string, string]));
  return { isBlurred: Number(settings.get("blur")) > 0, width: readWidth(settings.get("width")) };
}

/** URLs of a picture's sizes. */
export const getSizes = (path: string): ImageSet => ({
  origin: path,
  w600: path,
  w200: path.replace(/(?:_w\d+)?(\.\w+)$/, "_w200$1"),
});
