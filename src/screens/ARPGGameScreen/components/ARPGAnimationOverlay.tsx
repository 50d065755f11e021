/*
 * Plays the stream's current animation over the game and tells the stream when it is over. The
 * cycle is fade in, play, fade out, then finishAnimation with the animation's id, which lets the
 * stream move on. Touches pass through the overlay to the game below. Dice animations sit at the
 * bottom and have their total drawn on top as text; others are centred.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { getARPGAssetUri } from "@/components/arpg/getARPGAssetUri";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import type { GameStream } from "@/features/arpg/play/gameStream";
import type { AnimationFile } from "@/platform/Animation";
import { Animation } from "@/platform/Animation";

type Props = {
  source: string | AnimationFile;
  /**
   * Called after the fade-out, not when the animation itself ends.
   */
  onCycleComplete: () => void;
  /** "bottom"; centred by default. */
  position?: string;
  /** Dice total, shown in the seal. */
  dice?: number;
};

const FADE = { duration: 500, easing: Easing.inOut(Easing.quad) };
/**
 * The repeated last colour holds the 60% shade from stop 0.6 to the end instead of letting it
 * change further.
 */
const BACKGROUND_COLORS = ["rgba(26, 25, 24, 0.00)", "rgba(26, 25, 24, 0.60)", "rgba(26, 25, 24, 0.60)"];
/** Relative to the width. */
const HEIGHT = 1.52;
/**
 * Fractions of the width, measured on a picture 375 wide: the seal's centre is 232 from the top
 * and its size is 108.
 */
const SEAL = { middle: 232 / 375, size: 108 / 375 };
/** When the animation has drawn the seal. */
const SEAL_DELAY_MS = 1850;

const styles = StyleSheet.create({
  overlay: { pointerEvents: "none", overflow: "hidden" },
  picture: { position: "absolute", left: 0 },
  seal: { position: "absolute", left: 0, right: 0, alignItems: "center", justifyContent: "center" },
  dice: { color: "#FFE3A0", fontWeight: "700" },
});

/** Plays an animation over the darkened game. */
function ARPGAnimationEffect({ source, onCycleComplete, position, dice }: Props) {
  const { width, height } = useWindowFrame();
  const opacity = useSharedValue(0);
  const shown = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    opacity.set(withTiming(1, FADE));
  }, [opacity]);

  function leave() {
    opacity.set(
      withTiming(0, FADE, (isFinished) => {
        // A fade that is cut short, for example by unmounting, reports false and must not finish
        // the animation. The callback runs on the UI thread, so the call is handed over to the JS
        // thread.
        if (isFinished) scheduleOnRN(onCycleComplete);
      }),
    );
  }

  // In a frame of 375 by 812 the picture is 570 high, which leaves a space of 242: its top is at
  // 242 at the bottom position and at 121 when centred. The seal is 108 in size with its top at
  // 232 - 54 = 178. In a frame lower than the picture the space is negative, and the overlay crops
  // what sticks out.
  const pictureHeight = HEIGHT * width;
  const space = height - pictureHeight;
  const sealSize = SEAL.size * width;
  return (
    <Animated.View style={[layout.absoluteFill, styles.overlay, shown]}>
      <LinearGradient colors={BACKGROUND_COLORS} locations={[0, 0.6, 1]} style={layout.absoluteFill} />
      <View style={[styles.picture, { width, top: position === "bottom" ? space : space / 2 }]}>
        <Animation source={source} width={width} height={pictureHeight} onEnd={leave} />
        {dice !== undefined && (
          <View style={[styles.seal, { height: sealSize, top: SEAL.middle * width - sealSize / 2 }]}>
            <Animated.Text
              entering={FadeIn.delay(SEAL_DELAY_MS).duration(150)}
              allowFontScaling={false}
              style={[styles.dice, { fontSize: sealSize * 0.42 }]}
            >
              {dice}
            </Animated.Text>
          </View>
        )}
      </View>
    </Animated.View>
  );
}

/**
 * Only these types have a seal to fill, so a total that comes with another type isn't drawn.
 */
const DICE_TYPES = ["dice", "death-dice"];

/** Plays the current animation of the game's event queue. */
export function ARPGAnimationOverlay({ stream }: { stream: GameStream }) {
  const animation = stream.useStreamState((state) => state.animation);
  if (!animation) return null;
  // As the key, the id gives each animation a fresh mount, so two of the same type in a row both
  // fade in and play from the start. It also tells the stream which one has finished.
  const { id, type, dice } = animation;
  const isDice = DICE_TYPES.includes(type);
  return (
    <ARPGAnimationEffect
      key={id}
      source={getARPGAssetUri(type)}
      position={isDice ? "bottom" : "center"}
      dice={isDice ? dice : undefined}
      onCycleComplete={() => stream.finishAnimation(id)}
    />
  );
}
