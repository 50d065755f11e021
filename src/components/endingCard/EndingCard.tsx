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
import { CARD_ASPECT_RATIO, CARD_SHADOW, type CardFace, CORNER } from "./geometry";

const FLIP_DURATION = 600;
const FLIP_PERSPECTIVE = 1500;
/** A finger that moves further doesn't turn the card. */
const TAP_REACH = 5;

const styles = StyleSheet.create({
  open: { overflow: "visible" },
  shadow: { borderRadius: CORNER },
  backShadow: { boxShadow: "10px 20px 30px rgba(0, 0, 0, 0.15)" },
});

export type EndingCardProps = CardFace & {
  blurredImageUrl?: string;
  title?: string;
  content?: string;
  /** The side to show; its owner turns the card. */
  direction: "front" | "back";
  animationEnabled?: boolean;
  /** The epilogue is still being written. */
  loading?: boolean;
  isPrivate?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  ref?: Ref<EndingCardHandle>;
};

/** The two halves of the turn: 0 is the front, 1 the back. */
function useTurn(direction: "front" | "back", isAnimated: boolean) {
  const target = direction === "front" ? 0 : 1;
  const turn = useSharedValue(target);
  useEffect(() => {
    turn.set(isAnimated ? withTiming(target, { duration: FLIP_DURATION }) : target);
  }, [turn, target, isAnimated]);
  const front = useAnimatedStyle(() => ({
    opacity: turn.get() <= 0.5 ? 1 : 0,
    transform: [
      { perspective: FLIP_PERSPECTIVE },
      { rotateY: `${interpolate(turn.get(), [0, 0.5], [0, 90], "clamp")}deg` },
    ],
  }));
  const back = useAnimatedStyle(() => ({
    opacity: turn.get() > 0.5 ? 1 : 0,
    transform: [
      { perspective: FLIP_PERSPECTIVE },
      { rotateY: `${interpolate(turn.get(), [0.5, 1], [-90, 0], "clamp")}deg` },
    ],
  }));
  return { front, back };
}

/** One press surface for the whole card, that pulls of its text don't press. */
function useTap(onPress?: () => void) {
  const start = useRef({ x: 0, y: 0 });
  return {
    onPressIn({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      start.current = { x: pageX, y: pageY };
    },
    onPress({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      const distance = Math.hypot(pageX - start.current.x, pageY - start.current.y);
      if (!(distance > TAP_REACH)) onPress?.();
    },
  };
}

/** An ending's card, which turns: its picture on one side, its epilogue on the other. */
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
  const turn = useTurn(direction, animationEnabled);
  const tap = useTap(onPress);
  const height = Math.round(width / CARD_ASPECT_RATIO);
  const isFront = direction === "front";
  return (
    <Animated.View {...props} style={[{ width }, styles.open, style]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={!onPress}
        {...tap}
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
              turn.back,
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
            style={[layout.absoluteFill, styles.shadow, CARD_SHADOW, turn.front]}
          >
            <EndingCardCanvasFrontFace
              canvasRef={ref}
              {...{ imageUrl, width, height, endingCardCount, rarity, rank, statBadge }}
            />
          </Animated.View>
        )}
      </Pressable>
      {onPress && (
        // For keys and screen readers; the text on the back stays in reach of both.
        <Pressable
          role="button"
          aria-label={isFront ? `${title ?? "엔딩"} 카드, 에필로그 보기` : "카드 앞면 보기"}
          {...tap}
          style={[layout.absoluteFill, { pointerEvents: isFront ? "auto" : "none" }]}
        />
      )}
    </Animated.View>
  );
}
