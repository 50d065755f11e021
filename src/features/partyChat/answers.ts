/*
 * Follows a story's answer through a party room. One hook keeps a record of the current turn,
 * which members' actions refresh with a new id and start time; the other turns socket events into
 * a placeholder in the message list, live text in a shared store, and analytics built from that
 * record. Loading creates the placeholder under the record's id, generating updates its text, and
 * generated swaps it for the stored message and closes the turn. An error removes the placeholder
 * but leaves the turn open, so its writers still count for the next answer.
 */
import { useRef, useState } from "react";
import { Keyboard } from "react-native";
import { useStreamingAnswerStore } from "@/features/chat/streamingAnswers";
import { uuid } from "@/lib/uuid";
import { type PartyChatEventProperties, useLogGeneratePartyChatEvent } from "./analytics";
import { usePartyChatDataState } from "./contexts/PartyChatDataContext";
import { usePartyChatMessageListActions } from "./messages";
import type { PartyChatEvents, PartyMessage } from "./records";

const createRecord = (): PartyChatEventProperties => ({
  generateGroupId: uuid(),
  startAt: Date.now(),
  isProceed: false,
  userDistinctUserIds: new Set(),
  hasPressedSituationalPrompt: false,
  userInputCount: 0,
});

/** Collects the event properties of the next answer. Not React state, because nothing renders it. */
export function useTurnProperties() {
  // React keeps the initializer's result, so each render returns the same object, and a callback
  // from an earlier render still reads the current record.
  const [turn] = useState(() => {
    let record = createRecord();
    /** The button was pressed since the last message. */
    let hasPressedPrompt = false;
    // Replaces the record instead of mutating it, so a value taken from `read()` earlier stays as
    // it was.
    const change = (next: Partial<PartyChatEventProperties>) => {
      record = { ...record, ...next };
    };
    // The answer's time is thus measured from the latest action: renewals at 1,000 and 4,000 and
    // an end at 9,000 give 5,000, not 8,000.
    const renew = (next: Partial<PartyChatEventProperties> = {}) =>
      change({ generateGroupId: uuid(), startAt: Date.now(), ...next });
    return {
      read: () => record,
      change,
      /** After an action that can lead to an answer. */
      renew,
      notePressedPrompt() {
        hasPressedPrompt = true;
      },
      // Moves the pressed flag into the record and clears it, so one press marks one message; the
      // next message without a press gets false.
      noteSending(shortcutUsage: PartyChatEventProperties["shortcutUsage"]) {
        renew({ shortcutUsage, hasPressedSituationalPrompt: hasPressedPrompt });
        hasPressedPrompt = false;
      },
      // The set drops repeated senders: "a", "b", "a" leaves two. Without an id, only the group id
      // and the start time are renewed.
      noteSender: (userId?: string) =>
        renew(userId ? { userDistinctUserIds: new Set([...record.userDistinctUserIds, userId]) } : {}),
      /** After a complete answer. */
      close: () => renew({ isProceed: false, shortcutUsage: undefined, userDistinctUserIds: new Set() }),
    };
  });
  return turn;
}

export type TurnProperties = ReturnType<typeof useTurnProperties>;

type Options = {
  turn: TurnProperties;
  /**
   * Called after each successful message, the opening one included.
   */
  onDone: () => void;
  /**
   * Called after the placeholder is gone, and only if the event carries an error.
   */
  onFailed: (error: NonNullable<PartyChatEvents["generationError"]["error"]>) => void;
};

const { setAnswer } = useStreamingAnswerStore.getState();

/** Handles the story's answer. Its placeholder's id stays the list's key after the message is stored. */
export function usePartyAnswer({ turn, onDone, onFailed }: Options) {
  const { partyChatId, chatModelId } = usePartyChatDataState();
  const list = usePartyChatMessageListActions();
  const events = useLogGeneratePartyChatEvent();
  const [streamingMessage, setStreamingMessage] = useState<PartyMessage>();
  const [hasStarted, setHasStarted] = useState(false);
  // A ref, so that a handler sees the placeholder set by the event before it without waiting for a
  // render.
  const current = useRef<PartyMessage | undefined>(undefined);

  // The first text creates the placeholder, so a generating event works even if no loading event
  // came before it. Later texts go to the store and leave the placeholder's `content` as it was.
  function showText(text: string) {
    const { generateGroupId } = turn.read();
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
    // The same object on each chunk, so React can skip the render after the first one.
    setStreamingMessage(placeholder);
    // Prevents a second copy on each chunk, and puts the placeholder back if the list has lost it.
    if (!list.hasMessage(placeholder._id)) list.prependMessage(placeholder);
  }

  /** Keeps the placeholder's id: the turn has a new one if a member has written since. */
  const describe = (placeholder = current.current) => ({
    ...turn.read(),
    ...(placeholder && { generateGroupId: placeholder._id }),
  });

  function end() {
    current.current = undefined;
    setAnswer(partyChatId, null);
    setStreamingMessage(undefined);
  }

  // For an answer that won't be completed. After a success `end` alone is enough, as the
  // placeholder has been replaced in the list.
  function drop() {
    list.deletePlaceholders();
    end();
  }

  return {
    streamingMessage,
    hasStarted,
    setHasStarted,
    drop,
    handlers: {
      playingCharacterMessageLoading({ result, data }: PartyChatEvents["playingCharacterMessageLoading"]) {
        if (result !== "success") return;
        Keyboard.dismiss();
        // Clears what an unfinished answer left behind. It must run before `showText`, or the new
        // placeholder would be deleted too.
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
        // Kept in a variable because `end()` clears the ref before the logging below needs the id.
        const placeholder = current.current;
        // Has to be read before the replacement, which can change the first message.
        const isOpening = list.getFirstChatMessage()?.system?.type === "partyChatStarted";
        list.replaceFirstMessage({ ...data, streamingId: placeholder?._id }, placeholder?._id);
        end();
        // A message that directly follows the start notice and had no placeholder is the opening:
        // it marks the party as started and isn't logged as a generated answer.
        if (isOpening && !placeholder) setHasStarted(true);
        else events.logGenerateDone({ chatEventProperties: describe(placeholder), message: data });
        // Must follow the logging, which reads the turn: with two writers `user_dist_cnt` is 2,
        // but closing first would make it 0.
        turn.close();
        onDone();
      },

      generationError({ error }: PartyChatEvents["generationError"]) {
        // Logged before `drop()`, which clears the ref; afterwards the event could carry a newer
        // id than the placeholder's.
        events.logGenerateFail({ chatEventProperties: describe(), error });
        drop();
        if (error) onFailed(error);
      },
    },
  };
}
