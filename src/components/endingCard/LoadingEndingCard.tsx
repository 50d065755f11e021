/*
 * Shows a grey card with a band of light sweeping across it, an animation and a waiting text. The
 * Lottie file comes from the shared query cache; until it has arrived, the card, the light and the
 * text appear without it. The light moves in its own clipped layer under the centred content,
 * while the shadow belongs to the outer card.
 */
import { StyleSheet, View } from "react-native";
import Animated, { type CSSAnimationProperties } from "react-native-reanimated";
import { Typo } from "@/components/common/design/Typo";
import { layout } from "@/components/common/layouts/layout";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { Animation } from "@/platform/Animation";
import { ENDING_REGENERATE_LOTTIE_URL } from "@/services/links/images";
import { CARD_ASPECT_RATIO, CARD_RADIUS, CARD_SHADOW } from "./geometry";
import { useSkiaLottieCache } from "./skiaCaches";

/**
 * Time of one sweep from corner to corner, after which it starts again.
 */
const SHIMMER_MS = 2000;
/**
 * Alpha runs from 0 for transparent to 1 for opaque.
 */
const white = (alpha: number) => `rgba(255, 255, 255, ${alpha})`;

/**
 * Only the clip layer hides its overflow, since the tilted band is larger than the card and would
 * otherwise show outside it.
 */
const styles = StyleSheet.create({
  card: { borderRadius: CARD_RADIUS, backgroundColor: "#E5E5E1" },
  clip: { borderRadius: CARD_RADIUS, overflow: "hidden" },
  band: { position: "absolute", top: 0, left: 0 },
  center: { alignItems: "center", justifyContent: "center" },
});

/** Moves the light from the top left to the bottom right. */
function getShimmer(width: number, height: number): CSSAnimationProperties {
  // The order matters: moving before rotating keeps the path on the card's own axes. With the
  // rotation first, equal steps in x and y would carry the band straight down.
  const getTransform = (distance: number) => [
    { translateX: distance },
    { translateY: distance },
    { rotate: "45deg" as const },
  ];
  // For a card of 335 by 490 the band travels from -402 to 825 on both axes, so it starts beyond
  // the top left corner and ends beyond the bottom right one.
  return {
    animationName: {
      from: { transform: getTransform(-1.2 * width) },
      to: { transform: getTransform(width + height) },
    },
    animationDuration: SHIMMER_MS,
    animationTimingFunction: "linear",
    animationIterationCount: "infinite",
  };
}

type Props = {
  width: number;
  /**
   * The animation's height follows from this and the file's own proportions.
   */
  lottieWidth?: number;
  /** Null hides the text. */
  text?: string | null;
  shadow?: boolean;
};

/** The placeholder of a card that is being generated. */
export function LoadingEndingCard({
  width,
  lottieWidth = 180,
  text = "AI가 이미지를 생성하는 중이에요.\n1분 가량 소요돼요.",
  shadow = true,
}: Props) {
  const { data: file } = useSkiaLottieCache(ENDING_REGENERATE_LOTTIE_URL);
  // The same ratio as the finished card's, so the layout doesn't jump when the card takes its
  // place.
  const height = width / CARD_ASPECT_RATIO;
  // With a null text the label falls back to a fixed phrase, so screen readers still get a name
  // for the progress.
  return (
    <View
      role="progressbar"
      aria-label={text ?? "이미지를 생성하는 중"}
      style={[styles.card, { width, height }, shadow && CARD_SHADOW]}
    >
      <View style={[layout.absoluteFill, styles.clip]}>
        <Animated.View
          style={[styles.band, { width: width * 1.2, height: height + width }, getShimmer(width, height)]}
        >
          <LinearGradient
            colors={[white(0), white(0.4), white(0.7), white(0.4), white(0)]}
            locations={[0, 0.2, 0.5, 0.8, 1]}
            start={{ x: 0, y: 0.5 }}
            end={{ x: 1, y: 0.5 }}
            style={layout.absoluteFill}
          />
        </Animated.View>
      </View>
      <View style={[layout.absoluteFill, styles.center]}>
        {file && (
          <Animation source={file} width={lottieWidth} height={(file.h * lottieWidth) / file.w} loop />
        )}
        {text !== null && (
          <Typo
            size="sm"
            leading="paragraph"
            weight="medium"
            textAlign="center"
            isDark={false}
            fontColor="lineGray1"
            mt={16}
          >
            {text}
          </Typo>
        )}
      </View>
    </View>
  );
}
