import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemeName } from "@/components/common/theme/ThemeName";
import { useThemeContext } from "@/components/common/theme/ThemeProvider";
import { TextButton } from "./TextButton";

const PREFERENCES = ["system", "light", "dark"] as const;

export function ThemeChoice() {
  const { themePreference, onPressUpdateTheme } = useThemeContext();
  return (
    <HStack ph={20} pv={12} gap={8} justifyContent="center">
      {PREFERENCES.map((preference) => (
        <TextButton
          key={preference}
          label={ThemeName[preference]}
          selected={preference === themePreference}
          onPress={() => onPressUpdateTheme(preference)}
        />
      ))}
    </HStack>
  );
}
