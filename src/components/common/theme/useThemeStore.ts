import { create } from "zustand";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

export type ThemePreference = "system" | "light" | "dark";

type ThemeState = {
  themePreference: ThemePreference;
  setThemePreference: (preference: ThemePreference) => void;
};

export const initialState = { themePreference: "system" as ThemePreference };

/** Change the preference through `onPressUpdateTheme`, which also puts it in force. */
export const useThemeStore = create<ThemeState>()(
  typedPersist(
    (set) => ({
      ...initialState,
      setThemePreference: (themePreference) => set({ themePreference }),
    }),
    { name: STORAGE_KEY.THEME },
  ),
);
