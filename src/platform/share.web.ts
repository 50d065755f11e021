import { joinLines } from "@/lib/text";
import { copyText } from "./clipboard";
import type { SharedFile, SharedText, ShareEnd } from "./share";

/** Undefined if the browser can't share it, or too much time has passed since the press. */
async function openShareSheet(data: ShareData): Promise<ShareEnd | undefined> {
  if (!navigator.canShare?.(data)) return undefined;
  try {
    await navigator.share(data);
    return "shared";
  } catch (error) {
    return error instanceof DOMException && error.name === "AbortError" ? "dismissed" : undefined;
  }
}

/** Copies the text in browsers without a share sheet. Call it directly in a press handler. */
export async function shareText({ text, url, title }: SharedText): Promise<ShareEnd> {
  const result = await openShareSheet({ text, url, title });
  if (result) return result;
  const isCopied = await copyText(joinLines(text, url));
  if (!isCopied) throw new Error("The browser can neither share nor copy");
  return "copied";
}

/** The browser reads the URL after the click. */
const REVOKE_DELAY_MS = 60_000;

async function fetchFile(uri: string) {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`The file's server responded with ${response.status}`);
  return response.blob();
}

function download(file: File) {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), REVOKE_DELAY_MS);
}

/** Downloads the file if the browser can't share it. */
export async function shareFile({ name, type, ...content }: SharedFile): Promise<ShareEnd> {
  const data = "text" in content ? content.text : await fetchFile(content.uri);
  const file = new File([data], name, { type });
  const result = await openShareSheet({ files: [file] });
  if (result) return result;
  download(file);
  return "downloaded";
}
