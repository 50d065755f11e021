import { StyleSheet, View } from "react-native";
import Animated, { type CSSAnimationProperties } from "react-native-reanimated";
import { Typo } from "@/components/common/design/Typo";
import { layout } from "@/components/common/layouts/layout";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { Animation } from "@/platform/animation/Animation";
import { ENDING_REGENERATE_LOTTIE_URL } from "@/services/links/images";
import { CARD_ASPECT_RATIO, CARD_SHADOW, CORNER } from "./geometry";
import { useSkiaLottieCache } from "./skiaCaches";

const SWEEP_MS = 2000;
const white = (alpha: number) => `rgba(255, 255, 255, ${alpha})`;

const styles = StyleSheet.create({
  card: { borderRadius: CORNER, backgroundColor: "#E5E5E1" },
  clip: { borderRadius: CORNER, overflow: "hidden" },
  band: { position: "absolute", top: 0, left: 0 },
  centre: { alignItems: "center", justifyContent: "center" },
});

/** From the upper left to the lower right, again and again. */
function getSweep(width: number, height: number): CSSAnimationProperties {
  const at = (distance: number) => [
    { translateX: distance },
    { translateY: distance },
    { rotate: "45deg" as const },
  ];
  return {
    animationName: { from: { transform: at(-1.2 * width) }, to: { transform: at(width + height) } },
    animationDuration: SWEEP_MS,
    animationTimingFunction: "linear",
    animationIterationCount: "infinite",
  };
}

type Props = {
  width: number;
  lottieWidth?: number;
  /** None when null. */
  text?: string | null;
  shadow?: boolean;
};

/** Stands for a card that is being made. */
export function LoadingEndingCard({
  width,
  lottieWidth = 180,
  text = "AI가 이미지를 생성하는 중이에요.\n1분 가량 소요돼요.",
  shadow = true,
}: Props) {
  const { data: file } = useSkiaLottieCache(ENDING_REGENERATE_LOTTIE_URL);
  const height = width / CARD_ASPECT_RATIO;
  return (
    <View
      role="progressbar"
      aria-label={text ?? "이미지를 생성하는 중"}
      style={[styles.card, { width, height }, shadow && CARD_SHADOW]}
    >
      <View style={[layout.absoluteFill, styles.clip]}>
        <Animated.View
          style={[styles.band, { width: width * 1.2, height: height + width }, getSweep(width, height)]}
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
      <View style={[layout.absoluteFill, styles.centre]}>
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
