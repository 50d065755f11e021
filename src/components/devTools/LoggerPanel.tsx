import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  NavigationIndependentTree,
} from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { ErrorBoundary } from "@/components/common/errors/ErrorBoundary";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";

const styles = StyleSheet.create({ panel: { width: "100%", borderTopWidth: 5 } });

// Keep the app's document title.
const documentTitle = { enabled: false };

/** Panel below the app with its own navigator. Moves above the keyboard. */
export function LoggerPanel({ children }: { children: ReactNode }) {
  const { colors, isDark } = useColors();
  const { height } = useWindowFrame();
  const { bottom } = useSafeAreaInsets();
  const { keyboardHeight, keyboardVisible } = useKeyboardStore();
  const base = isDark ? DarkTheme : DefaultTheme;
  return (
    <View
      style={[
        styles.panel,
        {
          height: height / 4,
          marginBottom: keyboardVisible ? keyboardHeight : bottom,
          paddingBottom: bottom,
          backgroundColor: colors.card,
          borderTopColor: colors.border,
        },
      ]}
    >
      <ErrorBoundary fallback={({ error }) => <Typo role="alert">{error.message}</Typo>}>
        <NavigationIndependentTree>
          <NavigationContainer
            documentTitle={documentTitle}
            theme={{ ...base, colors: { ...base.colors, background: colors.card } }}
          >
            {children}
          </NavigationContainer>
        </NavigationIndependentTree>
      </ErrorBoundary>
    </View>
  );
}
