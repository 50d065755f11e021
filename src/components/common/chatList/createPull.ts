import { type SharedValue, withTiming } from "react-native-reanimated";

/** The pull at which the list's action runs, and the farthest the list gives way. */
export const PULL_HEIGHT = 100;

export type PullOptions = {
  isEnabled: boolean;
  onPull: () => void;
  /** Let go of half-way. */
  onGiveUp?: () => void;
  /** Where other lists differ from a chat. */
  threshold?: number;
  maxHeight?: number;
};

type Source = { current: PullOptions & { isAtEnd: () => boolean } };

/** Follows one finger that goes on upwards where the list ends. Positions are the finger's own. */
export function createPull(offset: SharedValue<number>, source: Source) {
  let startedAt: number | undefined;
  let pulled = 0;

  const follow = (distance: number) => {
    if (distance === pulled) return;
    pulled = distance;
    offset.set(distance);
  };

  return {
    /** A touch counts only when it begins at the end: a fling that arrives there doesn't. */
    begin(position: number) {
      const { isEnabled, isAtEnd } = source.current;
      startedAt = isEnabled && isAtEnd() ? position : undefined;
    },

    /** Whether the list gives way, so that it need not scroll. */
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
