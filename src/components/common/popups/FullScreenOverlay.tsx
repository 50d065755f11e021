import { Pressable } from "react-native";
import Animated from "react-native-reanimated";
import { layout } from "@/components/common/layouts/layout";
import { usePopupContext } from "./core/ExternalPopupContext";
import { type FadeOptions, useFadeAnimationStyle } from "./core/useFadeAnimationStyle";

type Props = FadeOptions & { overlayColor?: string; hideOnPressOverlay?: boolean; onPress?: () => void };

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
    <Animated.View style={[layout.absoluteFill, { backgroundColor: overlayColor }, style]}>
      {press && (
        <Pressable accessible={false} aria-hidden tabIndex={-1} style={layout.absoluteFill} onPress={press} />
      )}
    </Animated.View>
  );
}
