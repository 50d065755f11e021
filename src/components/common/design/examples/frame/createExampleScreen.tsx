import { type ComponentType, useState } from "react";
import { useColorScheme } from "react-native";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";

export type ExampleContentProps = { isDark: boolean; showThemeToggle: boolean; onToggleTheme: () => void };

export type ExampleScreenProps = { theme?: "light" | "dark"; showThemeToggle?: boolean };

type Options = {
  /** Whether the theme's button shows when nobody says so. */
  showsToggle?: boolean;
};

/** The screen of a showcase: it holds the theme, in which the examples are drawn. */
export const createExampleScreen = (
  Content: ComponentType<ExampleContentProps>,
  { showsToggle = true }: Options = {},
) =>
  function ExampleScreen({ theme, showThemeToggle = showsToggle }: ExampleScreenProps) {
    const scheme = useColorScheme();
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
