import type { SavedPicture } from "./SavedPicture";

export async function savePicture({ name, base64 }: SavedPicture): Promise<"downloaded" | "shared"> {
  const link = document.createElement("a");
  link.href = `data:image/png;base64,${base64}`;
  link.download = name;
  link.click();
  return "downloaded";
}
