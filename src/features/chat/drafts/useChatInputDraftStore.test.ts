/*
 * Describes the life of a sent text: it leaves the input, comes back when sending fails, and
 * disappears once it has arrived. The tests share one store and one room key, so the store is
 * cleared before each.
 */
import { useChatInputDraftStore } from "./useChatInputDraftStore";

const KEY = "episode-room";
const store = useChatInputDraftStore.getState;
const read = () => store().drafts[KEY];

/**
 * Plays a whole send. The id is read while the text is still the draft, since the input is emptied
 * last.
 */
const send = (text: string) => {
  store().setDraft(KEY, text);
  const id = read()?.draftId;
  store().cachePending(KEY, text, id);
  store().setDraft(KEY, "");
  return id;
};

beforeEach(() => store().clearAll());

test("a text that comes back stands before what was written since, and keeps its id", () => {
  const id = send("문을 연다");
  store().setDraft(KEY, "들어간다");
  store().restorePending(KEY);
  expect(read()).toMatchObject({ draft: "문을 연다\n들어간다", pending: "" });
  expect(read()?.draftId).toBe(id);
});

test.each([
  ["alone", "", ""],
  ["with more behind it", "\n들어간다", "들어간다"],
])("a text that has arrived after all leaves the input: %s", (_name, more, rest) => {
  // In the second row the input holds both lines, and the line break between them is expected to
  // go with the first.
  send("문을 연다");
  store().restorePending(KEY);
  store().setDraft(KEY, `문을 연다${more}`);
  store().confirmPending(KEY, "문을 연다");
  expect(read()).toMatchObject({ draft: rest, pending: "문을 연다" });
  store().flushPending(KEY);
  expect(read()?.draft ?? "").toBe(rest);

  // It went out again before that was known: only the rest is new.
  send(`문을 연다${more}`);
  store().confirmPending(KEY, "문을 연다");
  expect(read()).toMatchObject({ draft: rest, pending: "문을 연다" });
});

test("an answer to another message leaves what waits alone", () => {
  const id = send("응");
  store().flushPending(KEY, "other");
  expect(read()?.pending).toBe("응");
  store().flushPending(KEY, id);
  expect(read()).toBeUndefined();
});

test("a shortcut stays with its text: while it waits, when it comes back, and when a part has arrived", () => {
  const chip = { _id: "slow", name: "느리게", start: 0 };
  store().setDraft(KEY, "/느리게 걷는다");
  store().setChip(KEY, chip);
  store().cachePending(KEY, "/느리게 걷는다", "id", read()?.chip);
  store().setDraft(KEY, "");
  // The new text doesn't contain the shortcut's name, so the draft loses its chip while the
  // pending text still has one.
  store().setDraft(KEY, "웃는다");
  expect(read()?.chip).toBeUndefined();
  store().restorePending(KEY);
  expect(read()).toMatchObject({ draft: "/느리게 걷는다\n웃는다", chip });

  // The shortcut begins at index 4 here; once the three letters and the line break before it are
  // gone, it is back at the chip's start, 0.
  store().setDraft(KEY, "걷는다\n/느리게 웃는다");
  store().confirmPending(KEY, "걷는다");
  expect(read()).toMatchObject({ draft: "/느리게 웃는다", chip });
  expect(read()?.pendingChip).toBeUndefined();
});

test("a window that is loaded anew keeps to what it had, whatever another has saved over it", async () => {
  const load = async () => {
    // Leaving the page and resetting the modules makes the next import build the store again from
    // what was stored.
    window.dispatchEvent(new Event("pagehide"));
    jest.resetModules();
    return (await import("./useChatInputDraftStore")).useChatInputDraftStore.getState();
  };
  const { setDraft } = await load();
  setDraft(KEY, "문을 연다");
  setDraft("party-room", "안녕하세요");
  // Copied while the text is still there; putting it back after the draft is emptied acts as
  // another window saving its older state.
  const shared = { ...localStorage };
  setDraft(KEY, "");
  Object.assign(localStorage, shared);
  expect(Object.keys((await load()).drafts)).toEqual(["party-room"]);
  expect(JSON.stringify(localStorage)).not.toContain("문을 연다");
});
