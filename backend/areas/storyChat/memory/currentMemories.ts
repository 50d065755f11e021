/*
 * Computes the memories that are derived from a room's messages instead of being stored.
 * getCurrentMemories finds the reader's name and the story's lead, then passes the messages to one
 * of three builders, chosen by type. Each returns StoredMemory records marked as written by the
 * assistant. Their ids come from the room or the answer, so the same messages give the same ids
 * again.
 */
import type { ChatMessage } from "@/features/storyChat/records";
import { findIntent } from "../../../answers/intents";
import { pickParticle } from "../../../answers/korean";
import { collectMemories } from "../../../answers/memory";
import { suggestStoryReplies } from "../../../answers/scenes";
import { createTemplate } from "../../../answers/texts";
import { loadStory } from "../../../seed/stories/loadStory";
import type { World } from "../../../world";
import { getPersona } from "../../chatProfiles/createChatProfiles";
import { getRoomSnapshot } from "../../content/versions";
import type { ChatRoom } from "../createChats";
import type { StoredMemory } from "./memory";
import { summarizeTurns, toPastNarration } from "./turnMemories";

const LATEST_TURNS = 4;

const createStoredMemory = (_id: string, summary: string, title?: string): StoredMemory => ({
  _id,
  title,
  summary,
  createdBy: "assistant",
});

function summarizeLatestTurns(messages: ChatMessage[], userName: string) {
  // The filter makes a new array, so the reverse below puts the newest first without reordering
  // the room's messages.
  const answers = messages.filter(({ role }) => role === "assistant").slice(-LATEST_TURNS);
  return answers.reverse().map((answer) => {
    const previous = messages[messages.indexOf(answer) - 1];
    // An answer that doesn't directly follow a user message, such as another version or a
    // continuation, is summarized alone.
    const turn = previous?.role === "user" ? [previous, answer] : [answer];
    const { summary, title } = summarizeTurns(turn, userName);
    return createStoredMemory(answer._id, summary, title);
  });
}

function describeRelationship(_id: string, messages: ChatMessage[], lead: string, userName: string) {
  const lines = messages.filter(({ role }) => role === "user").map(({ content }) => content);
  const { old, said } = collectMemories(lines, "", (text) => findIntent(text) === "give");
  const { canFill, fill } = createTemplate({
    lead,
    user: userName,
    old,
    said,
    particle: pickParticle(said ?? "", "이라/라"),
    count: String(lines.length),
  });
  // Only sentences that canFill accepts are joined, since `old` and `said` need not be found. A
  // room without user messages gets the one introductory sentence.
  const sentences = lines.length
    ? [
        "{lead|은/는} {user|와/과} {count}번 마음을 주고받았다.",
        "{user|이/가} 건넨 {old|을/를} 간직하고 있다.",
        "“{said}”{particle}는 말을 자주 떠올린다.",
      ]
    : ["{lead|은/는} {user|을/를} 이제 막 알게 되었다."];
  return [
    createStoredMemory(`${_id}-lead`, sentences.filter(canFill).map(fill).join(" "), `${lead} ↔ ${userName}`),
  ];
}

async function suggestGoals(room: ChatRoom, messages: ChatMessage[], userName: string) {
  const { _id } = room;
  const newest = messages.findLast(({ role }) => role === "assistant");
  // An empty chip list counts as present and yields no goals; only a missing one leads to new
  // suggestions, based on empty text if there is no answer yet.
  const replies =
    newest?.dynamicChipList ?? (await suggestStoryReplies(getRoomSnapshot(room), newest?.content ?? ""));
  // Lines that open with a quotation mark are speech, not deeds, and are dropped before numbering,
  // so the goal ids have no gaps.
  return replies
    .filter((line) => !/^["“]/.test(line))
    .map((line, index) => createStoredMemory(`${_id}-goal-${index}`, toPastNarration(line, userName)));
}

/** Short-term memories, the relationship and goals, which follow from the room's messages. */
export async function getCurrentMemories(
  world: World,
  room: ChatRoom,
  type: string,
): Promise<StoredMemory[]> {
  const userName = getPersona(world, room)?.name ?? "나";
  const { lead } = await loadStory(getRoomSnapshot(room));
  const { messages } = room;
  if (type === "shortTerm") return summarizeLatestTurns(messages, userName);
  // Any type other than "shortTerm" and "relationship" ends up with the goals.
  return type === "relationship"
    ? describeRelationship(room._id, messages, lead, userName)
    : suggestGoals(room, messages, userName);
}
