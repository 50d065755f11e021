/*
 * Reverses escapeShortcutTokensForMarked: finds each stretch between the two marks, drops the
 * marks and moves the hidden characters back.
 */
import { ASCII_END, CLOSE, OPEN, SHIFT } from "./escapeShortcutTokensForMarked";

const PROTECTED = new RegExp(`${OPEN}([^${CLOSE}]*)${CLOSE}`, "g");
/**
 * Covers the 128 code units from U+E100 to U+E17F. A token's other characters were never moved and
 * stay as they are.
 */
const HIDDEN = new RegExp(
  `[${String.fromCharCode(SHIFT)}-${String.fromCharCode(SHIFT + ASCII_END - 1)}]`,
  "g",
);

/**
 * U+E141 becomes U+0041, the letter "A".
 */
const show = (character: string) => String.fromCharCode(character.charCodeAt(0) - SHIFT);

/** Gives each protected token back as written. */
export const unescapeShortcutTokens = (text: string) =>
  text.includes(OPEN)
    ? text.replace(PROTECTED, (_whole, token: string) => token.replace(HIDDEN, show))
    : text;
