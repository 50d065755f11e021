import { AppState } from "react-native";
import { create } from "zustand";
import { unionLogger } from "@/services/unionLogger";
import type { SocketAck } from "./records";

export type ReplayTuning = {
  /** Duration of a chunk's replay, as a share of the time since the previous chunk. */
  delayRatio?: number;
  /** Maximum of that time and the replay together, in milliseconds. */
  maxDuration?: number;
  /** The number of steps minus one. */
  slice?: number;
};

const FRAME_MS = 16;

/** Doesn't split surrogate pairs. */
const cut = (text: string, length: number) =>
  text.slice(0, /[\uD800-\uDBFF]/.test(text.charAt(length - 1)) ? length + 1 : length);

/** The intermediate texts between two chunks; none when the chunk is shown immediately. */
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

/** Delivers socket events in order, and smooths the growth of answers. */
export function createPacedStream() {
  const useLastEvent = create(() => ({ event: "" }));
  let isFlushing = false;
  let last: Arrival | undefined;
  let queue = Promise.resolve();
  let endSleep = () => {};
  let isWatchingApp = false;

  const sleep = (milliseconds: number) =>
    new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, milliseconds);
      endSleep = () => {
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
    endSleep();
  }

  return {
    flush,

    /**
     * Wraps a listener: events are delivered one after the other, and the text between two chunks is replayed in small
     * steps.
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

    /** Whether this is the last delivered event. */
    useIsLastEvent: (event: string) => useLastEvent((state) => state.event === event),
  };
}

export type PacedStream = ReturnType<typeof createPacedStream>;
