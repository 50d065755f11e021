/**
 * Builds whole HTML documents: drawPage joins the shared head, title, Open Graph tags, style, body
 * and script into one string. Titles and meta contents are escaped here, but body, style and
 * script go in as they are, so callers prepare values inside them with escapeHtml or
 * toScriptValue.
 */
const ENTITIES: Record<string, string> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "'": "&#39;",
};

/**
 * Replaces in a single pass, so the & of a new entity isn't escaped again: a<b becomes a&lt;b.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (char) => ENTITIES[char] ?? char);

/** Serialises a value for an inline script. */
export const toScriptValue = (value: unknown) => JSON.stringify(value).replace(/</g, "\\u003c");

type Page = {
  title: string;
  body: string;
  style?: string;
  script?: string;
  /** Open Graph data. */
  meta?: Record<string, string>;
};

/**
 * The key title becomes the property og:title. Keys aren't escaped, so they have to be plain
 * names.
 */
export const drawMeta = (meta: Record<string, string>) =>
  Object.entries(meta)
    .map(([name, content]) => `<meta property="og:${name}" content="${escapeHtml(content)}">`)
    .join("\n");

export const PAGE_HEAD = `<!doctype html>
<html lang="ko">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<link rel="icon" href="/icon.svg">
<link rel="stylesheet" href="/fonts/fonts.css">
<link rel="stylesheet" href="/web/shared/base.css">
`;

export const drawPage = ({ title, body, style = "", script = "", meta = {} }: Page) => `${PAGE_HEAD}
<title>${escapeHtml(title)}</title>
${drawMeta(meta)}
<style>${style}</style>
${body}
${script && `<script>${script}</script>`}`;
