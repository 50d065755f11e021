import { randomUUID } from "node:crypto";
import type {
  ARPGEventType,
  ARPGGameHistory,
  ARPGGameHistoryContent,
  ARPGStreamEvent,
} from "@/features/arpg/records/history";
import { addHistory, type GameCard } from "../cards";

export type TurnLogOptions = {
  card: GameCard;
  turnId: string;
  emit?: (event: ARPGEventType, message: ARPGStreamEvent) => void;
  /** Delays between entries; none by default. */
  wait?: (milliseconds: number) => Promise<unknown>;
  now?: () => string;
};

/** Adds the entries of a turn to the card's log and sends them to the player. */
export function createTurnLog({
  card,
  turnId,
  emit = () => {},
  wait = async () => {},
  now = () => new Date().toISOString(),
}: TurnLogOptions) {
  const send = (event: ARPGEventType, { _id, role, status, content }: ARPGGameHistory) =>
    emit(event, {
      data: { historyId: _id, characterCardId: card._id, turnId, role, status, content },
    });
  const finish = (event: ARPGEventType, history: ARPGGameHistory, change: Partial<ARPGGameHistory>) => {
    Object.assign(history, change, { updatedAt: now() });
    send(event, history);
  };

  return {
    card,
    turnId,
    pause: wait,
    /** Adds a complete entry. */
    add(event: ARPGEventType, content: ARPGGameHistoryContent) {
      const history = addHistory(card, content, { turnId, at: now() });
      send(event, history);
      return history;
    },
    /** Adds an entry whose content follows after a delay. */
    async write(event: ARPGEventType, content: ARPGGameHistoryContent, milliseconds: number) {
      const history = addHistory(card, { type: content.type }, { turnId, at: now(), status: "start" });
      send(event, history);
      await wait(milliseconds);
      finish(event, history, { content, status: "end" });
    },
    /** Adds an entry that fails after a delay. */
    async fail(event: ARPGEventType, content: ARPGGameHistoryContent, milliseconds: number) {
      const history = addHistory(card, content, { turnId, at: now(), status: "start" });
      send(event, history);
      await wait(milliseconds);
      finish(event, history, { status: "error" });
    },
    /** Changes an entry. */
    update: (event: ARPGEventType, history: ARPGGameHistory, content: Partial<ARPGGameHistoryContent>) =>
      finish(event, history, { content: { ...history.content, ...content } }),
    /** Makes the app refetch the status; not part of the log. */
    sendStatusUpdate: () =>
      emit("statusUpdate", {
        data: {
          historyId: randomUUID(),
          characterCardId: card._id,
          turnId,
          role: "assistant",
          status: "end",
          content: { type: "statusUpdate" },
        },
      }),
    end: () => emit("endTurn", {}),
  };
}

export type TurnLog = ReturnType<typeof createTurnLog>;

/** Delays in milliseconds. */
export const DELAYS_MS = {
  action: 1100,
  check: 800,
  situation: 900,
  /** Before a result. */
  suspense: 900,
  /** Duration of the app's dice animations. */
  dice: 5500,
};

/** Delay before an animation covers the text. */
export const getReadingTime = (text = "") => Math.min(3000, text.length * 20);
/** Delay before several cards push the text away. */
export const getLongReadingTime = (text = "") => Math.min(5000, text.length * 40);
