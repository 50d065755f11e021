/*
 * Draws a card with two faces that turns around its vertical axis when `direction` changes. The
 * parent owns `direction`: a tap only calls `onPress`, and the flip starts when the new prop
 * arrives. `useFlipStyles` derives the styles of both faces from one shared value, and
 * `useTapHandlers` tells taps from scrolls. With animation both faces stay mounted and the hidden
 * one is inert; without it only the face in view is rendered.
 */
import { type Ref, useEffect, useRef } from "react";
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from "react-native";
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { getInertProps } from "@/components/common/layers/LayerContext";
import { layout } from "@/components/common/layouts/layout";
import { useNovelFontSettingStore } from "@/features/settings/storyAppearance";
import { EndingCardBackFace } from "./EndingCardBackFace";
import { EndingCardCanvasFrontFace, type EndingCardHandle } from "./EndingCardCanvasFrontFace";
import { CARD_ASPECT_RATIO, CARD_RADIUS, CARD_SHADOW, type CardFace } from "./geometry";

const FLIP_DURATION = 600;
/**
 * A larger value makes the turn look flatter.
 */
const FLIP_PERSPECTIVE = 1500;
/** Longer movements are scrolls of the text. */
const MAX_TAP_DISTANCE = 5;

/**
 * The shadows lie outside the card's box, so the views around the faces must not clip them.
 */
const styles = StyleSheet.create({
  open: { overflow: "visible" },
  shadow: { borderRadius: CARD_RADIUS },
  backShadow: { boxShadow: "10px 20px 30px rgba(0, 0, 0, 0.15)" },
});

export type EndingCardProps = CardFace & {
  blurredImageUrl?: string;
  title?: string;
  content?: string;
  direction: "front" | "back";
  /**
   * If false, a new `direction` swaps the faces at once and only one of them is mounted.
   */
  animationEnabled?: boolean;
  loading?: boolean;
  isPrivate?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Without it the card ignores presses and has no button for keyboards and screen readers.
   */
  onPress?: () => void;
  /**
   * Handed to the front face, so there is nothing to fill it while only the back is mounted.
   */
  ref?: Ref<EndingCardHandle>;
};

/** Styles of both sides while the card flips. 0 is the front, 1 the back. */
function useFlipStyles(direction: "front" | "back", isAnimated: boolean) {
  const target = direction === "front" ? 0 : 1;
  // Starts at the target, so a card that mounts with its back in view doesn't flip first.
  const flip = useSharedValue(target);
  useEffect(() => {
    flip.set(isAnimated ? withTiming(target, { duration: FLIP_DURATION }) : target);
  }, [flip, target, isAnimated]);
  // The front turns away during the first half: at 0.25 it is at 45 degrees, and from 0.5 on it
  // stays at 90, where it is seen edge-on.
  const front = useAnimatedStyle(() => ({
    opacity: flip.get() <= 0.5 ? 1 : 0,
    transform: [
      { perspective: FLIP_PERSPECTIVE },
      { rotateY: `${interpolate(flip.get(), [0, 0.5], [0, 90], "clamp")}deg` },
    ],
  }));
  // The back completes the turn in the second half: at 0.75 it is at -45 degrees. Its opacity test
  // is the exact opposite of the front's, so one face is visible at a time, and the swap happens
  // while both are edge-on.
  const back = useAnimatedStyle(() => ({
    opacity: flip.get() > 0.5 ? 1 : 0,
    transform: [
      { perspective: FLIP_PERSPECTIVE },
      { rotateY: `${interpolate(flip.get(), [0.5, 1], [-90, 0], "clamp")}deg` },
    ],
  }));
  return { front, back };
}

/** Handlers for taps anywhere on the card, but not for scrolls of its text. */
function useTapHandlers(onPress?: () => void) {
  // A ref, because storing the start of a touch must not cause a render.
  const start = useRef({ x: 0, y: 0 });
  return {
    onPressIn({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      start.current = { x: pageX, y: pageY };
    },
    onPress({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      const distance = Math.hypot(pageX - start.current.x, pageY - start.current.y);
      // A move of 3 across and 4 down has the distance 5 and is still a tap. The negated
      // comparison also lets NaN through, which results from a press event without coordinates.
      if (!(distance > MAX_TAP_DISTANCE)) onPress?.();
    },
  };
}

/** A card that flips between its picture and its epilogue. */
export function EndingCard({
  blurredImageUrl,
  title,
  content,
  direction,
  animationEnabled = true,
  loading,
  isPrivate,
  style,
  onPress,
  ref,
  imageUrl,
  width,
  endingCardCount,
  rarity,
  rank,
  statBadge,
  ...props
}: EndingCardProps) {
  const novelFontId = useNovelFontSettingStore(({ novelFontFamily }) => novelFontFamily);
  const flip = useFlipStyles(direction, animationEnabled);
  // Both pressables below get the same handlers, so they use the same start point and tap limit.
  const tapHandlers = useTapHandlers(onPress);
  // The ratio is width divided by height. Both faces get this rounded height, so they cover each
  // other exactly.
  const height = Math.round(width / CARD_ASPECT_RATIO);
  const isFront = direction === "front";
  // The pressable around the faces takes touches but stays out of the focus order, as the separate
  // button serves keyboards. The front is drawn after the back and lies over it, so it must give
  // up pointer events when turned away, or the text on the back couldn't be scrolled.
  return (
    <Animated.View {...props} style={[{ width }, styles.open, style]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={!onPress}
        {...tapHandlers}
        style={[{ height }, styles.open]}
      >
        {(animationEnabled || !isFront) && (
          <Animated.View
            {...getInertProps(isFront)}
            pointerEvents={isFront ? "none" : "auto"}
            style={[
              layout.absoluteFill,
              styles.shadow,
              Platform.OS !== "android" && styles.backShadow,
              flip.back,
            ]}
          >
            <EndingCardBackFace
              {...{ blurredImageUrl, isPrivate, novelFontId, width, height, title, content, loading }}
            />
          </Animated.View>
        )}
        {(animationEnabled || isFront) && (
          <Animated.View
            {...getInertProps(!isFront)}
            pointerEvents={isFront ? "auto" : "none"}
            style={[layout.absoluteFill, styles.shadow, CARD_SHADOW, flip.front]}
          >
            <EndingCardCanvasFrontFace
              canvasRef={ref}
              {...{ imageUrl, width, height, endingCardCount, rarity, rank, statBadge }}
            />
          </Animated.View>
        )}
      </Pressable>
      {onPress && (
        // A button for keyboards and screen readers. Touches go through it to the text on the back.
        <Pressable
          role="button"
          aria-label={isFront ? `${title ?? "엔딩"} 카드, 에필로그 보기` : "카드 앞면 보기"}
          {...tapHandlers}
          style={[layout.absoluteFill, { pointerEvents: isFront ? "auto" : "none" }]}
        />
      )}
    </Animated.View>
  );
}
