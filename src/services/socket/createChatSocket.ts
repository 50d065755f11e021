import { io, type Socket } from "socket.io-client";
import { ENV, PLATFORM } from "@/platform/env";
import { authTokenManager } from "@/services/session/tokens";

/** A live connection to one kind of chat, such as "/v3/chats"; it connects at once. */
export const createChatSocket = (namespace: string): Socket =>
  io(ENV.API_GATEWAY_URL + namespace, {
    path: ENV.SOCKET_IO_HANDSHAKE_PATH,
    // Read at each connection, because the token may have been renewed since the last one.
    auth: (send) =>
      send({ platform: PLATFORM, token: authTokenManager.getTokens().accessToken, zorliLocale: "ko-KR" }),
    reconnectionAttempts: 10,
    reconnectionDelay: 1000,
    reconnectionDelayMax: 5000,
    timeout: 10_000,
    transports: ["websocket", "polling"],
  });
