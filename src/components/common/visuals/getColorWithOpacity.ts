/** Adds transparency to a colour of six hexadecimal digits, and more of it to one that lets light through already. */
export function getColorWithOpacity(color: string, opacity: number): string {
  const [, light, own] = /^rgba\((.+), ([\d.]+)\)$/.exec(color) ?? [];
  if (light) return `rgba(${light}, ${Number(own) * opacity})`;
  const alpha = Math.round(opacity * 255)
    .toString(16)
    .padStart(2, "0");
  return `#${color.replace("#", "")}${alpha}`;
}
