import { create } from "zustand";
import type { ARPGContentType, ARPGStreamEvent } from "@/features/arpg/records/history";
import { unionLogger } from "@/services/unionLogger";
import { arpgLog } from "./arpgLog";

type ARPGAnimationType =
  "dice" | "death-dice" | "success" | "fail" | "over-turn" | "respawn" | "return-by-death";

/** `id` is unique for each playback. */
type ARPGAnimation = { id: number; type: ARPGAnimationType; dice?: number };

type EventWithContent = Required<ARPGStreamEvent>;

export const isEventWithContent = (event: ARPGStreamEvent | null | undefined): event is EventWithContent =>
  Boolean(event?.data?.content);

/** Animations to play in order before the event is shown. */
function getAnimationsForEvent(event: ARPGStreamEvent): ARPGAnimationType[] {
  if (!isEventWithContent(event)) return [];
  const { type, result, isChanged } = event.data.content;
  const outcome = result === "success" ? "success" : "fail";
  switch (type) {
    case "judgeResult":
      return ["dice", outcome];
    case "judgeInterveneResult":
      return isChanged ? ["over-turn"] : ["dice", outcome];
    case "judgeDeathResult":
      return ["death-dice", outcome];
    case "respawn":
      return ["respawn"];
    case "returnByDeathUpdate":
      return ["return-by-death"];
    default:
      return [];
  }
}

/** Events that are shown after an animation. */
const STREAM_PAUSE_REQUIRED_EVENTS: ReadonlySet<ARPGContentType> = new Set([
  "judgeResult",
  "judgeInterveneResult",
  "judgeDeathResult",
  "returnByDeathUpdate",
  "respawn",
]);

type State = {
  animation: ARPGAnimation | null;
  /** Events are waiting to be shown. */
  isBusy: boolean;
  /** The latest intervention result that was received by socket. */
  liveResultId?: string;
};
type Listener = {
  /** Shows an event. The next event waits for the returned promise. */
  deliver: (event: ARPGStreamEvent) => unknown;
  /** True if a reload has already added the event to the log: its animations are skipped. */
  isShown: (event: ARPGStreamEvent) => boolean;
};

const MIN_EVENT_INTERVAL_MS = 100;
/** Fallback for animations that never report their end. */
const ANIMATION_TIMEOUT_MS = 5000;
const INITIAL_STATE: State = { animation: null, isBusy: false, liveResultId: undefined };

/** Queues the socket events of an open game: each is shown after its animations, with a short delay between them. */
export function createGameStream() {
  const useStreamState = create<State>(() => INITIAL_STATE);
  const { setState } = useStreamState;
  let listener: Listener | undefined;
  /** Events of sessions before the last `clear` are dropped. */
  let session = 0;
  let pendingCount = 0;
  let animationId = 0;
  let animationEndedAt = 0;
  let lastShownAt = 0;
  let queue = Promise.resolve();
  let pause = Promise.resolve();
  let endSleep = () => {};

  const sleep = (milliseconds: number) =>
    new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, milliseconds);
      endSleep = () => {
        clearTimeout(timer);
        resolve();
      };
    });

  async function playAnimations(event: ARPGStreamEvent, isCurrent: () => boolean) {
    const dice = Number(event.data?.content.dice) || undefined;
    const types = getAnimationsForEvent(event);
    arpgLog.info(`애니메이션 시퀀스 시작: ${types.join(" → ")}`);
    for (const type of types) {
      if (!isCurrent()) return;
      arpgLog.info(`애니메이션 시작: ${type}`);
      animationId += 1;
      setState({ animation: { id: animationId, type, dice } });
      await sleep(ANIMATION_TIMEOUT_MS);
      arpgLog.info(`애니메이션 완료: ${type}`);
    }
    if (!isCurrent()) return;
    arpgLog.info("모든 애니메이션 시퀀스 완료");
    setState({ animation: null });
    animationEndedAt = Date.now();
  }

  async function show(event: ARPGStreamEvent, receivedAt: number, isCurrent: () => boolean) {
    await pause;
    if (!isCurrent() || !listener) return;
    const { historyId, content } = isEventWithContent(event) ? event.data : {};
    const hasAnimation = content && STREAM_PAUSE_REQUIRED_EVENTS.has(content.type);
    if (hasAnimation && !listener.isShown(event)) await playAnimations(event, isCurrent);
    const readyAt = Math.max(receivedAt, animationEndedAt);
    const interval = readyAt - lastShownAt;
    lastShownAt = readyAt;
    if (interval < MIN_EVENT_INTERVAL_MS) await sleep(MIN_EVENT_INTERVAL_MS - interval);
    if (!isCurrent()) return;
    if (content?.type === "judgeInterveneResult") setState({ liveResultId: historyId });
    await listener?.deliver(event);
  }

  return {
    useStreamState,

    push(event: ARPGStreamEvent | null | undefined) {
      if (!event) return;
      const receivedAt = Date.now();
      const eventSession = session;
      pendingCount += 1;
      setState({ isBusy: true });
      queue = queue
        .then(() => show(event, receivedAt, () => eventSession === session))
        .catch((error) => unionLogger.error("A game event could not be shown", { error }))
        .then(() => {
          if (eventSession !== session) return;
          pendingCount -= 1;
          if (pendingCount === 0) setState({ isBusy: false });
        });
    },

    finishAnimation(id: number) {
      if (useStreamState.getState().animation?.id === id) endSleep();
    },

    /** Shows no events until the promise has settled. */
    pauseUntil(promise: Promise<unknown>) {
      pause = Promise.allSettled([pause, promise]).then(() => {});
    },

    /** Sets the only listener. Events without a listener are dropped; the log is refetched later. */
    listen(next: Listener) {
      listener = next;
      return () => {
        if (listener === next) listener = undefined;
      };
    },

    /** Drops pending events and stops the animation. */
    clear() {
      session += 1;
      pendingCount = 0;
      setState(INITIAL_STATE);
      endSleep();
    },
  };
}

export type GameStream = ReturnType<typeof createGameStream>;
