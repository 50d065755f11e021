import type { Namespace, Socket } from "socket.io";
import type { SocketAck } from "@/features/chat/records";
import type { EnteredRoom } from "@/features/chatEngine/records";
import { sendToRoom } from "../../core/sendToRoom";
import type { World } from "../../world";
import { failure, success } from "./acks";

export type Acknowledge = (ack: SocketAck) => void;

type Rooms<Room, Request> = {
  /** The room that a request names, when this person is in it. */
  find: (userId: string, request: Request) => Room | undefined;
  /** An answer is being written. */
  isAnswering: (room: Room) => boolean;
  /** Tells somebody who comes in meanwhile. */
  answeringEvent?: string;
  /** Adds what can be asked for in such a room. */
  connect: (socket: Socket, findRoom: (request: Request) => Room | undefined) => void;
};

/** What all kinds of live chats do alike: rooms are entered and left, and hear what happens around them. */
export function openRooms<Room extends { _id: string; messages: { _id?: string }[] }, Request>(
  namespace: Namespace,
  world: World,
  { find, isAnswering, answeringEvent, connect }: Rooms<Room, Request>,
) {
  world.live.listen((roomId, event, data) => sendToRoom(namespace, roomId, event, success(data)));

  namespace.on("connection", (socket) => {
    const findRoom = (request: Request) => find(socket.data.userId, request);

    socket.on("enter", (request: Request, acknowledge: Acknowledge) => {
      const room = findRoom(request);
      if (!room) return acknowledge(failure(404, "채팅방을 찾을 수 없어요"));
      socket.join(room._id);
      const entered: EnteredRoom = {
        isAnswering: isAnswering(room),
        newestMessageId: room.messages.at(-1)?._id,
      };
      acknowledge(success(entered));
      if (answeringEvent && entered.isAnswering) socket.emit(answeringEvent, success());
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
