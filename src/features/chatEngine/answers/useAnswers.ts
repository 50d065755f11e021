import { useRef, useState } from "react";
import type { SocketAck } from "@/features/chat/records";
import type { usePendingText } from "@/features/chatEngine/drafts/usePendingText";
import type { MessageListActions } from "@/features/chatEngine/messages/createMessageListActions";
import type { EngineMessage, KnownRequest } from "@/features/chatEngine/records";
import { uuid } from "@/lib/uuid";
import { useStreamingAnswerStore } from "./useStreamingAnswerStore";

export type AnswerStatus = "loading" | "streaming" | "ready" | "disconnected";

/** An answer on its way. */
export type Answer = {
  /** Also the placeholder's id and `streamingId`. */
  generateGroupId: string;
  startAt: number;
  prevParentTurnId?: string;
};

type RunningAnswer<Kind> = Answer & {
  kind: Kind;
  /** Missing when the answer was asked for before the line was cut, or on another device. */
  requestId?: string;
  restoreInput?: () => void;
  /** The person's message, once the server has stored it. */
  userMessageId?: string;
};

type Request<Kind> = {
  event: string;
  kind: Kind;
  /** The own id of the message that is sent; other requests get one here. */
  messageId?: string;
  prevParentTurnId?: string;
  restoreInput?: () => void;
  payload?: object;
};

type Failure = NonNullable<SocketAck["error"]>;

type Options<Kind, Message extends EngineMessage> = {
  roomId: string;
  list: Pick<
    MessageListActions<Message>,
    "deleteMessageById" | "getFirstChatMessage" | "getFirstUserMessage" | "hasMessage" | "storeMessage"
  >;
  pendingText: ReturnType<typeof usePendingText>;
  createPlaceholder: (answer: Answer) => Message;
  /** What is known of an answer that nobody has asked for here. */
  unknownKind: Kind;
  reloadNewestPage: () => Promise<void>;
  onBegun?: (answer: Answer & Kind) => void;
  onOpened?: (answer: Answer & Kind) => void;
  onDone?: (message: Message, answer: Answer & Kind) => void;
  /** The room tells the person why there is no answer. */
  onFailed: (error: Failure, answer?: Answer & Kind) => void;
};

const { setAnswer } = useStreamingAnswerStore.getState();

/** The life of a room's answers, one at a time, from the request until it is stored or has failed. */
export function useAnswers<Kind extends object, Message extends EngineMessage>({
  roomId,
  list,
  pendingText,
  createPlaceholder,
  unknownKind,
  reloadNewestPage,
  onBegun,
  onOpened,
  onDone,
  onFailed,
}: Options<Kind, Message>) {
  const [status, setStatus] = useState<AnswerStatus>("disconnected");
  const current = useRef<RunningAnswer<Kind> | undefined>(undefined);
  /** A request without a message whose receipt got lost: the same press once more must not be paid again. */
  const unanswered = useRef<{ event: string; requestId: string; newestId?: string } | undefined>(undefined);

  /** A line that is down stays so until the room is entered again. */
  const advance = (next: AnswerStatus) => setStatus((old) => (old === "disconnected" ? old : next));
  const describe = ({ kind, generateGroupId, startAt, prevParentTurnId }: RunningAnswer<Kind>) => ({
    ...kind,
    generateGroupId,
    startAt,
    prevParentTurnId,
  });

  function getCurrent() {
    current.current ??= { kind: unknownKind, generateGroupId: uuid(), startAt: Date.now() };
    return current.current;
  }

  /** Another window's or device's, while this one waits for its own. */
  const isForeign = ({ requestId }: Message) =>
    Boolean(requestId && current.current?.requestId && requestId !== current.current.requestId);

  const getRequestId = (event: string) => {
    const last = unanswered.current;
    unanswered.current = undefined;
    return last?.event === event && last.newestId === list.getFirstChatMessage()?._id
      ? last.requestId
      : uuid();
  };

  function showText(text: string) {
    const answer = getCurrent();
    const { generateGroupId } = answer;
    setAnswer(roomId, { streamingId: generateGroupId, text });
    if (!list.hasMessage(generateGroupId)) list.storeMessage(createPlaceholder(answer));
  }

  function end() {
    current.current = undefined;
    setAnswer(roomId, null);
    advance("ready");
  }

  function fail({ result, error }: SocketAck) {
    if (result !== "fail" || !error) return;
    const answer = current.current;
    // The server has the message and only its receipt got lost: the answer will come.
    if (error.statusCode === 0 && answer?.userMessageId) return;
    if (answer) {
      list.deleteMessageById(answer.generateGroupId);
      if (answer.userMessageId) list.deleteMessageById(answer.userMessageId);
    }
    if (answer?.restoreInput) answer.restoreInput();
    else pendingText.restore();
    end();
    onFailed(error, answer && describe(answer));
    // Which message has gone with it only the server knows.
    if (!answer?.requestId) void reloadNewestPage();
  }

  /** The server had this request already. Its answer comes, or is there. */
  async function takeOver({ isRunning, message }: KnownRequest<Message>) {
    if (message) pendingText.keepRest(message);
    if (isRunning) {
      if (message) list.storeMessage(message);
      getCurrent().userMessageId = message?._id;
      return;
    }
    const answer = current.current;
    pendingText.drop(answer?.requestId);
    end();
    await reloadNewestPage();
    if (answer) list.deleteMessageById(answer.generateGroupId);
  }

  return {
    status,

    /**
     * Asks for an answer. Resolves with true when the server writes it; false when there is none, or one is being
     * written already: a second press would be paid, too.
     */
    async ask(
      { event, kind, messageId, prevParentTurnId, restoreInput, payload }: Request<Kind>,
      send: (event: string, payload: object) => Promise<SocketAck>,
    ): Promise<boolean> {
      if (current.current) {
        restoreInput?.();
        return false;
      }
      const newestId = list.getFirstChatMessage()?._id;
      const requestId = messageId ?? getRequestId(event);
      const answer: RunningAnswer<Kind> = {
        kind,
        requestId,
        restoreInput,
        prevParentTurnId,
        generateGroupId: uuid(),
        startAt: Date.now(),
      };
      current.current = answer;
      advance("loading");
      pendingText.begin(list.getFirstUserMessage()?._id);
      onBegun?.(describe(answer));

      const ack = await send(event, { ...payload, requestId });
      if (ack.result === "success") {
        const known = ack.data as KnownRequest<Message> | undefined;
        if (!known?.isKnown) return true;
        await takeOver(known);
        return false;
      }
      if (ack.error?.statusCode === 0 && !messageId) unanswered.current = { event, requestId, newestId };
      // Entering the room anew has settled it meanwhile.
      if (current.current === answer) fail(ack);
      return false;
    },

    handlers: {
      userMessageCreated({ data }: SocketAck<Message>) {
        if (!data?._id) return;
        if (!isForeign(data)) getCurrent().userMessageId = data._id;
        pendingText.takeBack(data);
        list.storeMessage(data);
      },

      characterMessageLoading({ result }: SocketAck) {
        if (result !== "success") return;
        advance("loading");
        onOpened?.(describe(getCurrent()));
        showText("");
      },

      characterMessageGenerating({ result, data }: SocketAck<{ chunk: string }>) {
        if (result !== "success" || data?.chunk === undefined) return;
        advance("streaming");
        showText(data.chunk);
      },

      characterMessageGenerated({ result, data }: SocketAck<Message>) {
        if (result !== "success" || !data) return;
        if (isForeign(data)) {
          list.storeMessage(data);
          return;
        }
        const answer = getCurrent();
        const message = { ...data, streamingId: answer.generateGroupId };
        list.storeMessage(message, answer.generateGroupId);
        end();
        pendingText.drop(data.requestId);
        onDone?.(message, describe(answer));
      },

      generationError: fail,
    },

    getRunning: () => current.current && describe(current.current),

    /** The room was entered, `isAgain` after its line was cut: what has happened meanwhile only the server knows. */
    async onEntered(isAgain: boolean) {
      const cut = current.current;
      end();
      setStatus("ready");
      void pendingText.settle();
      if (isAgain) await reloadNewestPage();
      if (cut) list.deleteMessageById(cut.generateGroupId);
    },

    onLost: () => setStatus("disconnected"),
  };
}
