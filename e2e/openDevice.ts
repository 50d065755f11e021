import { io } from "socket.io-client";
import type { BaseMessage, SocketAck } from "../src/features/chat/records";
import type { TestBackend } from "../testing/startBackend";
import { expect } from "./test";

/** Another device in the same room. */
export async function openDevice(backend: TestBackend, namespace: string, room: object, userId?: string) {
  const { accessToken: token = "" } = await backend.signIn(userId);
  const socket = io(`${backend.url}${namespace}`, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token },
  });
  await new Promise((resolve) => socket.once("connectServer", resolve));
  await socket.emitWithAck("enter", room);
  return {
    /** Talks in a party. */
    talk: (message: string) => socket.emitWithAck("sendUserTalkMessage", { ...room, message }),
    ask: (event: string, request?: object) => socket.emitWithAck(event, { ...room, ...request }),
    /** Sends a message to a story or a character, or asks for another answer, and waits for it. */
    async say(message: string, { event = "send", ...request }: Record<string, string> = {}) {
      const answered = new Promise<SocketAck<BaseMessage>>((resolve) =>
        socket.once("characterMessageGenerated", resolve),
      );
      const ack = await socket.emitWithAck(event, { ...room, message, ...request });
      expect(ack).toMatchObject({ result: "success" });
      return (await answered).data;
    },
    async getBalance(): Promise<number> {
      const answer = await fetch(`${backend.url}/api/cash/cash`, {
        headers: { Authorization: `Bearer ${token}` },
      });
      return (await answer.json()).data.quantity;
    },
    close: () => socket.disconnect(),
  };
}
