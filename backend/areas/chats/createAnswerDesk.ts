import type { CashUsage } from "@/features/chat/records";
import type { EngineMessage, KnownRequest } from "@/features/chatEngine/records";
import type { World } from "../../world";

type Request = {
  userId: string;
  roomId: string;
  /** The sender's own id of it; older apps have none. */
  requestId?: string;
  price: number;
  /** Names the payment in the person's list. */
  title: string;
};

/** One answer on its way: it is paid, and its room takes no other meanwhile. */
export type Order = {
  cashUsage: CashUsage;
  signal: AbortSignal;
  /** What a repeated request is told that it had sent. */
  noteMessage: (message: EngineMessage) => void;
  /** Without an answer there is nothing to pay, and the same request may be tried again. */
  close: (isAnswered: boolean) => void;
};

/** Takes the requests for answers: one at a time in each room, and each only once, however often it arrives. */
export function createAnswerDesk({ wallets }: Pick<World, "wallets">) {
  const running = new Map<string, AbortController>();
  const known = new Map<string, KnownRequest>();
  const getKey = ({ userId, roomId, requestId }: Omit<Request, "price" | "title">) =>
    requestId && [userId, roomId, requestId].join(" ");

  return {
    isBusy: (roomId: string) => running.has(roomId),
    stop: (roomId: string) => running.get(roomId)?.abort(),

    /** What to tell about a request that came before. */
    findKnown: (request: Omit<Request, "price" | "title">) => known.get(getKey(request) ?? ""),

    /** Nothing when there are too few pebbits. */
    accept({ price, title, ...request }: Request): Order | undefined {
      const { userId, roomId } = request;
      const cashUsage = wallets.spend(userId, price, title);
      if (!cashUsage) return undefined;
      const stop = new AbortController();
      running.set(roomId, stop);
      const receipt: KnownRequest = { isKnown: true, isRunning: true };
      const key = getKey(request);
      if (key) known.set(key, receipt);
      return {
        cashUsage,
        signal: stop.signal,
        noteMessage(message) {
          receipt.message = message;
        },
        close(isAnswered) {
          running.delete(roomId);
          receipt.isRunning = false;
          if (isAnswered) return;
          wallets.giveBack(userId, cashUsage);
          if (key) known.delete(key);
        },
      };
    },
  };
}
