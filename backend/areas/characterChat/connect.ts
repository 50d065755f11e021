import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { Namespace } from "socket.io";
import type { SocketAck } from "@/features/chat/records";
import { PRICE_HAS_CHANGED } from "@/lib/PRICE_HAS_CHANGED";
import { sendToRoom } from "../../core/sendToRoom";
import { findChatModel } from "../../seed/chatModels";
import { findNeed } from "../../talk/findCare";
import type { World } from "../../world";
import { failure, success } from "../chats/acks";
import { checkRequest } from "../chats/checkRequest";
import { createAnswerDesk, type Order } from "../chats/createAnswerDesk";
import { getPersona } from "../chats/getPersona";
import { getRoomPrice } from "../chats/getRoomPrice";
import { type Acknowledge, openRooms } from "../chats/openRooms";
import { getObstacle } from "../content/access";
import { countPlay } from "../content/countPlay";
import { isOtherPrice } from "../wallet/isOtherPrice";
import { explainOtherPrice } from "../wallet/refuseOtherPrice";
import { type CharacterRoom, createMessage, discard } from "./createCharacterChats";
import { getNames, speak, toTalk } from "./speak";
import { writeBubbles } from "./writeBubbles";

type Request = {
  chatId: string;
  message?: string;
  prevMessageId?: string;
  requestId?: string;
  /** The most that the answer may cost, as its reader saw it. */
  shownPrice?: string;
};
type Action = "send" | "reroll" | "autoPlay";

const THINKING_MS = 900;
/** The memory takes in what was said after so many messages. */
const MEMORY_STEP = 20;

/** The reader goes on from one version of an answer: the others are gone. */
function keepVersion(room: CharacterRoom, prevMessageId?: string) {
  const kept = room.messages.find(({ _id }) => _id === prevMessageId);
  if (!kept) return;
  discard(room, (message) => message !== kept && message.parentMessageId === kept.parentMessageId);
}

/** The character chats' live connection. */
export function connectCharacterChats(namespace: Namespace, world: World) {
  const desk = createAnswerDesk(world);
  /** Nobody pays for help. */
  const isFree = (room: CharacterRoom, message?: string) =>
    findNeed(room.messages.map(toTalk), message, false, getNames(room, getPersona(world, room)?.name)) !==
    undefined;

  async function answer(room: CharacterRoom, order: Order, action: Action, requestId?: string) {
    const { speed, length } = world.operator.state.storyteller;
    const emit = (event: string, ack: SocketAck) => sendToRoom(namespace, room._id, event, ack);
    const last = room.messages.at(-1);
    const parentMessageId = action === "reroll" ? last?.parentMessageId : randomUUID();
    let isKept = false;
    try {
      emit("characterMessageLoading", success());
      await wait(THINKING_MS / speed);
      const reader = getPersona(world, room)?.name;
      const { text, isHelp } = await speak(room, { parentMessageId, reader, length });
      const fault = world.operator.takeGenerationFault({ isHalfway: true });
      const content = await writeBubbles({
        text: fault ? text.slice(0, text.length / 2) : text,
        speed,
        signal: order.signal,
        onChunk: (chunk) => emit("characterMessageGenerating", success({ chunk })),
      });
      if (fault) {
        emit("generationError", failure(fault.statusCode, fault.message, fault.errorDetail));
        return;
      }
      const { cashUsage } = order;
      const stored = createMessage(room, {
        content,
        parentMessageId,
        model: "confidant",
        cashUsage,
        isHelp,
        requestId,
      });
      room.messages.push(stored);
      isKept = true;
      if (!isHelp) countPlay(world, room.character._id);
      room.messagedAt = new Date().toISOString();
      if (room.messages.length % MEMORY_STEP < 2) room.isSummaryUpdated = true;
      emit("characterMessageGenerated", success(stored));
    } finally {
      // The message goes back to its writer.
      if (!isKept && action === "send") room.messages = room.messages.filter((stored) => stored !== last);
      order.close(isKept);
    }
  }

  /** Takes the answer's price, or says why there will be none. */
  function accept(
    room: CharacterRoom,
    action: Action,
    { message, requestId, shownPrice }: Request,
  ): Order | SocketAck {
    const { _id: roomId, chatModelId, userId } = room;
    const isSent = action === "send";
    const model = checkRequest(world, {
      model: findChatModel(chatModelId),
      isBusy: desk.isBusy(roomId),
      isSent,
      message,
    });
    if ("result" in model) return model;
    const obstacle = getObstacle(world, world.accounts.find(userId), room.character);
    if (obstacle) return failure(403, obstacle);
    if (action === "reroll" && room.messages.at(-1)?.role !== "assistant")
      return failure(400, "다시 받을 답변이 없어요");
    const price = getRoomPrice(world, model, room);
    const isCared = isFree(room, message);
    if (!isCared && isOtherPrice(shownPrice, price.most))
      return failure(409, explainOtherPrice(price), PRICE_HAS_CHANGED);
    const order = desk.accept({
      userId,
      roomId,
      requestId,
      price: isCared ? 0 : price.usual,
      title: `캐릭터 채팅 · ${model.name}${room.userNote.isExtend ? " + 유저 노트 확장" : ""}`,
    });
    return order ?? failure(402, "페빗가 부족해요");
  }

  openRooms<CharacterRoom, Request>(namespace, world, {
    find: (userId, { chatId }) => world.characterChats.find(userId, String(chatId)),
    isAnswering: ({ _id }) => desk.isBusy(_id),
    answeringEvent: "characterMessageLoading",
    connect(socket, findRoom) {
      const userId: string = socket.data.userId;
      socket.on("checkFree", (request: Request, acknowledge: Acknowledge) => {
        const room = findRoom(request);
        acknowledge(success({ isFree: room !== undefined && isFree(room, String(request.message)) }));
      });
      for (const action of ["send", "reroll", "autoPlay"] as const)
        socket.on(action, async (request: Request, acknowledge: Acknowledge) => {
          const room = findRoom(request);
          if (!room) return acknowledge(failure(404, "채팅방을 찾을 수 없어요"));
          const known = desk.findKnown({ userId, roomId: room._id, requestId: request.requestId });
          if (known) return acknowledge(success(known));
          const order = accept(room, action, request);
          if ("result" in order) return acknowledge(order);
          if (action !== "reroll") keepVersion(room, request.prevMessageId);
          acknowledge(success());
          if (action === "send") {
            const mine = createMessage(room, {
              role: "user",
              content: request.message,
              requestId: request.requestId,
            });
            room.messages.push(mine);
            room.messagedAt = new Date().toISOString();
            order.noteMessage(mine);
            sendToRoom(namespace, room._id, "userMessageCreated", success(mine));
          }
          await answer(room, order, action, request.requestId);
        });
    },
  });
}
