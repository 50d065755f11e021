import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import { openStory } from "../../seed/stories/openStory";
import { suggestReplies } from "../../storyteller/suggestReplies";
import { tellStory } from "../../storyteller/tellStory";
import { getRoomSnapshot } from "../content/versions";
import type { Party, StoredPartyMessage } from "./createParties";

const isTold = ({ phase, role, error }: StoredPartyMessage) =>
  phase === "playing" && role !== "system" && !error;
const isAnswer = ({ role }: StoredPartyMessage) => role === "assistant";
const join = (messages: StoredPartyMessage[]) =>
  messages.map(({ content }) => replaceShortcutTokens(content, () => "")).join("\n");

/** The next turn of a party's story: it takes up all that its members have written since the last one. */
export async function tellParty(party: Party, scenes = 1): Promise<string> {
  const told = party.messages.filter(isTold);
  const start = told.findLastIndex(isAnswer) + 1;
  const turn = told.slice(start);
  return tellStory({
    ...(await openStory(getRoomSnapshot(party))),
    reader: turn.at(-1)?.profile?.nickname,
    roomId: party._id,
    history: told
      .slice(0, start)
      .map((message) => ({ role: isAnswer(message) ? "assistant" : "user", content: join([message]) })),
    message: join(turn),
    scenes,
    isShared: true,
  });
}

/** What its members may want to do now. */
export async function suggestMoves(party: Party): Promise<string[]> {
  const newest = party.messages.findLast((message) => isTold(message) && isAnswer(message));
  const moves = await suggestReplies(getRoomSnapshot(party), newest?.content ?? "");
  return moves.length ? moves : (party.startingSet?.replySuggestions ?? []);
}
