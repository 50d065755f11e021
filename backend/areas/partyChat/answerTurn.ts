import { setTimeout as wait } from "node:timers/promises";
import { partition } from "es-toolkit";
import type { CashUsage } from "@/features/chat/records";
import type { GenerationFault } from "../../operator/createOperator";
import type { World } from "../../world";
import { UNWRITTEN } from "../chats/acks";
import { writeOut } from "../chats/writeOut";
import { countAnswer } from "../content/versions";
import { addUsage, NO_USAGE } from "../wallet/ledger";
import { getPresent, type Party } from "./createParties";
import { createPartyLine } from "./createPartyLine";
import { addMessage } from "./createPartyMessage";
import { presentMessage } from "./presentParty";
import { tellParty } from "./tellParty";

const THINKING_MS = 900;
const MOMENT = new AbortController().signal;

/** What was paid for an answer that doesn't come, to all or to one of them. */
export function giveBack({ wallets }: World, party: Party, receiver?: string) {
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
  const present = getPresent(party);
  return party.status === "playing" && present.length > 1 && present.some(({ isCompanion }) => !isCompanion);
}

/** The story's answer to all that was written in this turn. When it fails, the turn stays open. */
export async function answerTurn(world: World, party: Party): Promise<void> {
  const line = world.part(createPartyLine);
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
    const text = await tellParty(party, length);
    const fault = world.operator.takeGenerationFault({ isHalfway: true });
    const content = await writeOut({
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
    giveBack(world, party);
    fail({ statusCode: 500, message: UNWRITTEN });
  } finally {
    party.isAnswering = false;
    if (!canGoOn(party)) giveBack(world, party);
  }
}

/** The story goes on once everybody who is there has written or passed. */
export function endTurnWhenDone(world: World, party: Party) {
  // Whoever is left alone still hears the answer that is being written; after a party nobody does.
  if (party.isAnswering && party.status !== "deleted") return;
  if (!canGoOn(party)) return giveBack(world, party);
  const isDone = party.turnCount > 0 && getPresent(party).every(({ turnStatus }) => turnStatus !== "none");
  if (isDone) void answerTurn(world, party);
}
