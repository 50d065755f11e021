/*
 * Follows one answer of the story through the server's events. Loading and generating show a
 * placeholder row, whose growing text goes to the streaming store; the finished answer takes the
 * row's place, and a failure removes it. After a cut, onEntered notes whether the server is still
 * writing, and conclude settles the placeholder once the missed messages are known. The ref holds
 * the placeholder for the handlers, while the state makes it visible to the room, so both are set
 * and cleared together.
 */
import { useRef, useState } from "react";
import { Keyboard } from "react-native";
import { useStreamingAnswerStore } from "@/features/chatEngine/answers/useStreamingAnswerStore";
import type { EnteredRoom } from "@/features/chatEngine/records";
import { useLogGeneratePartyChatEvent } from "@/features/partyChat/analytics/useLogGeneratePartyChatEvent";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePartyChatMessageListActions } from "@/features/partyChat/messages/usePartyChatMessageListActions";
import type { PartyChatEvents, PartyMessage } from "@/features/partyChat/records";
import type { TurnRecord } from "./useTurnRecord";

type Options = {
  turn: TurnRecord;
  onDone: () => void;
  onFailed: (error: NonNullable<PartyChatEvents["generationError"]["error"]>) => void;
};

const { setAnswer } = useStreamingAnswerStore.getState();

/** The answer that the story writes for everybody, one at a time. It keeps one id from its first sign to its last word. */
export function usePartyAnswer({ turn, onDone, onFailed }: Options) {
  const { partyChatId, chatModelId } = usePartyChatDataState();
  const list = usePartyChatMessageListActions();
  const events = useLogGeneratePartyChatEvent();
  const [streamingMessage, setStreamingMessage] = useState<PartyMessage>();
  const [hasFailed, setHasFailed] = useState(false);
  const [hasStarted, setHasStarted] = useState(false);
  const current = useRef<PartyMessage | undefined>(undefined);
  /** The line was cut, and nothing has been heard of the answer since. */
  const isUnheard = useRef(false);

  function showText(text: string) {
    isUnheard.current = false;
    const { generateGroupId } = turn.read();
    // Made only by the first text of an answer. Later texts reuse the same object, so the id holds
    // even if the turn record changes meanwhile, and setting the state to it again brings no new
    // render.
    current.current ??= {
      _id: generateGroupId,
      streamingId: generateGroupId,
      chatModelId,
      content: text,
      partyChatId,
      phase: "playing",
      role: "assistant",
      hasStreamed: true,
    };
    const placeholder = current.current;
    setAnswer(partyChatId, { streamingId: placeholder._id, text });
    setStreamingMessage(placeholder);
    // The row is stored once, and again only if it has vanished from the list. Its content stays
    // the first text; what follows is written to the streaming store.
    if (!list.hasMessage(placeholder._id)) list.storeMessage(placeholder);
  }

  /** Somebody may have written since the answer began. */
  const describe = (placeholder = current.current) => ({
    ...turn.read(),
    ...(placeholder && { generateGroupId: placeholder._id }),
  });

  // Clears the answer without touching the list, so the finished message can be stored first. It
  // also takes back an earlier failure.
  function end() {
    current.current = undefined;
    setAnswer(partyChatId, null);
    setStreamingMessage(undefined);
    setHasFailed(false);
  }

  /** What was half-written is gone; the server tells what came of it. */
  function drop() {
    // The row must go before end, which forgets its id.
    if (current.current) list.deleteMessageById(current.current._id);
    end();
  }

  return {
    streamingMessage,
    hasFailed,
    hasStarted,
    setHasStarted,
    // Without details from the server the answer counts as not being written, so conclude will
    // clear away what is left of it.
    onEntered({ isAnswering }: EnteredRoom = { isAnswering: false }) {
      isUnheard.current = !isAnswering;
    },
    /** What was being written when the line was cut is among what was missed, or goes on, or is gone. */
    conclude(missed: PartyMessage[]) {
      // Once a new text has come, or the server said it is still writing, the placeholder is alive
      // and must stay.
      if (!isUnheard.current) return;
      // The last assistant message among those missed is taken as the outcome. Without one the
      // placeholder is simply dropped.
      const answer = missed.findLast(({ role }) => role === "assistant");
      if (current.current && answer) list.replacePlaceholder(current.current._id, answer);
      drop();
    },
    handlers: {
      playingCharacterMessageLoading({ result, data }: PartyChatEvents["playingCharacterMessageLoading"]) {
        if (result !== "success") return;
        Keyboard.dismiss();
        // A new answer starts from nothing: a row left by an earlier one is removed first, or
        // showText would go on with its id.
        drop();
        events.logGenerateOpen({ chatEventProperties: turn.read() });
        showText(data?.message ?? "");
      },

      playingCharacterMessageGenerating({
        result,
        data,
      }: PartyChatEvents["playingCharacterMessageGenerating"]) {
        if (result === "success" && data) showText(data.chunk);
      },

      playingCharacterMessageGenerated({
        result,
        data,
      }: PartyChatEvents["playingCharacterMessageGenerated"]) {
        if (result !== "success" || !data) return;
        const placeholder = current.current;
        // Read before the answer is stored, as it asks about the message that stands first until
        // then.
        const isOpening = list.getFirstChatMessage()?.system?.type === "partyChatStarted";
        // The answer keeps the placeholder's streamingId, by which the row can be recognised
        // although its _id changes.
        list.storeMessage({ ...data, streamingId: placeholder?._id }, placeholder?._id);
        end();
        // An opening that comes without a placeholder marks the story as started; any other
        // finished answer is logged as generated.
        if (isOpening && !placeholder) setHasStarted(true);
        else events.logGenerateDone({ chatEventProperties: describe(placeholder), message: data });
        // Closed only after the log above has read the turn.
        turn.close();
        onDone();
      },

      generationError({ error }: PartyChatEvents["generationError"]) {
        // Logged before drop, which clears the placeholder whose id belongs in the log.
        events.logGenerateFail({ chatEventProperties: describe(), error });
        drop();
        // Must follow drop, because end sets the flag to false.
        setHasFailed(true);
        if (error) onFailed(error);
      },
    },
  };
}
