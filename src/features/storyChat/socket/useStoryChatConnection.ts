/*
 * Opens a socket for one chat room, enters that room and hands its events to the caller's
 * handlers. The server's connectServer event triggers the enter request; only a successful answer
 * sets isEnteredRef, and until then request fails at once without sending. Incoming events pass
 * through receive, which may route them into the paced stream, and end in handle, which checks the
 * room. A lost line clears isEnteredRef and calls onLost, and a new entry is needed before
 * anything can be sent. hasGivenUp tells the caller that reconnect must be called to go on.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { Socket } from "socket.io-client";
import type { SocketAck } from "@/features/chat/records";
import { createChatSocket } from "@/services/socket/createChatSocket";
import { isSocketAuthError } from "@/services/socket/isSocketAuthError";
import { useSocketAuthRecovery } from "@/services/socket/useSocketAuthRecovery";
import type { ReplayTuning } from "./getReplaySteps";
import {
  delegateToSpeedControlledStream,
  flushEpisodeChatSpeedControlledStream,
} from "./speedControlledStream";

/**
 * With a pace given, these share the speed-controlled stream, so that a delayed message event
 * isn't overtaken by another of this list that took the direct way.
 */
const PACED_EVENTS = [
  "generationError",
  "userMessageCreated",
  "characterMessageLoading",
  "characterMessageGenerating",
  "parameterLoading",
  "characterMessageGenerated",
] as const;
const PLAIN_EVENTS = [
  "imageCollected",
  "epilogueLoading",
  "epilogueGenerating",
  "epilogueGenerated",
  "epilogueGenerationError",
] as const;

export type StoryChatEvent = (typeof PACED_EVENTS)[number] | (typeof PLAIN_EVENTS)[number];
// biome-ignore lint/suspicious/noExplicitAny: each event's handler names what it reads
export type StoryChatEventHandlers = { [Event in StoryChatEvent]?: (ack: SocketAck<any>) => void };

const ANSWER_TIMEOUT_MS = 10_000;
const NO_ANSWER: SocketAck = {
  result: "fail",
  error: { statusCode: 0, message: "연결이 불안정해요.\n잠시 후 다시 시도해 주세요." },
};

/** The reader has left: what became of the request shows when they return. */
const NOBODY_WAITS: SocketAck = { result: "success" };

type Options = {
  chatId: string;
  /**
   * While false no socket exists, and request answers with the failure.
   */
  isEnabled: boolean;
  /** Replays the answers' growth in even steps. */
  pace?: ReplayTuning;
  handlers: StoryChatEventHandlers;
  /** The room can be used; `isAgain` when the line was cut meanwhile. */
  onEntered: (isAgain: boolean) => void;
  onLost: () => void;
};

/** The room's live connection. Nothing is sent before the room is entered, nor kept for later. */
export function useStoryChatConnection({ chatId, isEnabled, pace, handlers, onEntered, onLost }: Options) {
  const { handleAuthRecovery, resetRecoveryCount } = useSocketAuthRecovery();
  // Holds the current effect's socket. Its absence also silences paced events that come out after
  // leaving.
  const socketRef = useRef<Socket | undefined>(undefined);
  const isEnteredRef = useRef(false);
  /** Nothing tries to connect any more. */
  const [hasGivenUp, setHasGivenUp] = useState(false);

  // An ack that names no room is taken as meant for this one; an ack naming another room is
  // dropped.
  const handle = useEffectEvent((event: StoryChatEvent, ack: SocketAck) => {
    const { chatId: room } = (ack.data ?? {}) as { chatId?: string };
    if (room === undefined || room === chatId) handlers[event]?.(ack);
  });
  const receive = useEffectEvent((event: StoryChatEvent, ack: SocketAck) => {
    // The check runs on delivery, not on arrival: a paced event can come out after the cleanup has
    // cleared the ref.
    const listener = (data: SocketAck) => {
      if (socketRef.current) handle(event, data);
    };
    const isPaced = pace && PACED_EVENTS.some((paced) => paced === event);
    (isPaced ? delegateToSpeedControlledStream(event, listener, pace) : listener)(ack);
  });
  const handleEntered = useEffectEvent(onEntered);
  const handleLost = useEffectEvent(onLost);

  useEffect(() => {
    if (!isEnabled) return;
    const socket = createChatSocket("/v3/chats");
    socketRef.current = socket;
    let isClosed = false;
    // Successful entries on this socket: the first gives 1 and isAgain false, the second gives 2
    // and isAgain true.
    let entries = 0;

    const lose = () => {
      isEnteredRef.current = false;
      handleLost();
    };
    const enter = async () => {
      const ack: SocketAck = await socket
        .timeout(ANSWER_TIMEOUT_MS)
        .emitWithAck("enter", { chatId })
        .catch(() => NO_ANSWER);
      // The wait can last ten seconds, and by then the room may be closed or the line down, which
      // makes the answer worthless.
      if (isClosed || !socket.connected) return;
      // A timeout lands here too, as NO_ANSWER. The socket may still be connected, but requests
      // stay refused.
      if (ack.result !== "success") return setHasGivenUp(true);
      entries += 1;
      isEnteredRef.current = true;
      setHasGivenUp(false);
      handleEntered(entries > 1);
    };

    socket.on("connect", resetRecoveryCount);
    socket.on("connectServer", enter);
    socket.on("disconnect", (reason) => {
      lose();
      // After this one the client doesn't try again by itself.
      if (reason === "io server disconnect") setHasGivenUp(true);
    });
    socket.on("disconnectServer", () => {
      flushEpisodeChatSpeedControlledStream();
      // After a disconnect() of its own the client doesn't reconnect by itself, hence the explicit
      // connect(). The reason differs from "io server disconnect", so hasGivenUp stays as it is.
      socket.disconnect().connect();
    });
    socket.on("connect_error", async (error) => {
      // Other errors are left to socket.io's own retries, which end in reconnect_failed.
      if (!isSocketAuthError(error)) return;
      flushEpisodeChatSpeedControlledStream();
      handleLost();
      const isTrying = await handleAuthRecovery(socket);
      if (!isTrying && !isClosed) setHasGivenUp(true);
    });
    // This listener sits on the manager, which several sockets may share, so the cleanup needs the
    // same function to remove it.
    const giveUp = () => setHasGivenUp(true);
    socket.io.on("reconnect_failed", giveUp);
    for (const event of [...PACED_EVENTS, ...PLAIN_EVENTS])
      socket.on(event, (ack: SocketAck) => receive(event, ack));

    return () => {
      isClosed = true;
      isEnteredRef.current = false;
      // Cleared before disconnect(), so that a request still open resolves to NOBODY_WAITS when it
      // fails, and the reader who left gets no error.
      socketRef.current = undefined;
      socket.io.off("reconnect_failed", giveUp);
      socket.disconnect();
    };
  }, [chatId, isEnabled, handleAuthRecovery, resetRecoveryCount]);

  return {
    hasGivenUp,
    reconnect() {
      setHasGivenUp(false);
      socketRef.current?.disconnect().connect();
    },
    /** Answers in any case: with a failure when the line is down or stays silent. */
    request: async (event: string, payload: object = {}): Promise<SocketAck> => {
      // Kept for the catch below: a timeout on the socket still in use is a failure, on a replaced
      // or closed one it is nobody's concern.
      const socket = socketRef.current;
      if (!socket?.connected || !isEnteredRef.current) return NO_ANSWER;
      return socket
        .timeout(ANSWER_TIMEOUT_MS)
        .emitWithAck(event, { chatId, ...payload })
        .catch(() => (socketRef.current === socket ? NO_ANSWER : NOBODY_WAITS));
    },
  };
}
