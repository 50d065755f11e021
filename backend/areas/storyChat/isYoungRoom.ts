import type { World } from "../../world";
import { isYoungReader } from "../profiles/isYoungReader";
import type { ChatRoom } from "./createChats";
import { hasToldAge } from "./hasToldAge";

/** Whether a room's reader is no grown-up: their profile says so, or they themselves. */
export const isYoungRoom = (world: World, room: ChatRoom) =>
  isYoungReader(world, room.userId) || hasToldAge(room);
