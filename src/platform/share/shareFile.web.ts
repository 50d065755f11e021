import { openSheet } from "./openSheet";
import type { SharedFile, ShareEnd } from "./records";

/** The browser reads it after the click. */
const KEPT_MS = 60_000;

async function read(uri: string) {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`the file's server answered ${response.status}`);
  return response.blob();
}

function download(file: File) {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), KEPT_MS);
}

/** Opens the browser's share sheet; where there is none for such a file, it is downloaded. */
export async function shareFile({ name, type, ...content }: SharedFile): Promise<ShareEnd> {
  const data = "text" in content ? content.text : await read(content.uri);
  const file = new File([data], name, { type });
  const end = await openSheet({ files: [file] });
  if (end) return end;
  download(file);
  return "downloaded";
}
