import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { Animation } from "@/platform/Animation";
import { getDurationMs, useSkiaLottieCache } from "./skiaCaches";

/** Width of the card's place in the animation. */
const CARD_WIDTH_RATIO = 335 / 723;
/** The card appears after this part of the animation, while its light covers the card. */
const NEAR_END_THRESHOLD = 0.3;

const styles = StyleSheet.create({
  layer: { overflow: "hidden", pointerEvents: "none" },
  animation: { position: "absolute" },
});

type Props = { cardWidth: number; lottieUrl: string; onNearEnd: () => void; onEnd: () => void };

/** The animation that reveals an ending card. Its parent must fill the window. */
export function EndingLottieOverlay({ cardWidth, lottieUrl, onNearEnd, onEnd }: Props) {
  const window = useWindowFrame();
  const { data: file } = useSkiaLottieCache(lottieUrl);
  const handleNearEnd = useEffectEvent(onNearEnd);
  useEffect(() => {
    if (!file) return;
    const timer = setTimeout(() => handleNearEnd(), getDurationMs(file) * NEAR_END_THRESHOLD);
    return () => clearTimeout(timer);
  }, [file]);
  if (!file) return null;
  const scale = cardWidth / (file.w * CARD_WIDTH_RATIO);
  const [width, height] = [file.w * scale, file.h * scale];
  return (
    <View aria-hidden style={[layout.absoluteFill, styles.layer]}>
      <View
        style={[styles.animation, { left: (window.width - width) / 2, top: (window.height - height) / 2 }]}
      >
        <Animation source={file} width={width} height={height} onEnd={onEnd} />
      </View>
    </View>
  );
}
