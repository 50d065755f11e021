const asked = new Set<string>();

/** Names a family's faces to the page once a text needs them; the browser fetches the pieces that it shows. */
export async function loadNovelFonts(family: string) {
  if (asked.has(family)) return;
  asked.add(family);
  const href = `/fonts/${family}.css`;
  document.head.append(Object.assign(document.createElement("link"), { rel: "stylesheet", href }));
}
