export type ReplayTuning = {
  /** The replay of a chunk takes this share of the time since the one before. */
  delayRatio?: number;
  /** That time and the replay together take at most this many milliseconds. */
  maxDuration?: number;
  /** The replay has one step more than this. */
  slice?: number;
};

const FRAME_MS = 16;

/** Never between the halves of a character. */
const cut = (text: string, length: number) =>
  text.slice(0, /[\uD800-\uDBFF]/.test(text.charAt(length - 1)) ? length + 1 : length);

/** The texts by which a chunk grows out of the one before, evenly timed; none when it is shown at once. */
export function getReplaySteps(
  before: string,
  after: string,
  gap: number,
  { delayRatio = 0, maxDuration = Number.POSITIVE_INFINITY, slice = 0 }: ReplayTuning,
): { texts: string[]; delay: number } {
  const duration = Math.min(gap * delayRatio, Math.max(0, maxDuration - gap));
  const added = after.length - before.length;
  const steps = Math.min(added, slice + 1);
  if (steps <= 1 || !after.startsWith(before)) return { texts: [], delay: 0 };
  return {
    texts: Array.from({ length: steps }, (_step, index) =>
      cut(after, before.length + Math.round((added * (index + 1)) / steps)),
    ),
    delay: Math.max(FRAME_MS, duration / steps),
  };
}
