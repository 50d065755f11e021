import { Appearance } from "react-native";

/** The theme of what the system draws for the app: its keyboard, alerts and sheets, and the bars around it. */
export const setSystemTheme = (theme: "system" | "light" | "dark") =>
  Appearance.setColorScheme(theme === "system" ? "unspecified" : theme);
