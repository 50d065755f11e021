/*
 * Checks with fake timers when a failed request is repeated: after the pause, on reconnecting and
 * on regaining focus. A refusal must reject without a second request.
 */
import { focusManager, onlineManager } from "@tanstack/react-query";
import { NetworkError } from "@/services/http/NetworkError";
import { untilAnswered } from "./untilAnswered";

const fail = (status: number) =>
  new NetworkError({ response: { status, data: status < 500 ? { message: "No" } : "" } } as never);
/**
 * Runs pending promise callbacks without letting any of the pause pass.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("asks again after a pause, and at once when the connection or the reader is back", async () => {
  const ask = jest.fn().mockRejectedValue(fail(503));
  const answer = untilAnswered(ask);
  await settle();
  expect(ask).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(2000);
  expect(ask).toHaveBeenCalledTimes(2);

  onlineManager.setOnline(false);
  await settle();
  expect(ask).toHaveBeenCalledTimes(2);
  // The second pause lasts 4000 ms and no time is advanced here, so only the connection can cause
  // the third call.
  onlineManager.setOnline(true);
  await settle();
  expect(ask).toHaveBeenCalledTimes(3);

  ask.mockResolvedValue("answer");
  // Losing focus doesn't end the third pause of 8000 ms, but its return does.
  focusManager.setFocused(false);
  focusManager.setFocused(true);
  expect(await answer).toBe("answer");
});

test("takes a refusal for an answer", async () => {
  const ask = jest.fn().mockRejectedValue(fail(409));
  await expect(untilAnswered(ask)).rejects.toMatchObject({ metadata: { statusCode: 409 } });
  expect(ask).toHaveBeenCalledTimes(1);
});
