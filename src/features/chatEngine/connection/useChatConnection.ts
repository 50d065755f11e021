import { onlineManager } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { Socket } from "socket.io-client";
import type { SocketAck } from "@/features/chat/records";
import type { EnteredRoom } from "@/features/chatEngine/records";
import { untilReturn } from "@/services/query/untilReturn";
import { createChatSocket } from "@/services/socket/createChatSocket";
import { isSocketAuthError } from "@/services/socket/isSocketAuthError";
import { useSocketAuthRecovery } from "@/services/socket/useSocketAuthRecovery";
import type { PacedStream } from "./createPacedStream";
import type { ReplayTuning } from "./getReplaySteps";
import { NO_ANSWER } from "./NO_ANSWER";

// biome-ignore lint/suspicious/noExplicitAny: each event's handler names what it reads
export type ChatEventHandlers = Record<string, (ack: SocketAck<any>) => void>;

const ANSWER_TIMEOUT_MS = 10_000;
const NOT_FOUND = 404;
/** A line that was given up is tried again ever less often, and whenever the connection or the reader comes back. */
const FIRST_PAUSE_MS = 10_000;
const LONGEST_PAUSE_MS = 60_000;

/** The person has left: what became of the request shows when they return. */
const NOBODY_WAITS: SocketAck = { result: "success" };

type Options = {
  /** The kind of chat, such as "/v3/chats". */
  namespace: string;
  /** How requests and events name the room. */
  roomField: "chatId" | "partyChatId";
  /** Missing until the room is known; nothing connects before. */
  roomId?: string;
  /** By event; the names stay the same while the room is open. */
  handlers: ChatEventHandlers;
  /** Replays the growth of answers in even steps; the other events are handled as they come. */
  pace?: { stream: PacedStream; events: readonly string[]; tuning: ReplayTuning };
  /** The server wants to be told when somebody leaves. */
  hasExit?: boolean;
  /** Also each time that the line is there again. */
  onEntered: (room?: EnteredRoom) => void;
  onLost: () => void;
  /** The server knows no such room, or not what was asked for there: the room's record tells which. */
  onNotFound: () => void;
};

/** A room's live connection. Nothing is sent before the room is entered, nor kept for later. */
export function useChatConnection({
  namespace,
  roomField,
  roomId,
  handlers,
  pace,
  hasExit = false,
  onEntered,
  onLost,
  onNotFound,
}: Options) {
  const { handleAuthRecovery, resetRecoveryCount } = useSocketAuthRecovery();
  const socketRef = useRef<Socket | undefined>(undefined);
  const isEnteredRef = useRef(false);
  /** Counts the times that a line was made: what came over an earlier one is out of date. */
  const lines = useRef(0);
  /** The line stays down until something happens. */
  const [hasGivenUp, setHasGivenUp] = useState(false);

  const handle = useEffectEvent((event: string, ack: SocketAck) => {
    const room = (ack.data as Record<string, unknown> | undefined)?.[roomField];
    if (room === undefined || room === roomId) handlers[event]?.(ack);
  });
  const receive = useEffectEvent((event: string, ack: SocketAck) => {
    const line = lines.current;
    const listener = (data: SocketAck) => {
      if (socketRef.current && line === lines.current) handle(event, data);
    };
    const isPaced = pace?.events.includes(event);
    (isPaced ? pace?.stream.delegate(event, listener, pace.tuning) : listener)?.(ack);
  });
  const handleEntered = useEffectEvent(onEntered);
  const handleLost = useEffectEvent(() => {
    isEnteredRef.current = false;
    // What has come is shown before the room is entered again.
    pace?.stream.flush();
    onLost();
  });
  const checkFound = ({ error }: SocketAck) => {
    if (error?.statusCode === NOT_FOUND) onNotFound();
  };
  const handleRefused = useEffectEvent(checkFound);
  const getEvents = useEffectEvent(() => Object.keys(handlers));

  useEffect(() => {
    if (!roomId) return;
    const room = { [roomField]: roomId };
    const socket = createChatSocket(namespace);
    socketRef.current = socket;
    let isClosed = false;

    const enter = async () => {
      const ack: SocketAck = await socket
        .timeout(ANSWER_TIMEOUT_MS)
        .emitWithAck("enter", room)
        .catch(() => NO_ANSWER);
      if (isClosed || !socket.connected) return;
      if (ack.result !== "success") {
        handleRefused(ack);
        return setHasGivenUp(true);
      }
      isEnteredRef.current = true;
      setHasGivenUp(false);
      handleEntered(ack.data as EnteredRoom | undefined);
    };

    socket.on("connect", () => {
      lines.current += 1;
      resetRecoveryCount();
    });
    socket.on("connectServer", enter);
    socket.on("disconnect", (reason) => {
      handleLost();
      // After this one the client doesn't try again by itself.
      if (reason === "io server disconnect") setHasGivenUp(true);
    });
    socket.on("disconnectServer", () => socket.disconnect().connect());
    socket.on("connect_error", async (error) => {
      if (!isSocketAuthError(error)) return;
      handleLost();
      const isTrying = await handleAuthRecovery(socket);
      if (!isTrying && !isClosed) setHasGivenUp(true);
    });
    const giveUp = () => setHasGivenUp(true);
    socket.io.on("reconnect_failed", giveUp);
    for (const event of getEvents()) socket.on(event, (ack: SocketAck) => receive(event, ack));

    return () => {
      isClosed = true;
      socketRef.current = undefined;
      if (hasExit && isEnteredRef.current) socket.emit("exit", room);
      isEnteredRef.current = false;
      socket.io.off("reconnect_failed", giveUp);
      socket.disconnect();
      setHasGivenUp(false);
    };
  }, [namespace, roomField, roomId, hasExit, handleAuthRecovery, resetRecoveryCount]);

  const restart = () => void socketRef.current?.disconnect().connect();
  const retry = useEffectEvent(restart);
  useEffect(() => {
    // The client's own next try may be seconds away.
    if (!hasGivenUp)
      return onlineManager.subscribe((isOnline) => {
        if (isOnline && !socketRef.current?.connected) retry();
      });
    let isOver = false;
    const goOn = async (pause: number) => {
      await untilReturn(pause);
      if (isOver) return;
      retry();
      void goOn(Math.min(2 * pause, LONGEST_PAUSE_MS));
    };
    void goOn(FIRST_PAUSE_MS);
    return () => {
      isOver = true;
    };
  }, [hasGivenUp]);

  return {
    hasGivenUp,
    reconnect() {
      setHasGivenUp(false);
      restart();
    },
    /** Answers in any case: with a failure when the line is down or stays silent. */
    request: async (event: string, payload: object = {}): Promise<SocketAck> => {
      const socket = socketRef.current;
      if (!socket?.connected || !isEnteredRef.current) return NO_ANSWER;
      const ack: SocketAck = await socket
        .timeout(ANSWER_TIMEOUT_MS)
        .emitWithAck(event, { [roomField]: roomId, ...payload })
        .catch(() => {
          if (socketRef.current !== socket) return NOBODY_WAITS;
          // A line that stands and is silent is as good as cut: entering the room anew tells what has happened.
          if (socket.connected) restart();
          return NO_ANSWER;
        });
      checkFound(ack);
      return ack;
    },
  };
}
