import { useEffect, useState } from "react";
import { AppState, Platform } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { FADE_DURATION, LOTTIE_REMOVE_DELAY } from "./endingDisplay";
import { useSkiaImageCache } from "./skiaCaches";

export type CardSide = "front" | "back";

type Options = {
  imageUrl?: string;
  blurredImageUrl?: string;
  rarityImageUrl?: string;
  rankImageUrl?: string;
  /** Shows the card after its animation. */
  effect: boolean;
  initialDirection: CardSide;
  /** Flips the card after `autoFlipDelay`. */
  autoFlip: boolean;
  autoFlipDelay: number;
};

/** Changes when the app returns to the foreground: Android loses the canvas in the background. */
function useRemountKey() {
  const [key, setKey] = useState(0);
  useEffect(() => {
    if (Platform.OS !== "android") return;
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") setKey((count) => count + 1);
    });
    return () => subscription.remove();
  }, []);
  return key;
}

/** The state of the display that reveals an ending card. */
export function useEndingCardDisplay({
  imageUrl,
  blurredImageUrl,
  rarityImageUrl,
  rankImageUrl,
  effect,
  initialDirection,
  autoFlip,
  autoFlipDelay,
}: Options) {
  const [direction, setDirection] = useState(initialDirection);
  const [showCard, setShowCard] = useState(!effect);
  const [showLottie, setShowLottie] = useState(effect);
  const [hasEverLoaded, setHasEverLoaded] = useState(false);
  const canvasRemountKey = useRemountKey();

  const image = useSkiaImageCache(imageUrl);
  const blurred = useSkiaImageCache(blurredImageUrl);
  const rarity = useSkiaImageCache(rarityImageUrl);
  const rank = useSkiaImageCache(rankImageUrl);
  const isImagesLoading = [image, blurred, rarity, rank].some(({ isLoading }) => isLoading);
  if (!isImagesLoading && !hasEverLoaded) setHasEverLoaded(true);

  useEffect(() => {
    if (!showCard || !autoFlip) return;
    const timer = setTimeout(() => setDirection("back"), autoFlipDelay);
    return () => clearTimeout(timer);
  }, [showCard, autoFlip, autoFlipDelay]);

  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(1, { duration: FADE_DURATION })), [opacity]);
  const overlayStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return {
    direction,
    setDirection,
    onPressCard: () => setDirection((side) => (side === "front" ? "back" : "front")),
    showCard,
    showLottie,
    handleLottieNearEnd: () => setShowCard(true),
    handleLottieEnd: () => void setTimeout(() => setShowLottie(false), LOTTIE_REMOVE_DELAY),
    isImagesLoading,
    hasEverLoaded,
    canvasRemountKey,
    overlayStyle,
  };
}
