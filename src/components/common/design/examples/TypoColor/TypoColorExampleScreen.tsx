/*
 * Renders one card per text colour token, with the token's name, a sample in that colour and the
 * prop that produces it. The screen keeps its own light or dark mode, which picks the page colours
 * from LOOKS and is passed to the samples as isDark. An optional button flips the mode, and both
 * sets of colours then change in the same render.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import {
  type ExampleScreenProps,
  ThemeToggleButton,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";

/**
 * The token is used three times: as the React key, as `fontColor`, and in the printed note, where
 * "brand" becomes `fontColor="brand"`. A repeated token would clash as a key.
 */
const SAMPLES: { token: ColorToken; label: string; text: string }[] = [
  { token: "primaryForeground", label: "Primary Foreground", text: "기본 배경 위 텍스트" },
  { token: "mutedForeground", label: "Muted Foreground", text: "비활성/보조 텍스트" },
  { token: "brand", label: "Brand", text: "브랜드 강조 텍스트" },
  { token: "destructive", label: "Destructive", text: "에러/경고 텍스트" },
];

/**
 * Keyed by the mode's own values, so `LOOKS[mode]` needs no fallback. These colours are for the
 * frame; the samples take theirs from tokens.
 */
const LOOKS = {
  light: {
    page: "#FFFFFF",
    title: "#171717",
    card: { backgroundColor: "#F5F5F5", borderColor: "#E5E5E5" },
    label: "#A3A3A3",
    note: "#D4D4D4",
  },
  dark: {
    page: "#0A0A0A",
    title: "#FAFAFA",
    card: { backgroundColor: "#171717", borderColor: "#404040" },
    label: "#737373",
    note: "#525252",
  },
};

const styles = StyleSheet.create({
  full: { flex: 1 },
  content: { padding: 20, paddingBottom: 40, gap: 24 },
  toggle: { alignSelf: "flex-start" },
  card: { gap: 8, padding: 16, borderRadius: 12, borderWidth: 1 },
});

/**
 * Without props it opens light and has no toggle.
 */
export function TypoColorExampleScreen({ theme = "light", showThemeToggle = false }: ExampleScreenProps) {
  // The prop just seeds the state. React ignores it after the first render, so later changes of
  // mode come from the toggle.
  const [mode, setMode] = useState(theme);
  const isDark = mode === "dark";
  const look = LOOKS[mode];
  return (
    <ScrollView style={[styles.full, { backgroundColor: look.page }]} contentContainerStyle={styles.content}>
      {showThemeToggle && (
        <View style={styles.toggle}>
          <ThemeToggleButton currentTheme={mode} onToggle={() => setMode(isDark ? "light" : "dark")} />
        </View>
      )}
      <Typo role="heading" size="lg" weight="bold" style={{ color: look.title }}>
        Typo Color Examples
      </Typo>
      {SAMPLES.map(({ token, label, text }) => (
        <View key={token} style={[styles.card, look.card]}>
          <Typo size="2xs" weight="medium" style={{ color: look.label }}>
            {label}
          </Typo>
          <Typo size="base" weight="medium" fontColor={token} isDark={isDark}>
            {text}
          </Typo>
          <Typo size="2xs" style={{ color: look.note }}>
            {`fontColor="${token}"`}
          </Typo>
        </View>
      ))}
    </ScrollView>
  );
}
