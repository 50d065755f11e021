import type { Token } from "marked";

/** A token of the app's own: `raw` is what the lexer consumes, `args` what the renderer shows. */
export type CustomToken = {
  type: "custom";
  raw: string;
  identifier: string;
  args: { text: string };
  tokens?: Token[];
};

export const createCustomToken = (identifier: string, raw: string, text: string): CustomToken => ({
  type: "custom",
  raw,
  identifier,
  args: { text },
});

export const isTilde = (token?: { type: string }): token is CustomToken =>
  token?.type === "custom" && (token as CustomToken).identifier === "tilde";
