import { focusManager, onlineManager } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { Socket } from "socket.io-client";
import { createChatSocket, isSocketAuthError, useSocketAuthRecovery } from "@/services/chatSocket";
import type { PacedStream, ReplayTuning } from "./pacedStream";
import type { SocketAck } from "./records";

// biome-ignore lint/suspicious/noExplicitAny: each event's handler names what it reads
export type ChatEventHandlers = Record<string, (ack: SocketAck<any>) => void>;

type Options = {
  /** The kind of chat, such as "/v3/chats". */
  namespace: string;
  /** The room's id in requests. */
  roomField: "chatId" | "partyChatId";
  /** Connects once it is known. */
  roomId?: string;
  /** By event name. Names can't change while the room is open. */
  handlers: ChatEventHandlers;
  /** Smooths these events; others are handled immediately. */
  pace?: { stream: PacedStream; events: readonly string[]; tuning: ReplayTuning };
  /** Character chats enter again on "connect", and send "exit" when they close. */
  isCharacterChat?: boolean;
  /** Also after each reconnection. */
  onEntered: () => void;
  onLost: () => void;
  onRefused: (error: NonNullable<SocketAck["error"]>) => void;
};

/** The Socket.IO connection of an open room. */
export function useChatConnection({
  namespace,
  roomField,
  roomId,
  handlers,
  pace,
  isCharacterChat = false,
  onEntered,
  onLost,
  onRefused,
}: Options) {
  const { handleAuthRecovery, resetRecoveryCount } = useSocketAuthRecovery();
  const socketRef = useRef<Socket | undefined>(undefined);
  /** Socket.IO has stopped reconnecting. */
  const [hasGivenUp, setHasGivenUp] = useState(false);

  const handle = useEffectEvent((event: string, ack: SocketAck) => handlers[event]?.(ack));
  const receive = useEffectEvent((event: string, ack: SocketAck) => {
    const listener = (data: SocketAck) => handle(event, data);
    if (pace?.events.includes(event)) pace.stream.delegate(event, listener, pace.tuning)(ack);
    else listener(ack);
  });
  const handleEntered = useEffectEvent(onEntered);
  const handleRefused = useEffectEvent(onRefused);
  const handleLost = useEffectEvent(() => {
    pace?.stream.flush();
    onLost();
  });
  const getEvents = useEffectEvent(() => Object.keys(handlers));

  useEffect(() => {
    if (!roomId) return;
    const room = { [roomField]: roomId };
    const socket = createChatSocket(namespace);
    socketRef.current = socket;
    let hasEntered = false;
    let isEntering = false;

    const enter = async () => {
      if (isEntering) return;
      isEntering = true;
      const ack: SocketAck | undefined = await socket.emitWithAck("enter", room).catch(() => undefined);
      if (!ack || !socket.connected) return;
      hasEntered = ack.result === "success";
      setHasGivenUp(!hasEntered);
      if (hasEntered) handleEntered();
      else if (ack.error) handleRefused(ack.error);
    };

    socket.on("connect", () => {
      resetRecoveryCount();
      if (isCharacterChat && hasEntered) void enter();
    });
    socket.on("connectServer", enter);
    socket.on("disconnect", (reason) => {
      isEntering = false;
      handleLost();
      // Socket.IO doesn't reconnect after this reason.
      if (reason === "io server disconnect") setHasGivenUp(true);
    });
    socket.on("disconnectServer", () => socket.disconnect().connect());
    socket.on("connect_error", async (error) => {
      if (isSocketAuthError(error) && !(await handleAuthRecovery(socket))) setHasGivenUp(true);
    });
    const giveUp = () => setHasGivenUp(true);
    socket.io.on("reconnect_failed", giveUp);
    for (const event of getEvents()) socket.on(event, (ack: SocketAck) => receive(event, ack));

    // Socket.IO's own next attempt may be seconds away, or it has stopped.
    const reconnect = (isBack: boolean) => {
      if (isBack && !socket.connected) socket.disconnect().connect();
    };
    const unsubscribers = [onlineManager.subscribe(reconnect), focusManager.subscribe(reconnect)];

    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe();
      socketRef.current = undefined;
      if (isCharacterChat && hasEntered) socket.emit("exit", room);
      socket.io.off("reconnect_failed", giveUp);
      socket.disconnect();
      setHasGivenUp(false);
    };
  }, [namespace, roomField, roomId, isCharacterChat, handleAuthRecovery, resetRecoveryCount]);

  return {
    hasGivenUp,
    reconnect() {
      setHasGivenUp(false);
      socketRef.current?.disconnect().connect();
    },
    /** Resolves with the acknowledgement, or with undefined when the connection is lost. */
    request: async (event: string, payload: object = {}): Promise<SocketAck | undefined> =>
      socketRef.current?.connected
        ? socketRef.current.emitWithAck(event, { [roomField]: roomId, ...payload }).catch(() => undefined)
        : undefined,
    /** Emits without an acknowledgement. Dropped while disconnected. */
    signal: (event: string) => void socketRef.current?.volatile.emit(event, { [roomField]: roomId }),
  };
}
