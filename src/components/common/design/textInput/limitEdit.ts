type Edit = {
  /** The text before the edit. */
  previous: string;
  text: string;
  /** Where the caret stands after the edit: right behind what was put in. */
  caret: number;
  maxLength?: number;
};

const isHalfCharacter = (text: string, end: number) => /[\uD800-\uDBFF]/.test(text.charAt(end - 1));

/** What of an edit fits. The end of what was put in is cut, never what stood there before. */
export function limitEdit({ previous, text, caret, maxLength = Number.POSITIVE_INFINITY }: Edit) {
  // A text that came longer from outside may stay, but not grow.
  const excess = text.length - Math.max(maxLength, previous.length);
  if (excess <= 0) return { text, caret };
  const end = Math.max(0, caret - excess);
  const cut = isHalfCharacter(text, end) ? end - 1 : end;
  return { text: text.slice(0, cut) + text.slice(caret), caret: cut };
}
