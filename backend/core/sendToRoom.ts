import type { Namespace } from "socket.io";
import { stringifyWithOrigin } from "../areas/uploads/pictureUrls";

/** Creates a user's message; undefined sends none. */
type CreateMessage = (userId: string) => object | undefined;

/** Sends a message to all sockets in a room, with picture URLs for each socket's host. */
export function sendToRoom(
  namespace: Namespace,
  room: string,
  event: string,
  message: object | CreateMessage,
) {
  for (const id of namespace.adapter.rooms.get(room) ?? []) {
    const socket = namespace.sockets.get(id);
    const own = typeof message === "function" ? socket && message(socket.data.userId) : message;
    if (!socket || !own) continue;
    const { secure, headers } = socket.handshake;
    const origin = `${secure ? "https" : "http"}://${headers.host}`;
    socket.emit(event, JSON.parse(stringifyWithOrigin(own, origin)));
  }
}
