import { createContext, useContext } from "react";
import { createContextHook } from "@/lib/createContextHook";
import type { Theme } from "./themes";

export type ThemeMode = "light" | "dark" | "system";

export type ThemeContextValue = {
  isDark: boolean;
  theme: Theme;
  setTheme: (mode: ThemeMode) => void;
  toggleTheme: () => void;
};

/** A surface drawn outside the provider's tree reads the value where it is opened and provides it again. */
export const ThemeContext = createContext<ThemeContextValue | null>(null);

export const useTheme = createContextHook(ThemeContext, "useTheme must be used within a ThemeProvider");

/** Gives nothing outside a provider, so that components work without one. */
export const useThemeSafe = () => useContext(ThemeContext);
