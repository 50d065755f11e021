import { AppState } from "react-native";
import { create } from "zustand";
import { unionLogger } from "@/services/unionLogger";
import type { SocketAck } from "./records";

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

type Listener = (ack: SocketAck) => void;
type Arrival = {
  event: string;
  ack: SocketAck;
  listener: Listener;
  tuning: ReplayTuning;
  at: number;
};

const CHUNK = "characterMessageGenerating";
const TURN_STARTS = ["userMessageCreated", "characterMessageLoading"];

const getChunk = ({ ack }: Arrival) => (ack.data as { chunk?: string } | undefined)?.chunk ?? "";

/** Delivers the events of one kind of room in their order, and lets its answers grow evenly. */
export function createPacedStream() {
  const useLastEvent = create(() => ({ event: "" }));
  let isFlushing = false;
  let last: Arrival | undefined;
  let queue = Promise.resolve();
  let wake = () => {};
  let isWatchingApp = false;

  const sleep = (milliseconds: number) =>
    new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, milliseconds);
      wake = () => {
        clearTimeout(timer);
        resolve();
      };
    });

  function deliver({ event, listener }: Arrival, ack: SocketAck) {
    try {
      listener(ack);
      useLastEvent.setState({ event });
    } catch (error) {
      unionLogger.error("A chat event could not be handled", { event, error });
    }
  }

  async function replay(arrival: Arrival, before: Arrival | undefined) {
    const { ack, event, at, tuning } = arrival;
    if (event === CHUNK && before?.event === CHUNK) {
      const { texts, delay } = getReplaySteps(getChunk(before), getChunk(arrival), at - before.at, tuning);
      for (const chunk of texts.slice(0, -1)) {
        if (isFlushing) break;
        await sleep(delay);
        deliver(arrival, { ...ack, data: { ...Object(ack.data), chunk } });
      }
      if (texts.length && !isFlushing) await sleep(delay);
    }
    deliver(arrival, ack);
  }

  /** Delivers everything without delay until the next turn begins. */
  function flush() {
    isFlushing = true;
    wake();
  }

  return {
    flush,

    /**
     * A listener that gets the events of an answer strictly in their order, with the growth of the text between two
     * chunks replayed in small, evenly timed steps.
     */
    delegate:
      (event: string, listener: Listener, tuning: ReplayTuning = {}) =>
      (ack: SocketAck) => {
        if (!isWatchingApp) {
          isWatchingApp = true;
          AppState.addEventListener("change", flush);
        }
        if (event === "generationError") flush();
        if (TURN_STARTS.includes(event)) isFlushing = false;
        const before = last;
        const arrival: Arrival = { event, ack, listener, tuning, at: Date.now() };
        last = arrival;
        queue = queue.then(() => replay(arrival, before));
      },

    /** Whether this event is the last one that was delivered. */
    useIsLastEvent: (event: string) => useLastEvent((state) => state.event === event),
  };
}

export type PacedStream = ReturnType<typeof createPacedStream>;
