const PATIENCE_MS = 5000;

/**
 * After a release the server no longer has the code that an open page would fetch: the page begins anew with the new
 * one, at the same address. False when it is up to date.
 */
export async function reloadOutdatedPage(): Promise<boolean> {
  try {
    const answer = await fetch("/", { cache: "no-store", signal: AbortSignal.timeout(PATIENCE_MS) });
    const page = await answer.text();
    const scripts = Array.from(document.scripts, (script) => script.getAttribute("src") ?? "");
    if (!answer.ok || scripts.some((address) => address.includes("/index-") && page.includes(address))) {
      return false;
    }
    window.location.reload();
    return true;
  } catch {
    return false;
  }
}
