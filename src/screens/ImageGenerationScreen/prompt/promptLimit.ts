export const MOST_LETTERS = 1000;

/** What comes from elsewhere may be too long. */
export function isValidPrompt(prompt: string) {
  const { length } = prompt.trim();
  return length > 0 && length <= MOST_LETTERS;
}
