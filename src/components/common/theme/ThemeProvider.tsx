import { createContext, type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { AppState, useColorScheme } from "react-native";
import { createContextHook } from "@/lib/createContextHook";
import { type ThemePreference, useThemeStore } from "./useThemeStore";

export type AppTheme = "light" | "dark";

type AppThemeContext = {
  /** What the system's colour scheme gives. */
  defaultTheme: AppTheme;
  theme: AppTheme;
  themePreference: ThemePreference;
  onPressUpdateTheme: (preference: ThemePreference) => void;
};

const Context = createContext<AppThemeContext | null>(null);

export const useThemeContext = createContextHook(
  Context,
  "useThemeContext must be used within the app's ThemeProvider",
);

type Props = { children?: ReactNode; forceTheme?: AppTheme };

/** The app's theme: the person's choice, else the system's scheme. */
export function ThemeProvider({ children, forceTheme }: Props) {
  const defaultTheme: AppTheme = useColorScheme() === "light" ? "light" : "dark";
  const { themePreference, setThemePreference } = useThemeStore();
  const applied = useRef(themePreference);
  const resolve = (preference: ThemePreference) => (preference === "system" ? defaultTheme : preference);
  const [theme, setTheme] = useState<AppTheme>(() => forceTheme ?? resolve(themePreference));

  const applyPreference = useEffectEvent(() => setTheme(resolve(applied.current)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the system's theme applies the preference again
  useEffect(() => {
    if (forceTheme) return;
    applyPreference();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") applyPreference();
    });
    return () => subscription.remove();
  }, [forceTheme, defaultTheme]);

  const onPressUpdateTheme = (preference: ThemePreference) => {
    if (forceTheme) return;
    setThemePreference(preference);
    applied.current = preference;
    setTheme(resolve(preference));
  };

  return (
    <Context value={{ defaultTheme, theme: forceTheme ?? theme, themePreference, onPressUpdateTheme }}>
      {children}
    </Context>
  );
}
