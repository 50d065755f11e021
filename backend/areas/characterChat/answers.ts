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

const toHistoryMessage = (message: StoredMessage): Message => ({
  role: isUserMessage(message) ? "user" : "assistant",
  content: message.content,
});

/** Drafts and first versions have the voice of the original character. */
const loadRoomVoice = ({ character, version }: CharacterRoom) =>
  loadVoice(editions.find(({ id }) => id === character._id)?.of ?? getSnapshotId(character, version));

type AnswerOptions = {
  userName?: string;
  /** Set to create another version of the answer with this parent message. */
  parentMessageId?: string;
  /** Number of answers in one. */
  length?: number;
};

/** Creates the answer to the room's last message, or a message without one. */
export async function createAnswer(
  room: CharacterRoom,
  { userName, parentMessageId, length = 1 }: AnswerOptions = {},
): Promise<string> {
  const voice = await loadRoomVoice(room);
  const otherMessages = room.messages.filter(
    (message) => !parentMessageId || message.parentMessageId !== parentMessageId,
  );
  const newest = otherMessages.at(-1);
  const userMessage = newest?.role === "user" ? newest : undefined;
  // Includes discarded answers and other versions, so that nothing repeats them.
  const history = [...room.discarded, ...room.messages]
    .filter((message) => message !== userMessage)
    .map(toHistoryMessage);
  const texts: string[] = [];
  while (texts.length < length) {
    const text = answerAsCharacter({
      voice,
      roomId: room._id,
      userName,
      characterName: room.workName,
      note: room.userNote.content,
      history,
      message: texts.length ? undefined : userMessage?.content,
    });
    texts.push(text);
    history.push({ role: "assistant", content: text });
  }
  return texts.join("\n\n");
}

/** Suggests replies to a message of the character. */
export async function suggestReplies(room: CharacterRoom, message: StoredMessage): Promise<string[]> {
  const voice = await loadRoomVoice(room);
  const before = room.messages.slice(0, room.messages.indexOf(message));
  return suggestCharacterReplies(voice, before.findLast(isUserMessage)?.content, before.length);
}

// Summary

const SUMMARY_MIN_MESSAGES = 12;
const SUMMARY_LINES = 6;

/** Summarizes a long chat as markdown. */
export function summarize({ workName, messages }: CharacterRoom, userName?: string): string | undefined {
  if (messages.length < SUMMARY_MIN_MESSAGES) return undefined;
  const userMessages = messages.filter(({ role }) => role === "user").map(({ content }) => content);
  const { name = userName, old } = collectMemories(userMessages, "", (text) => /선물|가져왔|줄게/.test(text));
  const lines = [...new Set(userMessages.slice(0, -3))].filter((text) => text.length > 6);
  return [
    `### ${joinParticle(workName, "이/가")} 기억하는 것`,
    ...(name ? [`- 이름은 **${name}**`] : []),
    ...(old ? [`- ${joinParticle(old, "을/를")} 건네준 적이 있다`] : []),
    "",
    "### 함께 나눈 이야기",
    ...lines.slice(-SUMMARY_LINES).map((text) => `- “${cutString(text, 40)}”`),
  ].join("\n");
}

// Messages that the character sends first

/** Finds the latest room that allows them, preferring rooms without unread messages. */
function findContactRoom(world: World, userId: string): CharacterRoom | undefined {
  const user = world.accounts.find(userId);
  const canContact = ({ contactSetting, character, messages }: CharacterRoom) => {
    const newest = messages.at(-1);
    return (
      contactSetting.isEnabled &&
      !getPlayError(world, user, character) &&
      newest !== undefined &&
      !isUserMessage(newest)
    );
  };
  return world.characterChats
    .of(userId)
    .filter(canContact)
    .sort(
      (a, b) => a.unreadMessageCount - b.unreadMessageCount || b.messagedAt.localeCompare(a.messagedAt),
    )[0];
}

/** Sends a message from one of the user's characters. Returns its push notification. */
export async function sendContactMessage(world: World, userId: string) {
  const room = findContactRoom(world, userId);
  if (!room) return undefined;
  const content = await createAnswer(room, { userName: getPersona(world, room)?.name });
  room.messages.push(createMessage(room, { content, model: "confidant" }));
  room.messagedAt = new Date().toISOString();
  room.unreadMessageCount += 1;
  return {
    title: room.workName,
    body: presentRoom(room).lastMessage ?? "",
    appLink: `zorlicharacter://single-character-chat/${room.character._id}/${room._id}`,
  };
}
