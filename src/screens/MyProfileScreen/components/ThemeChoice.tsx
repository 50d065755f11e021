/*
 * Offers the theme preferences as a row of buttons. The theme context holds the choice, so a press
 * goes there and the highlight follows from the value that comes back.
 */
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemeName } from "@/components/common/theme/ThemeName";
import { useThemeContext } from "@/components/common/theme/ThemeProvider";

/**
 * The order here is the order on screen. `as const` keeps the literal types, with which each entry
 * can index ThemeName.
 */
const PREFERENCES = ["system", "light", "dark"] as const;

export function ThemeChoice() {
  const { themePreference, onPressUpdateTheme } = useThemeContext();
  return (
    <HStack ph={20} pv={12} gap={8} justifyContent="center">
      {PREFERENCES.map((preference) => (
        <Button
          size="default"
          key={preference}
          label={ThemeName[preference]}
          variant={preference === themePreference ? "primary" : "secondary"}
          aria-selected={preference === themePreference}
          onPress={() => onPressUpdateTheme(preference)}
        />
      ))}
    </HStack>
  );
}
