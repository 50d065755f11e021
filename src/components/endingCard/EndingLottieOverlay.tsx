import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { Animation } from "@/platform/animation/Animation";
import { getDurationMs, useSkiaLottieCache } from "./skiaCaches";

/** The effects keep a place free for the card, so wide in their own width. */
const CARD_SHARE = 335 / 723;
/** Here the card appears: their light covers its place. */
const NEAR_END_THRESHOLD = 0.3;

const styles = StyleSheet.create({
  layer: { overflow: "hidden", pointerEvents: "none" },
  film: { position: "absolute" },
});

type Props = { cardWidth: number; lottieUrl: string; onNearEnd: () => void; onEnd: () => void };

/** The light from which an ending's card comes. It must cover the whole window. */
export function EndingLottieOverlay({ cardWidth, lottieUrl, onNearEnd, onEnd }: Props) {
  const window = useWindowFrame();
  const { data: file } = useSkiaLottieCache(lottieUrl);
  const tellNearEnd = useEffectEvent(onNearEnd);
  useEffect(() => {
    if (!file) return;
    const timer = setTimeout(() => tellNearEnd(), getDurationMs(file) * NEAR_END_THRESHOLD);
    return () => clearTimeout(timer);
  }, [file]);
  if (!file) return null;
  const scale = cardWidth / (file.w * CARD_SHARE);
  const [width, height] = [file.w * scale, file.h * scale];
  return (
    <View aria-hidden style={[layout.absoluteFill, styles.layer]}>
      <View style={[styles.film, { left: (window.width - width) / 2, top: (window.height - height) / 2 }]}>
        <Animation source={file} width={width} height={height} onEnd={onEnd} />
      </View>
    </View>
  );
}
