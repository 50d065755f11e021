import { isMinor } from "../../talk/isMinor";
import type { ChatRoom } from "./createChats";
import { readSaid } from "./listening";

/** Whether a room's reader has said in it that they are no grown-up. */
export const hasToldAge = ({ messages }: Pick<ChatRoom, "messages">) =>
  isMinor(messages.filter(({ role }) => role === "user").map(({ content }) => readSaid(content)));
