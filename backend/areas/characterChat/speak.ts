import { loadVoice } from "../../seed/characters/loadVoice";
import { editions } from "../../seed/characters/pages";
import { advance } from "../../talk/advances";
import { answerAs } from "../../talk/answerAs";
import { befriend } from "../../talk/befriend";
import { findNeed } from "../../talk/findCare";
import { getReplies } from "../../talk/getReplies";
import { isForgotten } from "../../talk/hearHarm";
import { isMinor } from "../../talk/isMinor";
import { isIntimate } from "../../talk/isTender";
import type { Message } from "../../talk/Message";
import { type Names, withoutNames } from "../../talk/withoutNames";
import { getSnapshotId } from "../content/versions";
import type { CharacterRoom, StoredMessage } from "./createCharacterChats";

export const isFromReader = ({ role }: Pick<StoredMessage, "role">) =>
  role === "user" || role === "starting-set-user";

export const toTalk = (message: StoredMessage): Message => ({
  role: isFromReader(message) ? "user" : "assistant",
  content: message.content,
  isHelp: message.isHelp,
});

/** Who is called by their names in a room. */
export const getNames = ({ workName }: CharacterRoom, reader?: string): Names => [workName, reader];

/** Another version of a character speaks as the first one does. */
export const findVoice = ({ character, version }: CharacterRoom) =>
  loadVoice(editions.find(({ id }) => id === character._id)?.of ?? getSnapshotId(character, version));

/** The character's next words: the answer to the room's last message, or what comes by itself. */
export async function speak(
  room: CharacterRoom,
  {
    reader,
    parentMessageId,
    length = 1,
    isYoung,
  }: { isYoung?: boolean; reader?: string; parentMessageId?: string; length?: number } = {},
): Promise<{ text: string; isHelp: boolean }> {
  const voice = await findVoice(room);
  // Earlier versions of this answer repeat nothing, but they don't answer the reader.
  const before = room.messages.filter(
    (stored) => !parentMessageId || stored.parentMessageId !== parentMessageId,
  );
  const newest = before.at(-1);
  const asked = newest?.role === "user" ? newest : undefined;
  const { content: note } = room.userNote;
  const history: Message[] = [...room.discarded, ...room.messages]
    .filter((stored) => stored !== asked)
    .map(toTalk);
  const texts: string[] = [];
  const names = getNames(room, reader);
  const isHelp = findNeed(history, asked?.content, false, names) !== undefined;
  const standsAlone = isHelp || isForgotten(asked?.content ?? "", voice.refusals, false, names);
  const most = standsAlone ? 1 : length;
  while (texts.length < most) {
    const message = texts.length ? undefined : asked?.content;
    const text = answerAs({
      voice,
      roomId: room._id,
      reader,
      character: room.workName,
      note,
      history,
      message,
      isYoung,
    });
    texts.push(text);
    history.push({ role: "assistant", content: text });
  }
  return { text: texts.join("\n\n"), isHelp };
}

/** What the reader may want to say after a message. */
export async function suggestReplies(
  room: CharacterRoom,
  message: StoredMessage,
  { isYoung = false }: { isYoung?: boolean } = {},
): Promise<string[]> {
  const voice = await findVoice(room);
  const before = room.messages.slice(0, room.messages.indexOf(message));
  const asked = before.findLast(isFromReader);
  const said = asked && withoutNames(asked.content, getNames(room));
  const context = { asked: said, answer: message.content, turn: before.length };
  const isMinorHere = isYoung || isMinor(before.filter(isFromReader).map(({ content }) => content));
  if (!isMinorHere) return getReplies(voice, context);
  const replies = getReplies(befriend(voice), context);
  const plain = [...replies, ...voice.replies.bored, ...voice.replies.story].filter(
    (reply) => !advance.test(reply) && !isIntimate(reply),
  );
  return [...new Set(plain)].slice(0, replies.length);
}
