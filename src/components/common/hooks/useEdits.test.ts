/*
 * Runs `useEdits` against a stand-alone `read` to check how local edits meet what the server
 * holds. Both tests edit, call `settle`, and compare the changes to be sent; no dialog is
 * answered, so a question would leave `settle` pending.
 */
import { act, renderHook } from "@testing-library/react";
import { useEdits } from "./useEdits";

test("words whose answer was lost are never taken for somebody else's", async () => {
  let stored = { text: "처음", works: ["a", "b"] };
  // `read` looks at `stored` when called and sees later assignments, while `saved` stays the first
  // record.
  const source = { saved: stored, read: () => Promise.resolve(stored) };
  const { result } = renderHook(() => useEdits(source));
  const settle = () => act(() => result.current.settle());

  act(() => result.current.edit({ text: "고친 말", works: ["b", "c"] }));
  stored = { text: "처음", works: ["a", "b", "d"] };
  const sent = await settle();
  // The edit took out "a" and added "c"; applied to the stored a, b, d, that gives b, d, c.
  expect(sent).toMatchObject({ changes: { text: "고친 말", works: ["b", "d", "c"] } });

  // It has arrived, but nobody here knows. A question would never be answered.
  stored = { ...stored, ...sent?.changes };
  // `settle` added the sent text to what is known, so finding it stored raises no question.
  act(() => result.current.edit({ text: "또 고친 말" }));
  expect(await settle()).toMatchObject({ changes: { text: "또 고친 말" } });
});

test("words typed while the server is asked stay", async () => {
  // The trailing space is ignored in the comparison, so this is no foreign change.
  const stored = { text: "처음 " };
  let answer = (_stored: typeof stored) => {};
  const read = () => new Promise<typeof stored>((resolve) => (answer = resolve));
  const { result } = renderHook(() => useEdits({ saved: { text: "처음" }, read }));
  act(() => result.current.edit({ text: "고친 말" }));
  let settled: Promise<unknown> = Promise.resolve();
  // Not awaited here, since the read stays open until `answer` is called.
  act(() => {
    settled = result.current.settle();
  });
  act(() => result.current.edit({ text: "고친 말 더" }));
  await act(async () => {
    answer(stored);
    await settled;
  });
  expect(await settled).toMatchObject({ changes: { text: "고친 말" } });
  // What was sent dates from the call to `settle`; the field keeps the later words.
  expect(result.current.fields.text).toBe("고친 말 더");
});
