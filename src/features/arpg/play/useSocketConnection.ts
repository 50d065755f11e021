/*
 * Opens a Socket.IO connection for a card in a game, sends "enter" on each connect and passes the
 * game's stream events to the caller. `status` follows whether the game was entered, while
 * `isLost` reports a break that lasts or can't be mended. The returned methods reach the socket
 * through a ref that the effect fills, so without a socket they do nothing or report no
 * connection.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { Socket } from "socket.io-client";
import type { ARPGPlayedCardParams } from "@/features/arpg/records/game";
import {
  ARPG_EVENT_TYPES,
  type ARPGEventType,
  type ARPGSocketAck,
  type ARPGStreamEvent,
} from "@/features/arpg/records/history";
import { uuid } from "@/lib/uuid";
import { createChatSocket, isSocketAuthError, useSocketAuthRecovery } from "@/services/chatSocket";
import { authTokenManager } from "@/services/session/tokens";
import { arpgLog } from "./arpgLog";

const ACK_TIMEOUT_MS = 10_000;
/** Most connections recover sooner without the player lostTimer. */
const CONNECTION_LOST_DELAY_MS = 4000;
const TURN_EVENTS: ARPGEventType[] = ["startTurn", "endTurn"];

type Options = ARPGPlayedCardParams & {
  onEntered: (ack: ARPGSocketAck, isReconnect: boolean) => void;
  onEvent: (name: ARPGEventType, event: ARPGStreamEvent) => void;
};

/** Keeps a card's socket connected while its game is open. */
export function useSocketConnection({ characterCardId, gameId, onEntered, onEvent }: Options) {
  const { handleAuthRecovery, resetRecoveryCount } = useSocketAuthRecovery();
  const socketRef = useRef<Socket | undefined>(undefined);
  // "connected" means that "enter" was acknowledged with success, not merely that the socket is
  // up.
  const [status, setStatus] = useState<"connected" | "disconnected">("disconnected");
  /** The connection was lost for some seconds, or reconnecting was given up. */
  const [isLost, setIsLost] = useState(false);
  // Effect events see the latest callbacks without being dependencies, so a caller passing new
  // functions on each render doesn't reopen the socket.
  const handleEntered = useEffectEvent(onEntered);
  const handleEvent = useEffectEvent(onEvent);

  useEffect(() => {
    if (!characterCardId || !gameId) return;
    if (!authTokenManager.getTokens().accessToken) {
      arpgLog.info("ARPG Socket.IO 연결 실패: 토큰 없음");
      return;
    }
    const socket = createChatSocket("/games");
    socketRef.current = socket;
    let enterCount = 0;
    let isClosed = false;
    let lostTimer: ReturnType<typeof setTimeout> | undefined;
    const markLost = () => setIsLost(true);
    const handleDisconnect = () => {
      setStatus("disconnected");
      // `??=` keeps the first timer running. With a disconnect at 0 s and failed attempts at 1 s
      // and 3 s, the loss is still reported at 4 s.
      lostTimer ??= setTimeout(markLost, CONNECTION_LOST_DELAY_MS);
    };

    socket.on("connect", async () => {
      arpgLog.info("ARPG Socket.IO 연결됨");
      resetRecoveryCount();
      const ack: ARPGSocketAck | undefined = await socket
        .timeout(ACK_TIMEOUT_MS)
        .emitWithAck("enter", { characterCardId, requestId: uuid() })
        .catch(() => undefined);
      // The effect may have been cleaned up, or the connection dropped, while the acknowledgement
      // was awaited.
      if (isClosed || !socket.connected) return;
      // A refusal and a timeout (undefined) both count as lost at once, though the socket itself
      // is still connected.
      if (ack?.result !== "success") return markLost();
      arpgLog.info("ARPG Socket.IO 게임방 입장 ack 수신");
      clearTimeout(lostTimer);
      lostTimer = undefined;
      setStatus("connected");
      setIsLost(false);
      // Only successful entries count: the first passes `isReconnect` as false, later ones as
      // true.
      enterCount += 1;
      handleEntered(ack, enterCount > 1);
    });
    socket.on("disconnect", (reason) => {
      arpgLog.info("ARPG Socket.IO 연결 끊김", { reason });
      handleDisconnect();
      // Socket.IO doesn't reconnect after this reason.
      if (reason === "io server disconnect") markLost();
    });
    socket.on("disconnectServer", () => socket.disconnect().connect());
    socket.on("connect_error", async (error) => {
      arpgLog.info("ARPG Socket.IO 연결 오류", { reason: error.message });
      handleDisconnect();
      // Other errors only start the timer; auth errors go through token recovery, and the loss is
      // reported at once if that gives up.
      if (!isSocketAuthError(error)) return;
      const isRetrying = await handleAuthRecovery(socket);
      if (!isRetrying && !isClosed) markLost();
    });
    // This event comes from the manager, not the socket, so the cleanup has to remove it
    // separately.
    socket.io.on("reconnect_failed", markLost);
    for (const name of ARPG_EVENT_TYPES)
      socket.on(name, (event: ARPGStreamEvent) => {
        if (TURN_EVENTS.includes(name)) arpgLog.info(`ARPG Socket.IO ${name} 이벤트 수신`);
        handleEvent(name, event ?? {});
      });

    return () => {
      isClosed = true;
      clearTimeout(lostTimer);
      socketRef.current = undefined;
      // Socket.IO buffers what is emitted while disconnected, so "leave" is sent only on a live
      // connection.
      if (socket.connected)
        socket.emit("leave", { characterCardId, requestId: uuid() }, (ack?: ARPGSocketAck) => {
          if (ack?.result === "success") arpgLog.info("ARPG Socket.IO 게임방 퇴장 ack 수신");
        });
      socket.io.off("reconnect_failed", markLost);
      socket.disconnect();
      setStatus("disconnected");
      setIsLost(false);
    };
  }, [characterCardId, gameId, handleAuthRecovery, resetRecoveryCount]);

  return {
    status,
    isLost,
    // Connecting anew fires "connect" again, which enters the game again.
    reconnect() {
      socketRef.current?.disconnect().connect();
    },
    // Asks the socket itself, so it can be true while `status` is still "disconnected" during
    // entry.
    isConnected: () => socketRef.current?.connected === true,
    /** Resolves to undefined without an acknowledgement. */
    async request(name: string, fields: object = {}): Promise<ARPGSocketAck | undefined> {
      const socket = socketRef.current;
      if (!socket?.connected) return undefined;
      const message = { characterCardId, requestId: uuid(), ...fields };
      // Only the logged copy drops `interventionContent`; the message sent keeps it.
      arpgLog.info(`${name} 이벤트 발송 데이터`, { ...message, interventionContent: undefined });
      try {
        // Without `await` a timeout would reject past the catch below.
        return await socket.timeout(ACK_TIMEOUT_MS).emitWithAck(name, message);
      } catch {
        arpgLog.info("ARPG Socket.IO 응답 없음", { name });
        // A socket that claims to be connected but doesn't answer is replaced; one already down is
        // left alone.
        if (socket.connected) socket.disconnect().connect();
        return undefined;
      }
    },
    /** Reconnects with a refreshed access token. */
    async reconnectWithFreshToken() {
      const socket = socketRef.current;
      if (!socket) return;
      await authTokenManager.refreshTokens();
      socket.disconnect().connect();
    },
  };
}

export type SocketConnection = ReturnType<typeof useSocketConnection>;
