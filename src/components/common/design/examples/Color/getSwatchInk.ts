import { getLuminance } from "@/components/common/design/utils/colors";

const RGBA = /rgba\((\d+),\s*(\d+),\s*(\d+),\s*([\d.]+)\)/;

const toHex = (channel: string) => Number(channel).toString(16).padStart(2, "0");

/** The grey that can be read on a colour; through a translucent one the page shows. */
export function getSwatchInk(color: string, isDark: boolean): string {
  const [, red = "", green = "", blue = "", alpha = "1"] = RGBA.exec(color) ?? [];
  const own = getLuminance(red ? toHex(red) + toHex(green) + toHex(blue) : color);
  const page = isDark ? 0 : 255;
  return own * Number(alpha) + page * (1 - Number(alpha)) > 128 ? "#404040" : "#E5E5E5";
}
