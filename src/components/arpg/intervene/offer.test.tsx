/*
 * Tests the offer to change a failed check by rendering the real result card against a test
 * backend. The card's callbacks are mocks, while agreements are counted from the requests that
 * reach the backend. Time isn't faked, so the tests of the countdown really wait for it.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";

const GAME = "starlight-chronicle";
let backend: TestBackend;
/**
 * Only the types are imported here; the values are filled in `beforeAll`, once the backend runs.
 */
let Card: typeof import("./ARPGInterveneJudgeResultCard").ARPGInterveneJudgeResultCard;
let TestRoot: typeof import("@testing/TestRoot").TestRoot;

beforeAll(async () => {
  backend = await startBackend();
  // Set before the dynamic imports below, so modules that read the variable while loading get this
  // backend's address.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  ({ ARPGInterveneJudgeResultCard: Card } = await import("./ARPGInterveneJudgeResultCard"));
  ({ TestRoot } = await import("@testing/TestRoot"));
  await signIn(backend);
}, 120_000);
afterAll(() => backend.stop());

/**
 * A failure that meets every condition for the offer. The gap of 15 - 9 is the 6 in the button's
 * label.
 */
const failure = {
  ...{ gameId: GAME, historyId: "entry", result: "fail", dice: 9, requiredDice: 15 },
  ...{ isChanged: false, isSocketEvent: true, isLastMessage: true },
};
/**
 * `change` is spread last, so a test can override any prop of the card, the mocks included.
 */
function fail(change: Partial<React.ComponentProps<typeof Card>> = {}) {
  const turns = jest.fn(async () => true);
  const expire = jest.fn();
  render(
    <QueryClientProvider client={new QueryClient()}>
      <TestRoot>
        <Card {...failure} onChangeResult={turns} onExpire={expire} {...change} />
      </TestRoot>
    </QueryClientProvider>,
  );
  return { turns, expire };
}
/**
 * Gives null instead of throwing when there is no button, so the tests can also assert its
 * absence.
 */
const getOffer = () => screen.queryByRole("button", { name: "6 페빗로 판정 결과 바꾸기" });
/**
 * Waits for the button to appear, which the dialog's buttons need because they show up only after
 * a press.
 */
const press = async (name: string) => userEvent.click(await screen.findByRole("button", { name }));
const getConsents = () => backend.getRequests(`PATCH /api/tavio/games/${GAME}/agreements`);

test("who is asked has all the time for it, and a no neither agrees nor pays", async () => {
  const { turns, expire } = fail();
  await press("6 페빗로 판정 결과 바꾸기");
  // Longer than the countdown of five seconds, so a timer that kept running behind the dialog
  // would have expired by now.
  await new Promise((resolve) => setTimeout(resolve, 5200));
  expect(expire).not.toHaveBeenCalled();
  await press("취소");
  await waitFor(() => expect(expire).toHaveBeenCalledTimes(1));
  expect(getOffer()).toBeNull();
  expect(await getConsents()).toHaveLength(0);
  expect(turns).not.toHaveBeenCalled();
});

test("a yes agrees and pays", async () => {
  const { turns } = fail();
  await press("6 페빗로 판정 결과 바꾸기");
  await press("확인");
  // Compares all calls at once: exactly one, with nothing but the history id.
  await waitFor(() => expect(turns.mock.calls).toEqual([[{ historyId: "entry" }]]));
  await waitFor(async () => expect(await getConsents()).toHaveLength(1));
});

test("who has agreed before turns it at once", async () => {
  const { turns } = fail({ agreement: [{ type: "CHANGE_JUDGE_RESULT", isAgreed: true }] });
  await press("6 페빗로 판정 결과 바꾸기");
  // No waiting and no dialog here: a stored agreement makes the press confirm directly.
  expect(turns).toHaveBeenCalledTimes(1);
  expect(getOffer()).toBeNull();
});

test("an offer that nobody takes is gone after five seconds", async () => {
  const { expire } = fail();
  expect(getOffer()).toBeTruthy();
  // The limit is well above five seconds to leave room for a slow run.
  await waitFor(() => expect(expire).toHaveBeenCalledTimes(1), { timeout: 15_000 });
  expect(getOffer()).toBeNull();
});

// Each row breaks just one of the conditions that `failure` meets, so each is shown to be enough
// to hide the offer.
test.each([
  ["loaded from the server", { isSocketEvent: false }],
  ["followed by something newer", { isLastMessage: false }],
  ["a success", { result: "success" }],
  ["turned already", { isChanged: true }],
])("a result that is %s offers nothing", (_name, change) => {
  fail(change);
  expect(getOffer()).toBeNull();
});
