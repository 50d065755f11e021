/*
 * Provides the frame of the logger panels and the parts their screens share. LoggerPanel sets
 * size, position and theme and wraps its children in a navigation container separate from the
 * app's. The children are expected to be a navigator, which takes stackOptions to hide the native
 * header. Its screens then draw their own headers with LoggerAction and LoggerDetailHeader and
 * their list entries with LoggerRow. Navigation calls made inside therefore move the panel's
 * screens and leave the app's route alone.
 */
import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  NavigationIndependentTree,
  useNavigation,
} from "@react-navigation/native";
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { ErrorBoundary } from "@/components/common/errors/ErrorBoundary";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";

/**
 * Holds the fixed part of the style; height, margins and colours depend on hooks and are added at
 * render.
 */
const styles = StyleSheet.create({ panel: { width: "100%", borderTopWidth: 5 } });

// Keep the app's document title.
const documentTitle = { enabled: false };

/** Panel below the app with its own navigator. Moves above the keyboard. */
export function LoggerPanel({ children }: { children: ReactNode }) {
  const { colors, isDark } = useColors();
  const { height } = useWindowFrame();
  const { bottom } = useSafeAreaInsets();
  const { keyboardHeight, keyboardVisible } = useKeyboardStore();
  // Supplies the fonts and remaining colours of the navigation theme. Only the background is
  // replaced below, so that the screens have the same card colour as the panel around them.
  const base = isDark ? DarkTheme : DefaultTheme;
  // The panel takes a quarter of the window frame, so a height of 800 gives 200. The error
  // boundary sits outside the navigation container, so a render error in a logger screen shows its
  // message here and does not take down the app. NavigationIndependentTree is required because
  // React Navigation rejects a container nested in another one.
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

type Props = { label: string; color?: ColorToken; onPress: () => void };

/**
 * The label is the whole visible button, so hitSlop adds 8 of touch area around it. Without a
 * color it uses the brand colour.
 */
export const LoggerAction = ({ label, color = "brand", onPress }: Props) => (
  <Pressable accessibilityRole="button" hitSlop={8} onPress={onPress}>
    <Typo size="xs" weight="medium" fontColor={color}>
      {label}
    </Typo>
  </Pressable>
);

/**
 * Replaces the native header that stackOptions hides, so this chevron is the visible way back to
 * the list. goBack acts on the nearest navigator, which inside LoggerPanel is the panel's own.
 */
export function LoggerDetailHeader({ title }: { title: string }) {
  const { goBack } = useNavigation();
  return (
    <HStack ph={20} pv={8} gap={8} alignItems="center">
      <ThemedIcon.Pressable
        accessibilityRole="button"
        accessibilityLabel="뒤로 가기"
        hitSlop={8}
        width={16}
        onPress={goBack}
      >
        <ChevronLeft />
      </ThemedIcon.Pressable>
      <Typo size="sm" weight="semibold" numberOfLines={1} flex={1}>
        {title}
      </Typo>
    </HStack>
  );
}

/**
 * minHeight keeps short rows easy to press while still letting taller content grow.
 */
const loggerRowStyles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
  },
});

/**
 * The chevron always follows the children. A caller that wants content at the right edge puts a
 * View with flex 1 between its children, which takes up the free width.
 */
export function LoggerRow({ children, onPress }: { children: ReactNode; onPress: () => void }) {
  const { colors } = useColors();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[loggerRowStyles.row, { borderBottomColor: colors.border }]}
    >
      {children}
      <ThemedIcon width={10} color="lineGray2">
        <ChevronRight />
      </ThemedIcon>
    </Pressable>
  );
}

/**
 * Shared by the logger navigators, whose screens bring their own compact headers; a native header
 * would take up much of the low panel.
 */
export const stackOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: "slide_from_right",
};
