import { create } from "zustand";
import { STREAM_PAUSE_REQUIRED_EVENTS } from "@/features/arpg/constants";
import { isEventWithContent } from "@/features/arpg/history/isEventWithContent";
import type { ARPGStreamEvent } from "@/features/arpg/records/history";
import { unionLogger } from "@/services/logging/unionLogger";
import type { ARPGAnimation } from "./ARPGAnimation";
import { arpgLog } from "./arpgLog";
import { getAnimationsForEvent } from "./getAnimationsForEvent";

type State = {
  /** Plays over the screen now. */
  animation: ARPGAnimation | null;
  /** Something that has come is not in the log yet. */
  isBusy: boolean;
  /** The newest result of an intervention that came while the game was open. */
  liveResultId?: string;
};
type Listener = {
  /** Shows an event; the next one waits for it. */
  deliver: (event: ARPGStreamEvent) => unknown;
  /** The log holds it already, as after a cut line: nothing is played for it. */
  isShown: (event: ARPGStreamEvent) => boolean;
};

const GAP_MS = 100;
/** An animation that doesn't tell its end. */
const LONGEST_ANIMATION_MS = 5000;
const INITIAL: State = { animation: null, isBusy: false, liveResultId: undefined };

/**
 * The events of one open game in their order: each is shown after its animations, and those that come close together
 * are spread out.
 */
export function createGameStream() {
  const useStreamState = create<State>(() => INITIAL);
  const { setState } = useStreamState;
  let listener: Listener | undefined;
  /** What came in an earlier round is dropped. */
  let round = 0;
  let waiting = 0;
  let animationId = 0;
  let releasedAt = 0;
  let lastStamp = 0;
  let queue = Promise.resolve();
  let gate = Promise.resolve();
  let wake = () => {};

  const sleep = (milliseconds: number) =>
    new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, milliseconds);
      wake = () => {
        clearTimeout(timer);
        resolve();
      };
    });

  async function play(event: ARPGStreamEvent, isCurrent: () => boolean) {
    const dice = Number(event.data?.content.dice) || undefined;
    const types = getAnimationsForEvent(event);
    arpgLog.info(`애니메이션 시퀀스 시작: ${types.join(" → ")}`);
    for (const type of types) {
      if (!isCurrent()) return;
      arpgLog.info(`애니메이션 시작: ${type}`);
      animationId += 1;
      setState({ animation: { id: animationId, type, dice } });
      await sleep(LONGEST_ANIMATION_MS);
      arpgLog.info(`애니메이션 완료: ${type}`);
    }
    if (!isCurrent()) return;
    arpgLog.info("모든 애니메이션 시퀀스 완료");
    setState({ animation: null });
    releasedAt = Date.now();
  }

  async function handle(event: ARPGStreamEvent, at: number, isCurrent: () => boolean) {
    await gate;
    if (!isCurrent() || !listener) return;
    const { historyId, content } = isEventWithContent(event) ? event.data : {};
    const mustWait = content && STREAM_PAUSE_REQUIRED_EVENTS.has(content.type);
    if (mustWait && !listener.isShown(event)) await play(event, isCurrent);
    const stamp = Math.max(at, releasedAt);
    const gap = stamp - lastStamp;
    lastStamp = stamp;
    if (gap < GAP_MS) await sleep(GAP_MS - gap);
    if (!isCurrent()) return;
    if (content?.type === "judgeInterveneResult") setState({ liveResultId: historyId });
    await listener?.deliver(event);
  }

  return {
    useStreamState,

    push(event: ARPGStreamEvent | null | undefined) {
      if (!event) return;
      const at = Date.now();
      const own = round;
      waiting += 1;
      setState({ isBusy: true });
      queue = queue
        .then(() => handle(event, at, () => own === round))
        .catch((error) => unionLogger.error("A game event could not be shown", { error }))
        .then(() => {
          if (own !== round) return;
          waiting -= 1;
          if (waiting === 0) setState({ isBusy: false });
        });
    },

    /** The overlay has played this one and gone. */
    finishAnimation(id: number) {
      if (useStreamState.getState().animation?.id === id) wake();
    },

    /** Nothing is shown until the work is done, whatever becomes of it. */
    holdDuring(work: Promise<unknown>) {
      const settled = work.then(
        () => {},
        () => {},
      );
      gate = Promise.all([gate, settled]).then(() => {});
    },

    /** One reader at a time; what comes while there is none is dropped, and read from the server later. */
    listen(next: Listener) {
      listener = next;
      return () => {
        if (listener === next) listener = undefined;
      };
    },

    /** The game is left: nothing of it plays on. */
    clear() {
      round += 1;
      waiting = 0;
      setState(INITIAL);
      wake();
    },
  };
}

export type GameStream = ReturnType<typeof createGameStream>;
