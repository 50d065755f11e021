/*
 * Checks the polling of a generated image against a test backend whose first status request fails.
 * The test signs in, sets up the fault, starts a generation directly through the API and then
 * renders only the polling hook with the returned request id.
 */
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { renderHook, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import type { ChatMessage } from "@/features/storyChat/records";

const STATUS = "/situation-images/status";

let backend: TestBackend;
// The URL is set before the test's dynamic imports run, so modules that read it while loading find
// the backend's address.
beforeAll(async () => {
  backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
}, 120_000);
afterAll(() => backend.stop());

test("a failed status request is retried until the image is completed", async () => {
  const { QueryClient, QueryClientProvider } = await import("@tanstack/react-query");
  const { ApiInstance } = await import("@/services/http/ApiInstance");
  const { postGenerateSituationImage } = await import("./api");
  const { useSituationImagePolling } = await import("./situationImages");
  await signIn(backend);
  // The fault applies to one request: the first status request gets a 404, and later ones are
  // answered normally.
  await backend.operate({
    answers: { speed: 9000, failedPictures: 0 },
    faults: [{ path: STATUS, status: 404, times: 1 }],
  });
  const { messages } = await ApiInstance.TavioGen.get<{ messages: ChatMessage[] }>(
    "/v3/chats/chat-gate-janitor/messages?limit=1",
  );
  const target = { chatId: "chat-gate-janitor", messageId: messages[0]?._id ?? "", type: "story" } as const;
  const { requestId } = await postGenerateSituationImage(target);

  // A new client starts with an empty cache, so the status has to come from the backend.
  const client = new QueryClient();
  const onComplete = jest.fn();
  const { result } = renderHook(
    () => useSituationImagePolling({ ...target, runningImage: { requestId, status: "running" }, onComplete }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      ),
    },
  );
  // The timeout is longer than the default of one second, to leave time for the failed request and
  // the next poll.
  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1), { timeout: 10_000 });
  expect(result.current.runningImageStatus).toBe("completed");
  // One failed request and one that reports "completed" make two.
  expect(await backend.getRequests(STATUS)).toHaveLength(2);
});
