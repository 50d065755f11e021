import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { Namespace } from "socket.io";
import type { CashUsage, SocketAck } from "@/features/chat/records";
import type { ChatMessage } from "@/features/storyChat/records";
import { parseShortcutTokens } from "@/lib/shortcutTokens";
import { sendToRoom } from "../../core/sendToRoom";
import { findChatModel } from "../../seed/chatModels";
import type { World } from "../../world";
import { type ChatRoom, createMessage, hasStats } from "./createChats";
import { changeStats, getStatValues } from "./stats";
import { suggestReplies } from "./suggestReplies";
import { tellTurn } from "./tellTurn";
import { writeOut } from "./writeOut";

type Request = { chatId: string; message?: string; prevMessageId?: string };
type Acknowledge = (ack: SocketAck) => void;
type Action = "send" | "reroll" | "continue" | "autoPlay";

const success = (data?: unknown): SocketAck => ({ result: "success", data });
const fail = (statusCode: number, message: string, errorDetail?: string): SocketAck => ({
  result: "fail",
  error: { statusCode, message, errorDetail },
});

const THINKING_MS = 700;
const WORKING_OUT_MS = 600;
/** How many scenes an answer joins. */
const SCENES = { default: 1, "1.5x": 2, "3x": 3, "5x": 5 } as const;
const MESSAGE_LENGTH = 2000;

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
  const running = new Map<string, AbortController>();

  async function generate(room: ChatRoom, cashUsage: CashUsage, action: Action) {
    const stop = new AbortController();
    running.set(room._id, stop);
    const { speed, length } = world.operator.state.storyteller;
    // To the room, not to the connection: the reader's line may be cut meanwhile and come back.
    const emit = (event: string, ack: SocketAck) => sendToRoom(namespace, room._id, event, ack);
    const last = room.messages.at(-1);
    const turn = room.messages.filter(({ role }) => role === "assistant").length;
    let isKept = false;
    try {
      emit("characterMessageLoading", success());
      await wait(THINKING_MS / speed, undefined, { signal: stop.signal }).catch(() => {});

      const multiplier = room.maxOutputSettings.find(({ chatModelId }) => chatModelId === room.chatModelId);
      const parentTurnId = action === "reroll" ? last?.parentTurnId : randomUUID();
      const { text, move } = await tellTurn(room, {
        parentTurnId,
        scenes: length * SCENES[multiplier?.maxOutputMultiplier ?? "default"],
      });
      const content = await writeOut({
        text,
        speed,
        signal: stop.signal,
        onChunk: (chunk) => emit("characterMessageGenerating", success({ chunk })),
      });
      if (!content) {
        emit("generationError", fail(409, "중단했어요"));
        return;
      }

      let parameterSnapshots: ChatMessage["parameterSnapshots"];
      if (hasStats(room.story)) {
        emit("parameterLoading", success());
        await wait(WORKING_OUT_MS / speed);
        // A new version starts from where the turn before has led.
        const before = room.messages.filter((stored) => stored.parentTurnId !== parentTurnId);
        parameterSnapshots = changeStats(getStatValues(before), move, `${room._id} ${turn}`);
      }
      const answer: ChatMessage = createMessage(room, {
        content,
        chatModelId: room.chatModelId,
        pebbitModel: room.chatModelId,
        model: "storyteller",
        parentTurnId,
        isContinued: action === "continue",
        isContinuallyGeneratable: true,
        parameterSnapshots,
        dynamicChipList: room.isAutoRecommendUserNextMessage
          ? await suggestReplies(room.story._id, content)
          : undefined,
        cashUsage,
      });
      room.messages.push(answer);
      isKept = true;
      room.messagedAt = new Date().toISOString();
      emit("characterMessageGenerated", success(answer));
    } finally {
      if (!isKept) {
        // Without an answer there is nothing to pay, and the message goes back to its writer.
        world.wallets.giveBack(room.userId, cashUsage);
        if (action === "send") room.messages = room.messages.filter((stored) => stored !== last);
      }
      running.delete(room._id);
    }
  }

  const hasUnknownShortcut = ({ userId, story }: ChatRoom, message = "") =>
    parseShortcutTokens(message).some(
      (part) =>
        part.type === "shortcut" && !world.shortcuts.isUsable(part.id, { userId, storyId: story._id }),
    );

  /** Takes the answer's price, or says why there will be none. */
  function charge(room: ChatRoom, action: Action, message?: string): CashUsage | SocketAck {
    const fault = world.operator.takeGenerationFault();
    if (fault) return fail(fault.statusCode, fault.message, fault.errorDetail);
    if (running.has(room._id)) return fail(409, "이미 답변을 쓰고 있어요");
    const model = findChatModel(room.chatModelId);
    if (!model || model.deletedAt) return fail(410, "채팅 모드가 종료되었어요");
    if (action === "send" && !message?.trim()) return fail(400, "메시지를 입력해 주세요");
    if (message && message.length > MESSAGE_LENGTH)
      return fail(400, `${MESSAGE_LENGTH}자 이하로 입력해 주세요`);
    if (hasUnknownShortcut(room, message))
      return fail(404, "단축어를 찾을 수 없어요", "NOT_FOUND_SHORTCUT_COMMAND");
    return (
      world.wallets.spend(room.userId, model.pebbitQuantity, `스토리 대화 · ${model.name}`) ??
      fail(402, "페빗이 부족해요")
    );
  }

  namespace.on("connection", (socket) => {
    const userId: string = socket.data.userId;
    const find = (chatId: unknown) => world.chats.find(userId, String(chatId));

    socket.on("enter", ({ chatId }: Request, acknowledge: Acknowledge) => {
      const room = find(chatId);
      if (room) socket.join(room._id);
      acknowledge(room ? success() : fail(404, "채팅방을 찾을 수 없어요"));
    });

    socket.on("stop", ({ chatId }: Request, acknowledge?: Acknowledge) => {
      running.get(find(chatId)?._id ?? "")?.abort();
      acknowledge?.(success());
    });

    const answer = (action: Action) => async (request: Request, acknowledge: Acknowledge) => {
      const room = find(request.chatId);
      if (!room) return acknowledge(fail(404, "채팅방을 찾을 수 없어요"));
      const charged = charge(room, action, request.message);
      if ("result" in charged) return acknowledge(charged);
      keepVersion(room, request.prevMessageId);
      acknowledge(success());
      if (action === "send" && request.message) {
        const mine = createMessage(room, { role: "user", userId, content: request.message });
        room.messages.push(mine);
        sendToRoom(namespace, room._id, "userMessageCreated", success(mine));
      }
      await generate(room, charged, action);
    };
    for (const action of ["send", "reroll", "continue", "autoPlay"] as const)
      socket.on(action, answer(action));

    socket.emit("connectServer", success());
  });
}
