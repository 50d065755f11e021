/*
 * Checks how a sent text moves between draft and pending. All tests use one store and one key, so
 * it is cleared before each.
 */
import { useChatInputDraftStore } from "./drafts";

const KEY = "episode-room";
const store = useChatInputDraftStore.getState;
const read = () => store().drafts[KEY];

beforeEach(() => store().clearAll());

test("a failed message returns to the draft, before newer text", () => {
  store().cachePending(KEY, "문을 연다");
  store().setDraft(KEY, "들어간다");
  store().restorePending(KEY);
  expect(read()).toEqual({ draft: "문을 연다\n들어간다", pending: "" });
});

test("an answered message doesn't change the draft, and empty entries are removed", () => {
  store().cachePending(KEY, "문을 연다");
  store().setDraft(KEY, "들어간다");
  store().flushPending(KEY);
  expect(read()).toEqual({ draft: "들어간다", pending: "" });
  // Pending is already empty here, so emptying the draft too leaves nothing to hold and the entry
  // goes.
  store().setDraft(KEY, "");
  expect(read()).toBeUndefined();
});
