import type { SavedImage } from "./saveImage";

export async function saveImage({ name, base64 }: SavedImage): Promise<"downloaded" | "shared"> {
  const link = document.createElement("a");
  link.href = `data:image/png;base64,${base64}`;
  link.download = name;
  link.click();
  return "downloaded";
}
