/** Long enough for every screen reader to have taken the text over. */
const STAY_MS = 3000;
const UNSEEN =
  "position: absolute; top: 0; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); white-space: pre-line";

let region: HTMLElement | undefined;

/** Screen readers tell only what changes in a region that they know. */
export function prepareAnnouncements() {
  if (region) return;
  region = document.createElement("div");
  region.role = "status";
  // Each text by itself, not again with the one before it.
  region.ariaAtomic = "false";
  region.style.cssText = UNSEEN;
  // Out of the page's reach, where the same text stands to be read.
  const host = document.createElement("div");
  host.attachShadow({ mode: "closed" }).append(region);
  document.body.append(host);
}

/** Reads a text out, after what the screen reader is saying. */
export function announce(text: string) {
  prepareAnnouncements();
  const line = document.createElement("p");
  line.textContent = text;
  region?.append(line);
  setTimeout(() => line.remove(), STAY_MS);
}
