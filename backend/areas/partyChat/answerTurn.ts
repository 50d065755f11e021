/*
 * Writes the story's answer to a turn of a party and settles its payments. `endTurnWhenDone`
 * decides whether the turn is complete and starts `answerTurn`, which builds the text from the
 * party's messages, streams it and saves it. `party.isAnswering` marks a running answer and keeps
 * a second one from starting. Payments wait in `party.payments` until a saved answer takes them or
 * a refund returns them. After a failure the turn count and the members' statuses stay as they
 * are, so the same turn can be answered again.
 */
import { setTimeout as wait } from "node:timers/promises";
import { partition } from "es-toolkit";
import type { CashUsage } from "@/features/chat/records";
import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import { answerInStory } from "../../answers/answerInStory";
import { suggestStoryReplies } from "../../answers/scenes";
import type { GenerationFault } from "../../operator/createOperator";
import { loadStory } from "../../seed/stories/loadStory";
import type { World } from "../../world";
import { ANSWER_FAILED_TEXT } from "../chats/requests";
import { streamText } from "../chats/streamText";
import { countAnswer, getRoomSnapshot } from "../content/versions";
import { addUsage, NO_USAGE } from "../wallet/ledger";
import { addMessage, getActiveMembers, type Party, type StoredPartyMessage } from "./parties";
import { createPartyEvents } from "./partyEvents";
import { presentMessage } from "./presentParty";

/**
 * Leaves out failed answers, so a retry sees the same open turn as the first attempt.
 */
const isPartOfStory = ({ phase, role, error }: StoredPartyMessage) =>
  phase === "playing" && role !== "system" && !error;
const isAnswer = ({ role }: StoredPartyMessage) => role === "assistant";
const join = (messages: StoredPartyMessage[]) =>
  messages.map(({ content }) => replaceShortcutTokens(content, () => "")).join("\n");

/** Creates the answer to all messages since the last one. */
export async function createPartyAnswer(party: Party, sceneCount = 1): Promise<string> {
  const messages = party.messages.filter(isPartOfStory);
  // Splits the messages after the last answer. With an answer followed by two user messages,
  // `start` is 1: one message becomes history and two form the turn. Without an answer,
  // `findLastIndex` gives -1, so `start` is 0 and the history is empty.
  const start = messages.findLastIndex(isAnswer) + 1;
  const turn = messages.slice(start);
  return answerInStory({
    ...(await loadStory(getRoomSnapshot(party))),
    userName: turn.at(-1)?.profile?.nickname,
    roomId: party._id,
    history: messages
      .slice(0, start)
      .map((message) => ({ role: isAnswer(message) ? "assistant" : "user", content: join([message]) })),
    message: join(turn),
    sceneCount,
    isParty: true,
  });
}

export async function suggestPartyReplies(party: Party): Promise<string[]> {
  // Skips failed answers, whose content is empty, and goes back to the last one that succeeded.
  const newest = party.messages.findLast((message) => isPartOfStory(message) && isAnswer(message));
  const replies = await suggestStoryReplies(getRoomSnapshot(party), newest?.content ?? "");
  return replies.length ? replies : (party.startingSet?.replySuggestions ?? []);
}

const THINKING_MS = 900;
/**
 * Nothing keeps the controller, so this signal can't fire and a stream isn't stopped through it.
 */
const NEVER_ABORTED = new AbortController().signal;

/** Refunds the payments for the next answer, to one member or to all. */
export function refund({ wallets }: World, party: Party, userId?: string) {
  // Without a `userId` every payment is refunded. The refunded ones leave the list, so a second
  // call can't return them twice.
  const [refunded, kept] = partition(party.payments, (payment) => !userId || payment.userId === userId);
  for (const payment of refunded) wallets.giveBack(payment.userId, payment.usage);
  party.payments = kept;
}

/** Adds the payments up by user and clears them. */
function takePayments(party: Party) {
  // Two payments of the same member become one entry with their sum. Emptying the list afterwards
  // keeps a later `refund` from returning money that a saved answer has used.
  const usages: Record<string, CashUsage> = {};
  for (const { userId, usage } of party.payments)
    usages[userId] = addUsage(usages[userId] ?? NO_USAGE, usage);
  party.payments = [];
  return usages;
}

/** A started party needs two members, at least one of them a user. */
function canContinue(party: Party): boolean {
  const members = getActiveMembers(party);
  // Two companions without a user don't count, so a party that only the backend still plays ends
  // its turns with a refund.
  return party.status === "playing" && members.length > 1 && members.some(({ isCompanion }) => !isCompanion);
}

/** Streams and saves the answer of this turn. If it fails, the turn stays open. */
export async function answerTurn(world: World, party: Party): Promise<void> {
  const events = world.part(createPartyEvents);
  const { speed, length } = world.operator.state.answers;
  const { _id: partyId, chatModelId } = party;
  const fields = { role: "assistant", phase: "playing", chatModelId, model: "storyteller" } as const;
  // Saves the failure as an empty answer with an error, which is what `findFailedAnswer` looks
  // for. The flag is cleared first, because `retry` refuses while an answer is running.
  const fail = ({ statusCode, message, errorDetail }: GenerationFault) => {
    party.isAnswering = false;
    addMessage(party, { ...fields, content: "", error: { message } });
    events.emitError(partyId, statusCode, message, errorDetail);
  };
  party.isAnswering = true;
  try {
    events.emit(partyId, "playingCharacterMessageLoading", { message: "이야기를 쓰고 있어요…" });
    // A higher speed shortens the pause: at speed 2 it takes 450 ms.
    await wait(THINKING_MS / speed);
    const text = await createPartyAnswer(party, length);
    const fault = world.operator.takeGenerationFault({ isHalfway: true });
    const content = await streamText({
      text: fault ? text.slice(0, text.length / 2) : text,
      // The operator can change the speed while an answer is being written.
      get speed() {
        return world.operator.state.answers.speed;
      },
      signal: NEVER_ABORTED,
      onChunk: (chunk) => events.emit(partyId, "playingCharacterMessageGenerating", { chunk }),
    });
    // The streamed half is thrown away. The payments stay in the party for the retry, unless the
    // check in `finally` finds that the party can't continue.
    if (fault) return fail(fault);
    // The flag, the count and the statuses must be reset before the answer is emitted: companions
    // plan their next messages on that event, and skip a busy party and members whose status isn't
    // "none".
    party.isAnswering = false;
    countAnswer(world, party.story._id);
    const answer = addMessage(party, { ...fields, content, usages: takePayments(party) });
    party.turnCount = 0;
    for (const member of party.members) member.turnStatus = "none";
    events.emit(partyId, "playingCharacterMessageGenerated", presentMessage(answer, ""), (userId) =>
      presentMessage(answer, userId),
    );
    events.emit(partyId, "currentTurnMessageCount", { count: 0 });
  } catch (error) {
    console.error(error);
    // A retry would probably fail as well, so the payments are refunded now.
    refund(world, party);
    fail({ statusCode: 500, message: ANSWER_FAILED_TEXT });
  } finally {
    party.isAnswering = false;
    // Members may have left during the stream. After a saved answer the list is already empty and
    // this returns nothing.
    if (!canContinue(party)) refund(world, party);
  }
}

/** Answers once all active members have written or skipped. */
export function endTurnWhenDone(world: World, party: Party) {
  // An answer that is being written is completed, unless the party is over.
  if (party.isAnswering && party.status !== "deleted") return;
  // Covers members who leave in the middle of a turn: with too few left, no answer will come for
  // what was paid.
  if (!canContinue(party)) return refund(world, party);
  const isDone =
    party.turnCount > 0 && getActiveMembers(party).every(({ turnStatus }) => turnStatus !== "none");
  if (isDone) void answerTurn(world, party);
}
