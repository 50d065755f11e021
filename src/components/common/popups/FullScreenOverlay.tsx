/*
 * Supplies the dimming backdrop and the centring box that a popup is built from. The backdrop
 * takes its opacity from the fade hook, which plays on mount and registers the reverse for
 * closing, so it has to be rendered inside a popup's context.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { layout } from "@/components/common/layouts/layout";
import { type FadeOptions, useFadeAnimationStyle } from "./core/animations";
import { usePopupContext } from "./core/ExternalPopupContext";

type Props = FadeOptions & { overlayColor?: string; hideOnPressOverlay?: boolean; onPress?: () => void };

/** Dims the app behind a popup and blocks touches. */
export function FullScreenOverlay({
  overlayColor = "#000000",
  maxOpacity = 0.5,
  hideOnPressOverlay = false,
  onPress,
  ...fade
}: Props) {
  const { hide } = usePopupContext();
  // The 0.5 default is handed on here, as the hook's own default would be a fully opaque 1.
  const { style } = useFadeAnimationStyle({ maxOpacity, ...fade });
  // A given onPress wins over hideOnPressOverlay, so the popup then hides only if that handler
  // does it. With neither, no Pressable is rendered.
  const press = onPress ?? (hideOnPressOverlay ? () => void hide() : undefined);
  return (
    <Animated.View style={[layout.absoluteFill, { backgroundColor: overlayColor }, style]}>
      {press && (
        <Pressable accessible={false} aria-hidden tabIndex={-1} style={layout.absoluteFill} onPress={press} />
      )}
    </Animated.View>
  );
}

type FullScreenLayoutProps = { children?: ReactNode; topInset?: number; bottomInset?: number };

const styles = StyleSheet.create({ box: { alignItems: "center", justifyContent: "center" } });

export function FullScreenLayout({ children, topInset = 0, bottomInset = 0 }: FullScreenLayoutProps) {
  return (
    <View style={[layout.absoluteFill, styles.box, { paddingTop: topInset, paddingBottom: bottomInset }]}>
      {children}
    </View>
  );
}
