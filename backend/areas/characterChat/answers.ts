import { cutString } from "@/lib/text";
import { answerAsCharacter, suggestCharacterReplies } from "../../answers/answerAsCharacter";
import { joinParticle } from "../../answers/korean";
import { collectMemories, type Message } from "../../answers/memory";
import { loadVoice } from "../../seed/characters/loadVoice";
import { editions } from "../../seed/characters/pages";
import type { World } from "../../world";
import { getPersona } from "../chatProfiles/createChatProfiles";
import { getPlayError } from "../content/access";
import { getSnapshotId } from "../content/versions";
import { type CharacterRoom, createMessage, presentRoom, type StoredMessage } from "./createCharacterChats";

export const isUserMessage = ({ role }: Pick<StoredMessage, "role">) =>
  role === "user" || role === "starting-set-user";

const toTalk = (message: StoredMessage): Message => ({
  role: isUserMessage(message) ? "user" : "assistant",
  content: message.content,
});

/** Another version of a character speaks as the first one does. */
const findVoice = ({ character, version }: CharacterRoom) =>
  loadVoice(editions.find(({ id }) => id === character._id)?.of ?? getSnapshotId(character, version));

/** The character's next words: the answer to the room's last message, or what comes by itself. */
export async function createAnswer(
  room: CharacterRoom,
  {
    reader,
    parentMessageId,
    length = 1,
  }: { reader?: string; parentMessageId?: string; length?: number } = {},
): Promise<string> {
  const voice = await findVoice(room);
  // Earlier versions of this answer repeat nothing, but they don't answer the reader.
  const before = room.messages.filter(
    (stored) => !parentMessageId || stored.parentMessageId !== parentMessageId,
  );
  const newest = before.at(-1);
  const asked = newest?.role === "user" ? newest : undefined;
  const history = [...room.discarded, ...room.messages].filter((stored) => stored !== asked).map(toTalk);
  const texts: string[] = [];
  while (texts.length < length) {
    const text = answerAsCharacter({
      voice,
      roomId: room._id,
      userName: reader,
      characterName: room.workName,
      note: room.userNote.content,
      history,
      message: texts.length ? undefined : asked?.content,
    });
    texts.push(text);
    history.push({ role: "assistant", content: text });
  }
  return texts.join("\n\n");
}

/** What the reader may want to say after a message. */
export async function suggestReplies(room: CharacterRoom, message: StoredMessage): Promise<string[]> {
  const voice = await findVoice(room);
  const before = room.messages.slice(0, room.messages.indexOf(message));
  return suggestCharacterReplies(voice, before.findLast(isUserMessage)?.content, before.length);
}

/** The latest talk that can take a word unasked, sooner one in which nothing waits to be read. */
function findRoom(world: World, userId: string): CharacterRoom | undefined {
  const reader = world.accounts.find(userId);
  const mayWrite = (room: CharacterRoom) => {
    const { contactSetting, character, messages } = room;
    const newest = messages.at(-1);
    return (
      contactSetting.isEnabled &&
      !getPlayError(world, reader, character) &&
      newest !== undefined &&
      !isUserMessage(newest)
    );
  };
  return world.characterChats
    .of(userId)
    .filter(mayWrite)
    .sort(
      (a, b) => a.unreadMessageCount - b.unreadMessageCount || b.messagedAt.localeCompare(a.messagedAt),
    )[0];
}

/** One of the reader's characters writes of its own accord. Answers what the push about it says. */
export async function sendContactMessage(world: World, userId: string) {
  const room = findRoom(world, userId);
  if (!room) return undefined;
  const content = await createAnswer(room, { reader: getPersona(world, room)?.name });
  room.messages.push(createMessage(room, { content, model: "confidant" }));
  room.messagedAt = new Date().toISOString();
  room.unreadMessageCount += 1;
  return {
    title: room.workName,
    body: presentRoom(room).lastMessage ?? "",
    appLink: `zorlicharacter://single-character-chat/${room.character._id}/${room._id}`,
  };
}

/** Before, the character still has every word in mind. */
const FIRST_MEMORY = 12;
const MOST_LINES = 6;

/** What of a long talk the character keeps in mind, as markdown. */
export function summarize({ workName, messages }: CharacterRoom, reader?: string): string | undefined {
  if (messages.length < FIRST_MEMORY) return undefined;
  const mine = messages.filter(({ role }) => role === "user").map(({ content }) => content);
  const { name = reader, old } = collectMemories(mine, "", (text) => /선물|가져왔|줄게/.test(text));
  const lines = [...new Set(mine.slice(0, -3))].filter((text) => text.length > 6);
  return [
    `### ${joinParticle(workName, "이/가")} 기억하는 것`,
    ...(name ? [`- 이름은 **${name}**`] : []),
    ...(old ? [`- ${joinParticle(old, "을/를")} 건네준 적이 있다`] : []),
    "",
    "### 함께 나눈 이야기",
    ...lines.slice(-MOST_LINES).map((text) => `- “${cutString(text, 40)}”`),
  ].join("\n");
}
