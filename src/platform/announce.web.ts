/** Screen readers need the text for a moment. */
const REMOVE_DELAY_MS = 3000;
const VISUALLY_HIDDEN =
  "position: absolute; top: 0; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); white-space: pre-line";

let region: HTMLElement | undefined;

/** Screen readers only announce changes in a live region that already exists. */
export function prepareAnnouncements() {
  if (region) return;
  region = document.createElement("div");
  region.role = "status";
  // Only announce added texts, not the whole region.
  region.ariaAtomic = "false";
  region.style.cssText = VISUALLY_HIDDEN;
  // In a shadow root, so that the text isn't found twice in the page.
  const host = document.createElement("div");
  host.attachShadow({ mode: "closed" }).append(region);
  document.body.append(host);
}

/** Queues a text for the screen reader. */
export function announce(text: string) {
  prepareAnnouncements();
  const paragraph = document.createElement("p");
  paragraph.textContent = text;
  region?.append(paragraph);
  setTimeout(() => paragraph.remove(), REMOVE_DELAY_MS);
}
