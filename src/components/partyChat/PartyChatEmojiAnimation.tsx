import { memo, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import {
  type PartyEmojiAnimation,
  usePartyChatEmojiAnimations,
  usePartyChatSocketAction,
} from "@/features/partyChat/contexts/PartyChatSocketContext";
import { getMemberPicture } from "@/features/partyChat/profiles";

const SIZE = 45;
const SIDE_MARGIN = 20;
const RISE_MS = 2000;
// The emoji still appears when the user prefers reduced motion.
const fade = (duration: number, easing: (t: number) => number) => ({
  duration,
  easing,
  reduceMotion: ReduceMotion.Never,
});

const emojiStyles = StyleSheet.create({
  emoji: { position: "absolute", width: SIZE, height: SIZE },
  sender: { position: "absolute", bottom: 0, left: 0 },
});

/** Memoised by id, so that re-renders don't restart the animation. */
const SingleEmojiAnimation = memo(
  function SingleEmojiAnimation({ id, emojiImageUrl, profileImageUrl }: PartyEmojiAnimation) {
    const { width, height } = useWindowFrame();
    const { bottom } = useSafeAreaInsets();
    const { removeEmojiAnimation } = usePartyChatSocketAction();
    const [path] = useState(() => {
      const { keyboardVisible, keyboardHeight } = useKeyboardStore.getState();
      const covered = keyboardVisible ? keyboardHeight : bottom;
      return {
        left: SIDE_MARGIN + Math.random() * (width - SIZE - 2 * SIDE_MARGIN),
        top: height - covered - 150,
        distance: height * 0.5 - 150,
      };
    });
    const rise = useSharedValue(0);
    const opacity = useSharedValue(0);

    useEffect(() => {
      rise.set(withTiming(path.distance, { duration: RISE_MS, easing: Easing.out(Easing.quad) }));
      opacity.set(
        withSequence(
          withTiming(1, fade(250, Easing.out(Easing.quad))),
          withDelay(
            1250,
            withTiming(0, fade(500, Easing.in(Easing.quad)), (hasFinished) => {
              "worklet";
              if (hasFinished) scheduleOnRN(removeEmojiAnimation, id);
            }),
            ReduceMotion.Never,
          ),
        ),
      );
    }, [id, opacity, path, removeEmojiAnimation, rise]);

    const motion = useAnimatedStyle(() => ({
      opacity: opacity.get(),
      transform: [{ translateY: -rise.get() }],
    }));
    return (
      <Animated.View style={[emojiStyles.emoji, { left: path.left, top: path.top }, motion]}>
        <Image uri={emojiImageUrl} width={SIZE} height={SIZE} />
        <View style={emojiStyles.sender}>
          <Image uri={getMemberPicture(profileImageUrl)} width={18} height={18} borderRadius={9} />
        </View>
      </Animated.View>
    );
  },
  (old, next) => old.id === next.id,
);

const styles = StyleSheet.create({
  layer: { pointerEvents: "none", overflow: "hidden" },
});

export function PartyChatEmojiAnimation() {
  const emojis = usePartyChatEmojiAnimations();
  if (emojis.length === 0) return null;
  return (
    <View aria-hidden style={[layout.absoluteFill, styles.layer]}>
      {emojis.map((emoji) => (
        <SingleEmojiAnimation key={emoji.id} {...emoji} />
      ))}
    </View>
  );
}
