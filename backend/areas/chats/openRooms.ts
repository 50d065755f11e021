import type { Namespace, Socket } from "socket.io";
import type { SocketAck } from "@/features/chat/records";
import { sendToRoom } from "../../core/sendToRoom";
import type { World } from "../../world";
import { failure, success } from "./requests";

export type Acknowledge = (ack: SocketAck) => void;

type Rooms<Room, Request> = {
  /** The room that a request names, when this person is in it. */
  find: (userId: string, request: Request) => Room | undefined;
  /** Runs after a client has entered. */
  onEntered: (socket: Socket, room: Room) => void;
  /** Adds the room's own requests. */
  connect: (socket: Socket, findRoom: (request: Request) => Room | undefined) => void;
};

/** What all live chats share: clients enter and leave rooms, and receive their events. */
export function openRooms<Room extends { _id: string }, Request>(
  namespace: Namespace,
  world: World,
  { find, onEntered, connect }: Rooms<Room, Request>,
) {
  world.live.listen((roomId, event) => sendToRoom(namespace, roomId, event, success()));

  namespace.on("connection", (socket) => {
    const findRoom = (request: Request) => find(socket.data.userId, request);

    socket.on("enter", (request: Request, acknowledge: Acknowledge) => {
      const room = findRoom(request);
      if (!room) return acknowledge(failure(404, "채팅방을 찾을 수 없어요"));
      socket.join(room._id);
      acknowledge(success());
      onEntered(socket, room);
    });
    socket.on("exit", (request: Request, acknowledge?: Acknowledge) => {
      const room = findRoom(request);
      if (room) socket.leave(room._id);
      acknowledge?.(success());
    });
    connect(socket, findRoom);

    socket.emit("connectServer", success());
  });
}

type Events = "imageCollected";
type Listener = (roomId: string, event: Events) => void;

/** Tells the clients in a chat room what has happened outside its conversation. */
export function createLiveEvents() {
  const listeners = new Set<Listener>();
  return {
    listen: (listener: Listener) => void listeners.add(listener),
    tell(roomId: string, event: Events) {
      for (const listener of listeners) listener(roomId, event);
    },
  };
}
