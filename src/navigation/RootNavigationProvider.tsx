import { DarkTheme, DefaultTheme, NavigationContainer } from "@react-navigation/native";
import { type ReactNode, useMemo } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { navigationRef } from "@/services/navigation/navigationRef";
import { getFirstState } from "./getFirstState";
import { useScreenTiming } from "./useScreenTiming";

type Props = { children: ReactNode; userId: string | null };

/** The one navigation container, for guests and users alike. */
export function RootNavigationProvider({ children }: Props) {
  const { colors, isDark } = useColors();
  const { onReady, onStateChange } = useScreenTiming();
  const theme = useMemo(() => {
    const base = isDark ? DarkTheme : DefaultTheme;
    return { ...base, colors: { ...base.colors, background: colors.background } };
  }, [colors, isDark]);

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      initialState={getFirstState()}
      onReady={onReady}
      onStateChange={onStateChange}
    >
      {children}
    </NavigationContainer>
  );
}
