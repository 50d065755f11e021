import type { Namespace, Socket } from "socket.io";
import type { SocketAck } from "@/features/chat/records";
import { sendToRoom } from "../../core/sendToRoom";
import type { World } from "../../world";
import { failure, success } from "./acks";

export type Acknowledge = (ack: SocketAck) => void;

type Rooms<Room, Request> = {
  /** The room that a request names, when this person is in it. */
  find: (userId: string, request: Request) => Room | undefined;
  /** What to tell somebody who comes in while an answer is being written. */
  getRunningEvent?: (room: Room) => string | undefined;
  /** Adds what can be asked for in such a room. */
  connect: (socket: Socket, findRoom: (request: Request) => Room | undefined) => void;
};

/** What all kinds of live chats do alike: rooms are entered and left, and hear what happens around them. */
export function openRooms<Room extends { _id: string }, Request>(
  namespace: Namespace,
  world: World,
  { find, getRunningEvent, connect }: Rooms<Room, Request>,
) {
  world.live.listen((roomId, event, data) => sendToRoom(namespace, roomId, event, success(data)));

  namespace.on("connection", (socket) => {
    const findRoom = (request: Request) => find(socket.data.userId, request);

    socket.on("enter", (request: Request, acknowledge: Acknowledge) => {
      const room = findRoom(request);
      if (room) socket.join(room._id);
      acknowledge(room ? success() : failure(404, "채팅방을 찾을 수 없어요"));
      const event = room && getRunningEvent?.(room);
      if (event) socket.emit(event, success());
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
