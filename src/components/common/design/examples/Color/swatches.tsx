import { StyleSheet, Text, View } from "react-native";
import { getFrameColors } from "@/components/common/design/examples/frame/getFrameColors";
import { Typo } from "@/components/common/design/Typo";
import { type ColorToken, themedColors } from "@/components/common/design/tokens/colors";
import { MONOSPACE } from "@/components/common/design/tokens/typography";
import { getHexLabel } from "./getHexLabel";
import { getSwatchInk } from "./getSwatchInk";

export type Mode = "light" | "dark" | undefined;

const GREY = "#808080";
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

/** Very light and translucent colours would be lost on the page. */
const needsBorder = (color: string) =>
  ["#FFFFFF", "#FFF", "#FAFAFA"].includes(color) || color.includes("rgba");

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

/** A token's colour in one theme, or in both, the light above the dark. */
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
