import { useState } from "react";
import type { Socket } from "socket.io-client";
import { authTokenManager } from "@/services/session/tokens";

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
