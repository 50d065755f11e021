import { useState } from "react";
import { io, type Socket } from "socket.io-client";
import { ENV, PLATFORM } from "@/platform/env";
import { authTokenManager } from "./session/tokens";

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

export const isSocketAuthError = (error: { message: string }) => error.message === "Token is invalid";

const MOST_TRIES = 3;

function createSocketAuthRecovery() {
  let tries = 0;
  return {
    /** Connects again with a renewed token. False when it was refused too often in a row, or can't be renewed. */
    async handleAuthRecovery(socket: Socket | undefined): Promise<boolean> {
      if (!socket) return false;
      if (tries >= MOST_TRIES) {
        tries = 0;
        return false;
      }
      tries += 1;
      try {
        await authTokenManager.refreshTokens();
        socket.connect();
        return true;
      } catch {
        if (tries >= MOST_TRIES) tries = 0;
        return false;
      }
    },
    resetRecoveryCount() {
      tries = 0;
    },
  };
}

/** Repairs a chat's connection whose token the server refuses. */
export const useSocketAuthRecovery = () => useState(createSocketAuthRecovery)[0];
