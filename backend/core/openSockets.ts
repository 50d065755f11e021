import type { Server as HttpServer } from "node:http";
import { Server } from "socket.io";
import { connectCharacterChats } from "../areas/characterChat/connect";
import { connectGames } from "../areas/game/connect";
import { connectPartyChats } from "../areas/partyChat/connect";
import { connectStoryChats } from "../areas/storyChat/connect";
import type { World } from "../world";
import { normalizeSocketRequests } from "./normalizeSocketRequests";
import { readToken } from "./tokens";

const HANDSHAKE_PATH = "/gateway/socket.io";

/** Socket server with a namespace for each kind of chat. */
export function openSockets(server: HttpServer, world: World, origin: RegExp) {
  const io = new Server(server, { path: HANDSHAKE_PATH, cors: { origin } });
  const open = (name: string) => {
    const namespace = io.of(name);
    let restarts = world.operator.state.chatRestarts;
    world.operator.subscribe(() => {
      if (restarts !== world.operator.state.chatRestarts) namespace.emit("disconnectServer");
      restarts = world.operator.state.chatRestarts;
    });
    namespace.on("connection", normalizeSocketRequests);
    return namespace.use((socket, next) => {
      const claims = readToken(String(socket.handshake.auth.token), "access");
      if (!claims || !world.accounts.find(claims.id)) return next(new Error("Token is invalid"));
      socket.data.userId = claims.id;
      next();
    });
  };

  connectStoryChats(open("/v3/chats"), world);
  connectCharacterChats(open("/v1/character/chats"), world);
  connectGames(open("/games"), world);
  connectPartyChats(open("/party-chats"), world);
  return io;
}
