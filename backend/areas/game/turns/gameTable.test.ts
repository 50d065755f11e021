/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io, type Socket } from "socket.io-client";
import type { ARPGGameHistory } from "@/features/arpg/records/history";

type Ack = { result: string; data?: Record<string, unknown>; error?: { statusCode: number } };

let backend: TestBackend;
let socket: Socket;
let token: string;
beforeAll(async () => {
  backend = await startBackend();
  token = (await backend.signIn()).accessToken;
  await backend.operate({ storyteller: { speed: 100 } });
  socket = io(`${backend.url}/games`, {
    path: "/gateway/socket.io",
    auth: { token },
    transports: ["websocket"],
  });
});
afterAll(async () => {
  socket.disconnect();
  await backend.stop();
});
