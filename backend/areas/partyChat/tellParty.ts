import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import { openStory } from "../../seed/stories/openStory";
import type { Message } from "../../talk/Message";
import { getRoomSnapshot } from "../content/versions";
import { hasStopped } from "../storyChat/answerAlone";
import { suggestReplies } from "../storyChat/suggestReplies";
import { tellStory } from "../storyChat/tellStory";
import type { Party, StoredPartyMessage } from "./createParties";

const isTold = ({ phase, role, error }: StoredPartyMessage) =>
  phase === "playing" && role !== "system" && !error;
const isAnswer = ({ role }: StoredPartyMessage) => role === "assistant";
const join = (messages: StoredPartyMessage[]) =>
  messages.map(({ content }) => replaceShortcutTokens(content, () => "")).join("\n");

/** What members write between two answers is one turn. */
function toTurns(messages: StoredPartyMessage[]): Message[] {
  const turns: Message[] = [];
  for (const message of messages) {
    const content = join([message]);
    const last = turns.at(-1);
    if (!isAnswer(message) && last?.role === "user") last.content += `\n${content}`;
    else turns.push({ role: isAnswer(message) ? "assistant" : "user", content });
  }
  return turns;
}

/** The next turn of a party's story: it takes up all that its members have written since the last one. */
export async function tellParty(party: Party, scenes = 1): Promise<string> {
  const { _id, messages } = party;
  const told = messages.filter(isTold);
  const start = told.findLastIndex(isAnswer) + 1;
  const turn = told.slice(start);
  return tellStory({
    ...(await openStory(getRoomSnapshot(party))),
    reader: turn.at(-1)?.profile?.nickname,
    roomId: _id,
    history: toTurns(told.slice(0, start)),
    message: join(turn),
    scenes,
    isShared: true,
  });
}

const getNewest = ({ messages }: Party) =>
  messages.findLast((message) => isTold(message) && isAnswer(message))?.content ?? "";

/** Whether the story has stopped because somebody may need help. */
export const isHelpOffered = async (party: Party) =>
  hasStopped((await openStory(getRoomSnapshot(party))).words, getNewest(party));

/** What its members may want to do now. */
export async function suggestMoves(party: Party): Promise<string[]> {
  const moves = await suggestReplies(getRoomSnapshot(party), getNewest(party));
  return moves.length ? moves : (party.startingSet?.replySuggestions ?? []);
}
