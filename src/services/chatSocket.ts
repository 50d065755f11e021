import { useState } from "react";
import { io, type Socket } from "socket.io-client";
import { ENV, PLATFORM } from "@/platform/env";
import { authTokenManager } from "./session/tokens";

/** Connects immediately. `namespace` is a kind of chat, such as "/v3/chats". */
export const createChatSocket = (namespace: string): Socket =>
  io(ENV.API_GATEWAY_URL + namespace, {
    path: ENV.SOCKET_IO_HANDSHAKE_PATH,
    // A function, because the token may have changed before a reconnection.
    auth: (send) =>
      send({ platform: PLATFORM, token: authTokenManager.getTokens().accessToken, zorliLocale: "ko-KR" }),
    reconnectionAttempts: 10,
    reconnectionDelay: 1000,
    reconnectionDelayMax: 5000,
    timeout: 10_000,
    transports: ["websocket", "polling"],
  });

export const isSocketAuthError = (error: { message: string }) => error.message === "Token is invalid";

const MAX_ATTEMPTS = 3;

function createSocketAuthRecovery() {
  let attempts = 0;
  return {
    /** Refreshes the token and reconnects. Returns false after too many attempts, or if the refresh fails. */
    async handleAuthRecovery(socket: Socket | undefined): Promise<boolean> {
      if (!socket) return false;
      if (attempts >= MAX_ATTEMPTS) {
        attempts = 0;
        return false;
      }
      attempts += 1;
      try {
        await authTokenManager.refreshTokens();
        socket.connect();
        return true;
      } catch {
        if (attempts >= MAX_ATTEMPTS) attempts = 0;
        return false;
      }
    },
    resetRecoveryCount() {
      attempts = 0;
    },
  };
}

/** Reconnects a socket after the server has rejected its token. */
export const useSocketAuthRecovery = () => useState(createSocketAuthRecovery)[0];
