/*
 * Runs the image request hook against a test backend that can delay or reject the generate call.
 * beforeAll prepares openMessage, which loads the chat's messages into a fresh query client,
 * renders the hook for the first one and returns ways to press, edit and read it. The tests then
 * watch the cached message: a placeholder appears at once, and is either removed after a rejection
 * or replaced by the real order.
 */
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { act, renderHook, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import type { ReactNode } from "react";
import type { EpisodeChatDataState } from "./contexts/EpisodeChatDataContext";

const CHAT = "chat-gate-janitor";
const GENERATE = "/situation-images/generate";

let backend: TestBackend;
/**
 * Filled in beforeAll, since what it needs is imported only after the backend's address is set.
 */
let openMessage: () => Promise<{
  press: () => void;
  patch: (fields: object) => void;
  read: () => { content: string; situationImages: object[] } | undefined;
}>;
let isStoreOpen: () => boolean;

beforeAll(async () => {
  backend = await startBackend();
  // Must precede the imports below, so that a module reading the address while it loads finds this
  // backend.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  const { QueryClient, QueryClientProvider } = await import("@tanstack/react-query");
  const { TestRoot } = await import("@testing/TestRoot");
  const { EpisodeChatDataStateContext } = await import("./contexts/EpisodeChatDataContext");
  const { chatInfiniteQuery } = await import("./queries");
  const { createEpisodeChatMessageListActions } = await import("./messages");
  const { megaTalkQueryKeys } = await import("@/features/wallet/balance");
  const { useIapStore } = await import("@/features/wallet/shop");
  const { useEpisodeChatSituationImage } = await import("./useEpisodeChatSituationImage");
  await signIn(backend);
  isStoreOpen = () => useIapStore.getState().iapSheetVisible;

  openMessage = async () => {
    // A client for each call keeps one test's cached messages out of the next; without retries a
    // failed query shows at once.
    const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
    // The seeded balance is 1000, so the shortage in the first test is the server's 402 and not
    // this figure.
    client.setQueryData(megaTalkQueryKeys.getPebbitInfo.queryKey, { hasPaid: true, quantity: 1000 });
    const list = await client.fetchInfiniteQuery(
      chatInfiniteQuery.getChatMessageListV2({ chatId: CHAT, sortOrder: "desc" }),
    );
    const [message] = list.pages[0]?.messages ?? [];
    // Fails with a clear reason here rather than later on an undefined message.
    if (!message) throw new Error("No message");
    const actions = createEpisodeChatMessageListActions(client, CHAT);
    const wrapper = ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>
        <EpisodeChatDataStateContext value={{ chatId: CHAT } as EpisodeChatDataState}>
          <TestRoot>{children}</TestRoot>
        </EpisodeChatDataStateContext>
      </QueryClientProvider>
    );
    const { result } = renderHook(() => useEpisodeChatSituationImage({ message }), { wrapper });
    return {
      press: () => result.current.onPressGenerateSituationImage(),
      patch: (fields) => actions.patchMessageById(message._id, () => fields),
      read: () => actions.getMessageById(message._id),
    };
  };
}, 120_000);
afterAll(() => backend.stop());

test("a rejected request restores the message; a short balance opens the store", async () => {
  // The 300 ms keep the request open long enough to observe the placeholder; times: 1 uses the
  // fault up, so the next press meets only the 402.
  await backend.operate({ faults: [{ path: GENERATE, status: 409, delayMs: 300, times: 1 }] });
  const { press, read } = await openMessage();
  await act(async () => press());
  await waitFor(() => expect(read()?.situationImages).toEqual([{ requestId: "pending", status: "running" }]));
  await screen.findByText("이미지 생성에 실패했어요");
  expect(read()?.situationImages).toEqual([]);
  // Closes the failure dialog before the second press.
  await userEvent.click(screen.getByRole("button", { name: "확인" }));

  await backend.operate({ faults: [{ path: GENERATE, status: 402, times: 1 }] });
  await act(async () => press());
  await screen.findByText("페빗가 부족합니다.");
  expect(read()?.situationImages).toEqual([]);
  expect(isStoreOpen()).toBe(true);
});

test("two quick presses request one image, and edits during the request are kept", async () => {
  // Without a status the request is only slowed down and still succeeds, which leaves time for the
  // second press and the edit.
  await backend.operate({ faults: [{ path: GENERATE, delayMs: 300 }], answers: { speed: 0.1 } });
  // The first test has already posted to this path, so the count is compared with this one instead
  // of with 1.
  const before = (await backend.getRequests(GENERATE)).length;
  const { press, patch, read } = await openMessage();
  await act(async () => press());
  await act(async () => press());
  // Falls within the delay: the order's arrival must add to the message as it is then, not write
  // back the one from the press.
  act(() => patch({ content: "고친 글" }));

  // The placeholder id "pending" has no hyphen, so a match proves that the server's id has
  // replaced it.
  const ordered = { requestId: expect.stringMatching(/-/), status: "running" };
  await waitFor(() => expect(read()).toMatchObject({ content: "고친 글", situationImages: [ordered] }));
  expect(await backend.getRequests(GENERATE)).toHaveLength(before + 1);
});
