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

const isTold = ({ phase, role, error }: StoredPartyMessage) =>
  phase === "playing" && role !== "system" && !error;
const isAnswer = ({ role }: StoredPartyMessage) => role === "assistant";
const join = (messages: StoredPartyMessage[]) =>
  messages.map(({ content }) => replaceShortcutTokens(content, () => "")).join("\n");

/** The next turn of a party's story: it takes up all that its members have written since the last one. */
export async function createPartyAnswer(party: Party, scenes = 1): Promise<string> {
  const told = party.messages.filter(isTold);
  const start = told.findLastIndex(isAnswer) + 1;
  const turn = told.slice(start);
  return answerInStory({
    ...(await loadStory(getRoomSnapshot(party))),
    userName: turn.at(-1)?.profile?.nickname,
    roomId: party._id,
    history: told
      .slice(0, start)
      .map((message) => ({ role: isAnswer(message) ? "assistant" : "user", content: join([message]) })),
    message: join(turn),
    sceneCount: scenes,
    isParty: true,
  });
}

/** What its members may want to do now. */
export async function suggestPartyReplies(party: Party): Promise<string[]> {
  const newest = party.messages.findLast((message) => isTold(message) && isAnswer(message));
  const moves = await suggestStoryReplies(getRoomSnapshot(party), newest?.content ?? "");
  return moves.length ? moves : (party.startingSet?.replySuggestions ?? []);
}

const THINKING_MS = 900;
const MOMENT = new AbortController().signal;

/** What was paid for an answer that doesn't come, to all or to one of them. */
export function refund({ wallets }: World, party: Party, receiver?: string) {
  const [returned, kept] = partition(party.payments, ({ userId }) => !receiver || userId === receiver);
  for (const { userId, usage } of returned) wallets.giveBack(userId, usage);
  party.payments = kept;
}

/** What each member has paid for an answer. */
function settle(party: Party) {
  const usages: Record<string, CashUsage> = {};
  for (const { userId, usage } of party.payments)
    usages[userId] = addUsage(usages[userId] ?? NO_USAGE, usage);
  party.payments = [];
  return usages;
}

/** Nobody joins a story that has begun: it ends when only one is left, or nobody but companions. */
function canGoOn(party: Party): boolean {
  const present = getActiveMembers(party);
  return party.status === "playing" && present.length > 1 && present.some(({ isCompanion }) => !isCompanion);
}

/** The story's answer to all that was written in this turn. When it fails, the turn stays open. */
export async function answerTurn(world: World, party: Party): Promise<void> {
  const line = world.part(createPartyEvents);
  const { speed, length } = world.operator.state.storyteller;
  const { _id: partyId, chatModelId } = party;
  const fields = { role: "assistant", phase: "playing", chatModelId, model: "storyteller" } as const;
  const fail = ({ statusCode, message, errorDetail }: GenerationFault) => {
    party.isAnswering = false;
    addMessage(party, { ...fields, content: "", error: { message } });
    line.fail(partyId, statusCode, message, errorDetail);
  };
  party.isAnswering = true;
  try {
    line.tell(partyId, "playingCharacterMessageLoading", { message: "이야기를 쓰고 있어요…" });
    await wait(THINKING_MS / speed);
    const text = await createPartyAnswer(party, length);
    const fault = world.operator.takeGenerationFault({ isHalfway: true });
    const content = await streamText({
      text: fault ? text.slice(0, text.length / 2) : text,
      // The operator may hurry on what is being written.
      get speed() {
        return world.operator.state.storyteller.speed;
      },
      signal: MOMENT,
      onChunk: (chunk) => line.tell(partyId, "playingCharacterMessageGenerating", { chunk }),
    });
    if (fault) return fail(fault);
    party.isAnswering = false;
    countAnswer(world, party.story._id);
    const answer = addMessage(party, { ...fields, content, usages: settle(party) });
    party.turnCount = 0;
    for (const member of party.members) member.turnStatus = "none";
    line.tell(partyId, "playingCharacterMessageGenerated", presentMessage(answer, ""), (userId) =>
      presentMessage(answer, userId),
    );
    line.tell(partyId, "currentTurnMessageCount", { count: 0 });
  } catch (error) {
    console.error(error);
    // What has broken may break again: nobody waits for their pebbits until then.
    refund(world, party);
    fail({ statusCode: 500, message: ANSWER_FAILED_TEXT });
  } finally {
    party.isAnswering = false;
    if (!canGoOn(party)) refund(world, party);
  }
}

/** The story goes on once everybody who is there has written or passed. */
export function endTurnWhenDone(world: World, party: Party) {
  // Whoever is left alone still hears the answer that is being written; after a party nobody does.
  if (party.isAnswering && party.status !== "deleted") return;
  if (!canGoOn(party)) return refund(world, party);
  const isDone =
    party.turnCount > 0 && getActiveMembers(party).every(({ turnStatus }) => turnStatus !== "none");
  if (isDone) void answerTurn(world, party);
}
