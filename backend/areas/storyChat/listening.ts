import type { ChatMessage } from "@/features/storyRooms/records";
import { replaceShortcutTokens } from "@/lib/shortcutTokens";
import { findLead } from "../../seed/stories/findLead";
import { isGrim } from "../../seed/stories/genres";
import { findNeed } from "../../talk/findCare";
import { findName } from "../../talk/findName";
import { hearHarm } from "../../talk/hearHarm";
import type { Message } from "../../talk/Message";
import type { Names } from "../../talk/withoutNames";
import { getRoomSnapshot } from "../content/versions";
import type { ChatRoom } from "./createChats";
import { getReaderFacts } from "./memory/getReaderFacts";

/** What a shortcut asks for is nothing that anybody said. */
export const readSaid = (content: string) => replaceShortcutTokens(content, () => "");

/** A room's message as its story hears it. */
export const toTalk = ({ role, content, isHelp }: ChatMessage): Message => ({
  role: role === "user" ? "user" : "assistant",
  content: readSaid(content),
  isHelp,
});

/** What the reader has written down, as far as the story may come back to it. */
export const getFacts = (room: ChatRoom) => getReaderFacts(room).filter((text) => !hearHarm(text));

/** What the reader has written down that they are called. */
export const getOwnName = (room: ChatRoom) => getFacts(room).map(findName).find(Boolean);

/** Who is called by their names in a room; `reader` is what the reader is called until they say otherwise. */
export const getNames = (room: ChatRoom, reader?: string): Names => [
  findLead(getRoomSnapshot(room)),
  reader,
  getOwnName(room),
];

/** Whether a room's next answer will be help, which nobody pays for. */
export const isHelpNext = (room: ChatRoom, { reader, message = "" }: { reader?: string; message?: string }) =>
  findNeed(
    room.messages.map(toTalk),
    readSaid(message),
    isGrim(room.story.genre._id),
    getNames(room, reader),
  ) !== undefined;
