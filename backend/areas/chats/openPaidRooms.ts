/*
 * Takes a paid request from the payment to a stored answer or a refund. An action finds its room
 * and is checked and charged in `pay`; `handle` then marks the room as busy, acknowledges, stores
 * a sent message and awaits the `answer` callback of this kind of chat. That callback reports
 * through `emit` and has to call `save` for the payment to stand. The `running` map connects the
 * parts: it makes `pay` refuse a second request, tells clients who enter that an answer is under
 * way, and lets `stop` abort it.
 */
import { remove } from "es-toolkit";
import type { Namespace, Socket } from "socket.io";
import type { BaseMessage, CashUsage, SocketAck, UserNote } from "@/features/chat/records";
import { getModePrice } from "@/lib/prices";
import { isCrisis } from "../../answers/sensitiveMessages";
import { sendToRoom } from "../../core/sendToRoom";
import { findChatModel } from "../../seed/chatModels";
import type { World } from "../../world";
import { getPlayError } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { type Acknowledge, openRooms } from "./openRooms";
import { ANSWER_FAILED_TEXT, checkRequest, failure, success } from "./requests";
import { getUserNoteLimits } from "./userNotes";

type Action = "send" | "reroll" | "continue" | "autoPlay";

type Request = { chatId: string; message?: string; prevMessageId?: string };

type PaidRoom = {
  _id: string;
  userId: string;
  chatModelId: string;
  userNote: UserNote;
  messagedAt: string;
  messages: BaseMessage[];
};

/** A paid answer that is being written. The room accepts no other request meanwhile. */
export type PaidAnswer = {
  action: Action;
  cashUsage: CashUsage;
  signal: AbortSignal;
  emit: (event: string, ack: SocketAck) => void;
  /** Stores the answer. If it is never called, the payment is refunded. */
  save: (answer: BaseMessage) => void;
};

type Options<Room> = {
  /** Title of the payments. */
  title: string;
  actions: Action[];
  find: (userId: string, chatId: string) => Room | undefined;
  getWork: (room: Room) => StoredStory | StoredCharacter;
  /** Returns an error for requests that this kind of room rejects. */
  getError: (room: Room, action: Action, message?: string) => SocketAck | undefined;
  /** Removes the versions of the newest answer that the user didn't choose. */
  keepVersion: (room: Room, action: Action, prevMessageId?: string) => void;
  createMessage: (room: Room, sent: { role: "user"; content?: string }) => BaseMessage;
  answer: (room: Room, order: PaidAnswer) => Promise<void>;
  /** Adds listeners for other requests. */
  connect?: (socket: Socket, findRoom: (request: Request) => Room | undefined) => void;
};

/** Handles rooms with paid answers, one at a time. */
export function openPaidRooms<Room extends PaidRoom>(
  namespace: Namespace,
  world: World,
  options: Options<Room>,
) {
  // An entry means that the room is busy. The map is shared by all sockets of the namespace, so a
  // request from a second device is refused as well.
  const running = new Map<string, AbortController>();

  /** Takes the price of an answer, or returns an error. */
  function pay(room: Room, action: Action, message?: string): CashUsage | SocketAck {
    // Everything that can refuse the request, apart from a low balance, comes before the payment,
    // so a refusal costs nothing.
    const model = checkRequest(world, {
      model: findChatModel(room.chatModelId),
      isBusy: running.has(room._id),
      isSent: action === "send",
      message,
    });
    // Only an acknowledgement has `result`; this tells it from a model here, and from a payment in
    // `handle`.
    if ("result" in model) return model;
    const playError = getPlayError(world, world.accounts.find(room.userId), options.getWork(room));
    if (playError) return failure(403, playError);
    const error = options.getError(room, action, message);
    if (error) return error;
    const { isExtend } = room.userNote;
    // A mode price of 15 with a note surcharge of 5 would make 20. A message that counts as a
    // crisis is charged 0 instead, but still goes through `spend`, so that `handle` has a payment
    // to pass on or give back.
    const price = getModePrice(model) + (isExtend ? getUserNoteLimits(world).pebbitQuantity : 0);
    const title = `${options.title} · ${model.name}${isExtend ? " + 유저 노트 확장" : ""}`;
    return (
      world.wallets.spend(room.userId, isCrisis(message ?? "") ? 0 : price, title) ??
      failure(402, "페빗가 부족해요")
    );
  }

  async function handle(room: Room, action: Action, request: Request, acknowledge: Acknowledge) {
    const { _id: roomId, userId } = room;
    const cashUsage = pay(room, action, request.message);
    if ("result" in cashUsage) return acknowledge(cashUsage);
    const controller = new AbortController();
    // Nothing is awaited between the busy check in `pay` and this line, so two requests that
    // arrive together can't both get through.
    running.set(roomId, controller);
    options.keepVersion(room, action, request.prevMessageId);
    acknowledge(success());

    // To the room instead of the socket: the client may reconnect meanwhile.
    const emit = (event: string, ack: SocketAck) => sendToRoom(namespace, roomId, event, ack);
    const store = (message: BaseMessage) => {
      room.messages.push(message);
      room.messagedAt = new Date().toISOString();
    };
    // Only `send` adds a user message. For the other actions this stays undefined, and the removal
    // after a failure then matches nothing.
    const sent =
      action === "send" ? options.createMessage(room, { role: "user", content: request.message }) : undefined;
    if (sent) {
      store(sent);
      emit("userMessageCreated", success(sent));
    }
    // Set by `save`, not by `answer` returning: an answer that ends without storing anything is
    // refunded, and one that fails after saving stays paid.
    let isSaved = false;
    const save = (answer: BaseMessage) => {
      store(answer);
      isSaved = true;
    };
    try {
      await options.answer(room, { action, cashUsage, signal: controller.signal, emit, save });
    } catch (error) {
      console.error(error);
      emit("generationError", failure(500, ANSWER_FAILED_TEXT));
    } finally {
      // Runs after success, failure and abort alike. If the entry stayed, the room would refuse
      // all later requests with 409.
      running.delete(roomId);
      if (!isSaved) {
        // The client restores the text in its input.
        remove(room.messages, (stored) => stored === sent);
        world.wallets.giveBack(userId, cashUsage);
      }
    }
  }

  openRooms<Room, Request>(namespace, world, {
    // The id comes from the client, where the declared type isn't enforced, so it is turned into a
    // string first.
    find: (userId, { chatId }) => options.find(userId, String(chatId)),
    onEntered(socket, { _id }) {
      // Whoever enters now has missed the earlier events of this answer.
      if (running.has(_id)) socket.emit("characterMessageLoading", success());
    },
    connect(socket, findRoom) {
      for (const action of options.actions)
        socket.on(action, (request: Request, acknowledge: Acknowledge) => {
          const room = findRoom(request);
          if (!room) return acknowledge(failure(404, "채팅방을 찾을 수 없어요"));
          return handle(room, action, request, acknowledge);
        });
      options.connect?.(socket, findRoom);
    },
  });
  // Only signals the abort; the entry and the payment are settled in `handle` once `answer` has
  // ended. Does nothing in an idle room.
  return { stop: (roomId: string) => running.get(roomId)?.abort() };
}
