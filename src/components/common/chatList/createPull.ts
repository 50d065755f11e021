import { type SharedValue, withTiming } from "react-native-reanimated";

/** Pull distance that triggers the action, and the maximum. */
export const PULL_HEIGHT = 100;

export type PullOptions = {
  isEnabled: boolean;
  onPull: () => void;
  /** Called after a release beyond half of the threshold. */
  onGiveUp?: () => void;
  threshold?: number;
  maxHeight?: number;
};

type Source = { current: PullOptions & { isAtEnd: () => boolean } };

/** Tracks an upward drag at the end of a list. */
export function createPull(offset: SharedValue<number>, source: Source) {
  let startedAt: number | undefined;
  let pulled = 0;

  const follow = (distance: number) => {
    if (distance === pulled) return;
    pulled = distance;
    offset.set(distance);
  };

  return {
    /** Only touches that begin at the list's end count, not a fling that reaches it. */
    begin(position: number) {
      const { isEnabled, isAtEnd } = source.current;
      startedAt = isEnabled && isAtEnd() ? position : undefined;
    },

    /** Returns whether the pull handled the move instead of scrolling. */
    move(position: number): boolean {
      if (startedAt === undefined) return false;
      const { maxHeight = PULL_HEIGHT } = source.current;
      follow(Math.min(maxHeight, Math.max(0, startedAt - position)));
      return pulled > 0;
    },

    end(isReleased: boolean) {
      const { onPull, onGiveUp, threshold = PULL_HEIGHT } = source.current;
      const distance = pulled;
      startedAt = undefined;
      pulled = 0;
      if (distance === 0) return;
      offset.set(withTiming(0));
      if (isReleased && distance >= threshold) onPull();
      else if (distance > threshold / 2) onGiveUp?.();
    },
  };
}

export type Pull = ReturnType<typeof createPull>;
