/*
 * Draws colour samples with a caption for each: a small square for one step of a scale, or a card
 * for a named token. A card looks its colour up in the themed tables and hands it to a swatch,
 * which prints the value as a short label in a grey chosen for contrast. Both string helpers parse
 * the colour text themselves, so they depend on the exact "#…" and "rgba(…)" spellings.
 */
import { StyleSheet, Text, View } from "react-native";
import { getFrameColors } from "@/components/common/design/examples/frame/parts";
import { Typo } from "@/components/common/design/Typo";
import { type ColorToken, themedColors } from "@/components/common/design/tokens/colors";
import { MONOSPACE } from "@/components/common/design/tokens/typography";
import { getLuminance } from "@/components/common/design/utils/colors";

/**
 * Alpha is required here, so "rgba(1, 2, 3)" doesn't match and is passed to getLuminance as it
 * stands.
 */
const SWATCH_INK_RGBA = /rgba\((\d+),\s*(\d+),\s*(\d+),\s*([\d.]+)\)/;

/**
 * The padding keeps two digits per channel: 5 gives "05", and without it the joined six digits
 * would shift.
 */
const swatchInkToHex = (channel: string) => Number(channel).toString(16).padStart(2, "0");

/** The grey that can be read on a colour; through a translucent one the page shows. */
export function getSwatchInk(color: string, isDark: boolean): string {
  // No match leaves an empty `red` and an alpha of 1, so a hex colour is judged by its own
  // luminance and the page term drops to zero.
  const [, red = "", green = "", blue = "", alpha = "1"] = SWATCH_INK_RGBA.exec(color) ?? [];
  // `red` is a string, so a channel of "0" is still truthy and black takes the parsed branch.
  const own = getLuminance(red ? swatchInkToHex(red) + swatchInkToHex(green) + swatchInkToHex(blue) : color);
  const page = isDark ? 0 : 255;
  // Blends the colour with the page by alpha on a 0 to 255 scale. Black at 0.05 on a light page
  // gives 0 × 0.05 + 255 × 0.95 = 242.25, above 128, so the dark ink; white at 0.1 on a dark page
  // gives 25.5, so the light ink.
  return own * Number(alpha) + page * (1 - Number(alpha)) > 128 ? "#404040" : "#E5E5E5";
}

/**
 * Alpha is optional here; when it is left out the label reads 100%.
 */
const HEX_LABEL_RGBA = /rgba\((\d+),\s*(\d+),\s*(\d+)(?:,\s*([\d.]+))?\)/;

/**
 * Upper case matters beyond looks, because the result is compared with "FFFFFF" below.
 */
const hexLabelToHex = (channel: string) => Number(channel).toString(16).padStart(2, "0").toUpperCase();

/** "#fafafa" becomes FAFAFA, "rgba(0, 0, 0, 0.05)" becomes 000 5%. */
export function getHexLabel(value: string): string {
  if (value.startsWith("#")) return value.slice(1).toUpperCase();
  const [, red = "", green = "", blue = "", alpha = "1"] = HEX_LABEL_RGBA.exec(value) ?? [];
  // Names such as "transparent" have no channels to convert and are shown unchanged.
  if (!red) return value;
  const channels = [red, green, blue];
  const full = channels.map(hexLabelToHex).join("");
  // Only pure white and pure black are shortened; "rgba(231, 46, 0, 0.4)" keeps all six digits and
  // reads E72E00 40%.
  const colour = full === "FFFFFF" ? "FFF" : full === "000000" ? "000" : full;
  // Corrects floating-point errors such as 0.135 × 100.
  return `${colour} ${Math.round(Number((Number(alpha) * 100).toFixed(6)))}%`;
}

/**
 * Undefined stands for no chosen theme, in which case a card shows the light and dark values
 * together.
 */
export type Mode = "light" | "dark" | undefined;

const GREY = "#808080";
/**
 * Shared by the single swatch and the two halves, so a stacked pair has the same outer corners as
 * a single one.
 */
const RADIUS = 10;

const styles = StyleSheet.create({
  scale: { width: 54, alignItems: "center", gap: 2 },
  square: { width: 36, height: 36, borderRadius: 6 },
  card: { width: 154, gap: 6 },
  label: {
    alignSelf: "flex-start",
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 4,
  },
  single: { height: 72, borderRadius: RADIUS, justifyContent: "flex-end", padding: 8 },
  half: { height: 44, padding: 8 },
  top: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  bottom: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS, justifyContent: "flex-end" },
  border: { borderWidth: 1, borderColor: "#E5E5E5" },
  hex: { fontFamily: MONOSPACE, fontSize: 11 },
});

/** Light and translucent colours need a border on the page. */
const needsBorder = (color: string) =>
  ["#FFFFFF", "#FFF", "#FAFAFA"].includes(color) || color.includes("rgba");

/**
 * The border test is an exact match on upper-case hex, so the spelling of `value` decides whether
 * a near-white square gets an outline.
 */
export const ScaleSwatch = ({ value, label }: { value: string; label: string }) => (
  <View style={styles.scale}>
    <View
      style={[
        styles.square,
        { backgroundColor: value },
        ["#FFFFFF", "#FAFAFA"].includes(value) && styles.border,
      ]}
    />
    <Typo size="2xs" weight="medium" style={{ color: GREY }}>
      {label}
    </Typo>
    <Typo size="2xs" style={{ color: GREY }}>
      {value}
    </Typo>
  </View>
);

function TokenLabel({ label, isDark }: { label: string; isDark: boolean }) {
  const { code, subTitle } = getFrameColors(isDark);
  return (
    <View style={[styles.label, { backgroundColor: code.background, borderColor: code.border }]}>
      <Typo size="2xs" weight="medium" style={{ color: subTitle }}>
        {label}
      </Typo>
    </View>
  );
}

/**
 * Without `position` the swatch is one 72-high block; with it, a 44-high half rounded only on its
 * outer side. `isDark` affects just the ink, through the page behind a translucent colour.
 */
type SwatchProps = { color: string; isDark?: boolean; position?: "top" | "bottom" };

const Swatch = ({ color, isDark = false, position }: SwatchProps) => (
  <View
    style={[
      position ? [styles.half, styles[position]] : styles.single,
      { backgroundColor: color },
      needsBorder(color) && styles.border,
    ]}
  >
    <Text style={[styles.hex, { color: getSwatchInk(color, isDark) }]}>{getHexLabel(color)}</Text>
  </View>
);

/** Shows both themes' colours without a `mode`. */
export const TokenCard = ({ name, mode }: { name: ColorToken; mode: Mode }) => (
  <View style={styles.card}>
    <TokenLabel label={name} isDark={mode === "dark"} />
    {mode ? (
      <Swatch color={themedColors[mode][name]} isDark={mode === "dark"} />
    ) : (
      <View>
        <Swatch color={themedColors.light[name]} position="top" />
        <Swatch color={themedColors.dark[name]} position="bottom" />
      </View>
    )}
  </View>
);
