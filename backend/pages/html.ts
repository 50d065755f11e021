const ENTITIES: Record<string, string> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "'": "&#39;",
};

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (char) => ENTITIES[char] ?? char);

/** A value inside an inline script. */
export const toScriptValue = (value: unknown) => JSON.stringify(value).replace(/</g, "\\u003c");

type Page = {
  title: string;
  body: string;
  style?: string;
  script?: string;
  /** What a link to the page shows of it. */
  meta?: Record<string, string>;
};

const drawMeta = ([name, content]: [string, string]) =>
  `<meta property="og:${name}" content="${escapeHtml(content)}">`;

export const drawPage = ({ title, body, style = "", script = "", meta = {} }: Page) => `<!doctype html>
<html lang="ko">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${escapeHtml(title)}</title>
${Object.entries(meta).map(drawMeta).join("\n")}
<link rel="stylesheet" href="/fonts/fonts.css">
<style>
:root { color-scheme: light dark; --text: light-dark(#1A1918, #FAFAFA); --muted: light-dark(#7A7A7D, #B0B0B0);
  --surface: light-dark(#FFFFFF, #0A0A0A); --raised: light-dark(#F5F5F5, #27272A); }
* { box-sizing: border-box; }
body { margin: 0; min-height: 100dvh; font: 16px/1.6 Pretendard-Regular, system-ui, sans-serif; word-break: keep-all;
  color: var(--text); background: var(--surface); }
button, input, textarea, select { font: inherit; color: inherit; }
${style}
</style>
</head>
<body>
${body}
${script && `<script>${script}</script>`}
</body>
</html>`;
