import type { ChatMessage } from "@/features/storyRooms/records";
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

const remember = (_id: string, summary: string, title?: string): StoredMemory => ({
  _id,
  title,
  summary,
  createdBy: "assistant",
});

/** The latest turns, the newest first. */
function describeTurns(messages: ChatMessage[], reader: string) {
  const answers = messages.filter(({ role }) => role === "assistant").slice(1 - LATEST_TURNS - 1);
  return answers.reverse().map((answer) => {
    const asked = messages[messages.indexOf(answer) - 1];
    const turn = asked?.role === "user" ? [asked, answer] : [answer];
    const { summary, title } = summarizeTurns(turn, reader);
    return remember(answer._id, summary, title);
  });
}

function describeLead(_id: string, messages: ChatMessage[], lead: string, reader: string) {
  const lines = messages.filter(({ role }) => role === "user").map(({ content }) => content);
  const { old, said } = collectMemories(lines, "", (text) => findIntent(text) === "give");
  const { canFill, fill } = createTemplate({
    lead,
    reader,
    old,
    said,
    particle: pickParticle(said ?? "", "이라/라"),
    count: String(lines.length),
  });
  const sentences = lines.length
    ? [
        "{lead|은/는} {reader|와/과} {count}번 마음을 주고받았다.",
        "{reader|이/가} 건넨 {old|을/를} 간직하고 있다.",
        "“{said}”{particle}는 말을 자주 떠올린다.",
      ]
    : ["{lead|은/는} {reader|을/를} 이제 막 알게 되었다."];
  return [remember(`${_id}-lead`, sentences.filter(canFill).map(fill).join(" "), `${lead} ↔ ${reader}`)];
}

async function describeGoals(room: ChatRoom, messages: ChatMessage[], reader: string) {
  const { _id } = room;
  const newest = messages.findLast(({ role }) => role === "assistant");
  const next =
    newest?.dynamicChipList ?? (await suggestStoryReplies(getRoomSnapshot(room), newest?.content ?? ""));
  return next
    .filter((line) => !/^["“]/.test(line))
    .map((line, index) => remember(`${_id}-goal-${index}`, toPastNarration(line, reader)));
}

/** What changes with every turn is read from the room itself. */
export async function getCurrentMemories(
  world: World,
  room: ChatRoom,
  type: string,
): Promise<StoredMemory[]> {
  const reader = getPersona(world, room)?.name ?? "나";
  const { lead } = await loadStory(getRoomSnapshot(room));
  const { messages } = room;
  if (type === "shortTerm") return describeTurns(messages, reader);
  return type === "relationship"
    ? describeLead(room._id, messages, lead, reader)
    : describeGoals(room, messages, reader);
}
