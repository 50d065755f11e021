import { replaceShortcutTokens } from "@/lib/shortcutTokens";

// Code points that no text holds, and a private block that no markdown rule knows.
export const OPEN = "\uFDD0";
export const CLOSE = "\uFDD1";
export const SHIFT = 0xe100;
export const ASCII_END = 0x80;

const hide = (character: string) => String.fromCharCode(character.charCodeAt(0) + SHIFT);

/** Carries shortcut tokens through the lexer as letters, whatever signs their ids and names hold. */
export const escapeShortcutTokensForMarked = (text: string) =>
  text.includes(":")
    ? replaceShortcutTokens(text, (token) => {
        return OPEN + token.replace(/[\0-\x7f]/g, hide) + CLOSE;
      })
    : text;
