/** Tells texts apart without keeping their words. No secret is safe in it. */
export function getFingerprint(text: string): string {
  let state = 0x811c9dc5;
  for (const letter of text) state = Math.imul(state ^ (letter.codePointAt(0) ?? 0), 0x01000193);
  return `${text.length} ${state >>> 0}`;
}
