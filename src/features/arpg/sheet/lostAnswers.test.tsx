/*
 * Runs the character hooks against a test backend that can lose answers, and checks that the
 * player still sees what really happened. The app's modules are loaded once, after the backend has
 * started, and are used through `app`. Each test mounts the app's root and runs its hook under a
 * separate query client. Faults are set just before the mutation they should hit, after the
 * initial data has loaded.
 */
import { QueryClient, QueryClientProvider, useQuery } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { act, render, renderHook, screen, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import type { ARPGCharacterData } from "@/features/arpg/records/game";

const CARD = { gameId: "starlight-chronicle", cardId: "card-danbi" };
const NO_POINTS = { high: 0, medium: 0, low: 0 };
const DRAFT_CHOICES = { name: "보리차", brood: "RANDOM", classCategory: "RANDOM" };
/**
 * Random brood and class without trait points; the tests override only the name or concept.
 */
const DRAFT: ARPGCharacterData = {
  ...{ ...DRAFT_CHOICES, gameId: CARD.gameId },
  ...{ blessing: NO_POINTS, penalty: NO_POINTS },
};

let backend: TestBackend;
/**
 * Dynamic imports delay these modules until the backend's URL is in the environment; static ones
 * would be evaluated before `beforeAll` runs.
 */
const load = async () => ({
  ...(await import("./usePatchARPGCharacterReroll")),
  ...(await import("./usePatchARPGStatsRedistribute")),
  ...(await import("./usePostARPGCharacterCard")),
  ...(await import("@/features/arpg/cards/useDeleteARPGCharacterCard")),
  ...(await import("@/features/arpg/ARPGQueryKeys")),
  ...(await import("@/features/arpg/builder/useARPGCharacterBuilderStore")),
  ...(await import("@testing/TestRoot")),
});
let app: Awaited<ReturnType<typeof load>>;

beforeAll(async () => {
  backend = await startBackend();
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  app = await load();
  await signIn(backend);
  await backend.operate({ storyteller: { speed: 50 } });
}, 120_000);
afterAll(() => backend.stop());
beforeEach(() => render(<app.TestRoot />));

/**
 * A new client for each call keeps cached cards of one test out of the next.
 */
function renderWithQueries<Result>(useResult: () => Result) {
  const client = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  return renderHook(useResult, { wrapper });
}

test("what was paid is shown, though the answer was lost", async () => {
  // The queries are mounted beside the mutations because invalidation refetches only active
  // queries by default.
  const { result } = renderWithQueries(() => ({
    card: useQuery(app.ARPGQueryKeys.getARPGCharacterCardInfo(CARD)).data,
    stats: useQuery(app.ARPGQueryKeys.getARPGCharacterCardStats(CARD)).data,
    reroll: app.usePatchARPGCharacterReroll({}),
    redistribute: app.usePatchARPGStatsRedistribute(),
  }));
  await waitFor(() => expect(result.current.card && result.current.stats).toBeTruthy());
  const { card, stats } = result.current;
  jest.spyOn(console, "error").mockImplementation(() => {});

  // "after" loses the answer once the backend has done the work, which is why the changes below
  // can still appear.
  const lost = { method: "PATCH", drop: "after", status: 502, times: 1 } as const;
  await backend.operate({
    faults: [
      { ...lost, path: "/redistribute" },
      { ...lost, path: "/reroll" },
    ],
  });
  act(() => result.current.redistribute.mutate({ gameId: CARD.gameId, characterCardId: CARD.cardId }));
  // Only the refetched card can show this count, since the mutation's own answer was dropped.
  await waitFor(() => expect(result.current.card?.redistributeStatsCount).toBe(1), { timeout: 10_000 });
  await waitFor(() => expect(result.current.stats).not.toEqual(stats));

  // Stats as left by the redistribution, kept to prove below that the reroll changed them again.
  const dealt = result.current.stats;
  act(() => result.current.reroll.mutate(CARD));
  // Compares brood and class by name, since a reroll must change at least one of them.
  const kin = ({ brood, classCategory }: NonNullable<typeof card>) => [brood.name, classCategory.name];
  await waitFor(
    () => expect(result.current.card && kin(result.current.card)).not.toEqual(card && kin(card)),
    { timeout: 10_000 },
  );
  await waitFor(() => expect(result.current.reroll.isPending).toBe(false), { timeout: 10_000 });

  // The next one is another.
  await waitFor(() => expect(result.current.stats).not.toEqual(dealt));
  const { stats: seen } = result.current;
  // The same card is sent again without a fault. New stats show that this counts as a second
  // reroll, not as a repeat of the first.
  await act(() => result.current.reroll.mutateAsync(CARD));
  await waitFor(() => expect(result.current.stats).not.toEqual(seen));
}, 30_000);

test("a character that was made is shown, though the answer was lost", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const onCreated = jest.fn();
  const { result } = renderWithQueries(() => app.usePostARPGCharacterCard(onCreated));
  await backend.operate({ faults: [{ path: "/character-cards", method: "POST", drop: "after", times: 1 }] });
  act(() => result.current.mutate({ characterData: { ...DRAFT, name: "결명자" }, creationKey: "lost" }));
  // Without this wait, the next one could pass before the mutation had even started.
  await waitFor(() => expect(result.current.isPending).toBe(true));
  await waitFor(() => expect(result.current.isPending).toBe(false), { timeout: 20_000 });
  expect(onCreated.mock.calls[0]?.[0]).toMatchObject({ name: "결명자" });
  // `queryByText` gives null where `getByText` would throw, so it can assert that the message is
  // absent.
  expect(screen.queryByText(/운명의 끈이/)).toBeNull();
}, 30_000);

test("a refused character says why, and its draft is kept for a player who didn't wait", async () => {
  const { getState } = app.useARPGCharacterBuilderStore;
  getState().setConcept("욕은 병신, 국수는 칼국수");
  const { result, unmount } = renderWithQueries(() => app.usePostARPGCharacterCard(() => {}));
  // Both come from the store, so the request carries the key of the draft it was made from.
  const { concept, creationKey } = getState();
  act(() => result.current.mutate({ characterData: { ...DRAFT, concept }, creationKey }));
  // Callbacks given to `useMutation` itself still run after unmounting, unlike those given to
  // `mutate`, so the refusal can still be handled.
  unmount();
  await screen.findByText("캐릭터 설정에 쓸 수 없는 표현이 있어요", {}, { timeout: 10_000 });
  // They have looked into a new one meanwhile.
  getState().reset();
  // Beginning again for the same game must bring the refused draft back, although the store was
  // just reset.
  getState().begin(CARD.gameId);
  expect(getState()).toMatchObject({ ...DRAFT_CHOICES, concept });
});

test("a character that another window has deleted leaves the list here, too", async () => {
  const { result } = renderWithQueries(() => app.useDeleteARPGCharacterCard());
  const onSuccess = jest.fn();
  await act(() => result.current.mutateAsync({ ...CARD, onSuccess }));
  // The card is already gone by now, yet the second deletion must also end in `onSuccess`.
  await act(() => result.current.mutateAsync({ ...CARD, onSuccess }));
  expect(onSuccess).toHaveBeenCalledTimes(2);
});
