/*
 * Tests the offer to change a failed intervention check against a test backend and on the real
 * clock. The backend is started and signed in to once, then each test renders the card with a
 * failed roll and varies single props. The checks cover when the offer appears and ends, when
 * consent is stored and which callbacks run.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";

const GAME = "starlight-chronicle";
let backend: TestBackend;
/**
 * These are type-only references. The values are assigned in beforeAll, so no test may use them at
 * the top level.
 */
let Card: typeof import("@/components/arpg/judge/interventionCards").ARPGInterveneJudgeResultCard;
let TestRoot: typeof import("@testing/TestRoot").TestRoot;

beforeAll(async () => {
  backend = await startBackend();
  // Set before the dynamic imports below, so that modules reading the URL while they load get the
  // test backend's address. Static imports would run too early.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  ({ ARPGInterveneJudgeResultCard: Card } = await import("@/components/arpg/judge/interventionCards"));
  ({ TestRoot } = await import("@testing/TestRoot"));
  await signIn(backend);
}, 120_000);
afterAll(() => backend.stop());

/**
 * A roll of 9 against 15 costs 15 - 9 = 6, the number in the button label that the tests look for.
 */
const failure = {
  ...{ gameId: GAME, historyId: "entry", result: "fail", dice: 9, requiredDice: 15 },
  ...{ isChanged: false, isSocketEvent: true, isLastMessage: true },
};
/**
 * change is spread last, so it overrides both the defaults and the two mocks.
 */
function fail(change: Partial<React.ComponentProps<typeof Card>> = {}) {
  const onChangeResult = jest.fn(async () => true);
  const onExpire = jest.fn();
  render(
    <QueryClientProvider client={new QueryClient()}>
      <TestRoot>
        <Card {...failure} onChangeResult={onChangeResult} onExpire={onExpire} {...change} />
      </TestRoot>
    </QueryClientProvider>,
  );
  return { onChangeResult, onExpire };
}
const getOffer = () => screen.queryByRole("button", { name: "6 페빗로 판정 결과 바꾸기" });
/**
 * Waits for the button to appear, which the dialog's buttons need since they show up after a
 * press.
 */
const press = async (name: string) => userEvent.click(await screen.findByRole("button", { name }));
/**
 * Returns a promise for the agreement requests the backend has received so far, so it must be
 * awaited before counting.
 */
const getConsents = () => backend.getRequests(`PATCH /api/tavio/games/${GAME}/agreements`);

test("the offer doesn't onExpire while the dialog is open; cancelling sends no request", async () => {
  const { onChangeResult, onExpire } = fail();
  await press("6 페빗로 판정 결과 바꾸기");
  // Slightly longer than the five seconds of the offer: without the pause it would have expired by
  // now.
  await new Promise((resolve) => setTimeout(resolve, 5200));
  expect(onExpire).not.toHaveBeenCalled();
  await press("취소");
  // Cancelling ends the offer through the same callback as running out of time.
  await waitFor(() => expect(onExpire).toHaveBeenCalledTimes(1));
  expect(getOffer()).toBeNull();
  expect(await getConsents()).toHaveLength(0);
  expect(onChangeResult).not.toHaveBeenCalled();
});

test("confirming the dialog agrees and changes the result", async () => {
  const { onChangeResult } = fail();
  await press("6 페빗로 판정 결과 바꾸기");
  await press("확인");
  await waitFor(() => expect(onChangeResult.mock.calls).toEqual([[{ historyId: "entry" }]]));
  // The agreement is sent without holding up the change, so it may reach the backend later and has
  // to be polled for.
  await waitFor(async () => expect(await getConsents()).toHaveLength(1));
});

test("no dialog appears after an earlier agreement", async () => {
  const { onChangeResult } = fail({ agreement: [{ type: "CHANGE_JUDGE_RESULT", isAgreed: true }] });
  await press("6 페빗로 판정 결과 바꾸기");
  expect(onChangeResult).toHaveBeenCalledTimes(1);
  // Confirming closes the offer at once, with no wait for an answer from the callback.
  expect(getOffer()).toBeNull();
});

test("the offer disappears after five seconds", async () => {
  const { onExpire } = fail();
  expect(getOffer()).toBeTruthy();
  // Real time has to pass here, so the limit lies well above the five seconds.
  await waitFor(() => expect(onExpire).toHaveBeenCalledTimes(1), { timeout: 15_000 });
  expect(getOffer()).toBeNull();
});

// Each case breaks one condition for the offer and leaves the others met.
test.each([
  ["a result that was loaded by HTTP", { isSocketEvent: false }],
  ["a result that isn't the latest entry", { isLastMessage: false }],
  ["a success", { result: "success" }],
  ["a changed result", { isChanged: true }],
])("there is no offer for %s", (_name, change) => {
  fail(change);
  expect(getOffer()).toBeNull();
});
