import type { World } from "../../world";
import { getPersona } from "../chats/getPersona";
import { getPlayError } from "../content/access";
import { type CharacterRoom, createMessage, presentRoom } from "./createCharacterChats";
import { isFromReader, speak } from "./speak";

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
      !isFromReader(newest)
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
export async function writeFirst(world: World, userId: string) {
  const room = findRoom(world, userId);
  if (!room) return undefined;
  const content = await speak(room, { reader: getPersona(world, room)?.name });
  room.messages.push(createMessage(room, { content, model: "confidant" }));
  room.messagedAt = new Date().toISOString();
  room.unreadMessageCount += 1;
  return {
    title: room.workName,
    body: presentRoom(room).lastMessage ?? "",
    appLink: `zorlicharacter://single-character-chat/${room.character._id}/${room._id}`,
  };
}
