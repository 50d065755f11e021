/*
 * Opens one socket server and prepares a namespace per kind of chat before handing it to the
 * function that adds its listeners. A connecting socket first passes the token check, which stores
 * its user id. Its events then go through a filter that leaves one request object and one
 * callback. Clients are also told when the operator's restart count changes.
 */
import type { Server as HttpServer } from "node:http";
import { Server, type Socket } from "socket.io";
import { connectCharacterChats } from "../areas/characterChat/connect";
import { connectGames } from "../areas/game/connect";
import { connectPartyChats } from "../areas/partyChat/connect";
import { connectStoryChats } from "../areas/storyChat/connect";
import type { World } from "../world";
import { readToken } from "./tokens";

const ID_LENGTH = 100;

/**
 * Names such as "isOpen" need a boolean, all others a string. Numbers, null and nested objects are
 * dropped, as is a requestId of more than 100 characters.
 */
function isValidField([name, value]: [string, unknown]) {
  if (/^is[A-Z]/.test(name)) return typeof value === "boolean";
  return typeof value === "string" && (name !== "requestId" || value.length <= ID_LENGTH);
}

/**
 * Drops invalid fields from socket requests and adds a missing acknowledgement callback. Exceptions in listeners would
 * stop the backend.
 */
function normalizeSocketRequests(socket: Socket) {
  socket.use((event, next) => {
    const [, request] = event;
    // Must be read before the splice below replaces the arguments. Without a callback, this is the
    // request or the event's name.
    const acknowledge = event.at(-1);
    const fields = Object.entries(request ?? {}).filter(isValidField);
    event.splice(
      1,
      event.length,
      Object.fromEntries(fields),
      typeof acknowledge === "function" ? acknowledge : () => {},
    );
    next();
  });
}

const HANDSHAKE_PATH = "/gateway/socket.io";

/** Socket server with a namespace for each kind of chat. */
export function openSockets(server: HttpServer, world: World, origin: RegExp) {
  const io = new Server(server, { path: HANDSHAKE_PATH, cors: { origin } });
  const open = (name: string) => {
    const namespace = io.of(name);
    // Subscribers also hear of other changes to the state, so the last count is kept to notice a
    // restart.
    let restarts = world.operator.state.chatRestarts;
    world.operator.subscribe(() => {
      if (restarts !== world.operator.state.chatRestarts) namespace.emit("disconnectServer");
      restarts = world.operator.state.chatRestarts;
    });
    // Registered before the connect functions get the namespace, so the filter is in place before
    // their listeners run.
    namespace.on("connection", normalizeSocketRequests);
    return namespace.use((socket, next) => {
      // A missing token becomes the text "undefined", which has no three parts and is refused like
      // an invalid one.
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
