export type Settings = {
  width?: number;
  isBlurred?: boolean;
  /** For whoever reads it, a format that takes less than half of the bytes. */
  isDense?: boolean;
};

/** Whole dots; anything else asks for no width. */
function readWidth(text = ""): number | undefined {
  const width = Math.round(Number(text));
  return width > 0 ? width : undefined;
}

/** "a/b_w200.webp" is "a/b", 200 wide. */
export function parsePicturePath(path: string) {
  const [, name = path, width, extension = ""] = /^(.*?)(?:_w(\d{2,4}))?\.(\w+)$/.exec(path) ?? [];
  return { name, extension, width: readWidth(width) };
}

/** The image service's own way to say it: "blur=40,quality=90,format=auto,width=300". */
export function parseSettings(text: string): Settings {
  const settings = new Map(text.split(",").map((each) => each.split("=") as [string, string]));
  return { isBlurred: Number(settings.get("blur")) > 0, width: readWidth(settings.get("width")) };
}
