import { difference, remove } from "es-toolkit";
import type { Namespace, Socket } from "socket.io";
import type { CashUsage, SocketAck, UserNote } from "@/features/chat/records";
import type { EngineMessage, KnownRequest } from "@/features/chatEngine/records";
import { PRICE_HAS_CHANGED } from "@/lib/PRICE_HAS_CHANGED";
import { sendToRoom } from "../../core/sendToRoom";
import { findChatModel } from "../../seed/chatModels";
import type { World } from "../../world";
import { getObstacle } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { isOtherPrice } from "../wallet/isOtherPrice";
import { explainOtherPrice } from "../wallet/refuseOtherPrice";
import { failure, STOPPED, success, UNWRITTEN } from "./acks";
import { checkRequest } from "./checkRequest";
import { getRoomPrice } from "./getRoomPrice";
import { type Acknowledge, openRooms } from "./openRooms";

type Action = "send" | "reroll" | "continue" | "autoPlay";

type Request = {
  chatId: string;
  message?: string;
  prevMessageId?: string;
  /** The sender's own id of it; older apps have none. */
  requestId?: string;
  /** The most that the answer may cost, as its reader saw it. */
  shownPrice?: string;
};

type PaidRoom = Parameters<typeof getRoomPrice>[2] & {
  _id: string;
  userId: string;
  chatModelId: string;
  userNote: UserNote;
  messagedAt: string;
  messages: EngineMessage[];
};

/** One answer on its way: it is paid, and its room takes no other meanwhile. */
export type Order = {
  action: Action;
  requestId?: string;
  cashUsage: CashUsage;
  signal: AbortSignal;
  emit: (event: string, ack: SocketAck) => void;
  /**
   * Puts the answer into the room. Without one there is nothing to pay. Throws when the room was deleted meanwhile:
   * what follows from an answer comes after this.
   */
  keep: (answer: EngineMessage) => void;
};

type Kind<Room> = {
  /** Names the payments. */
  title: string;
  actions: Action[];
  find: (userId: string, chatId: string) => Room | undefined;
  getWork: (room: Room) => StoredStory | StoredCharacter;
  /** Nobody pays for help. */
  isHelpNext: (room: Room, message?: string) => boolean;
  /** Why there is no answer, besides what holds for all rooms. */
  refuse: (room: Room, action: Action, message?: string) => SocketAck | undefined;
  /** The room goes on from the version of an answer that its reader saw. */
  goOnFrom: (room: Room, action: Action, prevMessageId?: string) => void;
  createMessage: (room: Room, sent: { role: "user"; content?: string; requestId?: string }) => EngineMessage;
  answer: (room: Room, order: Order) => Promise<void>;
  /** Adds what else can be asked for. */
  connect: (socket: Socket, findRoom: (request: Request) => Room | undefined) => void;
};

const GONE = new Error("The room was deleted");

/**
 * Rooms in which a reader pays for answers: one at a time in each, and each request only once, however often it
 * arrives. Answers what stops the one that a room is waiting for.
 */
export function openPaidRooms<Room extends PaidRoom>(namespace: Namespace, world: World, kind: Kind<Room>) {
  const running = new Map<string, AbortController>();
  const known = new Map<string, KnownRequest>();

  /** Takes an answer's price, or says why there will be none. */
  function pay(room: Room, action: Action, { message, shownPrice }: Request): CashUsage | SocketAck {
    const model = checkRequest(world, {
      model: findChatModel(room.chatModelId),
      isBusy: running.has(room._id),
      isSent: action === "send",
      message,
    });
    if ("result" in model) return model;
    const obstacle = getObstacle(world, world.accounts.find(room.userId), kind.getWork(room));
    if (obstacle) return failure(403, obstacle);
    const refusal = kind.refuse(room, action, message);
    if (refusal) return refusal;
    const price = getRoomPrice(world, model, room);
    const isFree = kind.isHelpNext(room, message);
    if (!isFree && isOtherPrice(shownPrice, price.most))
      return failure(409, explainOtherPrice(price), PRICE_HAS_CHANGED);
    const title = `${kind.title} · ${model.name}${room.userNote.isExtend ? " + 유저 노트 확장" : ""}`;
    return (
      world.wallets.spend(room.userId, isFree ? 0 : price.usual, title) ?? failure(402, "페빗가 부족해요")
    );
  }

  async function take(room: Room, action: Action, request: Request, acknowledge: Acknowledge) {
    const { _id: roomId, userId } = room;
    const { message: content, requestId, prevMessageId } = request;
    const key = requestId ? [userId, roomId, requestId].join(" ") : "";
    const before = known.get(key);
    if (before) return acknowledge(success(before));
    const cashUsage = pay(room, action, request);
    if ("result" in cashUsage) return acknowledge(cashUsage);
    const stop = new AbortController();
    running.set(roomId, stop);
    const receipt: KnownRequest = { isKnown: true, isRunning: true };
    if (key) known.set(key, receipt);
    const versions = room.messages;
    kind.goOnFrom(room, action, prevMessageId);
    // The other versions of the answer go in all windows.
    for (const { _id: messageId } of difference(versions, room.messages))
      if (messageId) world.live.tell(roomId, "messageDeleted", { messageId });
    acknowledge(success());

    // To the room, not to the connection: the reader's line may be cut meanwhile and come back.
    const emit = (event: string, ack: SocketAck) => sendToRoom(namespace, roomId, event, ack);
    const store = (message: EngineMessage) => {
      room.messages.push(message);
      room.messagedAt = new Date().toISOString();
    };
    if (action === "send") {
      receipt.message = kind.createMessage(room, { role: "user", content, requestId });
      store(receipt.message);
      emit("userMessageCreated", success(receipt.message));
    }
    const isThere = () => kind.find(userId, roomId) !== undefined;
    const endWatch = world.live.whenGone(roomId, isThere, () => {
      world.wallets.giveBack(userId, cashUsage);
      stop.abort();
    });
    let isKept = false;
    const keep = (answer: EngineMessage) => {
      if (!isThere()) throw GONE;
      store(answer);
      isKept = true;
    };
    try {
      await kind.answer(room, { action, requestId, cashUsage, signal: stop.signal, emit, keep });
    } catch (error) {
      if (error !== GONE) console.error(error);
      emit("generationError", error === GONE ? STOPPED : failure(500, UNWRITTEN));
    } finally {
      endWatch();
      running.delete(roomId);
      receipt.isRunning = false;
      if (!isKept) {
        // The message goes back to its writer, who may send it again.
        remove(room.messages, (stored) => stored === receipt.message);
        world.wallets.giveBack(userId, cashUsage);
        known.delete(key);
      }
    }
  }

  openRooms<Room, Request>(namespace, world, {
    find: (userId, { chatId }) => kind.find(userId, String(chatId)),
    isAnswering: ({ _id }) => running.has(_id),
    answeringEvent: "characterMessageLoading",
    connect(socket, findRoom) {
      for (const action of kind.actions)
        socket.on(action, (request: Request, acknowledge: Acknowledge) => {
          const room = findRoom(request);
          if (!room) return acknowledge(failure(404, "채팅방을 찾을 수 없어요"));
          return take(room, action, request, acknowledge);
        });
      kind.connect(socket, findRoom);
    },
  });
  return { stop: (roomId: string) => running.get(roomId)?.abort() };
}
