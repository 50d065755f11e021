/*
 * Wraps example content in a screen that owns its light or dark mode, and supplies the scrolling
 * page such content can be laid out in. The mode lives in `ExampleScreen`, goes down as `isDark`,
 * and comes back up when the toggle calls `onToggleTheme`. Content that spreads its props into
 * `ExampleScroll` or `ExampleList` gets the background and the toggle row from them. The catalogue
 * settings and a ref helper for swapping a shared host stand apart from that flow.
 */
import { type ComponentType, Fragment, type ReactNode, type RefObject, useState } from "react";
import { Pressable, ScrollView, StyleSheet, useColorScheme, View } from "react-native";
import type { Meta } from "@/components/common/catalogue/records";
import { Typo } from "@/components/common/design/Typo";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import { Divider, getFrameColors, SectionTitle } from "./parts";

export type ExampleContentProps = { isDark: boolean; showThemeToggle: boolean; onToggleTheme: () => void };

export type ExampleScreenProps = { theme?: "light" | "dark"; showThemeToggle?: boolean };

type Options = {
  /** Default of `showThemeToggle`. */
  showsToggle?: boolean;
};

/**
 * Call this at module level: each call returns a new component type, so calling it during a render
 * would remount the screen and lose its mode. An explicit `showThemeToggle` beats `showsToggle`,
 * which counts only when the prop is undefined.
 */
export const createExampleScreen = (
  Content: ComponentType<ExampleContentProps>,
  { showsToggle = true }: Options = {},
) =>
  function ExampleScreen({ theme, showThemeToggle = showsToggle }: ExampleScreenProps) {
    const scheme = useColorScheme();
    // The starting value counts on the first render only, so a later change of `theme` or of the
    // system scheme leaves the mode alone. Without `theme`, a scheme other than "dark", null
    // included, starts in light.
    const [mode, setMode] = useState<"light" | "dark">(theme ?? (scheme === "dark" ? "dark" : "light"));
    return (
      <ThemeProvider defaultMode={mode}>
        <Content
          isDark={mode === "dark"}
          showThemeToggle={showThemeToggle}
          onToggleTheme={() => setMode(mode === "light" ? "dark" : "light")}
        />
      </ThemeProvider>
    );
  };

type ToggleLook = "outlined" | "filled";

type ThemeToggleButtonProps = { currentTheme: "light" | "dark"; onToggle: () => void; look?: ToggleLook };

const themeToggleButtonStyles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 8,
    borderWidth: 1,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  filled: { borderWidth: 0, paddingHorizontal: 12, paddingVertical: 8 },
  largeDot: { width: 12, height: 12, borderRadius: 6, borderWidth: 0 },
});

/** Shows the current theme's name. */
export function ThemeToggleButton({ currentTheme, onToggle, look = "outlined" }: ThemeToggleButtonProps) {
  const isDark = currentTheme === "dark";
  const { toggle, dot } = getFrameColors(isDark);
  // Filled styles follow the base and palette styles so that they win: the border drops from 1 to
  // 0, and the dot takes the text colour instead of its own.
  const isFilled = look === "filled";
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onToggle}
      style={({ pressed }) => [
        themeToggleButtonStyles.button,
        { backgroundColor: toggle.background, borderColor: toggle.border, opacity: pressed ? 0.7 : 1 },
        isFilled && themeToggleButtonStyles.filled,
      ]}
    >
      <View
        style={[
          themeToggleButtonStyles.dot,
          dot,
          isFilled && [themeToggleButtonStyles.largeDot, { backgroundColor: toggle.text }],
        ]}
      />
      <Typo
        size="sm"
        weight="medium"
        leading="none"
        style={[{ color: toggle.text }, isFilled && { fontSize: 13 }]}
      >
        {isDark ? "Dark Mode" : "Light Mode"}
      </Typo>
    </Pressable>
  );
}

const exampleScrollStyles = StyleSheet.create({
  full: { flex: 1 },
  content: { padding: 20, paddingBottom: 100 },
  toggle: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 12, marginBottom: 24 },
  atStart: { justifyContent: "flex-start", marginBottom: 16 },
});

type ExampleScrollProps = ExampleContentProps & {
  /**
   * Left undefined, it falls through to the button's own default, "outlined". "filled" also moves
   * the row from the centre to the start.
   */
  toggleLook?: ToggleLook;
  /** Rendered beside the theme button. */
  toggleNote?: ReactNode;
  children: ReactNode;
};

export function ExampleScroll({
  isDark,
  showThemeToggle,
  onToggleTheme,
  toggleLook,
  toggleNote,
  children,
}: ExampleScrollProps) {
  // With `handled`, a tap that a child responds to reaches it while the keyboard is open, instead
  // of being spent on closing the keyboard.
  return (
    <ScrollView
      style={[exampleScrollStyles.full, { backgroundColor: getFrameColors(isDark).background }]}
      contentContainerStyle={exampleScrollStyles.content}
      keyboardShouldPersistTaps="handled"
    >
      {showThemeToggle && (
        <View style={[exampleScrollStyles.toggle, toggleLook === "filled" && exampleScrollStyles.atStart]}>
          <ThemeToggleButton
            currentTheme={isDark ? "dark" : "light"}
            onToggle={onToggleTheme}
            look={toggleLook}
          />
          {toggleNote}
        </View>
      )}
      {children}
    </ScrollView>
  );
}

type ExampleListProps = ExampleContentProps & {
  title: string;
  /**
   * These are components, not elements, because the list passes `isDark` to each one itself. Three
   * examples get two dividers, as the first has none above it. The position serves as the key, so
   * keep the order fixed while the page is shown.
   */
  examples: ComponentType<{ isDark: boolean }>[];
};

/** A page of examples that have their own headings and code. */
export const ExampleList = ({ title, examples, ...page }: ExampleListProps) => (
  <ExampleScroll {...page}>
    <SectionTitle title={title} isDark={page.isDark} />
    {examples.map((Example, index) => (
      <Fragment key={index}>
        {index > 0 && <Divider isDark={page.isDark} />}
        <Example isDark={page.isDark} />
      </Fragment>
    ))}
  </ExampleScroll>
);

/**
 * `satisfies` checks the shape yet keeps the literal types. `title` is left out of the check
 * because this shared part has none.
 */
export const exampleMeta = {
  parameters: { layout: "fullscreen" },
  argTypes: {
    showThemeToggle: { control: { type: "boolean" }, description: "테마 토글 버튼 표시 여부" },
    theme: { control: { type: "radio" }, options: ["light", "dark"], description: "테마 모드 선택" },
  },
} satisfies Omit<Meta<(props: ExampleScreenProps) => null>, "title">;

/** A ref for a second host, which restores the app's own host after unmount. */
export function shareHost<Host>(shared: RefObject<Host | null>) {
  // React runs the returned cleanup on unmount instead of calling the ref with null. With host A
  // in place, mounting B stores A as `former` and shares B; unmounting B puts A back.
  return (host: Host | null) => {
    const former = shared.current;
    shared.current = host;
    return () => {
      // The comparison protects a newer host: if C has taken the place since, removing B must not
      // overwrite it.
      if (shared.current === host) shared.current = former;
    };
  };
}
