const RGBA = /rgba\((\d+),\s*(\d+),\s*(\d+)(?:,\s*([\d.]+))?\)/;

const toHex = (channel: string) => Number(channel).toString(16).padStart(2, "0").toUpperCase();

/** "#fafafa" reads FAFAFA, "rgba(0, 0, 0, 0.05)" reads 000 5%. */
export function getHexLabel(value: string): string {
  if (value.startsWith("#")) return value.slice(1).toUpperCase();
  const [, red = "", green = "", blue = "", alpha = "1"] = RGBA.exec(value) ?? [];
  if (!red) return value;
  const channels = [red, green, blue];
  const full = channels.map(toHex).join("");
  const colour = full === "FFFFFF" ? "FFF" : full === "000000" ? "000" : full;
  // A product such as 0.135 × 100 falls just short of its half.
  return `${colour} ${Math.round(Number((Number(alpha) * 100).toFixed(6)))}%`;
}
