/*
 * Checks the order and timing in which a game stream shows its events, using fake timers. The open
 * helper attaches a listener that notes each delivered id with its time since the start, and the
 * tests push events, move the clock and compare. Animations are ended by hand through their id or
 * left to run into their time limit.
 */
import type { ARPGGameHistoryContent, ARPGStreamEvent } from "@/features/arpg/records/history";
import { createGameStream } from "./gameStream";

// The fake clock drives Date.now() as well, so the recorded times are exact.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const createEvent = (historyId: string, content: ARPGGameHistoryContent): ARPGStreamEvent => ({
  data: { historyId, characterCardId: "card", turnId: "turn", role: "assistant", status: "end", content },
});
const situation = (id: string) => createEvent(id, { type: "situation", text: id });
/**
 * The async version also lets promises settle between timers, which the stream's queue needs; with
 * 0 it only flushes work that is already due.
 */
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/**
 * By default no event counts as shown, so animations play.
 */
function open(isShown = (_event: ARPGStreamEvent) => false) {
  const stream = createGameStream();
  const start = Date.now();
  const shown: [string | undefined, number][] = [];
  stream.listen({
    deliver: ({ data }) => void shown.push([data?.historyId, Date.now() - start]),
    isShown,
  });
  return { stream, shown, getAnimation: () => stream.useStreamState.getState().animation };
}

// Neighbours are kept at least 100 ms apart. At 30 ms between arrivals, the second event waits 70
// ms and is shown at 100, and the others follow 70 ms apart at 170 and 240. At 150 ms nothing has
// to wait.
test.each([
  { every: 0, expected: [0, 100, 200, 300] },
  { every: 30, expected: [0, 100, 170, 240] },
  { every: 150, expected: [0, 150, 300, 450] },
])("events $every ms apart are shown at $expected", async ({ every, expected }) => {
  const { stream, shown } = open();
  for (const id of ["a", "b", "c", "d"]) {
    stream.push(situation(id));
    await pass(every);
  }
  // Lets the backlog drain: four events pushed together need 300 ms.
  await pass(1000);
  expect(shown).toEqual(["a", "b", "c", "d"].map((id, index) => [id, expected[index]]));
});

test("events are shown in order, a result after its animations", async () => {
  const { stream, shown, getAnimation } = open();
  stream.push(createEvent("result", { type: "judgeResult", dice: 14, result: "success" }));
  stream.push(createEvent("changed", { type: "judgeInterveneResult", isChanged: true }));
  stream.push(situation("after"));
  await pass(1000);
  expect(getAnimation()).toMatchObject({ type: "dice", dice: 14 });
  // Ids rise by one for each playback, so first + 1 below is the "success" animation.
  const first = getAnimation()?.id ?? 0;
  stream.finishAnimation(first);
  await pass(0);
  expect(getAnimation()?.type).toBe("success");
  // Finishing the previous animation again doesn't end this one.
  stream.finishAnimation(first);
  await pass(1000);
  expect(getAnimation()?.type).toBe("success");
  // The result stays hidden until its last animation is over, and the later events wait behind it.
  expect(shown).toEqual([]);
  stream.finishAnimation(first + 1);
  await pass(0);
  expect(shown.map(([id]) => id)).toEqual(["result"]);
  expect(getAnimation()?.type).toBe("over-turn");
  // This animation ends by its timeout.
  await pass(5200);
  // The 5200 ms cover the 5000 ms limit of an animation, after which the changed result is shown,
  // and the 100 ms before the last event.
  expect(shown.map(([id]) => id)).toEqual(["result", "changed", "after"]);
  expect(stream.useStreamState.getState()).toEqual({
    animation: null,
    isBusy: false,
    liveResultId: "changed",
  });
});

test("an event that a reload has already added plays no animation", async () => {
  // Turns true only when the reload is done at 500 ms, so the stream must ask after the wait and
  // not when the event is pushed.
  let isLoaded = false;
  const { stream, shown, getAnimation } = open(() => isLoaded);
  stream.pauseUntil(
    new Promise<void>((resolve) => setTimeout(resolve, 500)).then(() => {
      isLoaded = true;
    }),
  );
  stream.push(createEvent("result", { type: "judgeResult", result: "fail" }));
  await pass(400);
  // At 400 ms the reload is still running, so there is neither an entry nor an animation.
  expect([shown, getAnimation()]).toEqual([[], null]);
  await pass(400);
  // At 800 ms the event has been delivered without an animation.
  expect([shown.length, getAnimation()]).toEqual([1, null]);
});

test("clearing drops the animation and pending events", async () => {
  const { stream, shown } = open();
  stream.push(createEvent("death", { type: "judgeDeathResult", result: "fail" }));
  stream.push(situation("after"));
  await pass(100);
  stream.clear();
  // Far longer than one animation's time limit, so a leftover event would have shown up by now.
  await pass(20_000);
  expect(shown).toEqual([]);
  // The stream has to stay usable: an event pushed after clearing is shown as usual.
  stream.push(situation("next"));
  await pass(200);
  expect(shown.map(([id]) => id)).toEqual(["next"]);
});
