import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useRef, useState } from "react";
import { useStableActions } from "@/components/common/hooks/useStableActions";
import {
  addMissedMessages,
  getKnownIds,
  type MessageIds,
  type MessageQuery,
} from "@/features/chatEngine/messages/addMissedMessages";
import type { MessageListActions } from "@/features/chatEngine/messages/createMessageListActions";
import type { EngineMessage } from "@/features/chatEngine/records";
import { wasAnswered } from "@/services/http/wasAnswered";
import { untilReturn } from "@/services/query/untilReturn";

const FIRST_PAUSE_MS = 500;
const LONGEST_PAUSE_MS = 5000;
const PATIENCE_MS = 5000;
const JUST_READ_MS = 3000;

type Options<Message extends EngineMessage> = {
  /** The messages that the room shows, the newest first. */
  messages: MessageQuery<Message>;
  list: Pick<MessageListActions<Message>, "refreshOthers">;
  /** Finds out what became of the text that was sent last. */
  settle: () => Promise<void>;
  /** The room knows all again; `missed` came meanwhile, the newest first. */
  onCaughtUp: (missed: Message[]) => void;
};

/**
 * After a cut line a room knows nothing until it has asked and been answered. It repeats its questions until then;
 * what stands there stays, and nothing is asked for that costs.
 */
export function useCatchUp<Message extends EngineMessage>(options: Options<Message>) {
  const queryClient = useQueryClient();
  const [isUpToDate, setIsUpToDate] = useState(false);
  /** The same, also before the next drawing. */
  const isWhole = useRef(false);
  /** Counts the times that the room lost touch: answers to earlier questions are out of date. */
  const round = useRef(0);
  /** What the list held when it was last whole, or when the room was first entered. */
  const known = useRef<MessageIds | undefined>(undefined);
  const waiting = useRef(new Set<() => void>());
  useEffect(
    () => () => {
      round.current += 1;
    },
    [],
  );

  /** Nobody tells of what has changed since the list was read, until the room is entered. */
  function isCurrent(newestId?: string) {
    const { queryKey } = options.messages;
    const [newest] = getKnownIds(queryClient, queryKey);
    const { dataUpdatedAt = 0 } = queryClient.getQueryState(queryKey) ?? {};
    return newest !== undefined && newest === newestId && Date.now() - dataUpdatedAt < JUST_READ_MS;
  }

  async function ask(newestId?: string): Promise<Message[]> {
    const { messages, list, settle } = options;
    const { data, fetchStatus } = queryClient.getQueryState(messages.queryKey) ?? {};
    const isOpening = !known.current;
    if (!data || (isOpening && fetchStatus !== "idle")) await queryClient.fetchInfiniteQuery(messages);
    if (!known.current?.size) known.current = getKnownIds(queryClient, messages.queryKey);
    const missed =
      isOpening && isCurrent(newestId) ? [] : await addMissedMessages(queryClient, messages, known.current);
    if (missed.length > 0) list.refreshOthers(messages.queryKey);
    await settle();
    return missed;
  }

  function finish(missed: Message[]) {
    known.current = undefined;
    isWhole.current = true;
    setIsUpToDate(true);
    options.onCaughtUp(missed);
    for (const resolve of waiting.current) resolve();
  }

  function lose() {
    round.current += 1;
    known.current ??= getKnownIds(queryClient, options.messages.queryKey);
    isWhole.current = false;
    setIsUpToDate(false);
  }

  // A question that is repeated is the room's newest.
  const latest = useStableActions({ ask, finish });

  return {
    isUpToDate,
    checkUpToDate: () => isWhole.current,
    lose,

    /** `newestId`: the message that was the newest when the room was entered. */
    async catchUp(newestId?: string) {
      if (isWhole.current) lose();
      else round.current += 1;
      const mine = round.current;
      for (
        let pause = FIRST_PAUSE_MS;
        mine === round.current;
        pause = Math.min(2 * pause, LONGEST_PAUSE_MS)
      ) {
        // A refusal is an answer, too: the room is closed or gone.
        const missed = await latest.ask(newestId).catch((error) => (wasAnswered(error) ? [] : undefined));
        if (missed && mine === round.current) return latest.finish(missed);
        await untilReturn(pause);
      }
    },

    /** Resolves once the room knows all, with false when that takes too long. */
    whenUpToDate: (timeout = PATIENCE_MS) =>
      new Promise<boolean>((resolve) => {
        if (isWhole.current) return resolve(true);
        const settle = (isReached: boolean) => {
          clearTimeout(timer);
          waiting.current.delete(succeed);
          resolve(isReached);
        };
        const succeed = () => settle(true);
        const timer = setTimeout(settle, timeout, false);
        waiting.current.add(succeed);
      }),
  };
}
