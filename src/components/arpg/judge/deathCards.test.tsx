/*
 * Tests the death result card's countdown, its two choices and the automatic return on a fake
 * clock. Each test renders the card at a chosen distance from a fixed time of death, then moves
 * the clock and checks which requests were sent.
 */
import { TestRoot } from "@testing/TestRoot";
import { act, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { ARPGJudgeDeathResultCard } from "@/components/arpg/judge/deathCards";

const DEATH = Date.parse("2027-01-01T00:00:00Z");
const minutes = (count: number) => count * 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The clock is set before rendering because the card reads Date.now() as soon as its effect runs.
 * Both callbacks accept by default.
 */
function renderDeath({ after, isLastMessage = true }: { after: number; isLastMessage?: boolean }) {
  jest.setSystemTime(DEATH + after);
  const onRespawn = jest.fn<Promise<boolean>, [string]>(async () => true);
  const onReturnByDeath = jest.fn<Promise<boolean>, [string]>(async () => true);
  const card = {
    ...{ dice: 4, turnId: "turn", isLastMessage, onRespawn: onRespawn, onReturnByDeath: onReturnByDeath },
    deadTime: new Date(DEATH).toISOString(),
  };
  render(
    <TestRoot>
      <ARPGJudgeDeathResultCard {...card} result="fail" />
    </TestRoot>,
  );
  // user-event waits between actions, so it has to advance the fake clock itself or its calls
  // would hang.
  return {
    onRespawn,
    onReturnByDeath,
    user: userEvent.setup({ advanceTimers: jest.advanceTimersByTime, pointerEventsCheck: 0 }),
  };
}
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * Uses a query that returns null, so that absence can be asserted.
 */
const getChoice = () => screen.queryByRole("button", { name: "회귀" });

test("a choice is sent once, and can be repeated after it was rejected", async () => {
  const { onRespawn, onReturnByDeath, user } = renderDeath({ after: minutes(4) });
  expect(screen.getByText("01:00 남음")).toBeTruthy();
  // Answers false after 300 ms, which keeps the first request pending during the second click of
  // the double click.
  onRespawn.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 300, false)));
  await user.dblClick(screen.getByRole("button", { name: /^부활/ }));
  expect(onRespawn).toHaveBeenCalledTimes(1);
  // Goes past the 300 ms, so the rejection has re-enabled the buttons.
  await wait(500);
  await user.click(screen.getByRole("button", { name: /^부활/ }));
  await user.click(screen.getByRole("button", { name: "회귀" }));
  // One minute was left, so this passes the deadline; the accepted respawn must hold back the
  // automatic return.
  await wait(minutes(2));
  expect(onRespawn.mock.calls).toEqual([["turn"], ["turn"]]);
  expect(onReturnByDeath).not.toHaveBeenCalled();
});

test("the character returns automatically, even if the timer skipped zero", async () => {
  const { onReturnByDeath } = renderDeath({ after: minutes(4) });
  // Moves the clock without firing timers, so the next tick finds the deadline 15 minutes past and
  // never sees zero.
  jest.setSystemTime(DEATH + minutes(20));
  await wait(minutes(1));
  expect(onReturnByDeath.mock.calls).toEqual([["turn"]]);
  expect(getChoice()).toBeNull();
});

// The first case has no time left on mount; the second would have four minutes but isn't open.
test.each([
  ["an expired death", { after: minutes(6) }],
  ["a death that isn't the latest entry", { after: minutes(1), isLastMessage: false }],
])("%s shows no choice and sends no request", async (_name, death) => {
  const { onReturnByDeath } = renderDeath(death);
  await wait(minutes(10));
  expect(getChoice()).toBeNull();
  expect(onReturnByDeath).not.toHaveBeenCalled();
});
