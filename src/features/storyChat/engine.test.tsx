/*
 * Tests the message list's cache actions and the displayed stats against a real QueryClient,
 * without a server. fill writes pages under the query key of the list, the actions come from a
 * rendered hook, and read and ids show what the cache holds afterwards. Each test starts with an
 * empty client and the initial snapshots, because the snapshot store is shared by the whole
 * module.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { renderHook, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { type EpisodeChatDataState, EpisodeChatDataStateContext } from "./contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "./messages";
import { chatInfiniteQuery } from "./queries";
import type { ChatMessage, ChatMessagePage, ParameterSnapshot } from "./records";
import {
  INITIAL_SNAPSHOTS_INFO,
  updateSnapshotsOnDeleteMessage,
  updateSnapshotsOnMessageGenerated,
  updateSnapshotsOnReroll,
  useSnapshots,
} from "./snapshots";

const CHAT = { chatId: "room", sortOrder: "desc" } as const;
const { queryKey } = chatInfiniteQuery.getChatMessageListV2(CHAT);

const answer = (_id: string, parentTurnId?: string, more: Partial<ChatMessage> = {}) =>
  ({ _id, parentTurnId, role: "assistant", content: _id, ...more }) as ChatMessage;
const snapshot = (name: string, value: number, more: Partial<ParameterSnapshot> = {}) =>
  ({ name, value, prevValue: 0, levelEvent: "none", ...more }) as ParameterSnapshot;

let client: QueryClient;
/**
 * Each argument becomes one page, newest message first: fill([c, b], [a]) gives two pages with c
 * on top.
 */
const fill = (...pages: ChatMessage[][]) =>
  client.setQueryData(queryKey, {
    pages: pages.map((messages): ChatMessagePage => ({ messages, nextCursor: "next" })),
    pageParams: pages.map(() => undefined),
  });
const read = () => client.getQueryData<{ pages: ChatMessagePage[] }>(queryKey)?.pages;
const ids = () => read()?.map(({ messages }) => messages.map(({ _id }) => _id));

const getActions = () =>
  renderHook(useEpisodeChatMessageListActions, {
    // CHAT holds just the room and the order, which lead to the same list as queryKey; the cast
    // lets it pass for the full state.
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>
        <EpisodeChatDataStateContext value={CHAT as unknown as EpisodeChatDataState}>
          {children}
        </EpisodeChatDataStateContext>
      </QueryClientProvider>
    ),
  }).result.current;

beforeEach(() => {
  client = new QueryClient();
  useSnapshots.getState().setSnapshotsInfo(INITIAL_SNAPSHOTS_INFO);
});

test("continuing from one version removes the others and keeps the list key", () => {
  // c and b share the turn t2, so they are versions of one answer. When b stays, c goes, but b
  // takes over its streamingId "row".
  fill([answer("c", "t2", { streamingId: "row" }), answer("b", "t2"), answer("a")], [answer("old")]);
  // Kept for the identity check below: a page without a change has to stay the same object.
  const [, untouched] = read() ?? [];

  getActions().filterMessageByParentTurnId(answer("b", "t2"));
  expect(ids()).toEqual([["b", "a"], ["old"]]);
  expect(read()?.[0]?.messages[0]?.streamingId).toBe("row");
  expect(read()?.[1]).toBe(untouched);

  // Messages without a turn id aren't versions of each other.
  getActions().filterMessageByParentTurnId(answer("a"));
  expect(ids()).toEqual([["b", "a"], ["old"]]);
});

test("a stored answer replaces its placeholder; lists without data stay uncached", () => {
  // Nothing has been filled yet. A list created here with a single message would pass for a loaded
  // one.
  getActions().prependMessage(answer("new"));
  expect(read()).toBeUndefined();

  // The first page is empty and the edited message lies on the second, so the update has to look
  // at later pages. The edit brings no streamingId, and the old one must survive.
  fill([], [answer("old", "t", { streamingId: "row" })]);
  getActions().updateMessageById(answer("old", "t", { content: "edited" }));
  getActions().prependMessage(answer("new"));
  expect(ids()).toEqual([["new"], ["old"]]);
  expect(read()?.[1]?.messages[0]).toMatchObject({ content: "edited", streamingId: "row" });
});

test("messages that arrive during a refetch are kept once", async () => {
  fill([answer("b"), answer("a")]);
  // The promise's resolve function is kept, so the test decides when the refetch ends; the actions
  // below run while it is pending.
  let send = (_page: ChatMessagePage) => {};
  const page = new Promise<ChatMessagePage>((resolve) => {
    send = resolve;
  });
  void client.fetchInfiniteQuery({ ...chatInfiniteQuery.getChatMessageListV2(CHAT), queryFn: () => page });
  const { prependMessage, replaceFirstMessage, deleteMessageById } = getActions();
  // Step by step the list becomes mine, b, a; then placeholder goes on top, c takes its place and
  // a is deleted. The server's page still has a and already has c and mine, yet the result must be
  // c, mine, b.
  prependMessage(answer("mine"));
  prependMessage(answer("placeholder"));
  replaceFirstMessage(answer("c", "t3"), "placeholder");
  deleteMessageById("a");

  // The server has already stored some of it.
  send({ messages: [answer("c", "t3"), answer("mine"), answer("b"), answer("a")] });
  await waitFor(() => expect(client.isFetching()).toBe(0));
  await waitFor(() => expect(ids()).toEqual([["c", "mine", "b"]]));
});

test("the displayed stats follow answers, rerolls and deletions", () => {
  // The expected diff is 25 - 18 = 7, and the former name comes from the answer displayed before.
  // The second stat has the levelEvent "none" and gives no update.
  const newest = answer("c", "t3", {
    parameterSnapshots: [snapshot("친구", 25, { prevValue: 18, levelEvent: "up" }), snapshot("긴장감", 3)],
  });
  const before = answer("a", "t1", { parameterSnapshots: [snapshot("남남", 18), snapshot("긴장감", 9)] });
  fill([newest, answer("b", "t2")], [before]);
  const getInfo = () => useSnapshots.getState().snapshotsInfo;

  updateSnapshotsOnMessageGenerated(before);
  expect(getInfo()).toMatchObject({ messageId: "a", updates: [] });
  updateSnapshotsOnMessageGenerated(newest);
  expect(getInfo()).toMatchObject({
    messageId: "c",
    animationEnabled: true,
    updates: [{ prevName: "남남", currentName: "친구", diff: 7, levelEvent: "up" }],
  });

  // Rerolling c brings back the stats of an older answer. b has none, so the search goes on to a,
  // on the second page.
  expect(updateSnapshotsOnReroll(client, "room")?._id).toBe("a");
  expect(getInfo()).toMatchObject({ messageId: "a", animationEnabled: false, updates: null });

  // The stats of a are displayed now, so deleting c changes nothing. Deleting a falls back to c,
  // which is still in the list because these calls don't remove messages.
  expect(updateSnapshotsOnDeleteMessage(client, "room", "c")).toBeUndefined();
  expect(updateSnapshotsOnDeleteMessage(client, "room", "a")?._id).toBe("c");
});
