/*
 * Provides two scrolling surfaces for floating menus, and the settings of the first. `MenuCard` is
 * just the card, to be put into a panel by its user, whereas `MenuPanel` brings its own
 * `FloatingPanel` and hands it `place` for the position.
 */
import type { ReactNode } from "react";
import { View as PlatformView, ScrollView, StyleSheet, type ViewStyle } from "react-native";
import { FloatingPanel } from "@/components/common/layers/anchor/FloatingPanel";
import type { Size, Viewport } from "@/components/common/layers/anchor/placement";
import { useColors } from "./hooks/useColors";
import { SELECT_ANIMATION_CONFIG, SELECT_MENU_CONFIG } from "./select/constants";
import { View, type ViewProps } from "./View";

/**
 * `maxHeight` and `minWidth` also serve the placement in `ContextMenu`, so the card and the
 * computed position must keep using the same numbers.
 */
export const CONTEXT_MENU_CONTENT_CONFIG = {
  background: "card",
  borderColor: "border",
  maxHeight: 300,
  minWidth: 120,
  padding: "spacing-1",
  rounded: "rounded-s",
  shadow: { boxShadow: "0px 4px 6px rgba(0, 0, 0, 0.15)" },
} as const;

export const CONTEXT_MENU_ROW_CONFIG = {
  background: "card",
  disabledOpacity: 0.5,
  gap: 8,
  hoverBackground: "hover",
  minHeight: 40,
  paddingHorizontal: 12,
  paddingVertical: 8,
} as const;

export const CONTEXT_MENU_ANIMATION_CONFIG = {
  backdropDuration: 100,
  backdropOpacity: 0,
  duration: 150,
} as const;

const {
  background: menuCardBackground,
  borderColor,
  maxHeight,
  rounded,
  shadow: menuCardShadow,
} = CONTEXT_MENU_CONTENT_CONFIG;
/**
 * Room kept for the card around the rows: the rows stop at 300 - 8 = 292, within the 300 that the
 * whole menu may take.
 */
const EDGES = 8;
const menuCardStyles = StyleSheet.create({
  card: { flexShrink: 1 },
  rows: { maxHeight: maxHeight - EDGES },
});

/** Scrolls when the rows don't fit. */
export function MenuCard({ children, style, ...props }: ViewProps) {
  // The default shadow applies only when no `shadow` prop is given. Taps persist, so a row reacts
  // to the first tap while the keyboard is open instead of that tap just closing it.
  return (
    <View
      bg={menuCardBackground}
      border
      borderColor={borderColor}
      rounded={rounded}
      {...props}
      style={[menuCardStyles.card, !props.shadow && menuCardShadow, style]}
    >
      <ScrollView
        style={menuCardStyles.rows}
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="always"
      >
        {children}
      </ScrollView>
    </View>
  );
}

const {
  background: menuPanelBackground,
  border,
  borderRadius,
  borderWidth,
  padding,
  shadow: menuPanelShadow,
} = SELECT_MENU_CONFIG;
/**
 * Shrinking lets the panel get lower than its content, which makes the list scroll; without
 * growth, the list is no taller than a short content.
 */
const menuPanelStyles = StyleSheet.create({
  panel: { flexShrink: 1, borderRadius, borderWidth, ...menuPanelShadow },
  scroll: { flexGrow: 0 },
});

type Props = {
  role: "menu" | "dialog";
  place: (size: Size, viewport: Viewport) => ViewStyle | undefined;
  style?: ViewStyle;
  children: ReactNode;
};

/** The panel of selects and popovers. Scrolls when the content doesn't fit. */
export function MenuPanel({ role, place, style, children }: Props) {
  const { colors } = useColors();
  // Built at render, as the colours depend on the theme. `style` follows it, so a caller's padding
  // wins over this one.
  const look = { backgroundColor: colors[menuPanelBackground], borderColor: colors[border], padding };
  return (
    <FloatingPanel role={role} place={place} duration={SELECT_ANIMATION_CONFIG.duration} hasSpring>
      <PlatformView style={[menuPanelStyles.panel, look, style]}>
        <ScrollView
          style={menuPanelStyles.scroll}
          showsVerticalScrollIndicator={false}
          bounces={false}
          overScrollMode="never"
          keyboardShouldPersistTaps="always"
        >
          {children}
        </ScrollView>
      </PlatformView>
    </FloatingPanel>
  );
}
