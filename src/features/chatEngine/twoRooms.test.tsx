/*
 * Opens two rooms with different message shapes and cache names against one test backend and
 * checks that their answers are written side by side. beforeAll builds openRoom, which joins a
 * cursor query, list actions, pending text, answers and a connection into one hook and hands back
 * enter, ask and read. Both rooms share one query client and one store of answers being written,
 * so a mix-up between them would show there. The test enters both rooms before it asks, watches
 * the store fill and empty, then compares the cached lists.
 */
import type { QueryClient } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { act, renderHook, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import type { ChatMessage } from "@/features/storyRooms/records";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";
import type { EngineMessage } from "./records";

/** Another kind of message: its versions hang together in another way, and its list has a name of its own. */
type Line = EngineMessage & { chatId: string; parentMessageId?: string };

let backend: TestBackend;
let client: QueryClient;
let openRoom: (
  chatId: string,
  isPaced: boolean,
) => { enter: () => Promise<boolean>; ask: (text: string) => Promise<boolean>; read: () => Line[] };
/**
 * Reads the store afresh on each call, so a waitFor around it sees the current answers.
 */
let getWriting: () => Record<string, { text: string }>;

beforeAll(async () => {
  backend = await startBackend();
  // Set ahead of the dynamic imports below, so a module that reads the address while loading gets
  // the test backend's.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  const { QueryClient, QueryClientProvider } = await import("@tanstack/react-query");
  const { createCursorPaginationQuery } = await import("@/services/query/createCursorPaginationQuery");
  const { getChatMessageList } = await import("@/features/storyRooms/api/getChatMessageList");
  const { useStreamingAnswerStore } = await import("./answers/useStreamingAnswerStore");
  const { useAnswers } = await import("./answers/useAnswers");
  const { createPacedStream } = await import("./connection/createPacedStream");
  const { useChatConnection } = await import("./connection/useChatConnection");
  const { usePendingText } = await import("./drafts/usePendingText");
  const { createMessageListActions } = await import("./messages/createMessageListActions");
  await signIn(backend);
  client = new QueryClient();
  getWriting = () => useStreamingAnswerStore.getState().answers;

  // Moves parentTurnId to parentMessageId, so the engine can find a message's turn only through
  // getTurnId.
  const toLine = ({ parentTurnId, ...message }: ChatMessage): Line => ({
    ...message,
    parentMessageId: parentTurnId,
  });

  openRoom = (chatId, isPaced) => {
    const loadLines = async (room: { chatId: string } & CursorParams) => {
      const page = await getChatMessageList(room);
      return { ...page, messages: page.messages.map(toLine) };
    };
    // The two names keep the rooms' lists under separate cache keys. Pages hold 4 messages, the
    // same number loadNewest asks for.
    const getLines = createCursorPaginationQuery<{ chatId: string }, Awaited<ReturnType<typeof loadLines>>>(
      loadLines,
      4,
      isPaced ? "lines" : "otherLines",
    );
    // The list actions take their name from the query's own key, so both work on the same cached
    // list.
    const { queryKey: key } = getLines({ chatId });
    const list = createMessageListActions<Line>(client, {
      name: String(key[0]),
      room: { chatId },
      getTurnId: ({ parentMessageId }) => parentMessageId,
      loadMessage: () => Promise.reject(new Error("Not asked for here")),
    });
    // Made outside the hook, so every render of the room uses the same stream.
    const stream = createPacedStream();

    const useRoom = () => {
      const loadNewest = async () => (await loadLines({ chatId, limit: 4 })).messages;
      const pendingText = usePendingText({ draftKey: chatId, loadNewest });
      const answers = useAnswers<object, Line>({
        roomId: chatId,
        list,
        pendingText,
        unknownKind: {},
        messages: getLines({ chatId }),
        createPlaceholder: ({ generateGroupId }) => ({
          chatId,
          role: "streaming",
          content: "",
          streamingId: generateGroupId,
        }),
        onFailed: ({ message }) => {
          throw new Error(message);
        },
      });
      // Only one of the rooms is paced, and there each event that has a handler goes through the
      // stream; the other connects without pacing.
      const { request } = useChatConnection({
        namespace: "/v3/chats",
        roomField: "chatId",
        roomId: chatId,
        handlers: answers.handlers,
        pace: isPaced
          ? { stream, events: Object.keys(answers.handlers), tuning: { delayRatio: 1, slice: 4 } }
          : undefined,
        hasExit: true,
        onEntered: answers.onEntered,
        onLost: answers.onLost,
        onNotFound() {},
      });
      return { ...answers, request };
    };
    const wrapper = ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    );
    const { result } = renderHook(useRoom, { wrapper });
    return {
      enter: () => result.current.whenUpToDate(),
      // The id joins chat and text, so the same question in both rooms still gives two different
      // message ids.
      ask(message) {
        const request = { event: "send", kind: {}, messageId: `${chatId} ${message}`, payload: { message } };
        // result.current is read at call time, so the request goes through the functions of the
        // latest render.
        return result.current.ask(request, result.current.request);
      },
      // Looks only at the first cached page and sends nothing; before anything is loaded the list
      // is empty.
      read: () => client.getQueryData<{ pages: { messages: Line[] }[] }>(key)?.pages[0]?.messages ?? [],
    };
  };
}, 120_000);
afterAll(() => backend.stop());

test("two rooms of different kinds are answered at once, and neither hides the other's answer", async () => {
  await backend.operate({ storyteller: { speed: 2 } });
  const rooms = [openRoom("chat-winter-duke", true), openRoom("chat-gate-janitor", false)];
  expect(await act(() => Promise.all(rooms.map(({ enter }) => enter())))).toEqual([true, true]);
  await act(() => Promise.all(rooms.map(({ ask }) => ask("문을 연다"))));

  // Passes only while two answers have text at the same moment and those texts differ, which shows
  // that neither room replaced the other's entry.
  await waitFor(() => {
    const texts = Object.values(getWriting()).map(({ text }) => text);
    expect(texts.filter(Boolean)).toHaveLength(2);
    expect(texts[0]).not.toBe(texts[1]);
  });
  // The store is empty once both answers are finished, so the lists are compared after that.
  await waitFor(() => expect(getWriting()).toEqual({}), { timeout: 30_000 });
  // Newest comes first: the answer is at index 0 and the question it belongs to at index 1.
  for (const { read } of rooms)
    expect(read().slice(0, 2)).toMatchObject([{ role: "assistant" }, { role: "user", content: "문을 연다" }]);
  const [[first], [second]] = rooms.map(({ read }) => read()) as [Line[], Line[]];
  expect(first?.content).not.toBe(second?.content);
});
