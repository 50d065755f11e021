import { isMinor } from "../../talk/isMinor";
import type { World } from "../../world";
import { isYoungReader } from "../profiles/isYoungReader";
import type { ChatRoom } from "./createChats";
import { readSaid } from "./listening";

/** Whether a room's reader is no grown-up: their profile says so, or they themselves. */
export const isYoungRoom = (world: World, room: ChatRoom) =>
  isYoungReader(world, room.userId) ||
  isMinor(room.messages.filter(({ role }) => role === "user").map(({ content }) => readSaid(content)));
