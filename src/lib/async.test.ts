/*
 * Drives the toggle queue with a single id and settles the requests by hand, so that presses can
 * arrive while one is under way.
 */
import { createToggleQueue } from "./async";

test("toggles send one request at a time, the last press wins, and a failure is undone", async () => {
  const toggle = createToggleQueue();
  const shown: boolean[] = [];
  const sent: boolean[] = [];
  const answers: { resolve: () => void; reject: (error: Error) => void }[] = [];
  const actions = {
    show: (isOn: boolean) => void shown.push(isOn),
    send(isOn: boolean) {
      sent.push(isOn);
      return new Promise<void>((resolve, reject) => answers.push({ resolve, reject }));
    },
  };
  const done = toggle("a", true, actions);
  void toggle("a", false, actions);
  void toggle("a", true, actions);
  // Each press is shown at once, but the later two only change what the running job wants.
  expect([shown, sent]).toEqual([[true, false, true], [true]]);
  answers[0]?.resolve();
  await done;
  // The last press matches what was just saved, so no second request goes out.
  expect(sent).toEqual([true]);

  // The earlier job has ended, so this press starts a new one, whose request is `answers[1]`.
  const failing = toggle("a", false, actions);
  answers[1]?.reject(new Error("lost"));
  await expect(failing).rejects.toThrow("lost");
  // The press had shown false; the failure brings back the last saved state.
  expect(shown.at(-1)).toBe(true);
});
