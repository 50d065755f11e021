import { setTimeout as wait } from "node:timers/promises";
import type { CashUsage } from "@/features/chat/records";
import type { World } from "../../world";
import { writeOut } from "../chats/writeOut";
import { countPlay } from "../content/countPlay";
import { isYoungReader } from "../profiles/isYoungReader";
import { addUsage, NOTHING } from "../wallet/addUsage";
import { getPresent, type Party } from "./createParties";
import { createPartyLine } from "./createPartyLine";
import { addMessage } from "./createPartyMessage";
import { findNeedy } from "./findNeedy";
import { presentMessage } from "./presentParty";
import { tellParty } from "./tellParty";

const THINKING_MS = 900;
const MOMENT = new AbortController().signal;

/** What each member has paid for an answer. For help nobody has: they get it back. */
function settle({ wallets }: World, party: Party, isHelp: boolean) {
  const usages: Record<string, CashUsage> = {};
  for (const { userId, usage } of party.payments)
    if (isHelp) wallets.giveBack(userId, usage);
    else usages[userId] = addUsage(usages[userId] ?? NOTHING, usage);
  party.payments = [];
  return usages;
}

/** The story's answer to all that was written in this turn. When it fails, the turn stays open. */
export async function answerTurn(world: World, party: Party): Promise<void> {
  const line = world.part(createPartyLine);
  const { speed, length } = world.operator.state.storyteller;
  const { _id: partyId, chatModelId } = party;
  const fields = { role: "assistant", phase: "playing", chatModelId, model: "storyteller" } as const;
  const needy = findNeedy(world, party);
  party.isAnswering = true;
  try {
    line.tell(partyId, "playingCharacterMessageLoading", { message: "이야기를 쓰고 있어요…" });
    await wait(THINKING_MS / speed);
    const isYoung = party.members.some(({ userId }) => isYoungReader(world, userId));
    const { text, isHelp } = await tellParty(party, { scenes: length, needy, isYoung });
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
    party.isAnswering = false;
    if (fault) {
      addMessage(party, { ...fields, content: "", isHelp, error: { message: fault.message } });
      line.fail(partyId, fault.statusCode, fault.message, fault.errorDetail);
      return;
    }
    if (!isHelp) countPlay(world, party.story._id);
    const answer = addMessage(party, { ...fields, content, isHelp, usages: settle(world, party, isHelp) });
    party.turnCount = 0;
    for (const member of party.members) member.turnStatus = "none";
    line.tell(partyId, "playingCharacterMessageGenerated", presentMessage(answer, ""), (userId) =>
      presentMessage(answer, userId),
    );
    line.tell(partyId, "currentTurnMessageCount", { count: 0 });
  } finally {
    party.isAnswering = false;
  }
}

/** The story goes on once everybody who is there has written or passed. */
export function endTurnWhenDone(world: World, party: Party) {
  const present = getPresent(party);
  const isDone =
    party.status === "playing" &&
    !party.isAnswering &&
    party.turnCount > 0 &&
    present.length > 1 &&
    present.every(({ turnStatus }) => turnStatus !== "none");
  if (isDone) void answerTurn(world, party);
}
