/*
 * Tests the choice after a failed death check through the rendered card, on fake timers. Each test
 * renders at a set time after the death, then presses buttons or moves the clock, and checks which
 * callbacks received the turn id.
 */
import { TestRoot } from "@testing/TestRoot";
import { act, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { ARPGJudgeDeathResultCard } from "./ARPGJudgeDeathResultCard";

const DEATH = Date.parse("2027-01-01T00:00:00Z");
const minutes = (count: number) => count * 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function die({ after, isLastMessage = true }: { after: number; isLastMessage?: boolean }) {
  // Has to precede the render, because the hook reads the clock as soon as its effect runs.
  jest.setSystemTime(DEATH + after);
  const respawns = jest.fn<Promise<boolean>, [string]>(async () => true);
  const returns = jest.fn<Promise<boolean>, [string]>(async () => true);
  const card = {
    ...{ dice: 4, turnId: "turn", isLastMessage, onRespawn: respawns, onReturnByDeath: returns },
    deadTime: new Date(DEATH).toISOString(),
  };
  render(
    <TestRoot>
      <ARPGJudgeDeathResultCard {...card} result="fail" />
    </TestRoot>,
  );
  // user-event waits on timers between actions, so it has to advance the fake ones or its clicks
  // would hang.
  return {
    respawns,
    returns,
    user: userEvent.setup({ advanceTimers: jest.advanceTimersByTime, pointerEventsCheck: 0 }),
  };
}
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const getChoice = () => screen.queryByRole("button", { name: "회귀" });

test("one choice is sent for a death; a refused one can be made again", async () => {
  const { respawns, returns, user } = die({ after: minutes(4) });
  expect(screen.getByText("01:00 남음")).toBeTruthy();
  // Refuses the first call only; later calls fall back to the default, which accepts.
  respawns.mockResolvedValueOnce(false);
  await user.dblClick(screen.getByRole("button", { name: /^부활/ }));
  expect(respawns).toHaveBeenCalledTimes(1);
  await wait(0);
  await user.click(screen.getByRole("button", { name: /^부활/ }));
  // The accepted respawn stays set as the choice, which blocks both this press and the automatic
  // return.
  await user.click(screen.getByRole("button", { name: "회귀" }));
  await wait(minutes(2));
  expect(respawns.mock.calls).toEqual([["turn"], ["turn"]]);
  expect(returns).not.toHaveBeenCalled();
});

test("without a choice the character returns by itself, also on a phone that slept through the zero", async () => {
  const { returns } = die({ after: minutes(4) });
  // Moves the clock without firing a tick, so the next count jumps from 60 seconds left to about
  // 900 below zero.
  jest.setSystemTime(DEATH + minutes(20));
  await wait(minutes(1));
  expect(returns.mock.calls).toEqual([["turn"]]);
  expect(getChoice()).toBeNull();
});

// After six minutes the first count gives 300 - 360 = -60, so the hook never saw time left and
// sends nothing.
test.each([
  ["an older death", { after: minutes(6) }],
  ["a death that is past", { after: minutes(1), isLastMessage: false }],
])("%s offers nothing and sends nothing", async (_name, death) => {
  const { returns } = die(death);
  await wait(minutes(10));
  expect(getChoice()).toBeNull();
  expect(returns).not.toHaveBeenCalled();
});
