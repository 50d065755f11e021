/*
 * Acts as a further client of a chat room without a browser: it signs in, opens a socket with the
 * token, enters the room and returns functions that share both. Events carry the room's fields, so
 * callers pass just what differs, and they end the connection with close.
 */
import { io } from "socket.io-client";
import type { BaseMessage, SocketAck } from "../src/features/chat/records";
import type { TestBackend } from "../testing/startBackend";
import { expect } from "./test";

/** Connects another device to the same room. */
export async function openDevice(backend: TestBackend, namespace: string, room: object, userId?: string) {
  const { accessToken: token = "" } = await backend.signIn(userId);
  const socket = io(`${backend.url}${namespace}`, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token },
  });
  // The room is entered after the server has announced itself with this event.
  await new Promise((resolve) => socket.once("connectServer", resolve));
  await socket.emitWithAck("enter", room);
  return {
    /** Sends user talk in a party. */
    talk: (message: string) => socket.emitWithAck("sendUserTalkMessage", { ...room, message }),
    ask: (event: string, request?: object) => socket.emitWithAck(event, { ...room, ...request }),
    /** Sends a message, or requests another answer, and resolves to the answer. */
    async say(message: string, { event = "send", ...request }: Record<string, string> = {}) {
      // Listens before sending, since an answer that came before the acknowledgement was handled
      // would otherwise be missed.
      const answered = new Promise<SocketAck<BaseMessage>>((resolve) =>
        socket.once("characterMessageGenerated", resolve),
      );
      const ack = await socket.emitWithAck(event, { ...room, message, ...request });
      expect(ack).toMatchObject({ result: "success" });
      return (await answered).data;
    },
    async getBalance(): Promise<number> {
      const response = await fetch(`${backend.url}/api/cash/cash`, {
        headers: { Authorization: `Bearer ${token}` },
      });
      return (await response.json()).data.quantity;
    },
    close: () => socket.disconnect(),
  };
}
