/*
 * Plays a Lottie animation as soon as it is mounted.
 */
import LottieView, { type LottieViewProps } from "lottie-react-native";

/**
 * The object form of the library's sources, recognised by its `layers`.
 */
export type AnimationFile = Extract<LottieViewProps["source"], { layers: unknown }>;

/** `source` is a URL or an imported JSON file. */
export type AnimationProps = {
  source: string | AnimationFile;
  width: number;
  height: number;
  loop?: boolean;
  /** Isn't called for loops. */
  onEnd?: () => void;
};

export const Animation = ({ source, width, height, loop = false, onEnd }: AnimationProps) => (
  <LottieView
    source={typeof source === "string" ? { uri: source } : source}
    autoPlay
    loop={loop}
    style={{ width, height }}
    onAnimationFinish={(isCancelled) => {
      // A cancelled run isn't an end. A failure does count as one, so that a caller waiting for
      // `onEnd` can go on.
      if (!isCancelled) onEnd?.();
    }}
    onAnimationFailure={() => onEnd?.()}
  />
);
