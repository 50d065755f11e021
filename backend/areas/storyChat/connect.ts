import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { Namespace } from "socket.io";
import type { SocketAck } from "@/features/chat/records";
import type { ChatMessage } from "@/features/storyRooms/records";
import { getLengthPrice, getMultiplier } from "@/lib/answerPrice";
import { PRICE_HAS_CHANGED } from "@/lib/PRICE_HAS_CHANGED";
import { parseShortcutTokens } from "@/lib/shortcutTokens";
import { sendToRoom } from "../../core/sendToRoom";
import { findChatModel } from "../../seed/chatModels";
import { openStory } from "../../seed/stories/openStory";
import { suggestReplies } from "../../storyteller/suggestReplies";
import type { World } from "../../world";
import { failure, success } from "../chats/acks";
import { checkRequest } from "../chats/checkRequest";
import { createAnswerDesk, type Order } from "../chats/createAnswerDesk";
import { getPersona } from "../chats/getPersona";
import { getRoomPrice } from "../chats/getRoomPrice";
import { type Acknowledge, openRooms } from "../chats/openRooms";
import { writeOut } from "../chats/writeOut";
import { getObstacle } from "../content/access";
import { countPlay } from "../content/countPlay";
import { getRoomSnapshot } from "../content/versions";
import { createEpilogueWriter } from "../endings/createEpilogueWriter";
import { isLastScene } from "../endings/isLastScene";
import { noteStoryMessage } from "../missions/noteStoryMessage";
import { addUsage } from "../wallet/addUsage";
import { isOtherPrice } from "../wallet/isOtherPrice";
import { explainOtherPrice } from "../wallet/refuseOtherPrice";
import { type ChatRoom, createMessage, hasStats } from "./createChats";
import { isHelpNext } from "./listening";
import { rememberTurn } from "./memory/rememberTurn";
import { changeStats, getStatValues } from "./stats";
import { tellTurn } from "./tellTurn";

type Request = {
  chatId: string;
  message?: string;
  prevMessageId?: string;
  requestId?: string;
  /** The most that the answer may cost, as its reader saw it. */
  shownPrice?: string;
};
type Action = "send" | "reroll" | "continue" | "autoPlay";

const THINKING_MS = 700;
const WORKING_OUT_MS = 600;
/** How many scenes an answer joins. */
const SCENES = { default: 1, "1.5x": 2, "3x": 3, "5x": 5 } as const;

/** Keeps the room's history in step with the version of an answer that the reader went on from. */
function keepVersion(room: ChatRoom, prevMessageId?: string) {
  const kept = room.messages.find(({ _id }) => _id === prevMessageId);
  if (!kept?.parentTurnId) return;
  room.messages = room.messages.filter(
    (message) => message === kept || message.parentTurnId !== kept.parentTurnId,
  );
}

/** The story chats' live connection: a room is entered once, then asked for answers that stream in. */
export function connectStoryChats(namespace: Namespace, world: World) {
  const desk = createAnswerDesk(world);
  const epilogues = createEpilogueWriter(namespace, world);

  async function answer(room: ChatRoom, order: Order, action: Action, requestId?: string) {
    const { speed, length } = world.operator.state.storyteller;
    // To the room, not to the connection: the reader's line may be cut meanwhile and come back.
    const emit = (event: string, ack: SocketAck) => sendToRoom(namespace, room._id, event, ack);
    const last = room.messages.at(-1);
    const turn = room.messages.filter(({ role }) => role === "assistant").length;
    // What was paid for: the room's settings may change meanwhile.
    const { chatModelId } = room;
    const model = findChatModel(chatModelId);
    const multiplier = getMultiplier(room.maxOutputSettings, chatModelId);
    let isKept = false;
    try {
      emit("characterMessageLoading", success());
      await wait(THINKING_MS / speed, undefined, { signal: order.signal }).catch(() => {});

      const parentTurnId = action === "reroll" ? last?.parentTurnId : randomUUID();
      const reader = getPersona(world, room)?.name;
      const scenes = length * SCENES[multiplier];
      const { text, isHelp, doing } = await tellTurn(room, { parentTurnId, reader, scenes });
      const { words } = await openStory(getRoomSnapshot(room));
      const isEnd = room.hasEnding && isLastScene(words, room, text, parentTurnId);
      const fault = world.operator.takeGenerationFault({ isHalfway: true });
      const content = await writeOut({
        text: fault ? text.slice(0, text.length / 2) : text,
        speed,
        signal: order.signal,
        onChunk: (chunk) => emit("characterMessageGenerating", success({ chunk })),
      });
      if (fault || !content) {
        const {
          statusCode,
          message: reason,
          errorDetail,
        } = fault ?? { statusCode: 409, message: "중단했어요" };
        emit("generationError", failure(statusCode, reason, errorDetail));
        return;
      }

      let parameterSnapshots: ChatMessage["parameterSnapshots"];
      if (hasStats(room.story)) {
        emit("parameterLoading", success());
        await wait(WORKING_OUT_MS / speed);
        // A new version starts from where the turn before has led.
        const before = room.messages.filter((stored) => stored.parentTurnId !== parentTurnId);
        parameterSnapshots = changeStats(getStatValues(before), doing, `${room._id} ${turn}`);
      }
      const dynamicChipList = room.isAutoRecommendUserNextMessage
        ? await suggestReplies(getRoomSnapshot(room), content)
        : undefined;
      const more = world.wallets.spend(
        room.userId,
        // The storyteller counts a letter as a token.
        model ? getLengthPrice(model, multiplier, content.length) : 0,
        "스토리 채팅 · 출력량 추가",
      );
      const stored: ChatMessage = createMessage(room, {
        content,
        chatModelId,
        pebbitModel: chatModelId,
        model: "storyteller",
        parentTurnId,
        isContinued: action === "continue",
        isContinuallyGeneratable: !isHelp,
        isHelp,
        parameterSnapshots,
        dynamicChipList,
        cashUsage: more ? addUsage(order.cashUsage, more) : order.cashUsage,
        requestId,
        ...(isEnd && { endingInfo: { isReached: true } }),
      });
      room.messages.push(stored);
      isKept = true;
      room.messagedAt = new Date().toISOString();
      if (!isHelp) {
        countPlay(world, room.story._id);
        if (action === "send") noteStoryMessage(world, room);
        rememberTurn(room, words, reader ?? "나", parentTurnId);
      }
      emit("characterMessageGenerated", success(stored));
      if (isEnd) void epilogues.write(room, stored);
    } finally {
      // The message goes back to its writer.
      if (!isKept && action === "send") room.messages = room.messages.filter((stored) => stored !== last);
      order.close(isKept);
    }
  }

  const hasUnknownShortcut = ({ userId, story }: ChatRoom, message = "") =>
    parseShortcutTokens(message).some(
      (part) =>
        part.type === "shortcut" && !world.shortcuts.isUsable(part.id, { userId, storyId: story._id }),
    );

  /** Takes the answer's price, or says why there will be none. */
  function accept(
    room: ChatRoom,
    action: Action,
    { message, requestId, shownPrice }: Request,
  ): Order | SocketAck {
    const { chatModelId } = room;
    const isBusy = desk.isBusy(room._id);
    const model = checkRequest(world, {
      model: findChatModel(chatModelId),
      isBusy,
      isSent: action === "send",
      message,
    });
    if ("result" in model) return model;
    const obstacle = getObstacle(world, world.accounts.find(room.userId), room.story);
    if (obstacle) return failure(403, obstacle);
    if (hasUnknownShortcut(room, message))
      return failure(404, "단축어를 찾을 수 없어요", "NOT_FOUND_SHORTCUT_COMMAND");
    const price = getRoomPrice(world, model, room);
    const isFree = isHelpNext(room, { reader: getPersona(world, room)?.name, message });
    if (!isFree && isOtherPrice(shownPrice, price.most))
      return failure(409, explainOtherPrice(price), PRICE_HAS_CHANGED);
    const order = desk.accept({
      userId: room.userId,
      roomId: room._id,
      requestId,
      price: isFree ? 0 : price.usual,
      title: `스토리 채팅 · ${model.name}${room.userNote.isExtend ? " + 유저 노트 확장" : ""}`,
    });
    return order ?? failure(402, "페빗가 부족해요");
  }

  openRooms<ChatRoom, Request>(namespace, world, {
    find: (userId, { chatId }) => world.chats.find(userId, String(chatId)),
    isAnswering: ({ _id }) => desk.isBusy(_id),
    answeringEvent: "characterMessageLoading",
    connect(socket, findRoom) {
      const userId: string = socket.data.userId;

      socket.on("stop", (request: Request, acknowledge?: Acknowledge) => {
        desk.stop(findRoom(request)?._id ?? "");
        acknowledge?.(success());
      });

      socket.on(
        "regenerateEpilogue",
        (request: Request & { messageId?: string }, acknowledge?: Acknowledge) => {
          const room = findRoom(request);
          const isKnown = room !== undefined && epilogues.rewrite(room, request.messageId);
          acknowledge?.(isKnown ? success() : failure(404, "엔딩을 찾을 수 없어요"));
        },
      );

      for (const action of ["send", "reroll", "continue", "autoPlay"] as const)
        socket.on(action, async (request: Request, acknowledge: Acknowledge) => {
          const room = findRoom(request);
          if (!room) return acknowledge(failure(404, "채팅방을 찾을 수 없어요"));
          const known = desk.findKnown({ userId, roomId: room._id, requestId: request.requestId });
          if (known) return acknowledge(success(known));
          const order = accept(room, action, request);
          if ("result" in order) return acknowledge(order);
          epilogues.stop(room._id);
          keepVersion(room, request.prevMessageId);
          acknowledge(success());
          if (action === "send") {
            const { message: content, requestId } = request;
            const mine = createMessage(room, { role: "user", userId, content, requestId });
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
