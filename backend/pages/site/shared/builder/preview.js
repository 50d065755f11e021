/*
 * Shows an unfinished work in a sheet the way readers would meet it: first its page, then its
 * opening messages. Short values become elements through textContent, while the intro and opening
 * go through Marked into innerHTML. The renderer overrides are therefore what keeps an author's
 * HTML as visible text, and a new override must escape what it inserts.
 */
import { Marked } from "../marked.js";
import { openSheet } from "./sheets.js";

const escapeHtml = (text) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * The closing marks must equal the opening ones, and what follows them may be a letter: "**검**을"
 * matches "**검**" and leaves "을".
 */
const EMPHASIS = /^(\*{1,2})(?![\s*])([^*\n]+)\1(?!\*)/;

const markdown = new Marked({
  breaks: true,
  tokenizer: {
    // Marked needs a space after "**", but Korean particles follow directly.
    emStrong(src) {
      const [raw, marks, text] = EMPHASIS.exec(src) ?? [];
      // False hands the source back to Marked's own emphasis rule, which covers cases such as
      // nested marks.
      if (!raw) return false;
      return { type: marks === "*" ? "em" : "strong", raw, text, tokens: this.lexer.inlineTokens(text) };
    },
    // Only two tildes strike text through.
    del: (src) => (src.startsWith("~~") ? false : undefined),
  },
  renderer: {
    // No HTML from authors.
    html: ({ text }) => escapeHtml(text),
    link({ tokens }) {
      return `<u>${this.parser.parseInline(tokens)}</u>`;
    },
    // Paths outside /cdn/ load nothing and leave just the escaped alternative text.
    image: ({ href, text }) =>
      href.startsWith("/cdn/")
        ? `<img src="${escapeHtml(href)}" alt="${escapeHtml(text)}">`
        : escapeHtml(text),
  },
});

/** Renders markdown like the app. */
const toHtml = (text) => markdown.parse(text);

const PLACEHOLDERS = {
  story: { name: "제목이 여기에 보여요", opening: "첫 장면을 쓰면 여기에 보여요" },
  character: { name: "이름이 여기에 보여요", opening: "첫마디를 쓰면 여기에 보여요" },
};

const create = (tag, className, text) => {
  const element = document.createElement(tag);
  element.className = className;
  if (text !== undefined) element.textContent = text;
  return element;
};

function renderMarkdown(text) {
  const part = create("div", "written");
  part.innerHTML = toHtml(text);
  return part;
}

function renderPage({ type, text, coverUrl, genreName }) {
  const page = create("article", `page ${type}`);
  const cover = create(coverUrl ? "img" : "div", "front");
  if (coverUrl) Object.assign(cover, { src: coverUrl, alt: "" });
  const tags = create("p", "tags", [...new Set(text.tags)].map((tag) => `#${tag}`).join(" "));
  page.append(
    cover,
    create("h1", "", text.name.trim() || PLACEHOLDERS[type].name),
    create("p", "", text.teaser),
    create("p", "muted", genreName),
    tags,
  );
  if (text.intro.trim()) page.append(renderMarkdown(text.intro));
  return page;
}

function renderChat({ type, text }) {
  const chat = create("section", `chat ${type}`);
  const [lead] = text.cast;
  chat.append(create("h2", "", type === "story" ? "첫 장면" : "첫마디"));
  const name = type === "story" ? lead?.name : text.name;
  if (name) chat.append(create("small", "", name));
  // Blank lines separate messages, single line breaks don't: "a\nb\n\nc" gives two parts, "a\nb"
  // and "c".
  for (const part of text.opening.split(/\n{2,}/)) if (part.trim()) chat.append(renderMarkdown(part));
  if (!text.opening.trim()) chat.append(create("p", "muted", PLACEHOLDERS[type].opening));
  // Blank replies go before the cut to three, so they don't use up a place.
  const replies = text.replies?.filter((reply) => reply.trim()) ?? [];
  for (const reply of replies.slice(0, 3)) chat.append(create("span", "reply", reply));
  return chat;
}

/** Shows the work's page and first messages. */
export function openPreview(work) {
  const { sheet } = openSheet("미리보기");
  sheet.append(renderPage(work), renderChat(work));
}
