/** Adds transparency to a colour of six hexadecimal digits. */
export function getColorWithOpacity(color: string, opacity: number): string {
  const alpha = Math.round(opacity * 255)
    .toString(16)
    .padStart(2, "0");
  return `#${color.replace("#", "")}${alpha}`;
}
