import { useRef, useState } from "react";
import type { SocketAck } from "@/features/chat/records";
import { NO_ANSWER } from "@/features/chatEngine/connection/NO_ANSWER";
import type { EngineMessage, EnteredRoom, KnownRequest } from "@/features/chatEngine/records";
import { useCatchUp } from "@/features/chatEngine/room/useCatchUp";
import { uuid } from "@/lib/uuid";
import type { AnswerRequest, AnswersOptions, RunningAnswer } from "./AnswersOptions";
import { useStreamingAnswerStore } from "./useStreamingAnswerStore";

const { setAnswer } = useStreamingAnswerStore.getState();

/** The life of a room's answers, one at a time, from the request until it is stored or has failed. */
export function useAnswers<Kind extends object, Message extends EngineMessage>({
  roomId,
  list,
  messages,
  pendingText,
  createPlaceholder,
  unknownKind,
  onBegun,
  onOpened,
  onDone,
  onFailed,
  onMissed,
}: AnswersOptions<Kind, Message>) {
  const [isOnline, setIsOnline] = useState(false);
  const [phase, setPhase] = useState<"ready" | "loading" | "streaming">("ready");
  /** The answer on its way was asked for here, not in another window or on another device. */
  const [isAskedFor, setIsAskedFor] = useState(false);
  const current = useRef<RunningAnswer<Kind> | undefined>(undefined);
  /** A request without a message whose receipt got lost: the same press once more must not be paid again. */
  const unanswered = useRef<{ event: string; requestId: string; newestId?: string } | undefined>(undefined);

  const { isUpToDate, checkUpToDate, lose, catchUp, whenUpToDate } = useCatchUp({
    messages,
    list,
    settle: pendingText.settle,
    onCaughtUp: conclude,
  });
  const describe = ({ kind, generateGroupId, startAt, prevParentTurnId }: RunningAnswer<Kind>) => ({
    ...kind,
    generateGroupId,
    startAt,
    prevParentTurnId,
  });

  function getCurrent() {
    current.current ??= { kind: unknownKind, generateGroupId: uuid(), startAt: Date.now() };
    current.current.isUnheard = false;
    return current.current;
  }

  /** Another window's or device's, while this one waits for its own. */
  const isForeign = ({ requestId }: Message) => {
    const own = current.current?.isCut ? undefined : current.current?.requestId;
    return Boolean(requestId && own && requestId !== own);
  };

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
    setPhase("ready");
    setIsAskedFor(false);
  }

  function fail({ result, error }: SocketAck) {
    if (result !== "fail" || !error) return;
    const answer = current.current;
    if (answer) {
      list.deleteMessageById(answer.generateGroupId);
      if (answer.userMessageId) list.deleteMessageById(answer.userMessageId);
    }
    pendingText.restore();
    end();
    onFailed(error, answer && describe(answer));
    // Which message has gone with it only the server knows.
    if (!answer?.requestId || answer.isCut) void catchUp();
  }

  /** What was on its way when the line was cut is still being written, has come meanwhile, or never arrived. */
  function conclude(missed: Message[]) {
    const cut = current.current;
    if (cut?.isUnheard) {
      const answer = missed.findLast(({ role }) => role !== "user");
      if (answer) list.replacePlaceholder(cut.generateGroupId, answer);
      else list.deleteMessageById(cut.generateGroupId);
      end();
      const { requestId } = cut;
      if (requestId && !list.hasRequest(requestId)) onFailed(NO_ANSWER.error, describe(cut));
    }
    if (missed.length > 0) onMissed?.();
  }

  /** The server had this request already. Its answer comes, or is there. */
  async function takeOver({ isRunning, message }: KnownRequest<Message>) {
    if (message) pendingText.keepRest(message);
    const answer = getCurrent();
    if (isRunning) {
      if (message) list.storeMessage(message);
      answer.userMessageId = message?._id;
      return;
    }
    pendingText.drop(answer.requestId);
    answer.isUnheard = true;
    await catchUp();
  }

  return {
    status: !isOnline || (phase === "ready" && !isUpToDate) ? ("disconnected" as const) : phase,
    isAskedFor,
    /** Resolves once the room can be asked for something, with false when that takes too long. */
    whenUpToDate,

    /**
     * Asks for an answer. Resolves with true when the server writes it; false when there is none, or one is being
     * written already: a second press would be paid, too. So would one in a room that doesn't know its newest answer.
     */
    async ask(
      { event, kind, messageId, prevParentTurnId, restoreInput, payload }: AnswerRequest<Kind>,
      send: (event: string, payload: object) => Promise<SocketAck>,
    ): Promise<boolean> {
      if (current.current || !checkUpToDate()) {
        restoreInput?.();
        return false;
      }
      const newestId = list.getFirstChatMessage()?._id;
      const requestId = messageId ?? getRequestId(event);
      const answer: RunningAnswer<Kind> = {
        kind,
        requestId,
        prevParentTurnId,
        generateGroupId: uuid(),
        startAt: Date.now(),
      };
      current.current = answer;
      setPhase("loading");
      setIsAskedFor(true);
      pendingText.begin({ messageBefore: list.getFirstUserMessage()?._id, restoreInput });
      onBegun?.(describe(answer));

      const ack = await send(event, { ...payload, requestId });
      if (ack.result === "success") {
        const known = ack.data as KnownRequest<Message> | undefined;
        if (!known?.isKnown) return true;
        await takeOver(known);
        return false;
      }
      if (ack.error?.statusCode !== NO_ANSWER.error.statusCode) {
        // Entering the room anew has settled it meanwhile.
        if (current.current === answer) fail(ack);
        return false;
      }
      // Whether it has arrived shows when the room is entered again.
      if (!messageId) unanswered.current = { event, requestId, newestId };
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
        const answer = getCurrent();
        setPhase("loading");
        // Of one that went on behind a cut line the room shows the beginning already.
        if (answer.isCut) return;
        onOpened?.(describe(answer));
        showText("");
      },

      characterMessageGenerating({ result, data }: SocketAck<{ chunk: string }>) {
        if (result !== "success" || data?.chunk === undefined) return;
        setPhase("streaming");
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

    /** What has happened until now only the server knows. */
    onEntered({ isAnswering, newestMessageId }: EnteredRoom = { isAnswering: false }) {
      setIsOnline(true);
      setPhase(isAnswering ? "loading" : "ready");
      if (current.current) Object.assign(current.current, { isCut: true, isUnheard: !isAnswering });
      void catchUp(newestMessageId);
    },

    onLost() {
      setIsOnline(false);
      lose();
    },
  };
}
