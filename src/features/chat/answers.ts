/*
 * Keeps track of one answer at a time for a room. `ask` or the first socket event creates the
 * record in `current`, the handlers stream its text into the shared store beside a placeholder in
 * the list, and `end` clears it after the stored message or an error. All stages find the
 * placeholder by the same `generateGroupId`. `onEntered` has to run before the first `ask`, since
 * only `end` sets the status to "ready".
 */
import { useRef, useState } from "react";
import { uuid } from "@/lib/uuid";
import { resolvePendingText, useChatInputDraftStore } from "./drafts";
import type { MessageListActions, MessageQuery } from "./messageCache";
import type { BaseMessage, SocketAck } from "./records";
import { useStreamingAnswerStore } from "./streamingAnswers";

export type AnswerStatus = "loading" | "streaming" | "ready" | "disconnected";

/** A requested answer. */
export type Answer = {
  /** Also the placeholder's id and `streamingId`. */
  generateGroupId: string;
  /**
   * Milliseconds since the epoch, by this device's clock.
   */
  startAt: number;
  /** For rerolls: the turn that gets another version. */
  prevParentTurnId?: string;
};

type Request<Kind> = {
  event: string;
  kind: Kind;
  prevParentTurnId?: string;
  /** Puts the sent text back into the input. */
  restoreInput?: () => void;
  payload?: object;
};

type Failure = NonNullable<SocketAck["error"]>;

type Options<Kind, Message extends BaseMessage> = {
  roomId: string;
  draftKey: string;
  list: Pick<
    MessageListActions<Message>,
    "deletePlaceholders" | "hasMessage" | "prependMessage" | "readNewestPage" | "replaceFirstMessage"
  >;
  /** The room's messages, newest first. */
  messages: MessageQuery<Message>;
  createPlaceholder: (answer: Answer) => Message;
  /** Used for answers that were requested on another device. */
  unknownKind: Kind;
  onBegun?: (answer: Answer & Kind) => void;
  onOpened?: (answer: Answer & Kind) => void;
  onDone?: (message: Message, answer: Answer & Kind) => void;
  onFailed: (error: Failure, answer?: Answer & Kind) => void;
};

/**
 * Taken from the store without subscribing, so streamed text does not render this hook's component
 * again.
 */
const { setAnswer } = useStreamingAnswerStore.getState();

/** Runs a room's answers, one at a time, from the request to the stored message or the error. */
export function useAnswers<Kind extends object, Message extends BaseMessage>({
  roomId,
  draftKey,
  list,
  messages,
  createPlaceholder,
  unknownKind,
  onBegun,
  onOpened,
  onDone,
  onFailed,
}: Options<Kind, Message>) {
  const [status, setStatus] = useState<AnswerStatus>("disconnected");
  // A ref and not state: socket handlers and a second `ask` must see a change at once, before the
  // next render.
  const current = useRef<(Answer & Kind & Pick<Request<Kind>, "restoreInput">) | undefined>(undefined);
  const hasEntered = useRef(false);

  function getCurrent() {
    // An event without a request from here starts a record of unknown kind; later events of that
    // answer then share its id.
    current.current ??= { ...unknownKind, generateGroupId: uuid(), startAt: Date.now() };
    return current.current;
  }

  function showText(text: string) {
    const answer = getCurrent();
    const { generateGroupId } = answer;
    setAnswer(roomId, { streamingId: generateGroupId, text });
    // The placeholder is added once. Further chunks change only the store, not the message list.
    if (!list.hasMessage(generateGroupId)) list.prependMessage(createPlaceholder(answer));
  }

  function end() {
    current.current = undefined;
    setAnswer(roomId, null);
    setStatus("ready");
  }

  // A failed refetch becomes undefined, so callers need no error handling of their own.
  const readNewestPage = () => list.readNewestPage(messages).catch(() => undefined);

  function fail({ result, error }: SocketAck) {
    if (result !== "fail" || !error) return;
    // Must be read before `end()` clears it, as the input and `onFailed` still need it.
    const answer = current.current;
    list.deletePlaceholders();
    // The request's own way back to the input comes first; the stored draft serves answers without
    // one.
    if (answer?.restoreInput) answer.restoreInput();
    else useChatInputDraftStore.getState().restorePending(draftKey);
    end();
    onFailed(error, answer);
    // The server may have stored or removed the sent message.
    void readNewestPage();
  }

  return {
    status,

    /** Requests an answer. `send` resolves with undefined when the connection is lost. */
    async ask(
      { event, kind, prevParentTurnId, restoreInput, payload = {} }: Request<Kind>,
      send: (event: string, payload: object) => Promise<SocketAck | undefined>,
    ): Promise<boolean> {
      // `status` is the value of the last render, so two quick calls could both see "ready"; the
      // ref stops the second one. The refused text returns to the input.
      if (current.current || status !== "ready") {
        restoreInput?.();
        return false;
      }
      const answer = {
        ...kind,
        prevParentTurnId,
        restoreInput,
        generateGroupId: uuid(),
        startAt: Date.now(),
      };
      // Set before sending, because events of the answer may arrive ahead of the acknowledgement.
      current.current = answer;
      setStatus("loading");
      onBegun?.(answer);
      const ack = await send(event, payload);
      // Without an acknowledgement the answer stays current and its text pending; `onEntered`
      // settles both after the reconnection.
      if (ack) fail(ack);
      return ack?.result === "success";
    },

    handlers: {
      userMessageCreated({ result, data }: SocketAck<Message>) {
        if (result === "success" && data) list.prependMessage(data);
      },

      characterMessageLoading({ result }: SocketAck) {
        if (result !== "success") return;
        setStatus("loading");
        onOpened?.(getCurrent());
        showText("");
      },

      characterMessageGenerating({ result, data }: SocketAck<{ chunk: string }>) {
        if (result !== "success" || data?.chunk === undefined) return;
        setStatus("streaming");
        showText(data.chunk);
      },

      characterMessageGenerated({ result, data }: SocketAck<Message>) {
        if (result !== "success" || !data) return;
        const answer = getCurrent();
        // The stored message keeps the streaming id, so it can still be matched with the
        // placeholder it replaces.
        const message = { ...data, streamingId: answer.generateGroupId };
        list.replaceFirstMessage(message, answer.generateGroupId);
        end();
        useChatInputDraftStore.getState().flushPending(draftKey);
        onDone?.(message, answer);
      },

      generationError: fail,
    },

    getRunning: () => current.current,

    /** After a reconnection the answer may be complete, or continue to stream. */
    async onEntered() {
      const isReconnect = hasEntered.current;
      hasEntered.current = true;
      // Saved first, because `end()` drops the record that holds it.
      const restoreInput = current.current?.restoreInput;
      // An answer that is still streaming gets a new record and placeholder with its next event.
      if (isReconnect) list.deletePlaceholders();
      end();
      const { drafts } = useChatInputDraftStore.getState();
      // A first entry has work to do only if an earlier visit left a pending text.
      if (!isReconnect && !drafts[draftKey]?.pending) return;
      await resolvePendingText(draftKey, readNewestPage, restoreInput);
    },

    onLost: () => setStatus("disconnected"),
  };
}
