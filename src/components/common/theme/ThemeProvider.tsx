import { createContext, type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { AppState, useColorScheme } from "react-native";
import { create } from "zustand";
import { createContextHook } from "@/lib/createContextHook";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type ThemePreference = "system" | "light" | "dark";

type ThemeState = {
  themePreference: ThemePreference;
  setThemePreference: (preference: ThemePreference) => void;
};

export const initialState = { themePreference: "system" as ThemePreference };

/** `onPressUpdateTheme` also applies the preference. */
const useThemeStore = create<ThemeState>()(
  typedPersist(
    (set) => ({
      ...initialState,
      setThemePreference: (themePreference) => set({ themePreference }),
    }),
    { name: STORAGE_KEY.THEME },
  ),
);

export type AppTheme = "light" | "dark";

type AppThemeContext = {
  /** The system's colour scheme. */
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

/** The user's preference, or the system's colour scheme. */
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

export const ThemeName = { dark: "다크 모드", light: "라이트 모드", system: "시스템 설정" } as const;
