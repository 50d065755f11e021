/*
 * Runs the paid and creating mutation hooks against a test backend shared by the whole file. Each
 * test renders the app root, which is where toasts appear, and mounts the hooks in a second tree
 * with its own query client. Failures are provoked by telling the backend which path should fail,
 * and the tests then check the visible text and the cached data.
 */
import { QueryClient, QueryClientProvider, useQuery } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { act, render, renderHook, screen, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";

const CARD = { gameId: "starlight-chronicle", cardId: "card-danbi" };
const NO_POINTS = { high: 0, medium: 0, low: 0 };
/**
 * Has to match the toast text in the reroll hook exactly, since findByText compares the whole
 * string.
 */
const UNPAID = "실패 했어요! 페빗는 차감되지 않아요";

let backend: TestBackend;
/**
 * Imports happen inside a function so that they can wait until the backend's address is known.
 */
const load = async () => ({
  ...(await import("@/features/arpg/mutations")),
  ...(await import("@/features/arpg/queries")),
  ...(await import("@testing/TestRoot")),
});
let app: Awaited<ReturnType<typeof load>>;

beforeAll(async () => {
  backend = await startBackend();
  // Set before load(), because a module that reads the variable while being imported would
  // otherwise miss the address.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  app = await load();
  await signIn(backend);
  await backend.operate({ answers: { speed: 50 } });
}, 120_000);
afterAll(() => backend.stop());
beforeEach(() => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  render(<app.TestRoot />);
});
// Faults live in the shared backend, so one left behind would break the next test.
afterEach(() => backend.operate({ faults: [] }));

/**
 * Every call makes a new client with an empty cache, so two calls share no data.
 */
function renderWithQueries<Result>(useResult: () => Result) {
  const client = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  return renderHook(useResult, { wrapper });
}

test.each([
  [400, "사유", UNPAID],
  [500, "사유", UNPAID],
  [402, "페빗가 부족해요", "페빗가 부족해요"],
])("a reroll that fails with %i shows an error", async (status, userMessage, text) => {
  const { result } = renderWithQueries(() => app.usePatchARPGCharacterReroll({}));
  await backend.operate({ faults: [{ path: "/reroll", status, body: { userMessage } }] });
  act(() => result.current.mutate(CARD));
  await screen.findByText(text);
});

test("stats are redistributed; an error isn't shown, and a retry is charged once", async () => {
  const { result } = renderWithQueries(() => ({
    card: useQuery(app.ARPGQueryKeys.getARPGCharacterCardInfo(CARD)).data,
    stats: useQuery(app.ARPGQueryKeys.getARPGCharacterCardStats(CARD)).data,
    redistribute: app.usePatchARPGStatsRedistribute(),
  }));
  // Both queries must be cached first: the count is only raised on card info that exists, and the
  // old stats are needed for the comparison.
  await waitFor(() => expect(result.current.card && result.current.stats).toBeTruthy());
  const { stats } = result.current;
  const press = () =>
    act(() => result.current.redistribute.mutate({ gameId: CARD.gameId, characterCardId: CARD.cardId }));
  // The first press gets a 502, and the second one repeats the same card without the fault.
  await backend.operate({ faults: [{ path: "/redistribute", drop: "after", status: 502 }] });
  press();
  await waitFor(() => expect(result.current.redistribute.isError).toBe(true));
  expect(screen.queryByRole("alert")).toBeNull();
  await backend.operate({ faults: [] });
  press();
  // The failed press leaves the count alone and the successful one adds 1, so 2 would mean that
  // both were counted.
  await waitFor(() => expect(result.current.card?.redistributeStatsCount).toBe(1));
  expect(result.current.stats).not.toEqual(stats);
  // A fresh client has nothing cached, so this count comes from the backend and not from the local
  // increment.
  const client = renderWithQueries(() => useQuery(app.ARPGQueryKeys.getARPGCharacterCardInfo(CARD)).data);
  await waitFor(() => expect(client.result.current?.redistributeStatsCount).toBe(1));
});

// No fault is set here; the choices themselves have to make the creation fail.
test("a failed creation shows a toast", async () => {
  const onCreated = jest.fn();
  const { result } = renderWithQueries(() => app.usePostARPGCharacterCard(onCreated));
  const choices = { name: "보리차", brood: "RANDOM", classCategory: "RANDOM", concept: "욕은 병신" };
  act(() =>
    result.current.mutate({ gameId: CARD.gameId, ...choices, blessing: NO_POINTS, penalty: NO_POINTS }),
  );
  await screen.findByText("운명의 끈이 끊어졌습니다. 다시 시도하세요.");
  expect(onCreated).not.toHaveBeenCalled();
});
