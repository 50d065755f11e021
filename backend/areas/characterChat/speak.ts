import { answerAsCharacter, suggestCharacterReplies } from "../../answers/answerAsCharacter";
import type { Message } from "../../answers/memory";
import { loadVoice } from "../../seed/characters/loadVoice";
import { editions } from "../../seed/characters/pages";
import { getSnapshotId } from "../content/versions";
import type { CharacterRoom, StoredMessage } from "./createCharacterChats";

export const isFromReader = ({ role }: Pick<StoredMessage, "role">) =>
  role === "user" || role === "starting-set-user";

const toTalk = (message: StoredMessage): Message => ({
  role: isFromReader(message) ? "user" : "assistant",
  content: message.content,
});

/** Another version of a character speaks as the first one does. */
const findVoice = ({ character, version }: CharacterRoom) =>
  loadVoice(editions.find(({ id }) => id === character._id)?.of ?? getSnapshotId(character, version));

/** The character's next words: the answer to the room's last message, or what comes by itself. */
export async function speak(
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
  return suggestCharacterReplies(voice, before.findLast(isFromReader)?.content, before.length);
}
