/*
 * Tests how an answer's text is replayed between chunks, first through the pure `getReplaySteps`,
 * then through the shared stream with fake timers. In the stream tests, `send` passes events in
 * and `heard` collects what comes out, in order.
 */
import { getReplaySteps } from "@/features/chat/pacedStream";
import type { SocketAck } from "@/features/chat/records";
import { delegateToSpeedControlledStream, flushEpisodeChatSpeedControlledStream } from "./answerStream";

// An empty list of texts means that there is nothing to replay. The moon is two UTF-16 units, so a
// cut by units could show half of it; the expected texts repeat a whole one instead.
test.each([
  [
    "grows evenly",
    "하나",
    "하나 둘 셋 넷",
    200,
    { delayRatio: 1, slice: 2 },
    ["하나 둘", "하나 둘 셋", "하나 둘 셋 넷"],
  ],
  ["never splits a character", "", "🌙🌙", 200, { delayRatio: 1, slice: 3 }, ["🌙", "🌙", "🌙🌙", "🌙🌙"]],
  ["shows another text at once", "옛말", "새로운 말", 200, { delayRatio: 1, slice: 2 }, []],
  ["needs more than one step", "", "한 걸음", 200, { delayRatio: 1 }, []],
])("%s", (_name, before, after, gap, tuning, texts) => {
  expect(getReplaySteps(before, after, gap, tuning).texts).toEqual(texts);
});

test("a replay fits between two chunks, in steps of at least one frame", () => {
  expect(getReplaySteps("", "가나다라", 400, { delayRatio: 1, maxDuration: 500, slice: 3 }).delay).toBe(25);
  expect(getReplaySteps("", "가나다라", 600, { delayRatio: 1, maxDuration: 500, slice: 3 }).delay).toBe(16);
});

describe("the stream", () => {
  let heard: string[];
  // An event without a chunk is recorded by its name, so texts and events can be compared in one
  // list.
  const send = (event: string, chunk?: string) =>
    delegateToSpeedControlledStream(
      event,
      ({ data }: SocketAck) => heard.push((data as { chunk?: string }).chunk ?? event),
      { delayRatio: 1, slice: 4 },
    )({ result: "success", data: { chunk } });
  // Even with 0 milliseconds, the async version lets waiting promises and due timers run.
  const settle = async (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

  beforeEach(() => {
    jest.useFakeTimers();
    heard = [];
  });
  afterEach(async () => {
    // The stream is shared by the module, so leftovers would reach the next test. This must run
    // before the real timers return, while pending fake timers can still be advanced.
    flushEpisodeChatSpeedControlledStream();
    await settle();
    jest.useRealTimers();
  });

  async function sendTwoChunks() {
    send("characterMessageLoading");
    send("characterMessageGenerating", "가");
    // Creates the gap between the chunks. The next chunk holds the whole text so far, not just the
    // new part.
    await settle(200);
    send("characterMessageGenerating", "가나다라");
    send("characterMessageGenerated");
    await settle();
  }

  test("keeps the order, and delivers the last event after the whole text", async () => {
    await sendTwoChunks();
    // The second chunk and the final event were already sent, but both are still held back here.
    expect(heard).toEqual(["characterMessageLoading", "가"]);
    await settle(200);
    expect(heard.slice(2)).toEqual(["가나", "가나다", "가나다라", "characterMessageGenerated"]);
  });

  test("a flush delivers the remaining events immediately", async () => {
    await sendTwoChunks();
    flushEpisodeChatSpeedControlledStream();
    await settle();
    // Compares only the last two entries, so it doesn't matter here whether steps in between were
    // delivered.
    expect(heard.slice(-2)).toEqual(["가나다라", "characterMessageGenerated"]);
  });
});
