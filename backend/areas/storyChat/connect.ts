import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { Namespace } from "socket.io";
import type { ChatMessage } from "@/features/storyRooms/records";
import { getLengthPrice, getMultiplier } from "@/lib/prices";
import { suggestStoryReplies } from "../../answers/scenes";
import { findChatModel } from "../../seed/chatModels";
import { loadStory } from "../../seed/stories/loadStory";
import type { World } from "../../world";
import { getPersona } from "../chatProfiles/createChatProfiles";
import { openPaidRooms, type PaidAnswer } from "../chats/openPaidRooms";
import type { Acknowledge } from "../chats/openRooms";
import { failure, STOPPED, success } from "../chats/requests";
import { streamText } from "../chats/streamText";
import { countAnswer, getRoomSnapshot } from "../content/versions";
import { createEpilogueWriter, isLastScene } from "../endings/createEpilogueWriter";
import { updateMission } from "../missions/missions";
import { addUsage } from "../wallet/ledger";
import { type ChatRoom, createMessage, hasStats } from "./createChats";
import { createTurn } from "./createTurn";
import { saveTurnMemory } from "./memory/turnMemories";
import { changeStats, getStatValues } from "./stats";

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
  const epilogues = createEpilogueWriter(namespace, world);

  async function answer(room: ChatRoom, { action, cashUsage, signal, emit, keep }: PaidAnswer) {
    const { speed, length } = world.operator.state.storyteller;
    const last = room.messages.at(-1);
    const turn = room.messages.filter(({ role }) => role === "assistant").length;
    // What was paid for: the room's settings may change meanwhile.
    const { chatModelId } = room;
    const model = findChatModel(chatModelId);
    const multiplier = getMultiplier(room.maxOutputSettings, chatModelId);
    emit("characterMessageLoading", success());
    await wait(THINKING_MS / speed, undefined, { signal }).catch(() => {});

    const parentTurnId = action === "reroll" ? last?.parentTurnId : randomUUID();
    const reader = getPersona(world, room)?.name;
    const scenes = length * SCENES[multiplier];
    const { text, doing } = await createTurn(room, { parentTurnId, reader, scenes });
    const { words } = await loadStory(getRoomSnapshot(room));
    const isEnd = room.hasEnding && isLastScene(words, room, text, parentTurnId);
    const fault = world.operator.takeGenerationFault({ isHalfway: true });
    const content = await streamText({
      text: fault ? text.slice(0, text.length / 2) : text,
      speed,
      signal,
      onChunk: (chunk) => emit("characterMessageGenerating", success({ chunk })),
    });
    if (fault || !content) {
      emit("generationError", fault ? failure(fault.statusCode, fault.message, fault.errorDetail) : STOPPED);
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
      ? await suggestStoryReplies(getRoomSnapshot(room), content)
      : undefined;
    const stored: ChatMessage = createMessage(room, {
      content,
      chatModelId,
      pebbitModel: chatModelId,
      model: "storyteller",
      parentTurnId,
      isContinued: action === "continue",
      isContinuallyGeneratable: true,
      parameterSnapshots,
      dynamicChipList,
      cashUsage,
      ...(isEnd && { endingInfo: { isReached: true } }),
    });
    keep(stored);
    const more = world.wallets.spend(
      room.userId,
      // The storyteller counts a letter as a token.
      model ? getLengthPrice(model, multiplier, content.length) : 0,
      "스토리 채팅 · 출력량 추가",
    );
    if (more) stored.cashUsage = addUsage(cashUsage, more);
    countAnswer(world, room.story._id);
    if (action === "send") updateMission(world, room);
    saveTurnMemory(room, reader ?? "나", parentTurnId);
    emit("characterMessageGenerated", success(stored));
    if (isEnd) void epilogues.write(room, stored);
  }

  const { stop } = openPaidRooms<ChatRoom>(namespace, world, {
    title: "스토리 채팅",
    actions: ["send", "reroll", "continue", "autoPlay"],
    find: world.chats.find,
    getWork: ({ story }) => story,
    refuse: ({ userId, story }, _action, message = "") =>
      world.shortcuts.hasUnknown(message, { userId, storyId: story._id })
        ? failure(404, "단축어를 찾을 수 없어요", "NOT_FOUND_SHORTCUT_COMMAND")
        : undefined,
    goOnFrom(room, _action, prevMessageId) {
      epilogues.stop(room._id);
      keepVersion(room, prevMessageId);
    },
    createMessage: (room, sent) => createMessage(room, { ...sent, userId: room.userId }),
    answer,
    connect(socket, findRoom) {
      socket.on("stop", (request, acknowledge?: Acknowledge) => {
        stop(findRoom(request)?._id ?? "");
        acknowledge?.(success());
      });
      socket.on("regenerateEpilogue", (request, acknowledge?: Acknowledge) => {
        const room = findRoom(request);
        const isKnown = room !== undefined && epilogues.rewrite(room, request.messageId);
        acknowledge?.(isKnown ? success() : failure(404, "엔딩을 찾을 수 없어요"));
      });
    },
  });
}
