import { copyText } from "@/platform/clipboard";
import { joinLines } from "./joinLines";
import { openSheet } from "./openSheet";
import type { SharedText, ShareEnd } from "./records";

/** Opens the browser's share sheet; where there is none, the text is copied. Call it right after a press. */
export async function shareText({ text, url, title }: SharedText): Promise<ShareEnd> {
  const end = await openSheet({ text, url, title });
  if (end) return end;
  const isCopied = await copyText(joinLines(text, url));
  if (!isCopied) throw new Error("the browser neither shares nor copies");
  return "copied";
}
