/*
 * Plays one answer of a character over a socket namespace: it announces loading, pauses, streams
 * the text in chunks, and then either reports a fault or saves the message and announces it.
 * `openPaidRooms` is given the callbacks and hands `answer` the cost, the abort signal and the
 * functions to emit and save. Versions that the user passed over are discarded through
 * `keepVersion`, except on a reroll, which adds one more version.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { Namespace } from "socket.io";
import type { World } from "../../world";
import { getPersona } from "../chatProfiles/createChatProfiles";
import { openPaidRooms, type PaidAnswer } from "../chats/openPaidRooms";
import { failure, success } from "../chats/requests";
import { streamBubbles } from "../chats/streamText";
import { countAnswer } from "../content/versions";
import { createAnswer } from "./answers";
import { type CharacterRoom, createMessage, discardMessages } from "./createCharacterChats";

const THINKING_MS = 900;
/** Number of messages after which the summary is updated. */
const SUMMARY_INTERVAL = 20;

/** Discards all other versions of the answer. */
function keepVersion(room: CharacterRoom, prevMessageId?: string) {
  const kept = room.messages.find(({ _id }) => _id === prevMessageId);
  // A missing or unknown id leaves all versions in place.
  if (!kept) return;
  discardMessages(room, (message) => message !== kept && message.parentMessageId === kept.parentMessageId);
}

export function connectCharacterChats(namespace: Namespace, world: World) {
  async function answer(room: CharacterRoom, { action, cashUsage, signal, emit, save }: PaidAnswer) {
    const { speed, length } = world.operator.state.answers;
    // A reroll shares the id of the last message and so becomes another version of it. Other
    // actions start a new group.
    const parentMessageId = action === "reroll" ? room.messages.at(-1)?.parentMessageId : randomUUID();
    emit("characterMessageLoading", success());
    await wait(THINKING_MS / speed);
    const userName = getPersona(world, room)?.name;
    const text = await createAnswer(room, { parentMessageId, userName, length });
    // A fault halfway lets half of the text through: of 200 characters, 100 are streamed. The
    // return below comes before `save`, so nothing of it is stored or counted.
    const fault = world.operator.takeGenerationFault({ isHalfway: true });
    const content = await streamBubbles({
      text: fault ? text.slice(0, text.length / 2) : text,
      speed,
      signal,
      onChunk: (chunk) => emit("characterMessageGenerating", success({ chunk })),
    });
    if (fault) {
      emit("generationError", failure(fault.statusCode, fault.message, fault.errorDetail));
      return;
    }
    const stored = createMessage(room, {
      content,
      parentMessageId,
      model: "confidant",
      cashUsage,
    });
    save(stored);
    countAnswer(world, room.character._id);
    // A turn can add two messages and step over the exact multiple, for example from 19 to 21.
    // Accepting a remainder of 0 or 1 still catches it.
    if (room.messages.length % SUMMARY_INTERVAL < 2) room.isSummaryUpdated = true;
    emit("characterMessageGenerated", success(stored));
  }

  openPaidRooms<CharacterRoom>(namespace, world, {
    title: "캐릭터 채팅",
    actions: ["send", "reroll", "autoPlay"],
    find: world.characterChats.find,
    getWork: ({ character }) => character,
    // Opening messages have the role `starting-set-assistant`, so a room that holds nothing else
    // has no answer to reroll.
    getError: ({ messages }, action) =>
      action === "reroll" && messages.at(-1)?.role !== "assistant"
        ? failure(400, "다시 받을 답변이 없어요")
        : undefined,
    keepVersion(room, action, prevMessageId) {
      if (action !== "reroll") keepVersion(room, prevMessageId);
    },
    createMessage,
    answer,
  });
}
