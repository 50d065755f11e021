import { Pressable, StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { usePopupContext } from "./core/ExternalPopupContext";
import { type FadeOptions, useFadeAnimationStyle } from "./core/useFadeAnimationStyle";

type Props = FadeOptions & { overlayColor?: string; hideOnPressOverlay?: boolean; onPress?: () => void };

const styles = StyleSheet.create({
  fill: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
});

/** Dims the whole app behind a popup's content, and keeps touches from what lies beneath. */
export function FullScreenOverlay({
  overlayColor = "#000000",
  maxOpacity = 0.5,
  hideOnPressOverlay = false,
  onPress,
  ...fade
}: Props) {
  const { hide } = usePopupContext();
  const { style } = useFadeAnimationStyle({ maxOpacity, ...fade });
  const press = onPress ?? (hideOnPressOverlay ? () => void hide() : undefined);
  return (
    <Animated.View style={[styles.fill, { backgroundColor: overlayColor }, style]}>
      {press && (
        <Pressable accessible={false} aria-hidden tabIndex={-1} style={styles.fill} onPress={press} />
      )}
    </Animated.View>
  );
}
