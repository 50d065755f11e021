/*
 * Connects sockets to chat rooms and passes on events from other areas. The callbacks decide how a
 * room is found and which further requests are heard, while entering joins the socket to the
 * room's channel, which later messages are sent to. `createLiveEvents` is the link in the other
 * direction: `emit` reaches each subscribed listener.
 */
import type { Namespace, Socket } from "socket.io";
import type { SocketAck } from "@/features/chat/records";
import { sendToRoom } from "../../core/sendToRoom";
import type { World } from "../../world";
import { failure, success } from "./requests";

export type Acknowledge = (ack: SocketAck) => void;

type Options<Room, Request> = {
  /** Finds the requested room if the user is a member. */
  find: (userId: string, request: Request) => Room | undefined;
  onEntered: (socket: Socket, room: Room) => void;
  /** Adds listeners for other requests. */
  connect: (socket: Socket, findRoom: (request: Request) => Room | undefined) => void;
};

/** Handles entering and leaving, for all kinds of chats. */
export function openRooms<Room extends { _id: string }, Request>(
  namespace: Namespace,
  world: World,
  { find, onEntered, connect }: Options<Room, Request>,
) {
  // Subscribed once for the namespace, not for each connection; otherwise every connected socket
  // would add another copy of the event.
  world.live.subscribe((roomId, event) => sendToRoom(namespace, roomId, event, success()));

  namespace.on("connection", (socket) => {
    const findRoom = (request: Request) => find(socket.data.userId, request);

    socket.on("enter", (request: Request, acknowledge: Acknowledge) => {
      const room = findRoom(request);
      if (!room) return acknowledge(failure(404, "채팅방을 찾을 수 없어요"));
      socket.join(room._id);
      acknowledge(success());
      // After the join and the acknowledgement, so the client knows that it is in before it hears
      // about the room's state.
      onEntered(socket, room);
    });
    socket.on("exit", (request: Request, acknowledge?: Acknowledge) => {
      const room = findRoom(request);
      if (room) socket.leave(room._id);
      acknowledge?.(success());
    });
    connect(socket, findRoom);

    // Comes last: a client that waits for this event can send requests at once, and their
    // listeners are already in place.
    socket.emit("connectServer", success());
  });
}

type LiveEvent = "imageCollected";
type Listener = (roomId: string, event: LiveEvent) => void;

/** Events for the clients in a room that come from other areas. */
export function createLiveEvents() {
  // As a set, it calls a function that was subscribed twice only once.
  const listeners = new Set<Listener>();
  return {
    subscribe: (listener: Listener) => void listeners.add(listener),
    emit(roomId: string, event: LiveEvent) {
      for (const listener of listeners) listener(roomId, event);
    },
  };
}
