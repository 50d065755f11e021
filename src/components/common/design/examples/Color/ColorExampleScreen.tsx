/*
 * Shows the raw colour scales and then the semantic tokens, group by group. One value, mode,
 * steers the screen: "light" or "dark" shows that theme, and undefined means comparing both. It is
 * worked out from the theme prop and the user's choice, then passed to each TokenCard and used for
 * the legend, the note by the toggle and the frame colours.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ExampleScroll } from "@/components/common/design/examples/frame/createExampleScreen";
import { Divider, getFrameColors, SectionTitle } from "@/components/common/design/examples/frame/parts";
import { Typo } from "@/components/common/design/Typo";
import { ColorPalette, type ColorToken } from "@/components/common/design/tokens/colors";
import { type Mode, ScaleSwatch, TokenCard } from "./swatches";

/**
 * Keys are the group headings, and the order here is the order on screen. The ColorToken type
 * makes a misspelt token fail to compile. A token may appear once per group, since its name is the
 * React key.
 */
const TOKEN_GROUPS: Record<string, ColorToken[]> = {
  "Core UI": [
    "primary",
    "primaryForeground",
    "secondary",
    "secondaryForeground",
    "accent",
    "accentForeground",
    "background",
    "foreground",
    "card",
    "cardForeground",
    "popover",
    "popoverForeground",
  ],
  "Muted & Destructive": [
    "muted",
    "mutedForeground",
    "destructive",
    "destructiveForeground",
    "border",
    "input",
    "ring",
    "opacity90",
    "opacity80",
    "opacity50",
    "opacity30",
  ],
  "Brand & Status": [
    "brand",
    "brandForeground",
    "brandStroke",
    "dimmed80",
    "dimmed50",
    "yellow",
    "yellowForeground",
    "yellowStroke",
    "green",
    "greenForeground",
    "mint",
    "mintForeground",
    "blue",
    "blueForeground",
    "violet",
    "violetForeground",
  ],
  Utility: [
    "whiteAllMode",
    "blackAllMode",
    "destructiveFocus",
    "hover",
    "focus",
    "lineGray1",
    "lineGray2",
    "lineGray3",
    "lineGray4",
    "lineGray5",
    "bgInput80",
    "bgInput50",
    "bgInput30",
  ],
};

/**
 * Each scale is an object from step to colour value; the step labels the swatch.
 */
const SCALES = { Red: ColorPalette.red, Gray: ColorPalette.gray };

/**
 * lightDot only overrides dot and adds a border, which keeps a white dot visible on a pale
 * background.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 12, marginTop: 12, marginBottom: 24 },
  legend: { flexDirection: "row", alignItems: "center", gap: 16, marginBottom: 20 },
  entry: { flexDirection: "row", alignItems: "center", gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: "#0A0A0A" },
  lightDot: { backgroundColor: "#FFFFFF", borderWidth: 1, borderColor: "#D4D4D4" },
});

/**
 * For "Dark" the second style is false, which React Native ignores, leaving the plain dark dot.
 * The dot colours are fixed and do not follow the mode.
 */
const Legend = () => (
  <View style={styles.legend}>
    {["Light", "Dark"].map((name) => (
      <View key={name} style={styles.entry}>
        <View style={[styles.dot, name === "Light" && styles.lightDot]} />
        <Typo size="xs" fontColor="mutedForeground">
          {name}
        </Typo>
      </View>
    ))}
  </View>
);

type Props = { theme?: "light" | "dark"; showThemeToggle?: boolean };

/** Without a theme the tokens show both their colours. */
export function ColorExampleScreen({ theme, showThemeToggle = false }: Props) {
  // The theme prop is only the initial value; later renders do not reset the choice.
  const [chosen, setChosen] = useState<Mode>(theme);
  // An explicit choice wins over the prop. Mode is undefined only when both are missing.
  const mode = chosen ?? theme;
  // Comparison mode counts as not dark, so the frame then uses its light colours.
  const isDark = mode === "dark";
  // With no theme prop, presses go from comparison to light, then dark, then back to comparison.
  // The first step comes from the "light" fallback in onToggleTheme, because undefined cannot be
  // looked up here.
  const next: Record<string, Mode> = { light: "dark", dark: undefined };
  const ink = { color: getFrameColors(isDark).title };
  // Kept as an array because the loop needs its length: dividers follow groups 0, 1 and 2, and the
  // last of the four has none.
  const groups = Object.entries(TOKEN_GROUPS);
  return (
    <ExampleScroll
      isDark={isDark}
      showThemeToggle={showThemeToggle}
      onToggleTheme={() => setChosen(chosen ? next[chosen] : "light")}
      toggleNote={
        mode ? undefined : (
          <Typo size="xs" fontColor="mutedForeground">
            Light/Dark 비교 모드
          </Typo>
        )
      }
    >
      <SectionTitle title="Color Palette" isDark={isDark} />
      {Object.entries(SCALES).map(([name, scale]) => (
        <View key={name}>
          <Typo size="sm" weight="semibold" style={ink}>
            {name}
          </Typo>
          <View style={styles.row}>
            {Object.entries(scale).map(([step, value]) => (
              <ScaleSwatch key={step} label={step} value={value} />
            ))}
          </View>
        </View>
      ))}
      <Divider isDark={isDark} />
      <SectionTitle title="Semantic Color Tokens" isDark={isDark} />
      {!mode && <Legend />}
      {groups.map(([name, tokens], index) => (
        <View key={name}>
          <Typo size="sm" weight="semibold" style={{ color: getFrameColors(isDark).subTitle }}>
            {name}
          </Typo>
          <View style={styles.row}>
            {tokens.map((token) => (
              <TokenCard key={token} name={token} mode={mode} />
            ))}
          </View>
          {index < groups.length - 1 && <Divider isDark={isDark} />}
        </View>
      ))}
    </ExampleScroll>
  );
}
