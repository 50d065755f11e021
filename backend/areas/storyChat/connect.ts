/*
 * Answers the messages of story chats over sockets. The shared paid rooms call back into this code
 * to find a room, check a message, drop unwanted versions and write the answer. An answer is
 * composed in full, streamed in chunks, given new stats and reply suggestions, stored, and charged
 * for its length before the client hears that it is finished. An ending then starts an epilogue,
 * which the next message or a request to rewrite it can interrupt or replace.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { Namespace } from "socket.io";
import type { ChatMessage } from "@/features/storyChat/records";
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

/**
 * Both pauses are divided by the operator's speed, so speed 2 turns 700 ms into 350 ms.
 */
const THINKING_MS = 700;
const STATS_MS = 600;
/** Number of scenes by output length. */
const SCENE_COUNTS = { default: 1, "1.5x": 2, "3x": 3, "5x": 5 } as const;

/** Removes all other versions of the answer. */
function keepVersion(room: ChatRoom, prevMessageId?: string) {
  // With three versions of one turn, naming the second removes the first and third. The turn id
  // must exist: otherwise each message without one would count as another version and be removed.
  const kept = room.messages.find(({ _id }) => _id === prevMessageId);
  if (!kept?.parentTurnId) return;
  room.messages = room.messages.filter(
    (message) => message === kept || message.parentTurnId !== kept.parentTurnId,
  );
}

export function connectStoryChats(namespace: Namespace, world: World) {
  const epilogues = createEpilogueWriter(namespace, world);

  async function answer(room: ChatRoom, { action, cashUsage, signal, emit, save }: PaidAnswer) {
    const { speed, length } = world.operator.state.answers;
    const last = room.messages.at(-1);
    const turn = room.messages.filter(({ role }) => role === "assistant").length;
    // The paid model: the room's settings may change meanwhile.
    const { chatModelId } = room;
    const model = findChatModel(chatModelId);
    const multiplier = getMultiplier(room.maxOutputSettings, chatModelId);
    emit("characterMessageLoading", success());
    // Stopping during this pause must not throw, so the rejection is swallowed; empty text is
    // reported as stopped further down.
    await wait(THINKING_MS / speed, undefined, { signal }).catch(() => {});

    // A reroll keeps the turn id of the last message, which makes the new answer another version
    // of that turn. Other actions start a new turn.
    const parentTurnId = action === "reroll" ? last?.parentTurnId : randomUUID();
    const userName = getPersona(world, room)?.name;
    // An operator length of 2 with a "3x" room gives 2 * 3 = 6 scenes.
    const sceneCount = length * SCENE_COUNTS[multiplier];
    const { text, userAction } = await createTurn(room, { parentTurnId, userName, sceneCount });
    const { words } = await loadStory(getRoomSnapshot(room));
    const isEnd = room.hasEnding && isLastScene(words, room, text, parentTurnId);
    const fault = world.operator.takeGenerationFault({ isHalfway: true });
    // A simulated fault streams the first half of the text, so the client sees an answer break
    // off: of 501 letters, 250 arrive.
    const content = await streamText({
      text: fault ? text.slice(0, text.length / 2) : text,
      speed,
      signal,
      onChunk: (chunk) => emit("characterMessageGenerating", success({ chunk })),
    });
    // Leaving here means that nothing is stored, counted or charged for length. Text that is not
    // empty goes on, even if it is shorter than planned.
    if (fault || !content) {
      emit("generationError", fault ? failure(fault.statusCode, fault.message, fault.errorDetail) : STOPPED);
      return;
    }

    let parameterSnapshots: ChatMessage["parameterSnapshots"];
    if (hasStats(room.story)) {
      emit("parameterLoading", success());
      await wait(STATS_MS / speed);
      // A new version of an answer starts from the values of the turn before.
      const before = room.messages.filter((stored) => stored.parentTurnId !== parentTurnId);
      parameterSnapshots = changeStats(getStatValues(before), userAction, `${room._id} ${turn}`);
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
    save(stored);
    // The extra charge depends on the length of the finished text, so it cannot be taken in
    // advance. If it yields no payment, the answer stays stored with its first usage.
    const additional = world.wallets.spend(
      room.userId,
      // Each letter counts as a token.
      model ? getLengthPrice(model, multiplier, content.length) : 0,
      "스토리 채팅 · 출력량 추가",
    );
    // This has to happen before the finished message is sent, so that the client sees the combined
    // usage.
    if (additional) stored.cashUsage = addUsage(cashUsage, additional);
    countAnswer(world, room.story._id);
    // Rerolls, continuations and automatic play do not advance the mission.
    if (action === "send") updateMission(world, room);
    saveTurnMemory(room, userName ?? "나", parentTurnId);
    emit("characterMessageGenerated", success(stored));
    // The epilogue is not awaited: the answer counts as done, and its message has gone out before
    // the epilogue begins.
    if (isEnd) void epilogues.write(room, stored);
  }

  const { stop } = openPaidRooms<ChatRoom>(namespace, world, {
    title: "스토리 채팅",
    actions: ["send", "reroll", "continue", "autoPlay"],
    find: world.chats.find,
    getWork: ({ story }) => story,
    // Looks for unknown shortcuts in the message; actions without a message are checked as empty
    // text.
    getError: ({ userId, story }, _action, message = "") =>
      world.shortcuts.hasUnknown(message, { userId, storyId: story._id })
        ? failure(404, "단축어를 찾을 수 없어요", "NOT_FOUND_SHORTCUT_COMMAND")
        : undefined,
    // The epilogue is stopped first, so it does not go on writing for an answer that is about to
    // be removed.
    keepVersion(room, _action, prevMessageId) {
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
        // Acknowledges success only if the room was found and the epilogue writer accepted the
        // message id.
        const isKnown = room !== undefined && epilogues.rewrite(room, request.messageId);
        acknowledge?.(isKnown ? success() : failure(404, "엔딩을 찾을 수 없어요"));
      });
    },
  });
}
