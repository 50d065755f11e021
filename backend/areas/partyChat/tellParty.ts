/*
 * Feeds a party's messages to the story generator, either for the next answer or for suggested
 * moves. Both use the story snapshot that belongs to the party, and both leave out system
 * messages, failed answers and talk from outside the playing phase.
 */
import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import { answerInStory } from "../../answers/answerInStory";
import { suggestStoryReplies } from "../../answers/scenes";
import { loadStory } from "../../seed/stories/loadStory";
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
  // Without an answer, -1 + 1 gives 0 and everything is new. With two member messages, an answer
  // and two more messages, `start` is 3: three go into the history and the last two are joined as
  // the new message.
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
export async function suggestMoves(party: Party): Promise<string[]> {
  // Failed answers are skipped, so suggestions follow the last one that succeeded, or an empty
  // text before the first.
  const newest = party.messages.findLast((message) => isTold(message) && isAnswer(message));
  const moves = await suggestStoryReplies(getRoomSnapshot(party), newest?.content ?? "");
  return moves.length ? moves : (party.startingSet?.replySuggestions ?? []);
}
