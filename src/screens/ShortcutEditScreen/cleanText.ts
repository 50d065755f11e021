/** A name is one word: the text behind "/" ends with the first space. */
export const stripShortcutNameWhitespace = (text: string) => text.replace(/\s/g, "");

export const sanitizeSingleLine = (text: string) => text.replace(/[\r\n\t]/g, "");
