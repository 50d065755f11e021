/*
 * Runs the sequence that reveals an ending card and holds its state. With the effect on, the
 * animation shows first; its near-end callback brings in the card, and its end callback removes
 * the animation. Once the card shows, a timer may flip it to its back. Meanwhile the images are
 * preloaded and the overlay fades in, both independently of that sequence.
 */
import { useEffect, useState } from "react";
import { AppState, Platform } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import type { EndingRarity } from "@/features/collectedEndings/records";
import { ENDING_EFFECT_URL } from "@/services/links/images";
import { useSkiaImageCache } from "./skiaCaches";

// Times and sizes of the full-screen display of an ending.
export const FADE_DURATION = 300;
export const FLIP_DELAY = 2000;
/**
 * Even at 0 the timeout puts the removal off until the animation's end callback has returned.
 */
const LOTTIE_REMOVE_DELAY = 0;
export const PADDING_HORIZONTAL = 16;
export const GRADIENT_HEIGHT_RATIO = 68 / 203;
export const RARITY_WIDTH = 125;
export const RANK_WIDTH = 48;

/**
 * The last two hex digits are the alpha: 00 is transparent and 52 is about 32 percent.
 */
const COLORS: Record<EndingRarity, [string, string]> = {
  R: ["#EB6E3C00", "#EB6E3C52"],
  SR: ["#5BAC9600", "#5BAC9666"],
  SSR: ["#78639A00", "#6333B080"],
};
const DEFAULT_COLORS: [string, string] = ["#89E1FF00", "#308EF380"];

/** Colours of the gradient behind a card, by rarity. */
export const getEndingGradientColors = (rarity?: EndingRarity | null): [string, string] =>
  (rarity && COLORS[rarity]) || DEFAULT_COLORS;

/** The animation that reveals a card, by rarity. */
export const getLottieUrl = (rarity?: EndingRarity | null) =>
  rarity === "SSR" ? ENDING_EFFECT_URL.SSR : ENDING_EFFECT_URL.COMMON;

export type CardSide = "front" | "back";

/**
 * Images without an address are not waited for.
 */
type Options = {
  imageUrl?: string;
  blurredImageUrl?: string;
  rarityImageUrl?: string;
  rankImageUrl?: string;
  /** Shows the card after its animation. */
  effect: boolean;
  /**
   * Read on mount only; later changes have no effect on the side shown.
   */
  initialDirection: CardSide;
  /** Flips the card after `autoFlipDelay`. */
  autoFlip: boolean;
  /**
   * In milliseconds, counted from the moment the card shows.
   */
  autoFlipDelay: number;
};

/** Changes when the app returns to the foreground: Android loses the canvas in the background. */
function useRemountKey() {
  const [key, setKey] = useState(0);
  useEffect(() => {
    // On other platforms the key stays 0 and nothing is remounted.
    if (Platform.OS !== "android") return;
    const subscription = AppState.addEventListener("change", (state) => {
      // The listener is created once, so it must count up from the current value and not from the
      // one it closed over.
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
  // Without the effect the card is there from the first render and the animation never is.
  const [showCard, setShowCard] = useState(!effect);
  const [showLottie, setShowLottie] = useState(effect);
  // Goes to true once and stays there, even if a new address starts loading later.
  const [hasEverLoaded, setHasEverLoaded] = useState(false);
  const canvasRemountKey = useRemountKey();

  const image = useSkiaImageCache(imageUrl);
  const blurred = useSkiaImageCache(blurredImageUrl);
  const rarity = useSkiaImageCache(rarityImageUrl);
  const rank = useSkiaImageCache(rankImageUrl);
  // Disabled queries and failed ones don't count as loading, so an image that can't be loaded
  // doesn't hold up the display for good.
  const isImagesLoading = [image, blurred, rarity, rank].some(({ isLoading }) => isLoading);
  // Setting state during render makes React render again at once; the second condition keeps this
  // from looping.
  if (!isImagesLoading && !hasEverLoaded) setHasEverLoaded(true);

  useEffect(() => {
    if (!showCard || !autoFlip) return;
    // Sets the back outright instead of toggling, so a card the user has already turned over stays
    // that way.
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
    // The animation keeps playing at this point, so both flags are true until it ends.
    handleLottieNearEnd: () => setShowCard(true),
    handleLottieEnd: () => void setTimeout(() => setShowLottie(false), LOTTIE_REMOVE_DELAY),
    isImagesLoading,
    hasEverLoaded,
    canvasRemountKey,
    overlayStyle,
  };
}
