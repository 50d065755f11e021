export const restartApp = () => window.location.reload();

const TIMEOUT_MS = 5000;

/** After a release the server no longer has the chunks of open pages. Returns false if the page is up to date. */
export async function reloadOutdatedPage(): Promise<boolean> {
  try {
    const response = await fetch("/", { cache: "no-store", signal: AbortSignal.timeout(TIMEOUT_MS) });
    const page = await response.text();
    const scripts = Array.from(document.scripts, (script) => script.getAttribute("src") ?? "");
    if (!response.ok || scripts.some((src) => src.includes("/index-") && page.includes(src))) {
      return false;
    }
    window.location.reload();
    return true;
  } catch {
    return false;
  }
}
