export type Settings = {
  width?: number;
  isBlurred?: boolean;
  /** For whoever reads it, a format that takes less than half of the bytes. */
  isDense?: boolean;
};

/** "a/b_w200.webp" is "a/b", 200 wide. */
export function parsePicturePath(path: string) {
  const [, name = path, width, extension = ""] = /^(.*?)(?:_w(\d{2,4}))?\.(\w+)$/.exec(path) ?? [];
  return { name, extension, width: width ? Number(width) : undefined };
}

/** The image service's own way to say it: "blur=40,quality=90,format=auto,width=300". */
export function parseSettings(text: string): Settings {
  const settings = new Map(text.split(",").map((each) => each.split("=") as [string, string]));
  return { isBlurred: Number(settings.get("blur")) > 0, width: Number(settings.get("width")) || undefined };
}
