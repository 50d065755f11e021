import type { ShareEnd } from "./records";

/** Nothing where the browser has no sheet for it, or no longer counts the press. */
export async function openSheet(data: ShareData): Promise<ShareEnd | undefined> {
  if (!navigator.canShare?.(data)) return undefined;
  try {
    await navigator.share(data);
    return "shared";
  } catch (error) {
    return error instanceof DOMException && error.name === "AbortError" ? "dismissed" : undefined;
  }
}
