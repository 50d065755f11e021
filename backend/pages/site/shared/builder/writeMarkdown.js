import { Marked } from "../marked.js";

const toText = (text) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

const EMPHASIS = /^(\*{1,2})(?![\s*])([^*\n]+)\1(?!\*)/;

const markdown = new Marked({
  breaks: true,
  tokenizer: {
    // Korean particles follow the marks without a blank.
    emStrong(src) {
      const [raw, marks, text] = EMPHASIS.exec(src) ?? [];
      if (!raw) return false;
      return { type: marks === "*" ? "em" : "strong", raw, text, tokens: this.lexer.inlineTokens(text) };
    },
    // A single tilde draws a word out.
    del: (src) => (src.startsWith("~~") ? false : undefined),
  },
  renderer: {
    // Whatever an author writes stays text.
    html: ({ text }) => toText(text),
    link({ tokens }) {
      return `<u>${this.parser.parseInline(tokens)}</u>`;
    },
    image: ({ href, text }) =>
      href.startsWith("/cdn/") ? `<img src="${toText(href)}" alt="${toText(text)}">` : toText(text),
  },
});

/** An author's text as the app draws it. */
export const writeMarkdown = (text) => markdown.parse(text);
