import type { Namespace } from "socket.io";
import { completePictures } from "../areas/uploads/pictureAddresses";

/** What each person gets; nothing when it doesn't concern them. */
type Personal = (userId: string) => object | undefined;

/** Tells all who are in a room at this moment, each with addresses that they can reach. */
export function sendToRoom(namespace: Namespace, room: string, event: string, message: object | Personal) {
  for (const id of namespace.adapter.rooms.get(room) ?? []) {
    const socket = namespace.sockets.get(id);
    const own = typeof message === "function" ? socket && message(socket.data.userId) : message;
    if (!socket || !own) continue;
    const { secure, headers } = socket.handshake;
    const origin = `${secure ? "https" : "http"}://${headers.host}`;
    socket.emit(event, JSON.parse(completePictures(own, origin)));
  }
}
