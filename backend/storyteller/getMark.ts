/** Enough of a line to know it again, whatever stood in its blanks and even if it was cut off. */
export function getMark(line: string) {
  const parts = line.split(/\{[^}]+\}/).map((part) => part.trim());
  const longest = parts.reduce((best, part) => (part.length > best.length ? part : best), "");
  return (parts.find(({ length }) => length > 11) ?? longest).slice(0, 32);
}
