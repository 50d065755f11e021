import { randomUUID } from "node:crypto";
import type {
  ARPGEventType,
  ARPGGameHistory,
  ARPGGameHistoryContent,
  ARPGStreamEvent,
} from "@/features/arpg/records/history";
import { addHistory } from "../addHistory";
import type { GameCard } from "../GameCard";

export type StageOptions = {
  card: GameCard;
  turnId: string;
  emit?: (event: ARPGEventType, message: ARPGStreamEvent) => void;
  /** The time that something takes to be written. */
  wait?: (milliseconds: number) => Promise<unknown>;
  now?: () => string;
};

/** Where one turn is told: everything goes into the card's log and to whoever watches. */
export function createStage({
  card,
  turnId,
  emit = () => {},
  wait = async () => {},
  now = () => new Date().toISOString(),
}: StageOptions) {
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
    /** Comes whole. */
    tell(event: ARPGEventType, content: ARPGGameHistoryContent) {
      const history = addHistory(card, content, { turnId, at: now() });
      send(event, history);
      return history;
    },
    /** Stands as a line with a cursor until it is written. */
    async write(event: ARPGEventType, content: ARPGGameHistoryContent, milliseconds: number) {
      const history = addHistory(card, { type: content.type }, { turnId, at: now(), status: "start" });
      send(event, history);
      await wait(milliseconds);
      finish(event, history, { content, status: "end" });
    },
    /** Begins to write and breaks off. */
    async fail(event: ARPGEventType, content: ARPGGameHistoryContent, milliseconds: number) {
      const history = addHistory(card, content, { turnId, at: now(), status: "start" });
      send(event, history);
      await wait(milliseconds);
      finish(event, history, { status: "error" });
    },
    /** Tells an entry once more, with what has become of it. */
    change: (event: ARPGEventType, history: ARPGGameHistory, content: Partial<ARPGGameHistoryContent>) =>
      finish(event, history, { content: { ...history.content, ...content } }),
    /** The sheet's numbers have changed; the log keeps nothing of it. */
    refreshStatus: () =>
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

export type Stage = ReturnType<typeof createStage>;
