/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io, type Socket } from "socket.io-client";
import type { SocketAck } from "@/features/chat/records";

/**
 * Shared by the helpers below. The socket is replaced by connect, and afterEach closes it, so each
 * test has to connect first.
 */
let backend: TestBackend;
let token: string;
let socket: Socket;

/**
 * Unwraps the data field of the JSON reply and does not look at the status.
 */
async function call(method: string, path: string) {
  const headers = { Authorization: `Bearer ${token}` };
  const answer = await fetch(`${backend.url}/api${path}`, { method, headers });
  return (await answer.json()).data;
}
const getBalance = async () => (await call("GET", "/cash/cash")).quantity;
/**
 * Starts listening when called, not when awaited, so call it before the action that causes the
 * event.
 */
const hear = (event: string) => new Promise<SocketAck>((resolve) => socket.once(event, resolve));
const connect = (namespace: string) => {
  socket = io(backend.url + namespace, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token },
  });
};

beforeAll(async () => {
  backend = await startBackend();
  token = (await backend.signIn()).accessToken ?? "";
});
afterEach(() => socket.disconnect());
afterAll(() => backend.stop());

test("a game's turn ends with its character, and whoever plays elsewhere hears of it", async () => {
  const characterCardId = "card-danbi";
  connect("/games");
  await socket.emitWithAck("enter", { characterCardId });
  const balance = await getBalance();
  await socket.emitWithAck("watch", { characterCardId });
  // The price is taken as soon as the turn is accepted, before it has finished.
  expect(await getBalance()).toBe(balance - 55);
  // Registered before the request, because the event may arrive before the DELETE is answered.
  const told = hear("roomChanged");
  await call("DELETE", `/tavio/games/starlight-chronicle/character-cards/${characterCardId}`);
  await told;
  // The 55 pebbits are back, so a turn cut off by the deletion costs nothing.
  expect(await getBalance()).toBe(balance);
});
