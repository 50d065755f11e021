/*
 * Shows a web page under a modal header and, if the route asks for it, a round chat button
 * floating over the page. WebviewScreen takes the address and title from the route and the chat
 * state from useChannelTalk. ChannelTalkButton turns that state into a spinner or a logo, and
 * ScalablePressable supplies the press animation.
 */
import type { ReactNode } from "react";
import {
  ActivityIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { LogoIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { CoreWebView } from "@/components/common/webView/CoreWebView";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useChannelTalk } from "./useChannelTalk";

/**
 * Style and children are redefined because Pressable also accepts functions of the press state for
 * them, while here the style goes to the Animated.View.
 */
type ScalablePressableProps = Omit<PressableProps, "style" | "children"> & {
  children?: ReactNode;
  /** Scale while pressed. */
  scaleValue?: number;
  scaleDuration?: number;
  springDamping?: number;
  springStiffness?: number;
  style?: StyleProp<ViewStyle>;
};

// Extends the pressable area to the whole button.
const pressableStyles = StyleSheet.create({
  whole: { flexGrow: 1, alignSelf: "stretch", alignItems: "center", justifyContent: "center" },
});

/**
 * The outer view takes the caller's style and the scaling, so the whole button shrinks, and the
 * Pressable inside fills it. The caller's onPressIn and onPressOut are taken out of the props and
 * called after the animation starts, so neither replaces the other.
 */
function ScalablePressable({
  disabled = false,
  scaleValue = 0.8,
  scaleDuration = 80,
  springDamping = 10,
  springStiffness = 300,
  style,
  onPressIn,
  onPressOut,
  ...props
}: ScalablePressableProps) {
  const scale = useSharedValue(1);
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View style={[style, scaled]}>
      <Pressable
        {...props}
        style={pressableStyles.whole}
        disabled={disabled}
        onPressIn={(event) => {
          scale.set(withTiming(scaleValue, { duration: scaleDuration }));
          onPressIn?.(event);
        }}
        onPressOut={(event) => {
          // Springs back from whatever size was reached, so a quick tap needn't finish shrinking
          // first.
          scale.set(withSpring(1, { damping: springDamping, stiffness: springStiffness }));
          onPressOut?.(event);
        }}
      />
    </Animated.View>
  );
}

/**
 * Half of it is the border radius, 30 of 60, which makes the button a circle.
 */
const BUTTON_SIZE = 60;

const buttonStyles = StyleSheet.create({
  container: { position: "absolute", right: 10, bottom: 10 },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
    boxShadow: "0 4px 16px rgba(0, 0, 0, 0.2)",
  },
});

type ChannelTalkButtonProps = { isLoading: boolean; onPress: () => void };

/**
 * The button is disabled while loading, so that a second press doesn't start another opening.
 */
function ChannelTalkButton({ isLoading, onPress }: ChannelTalkButtonProps) {
  const { colors } = useColors();
  return (
    <ScalablePressable
      style={[buttonStyles.container, buttonStyles.button, { backgroundColor: colors.brand }]}
      scaleValue={0.9}
      disabled={isLoading}
      hitSlop={4}
      accessibilityRole="button"
      accessibilityLabel="고객센터 채팅"
      onPress={onPress}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={colors.whiteAllMode} />
      ) : (
        <ThemedIcon color="whiteAllMode" width={28}>
          <LogoIcon />
        </ThemedIcon>
      )}
    </ScalablePressable>
  );
}

/** Browser inside the app, optionally with a button for the customer chat. */
export default function WebviewScreen() {
  const { url, title, withChannelTalk } = useRootRoute<"WebviewScreen">().params;
  const navigation = useRootNavigation();
  // Called even without the button, since hooks can't be conditional; its queries are therefore
  // set up for every page shown here.
  const { isLoading, showChannelTalkModal } = useChannelTalk();
  return (
    <KeyboardScreenLayout>
      <NavigationHeader variant="modal" title={title} onBackPress={() => navigation.goBack()} />
      <CoreWebView url={url} title={title || "웹 페이지"} />
      {withChannelTalk && <ChannelTalkButton isLoading={isLoading} onPress={showChannelTalkModal} />}
    </KeyboardScreenLayout>
  );
}
