import type { Namespace } from "socket.io";
import { completePictures } from "../areas/uploads/pictureAddresses";

/** Tells all who are in a room at this moment, each with addresses that they can reach. */
export function sendToRoom(namespace: Namespace, room: string, event: string, message: object) {
  for (const id of namespace.adapter.rooms.get(room) ?? []) {
    const socket = namespace.sockets.get(id);
    if (!socket) continue;
    const { secure, headers } = socket.handshake;
    const origin = `${secure ? "https" : "http"}://${headers.host}`;
    socket.emit(event, JSON.parse(completePictures(message, origin)));
  }
}
