const STYLESHEET = "/fonts/novel.css";

let isAsked = false;

/** Names the faces to the page once a text needs one; the browser fetches the pieces that it shows. */
export async function loadNovelFonts() {
  if (isAsked) return;
  isAsked = true;
  document.head.append(
    Object.assign(document.createElement("link"), { rel: "stylesheet", href: STYLESHEET }),
  );
}
