import { createToggleQueue } from "./async";

test("one request at a time, the last wish counts, and what fails is put back", async () => {
  const turn = createToggleQueue();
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
  const done = turn("a", true, actions);
  void turn("a", false, actions);
  void turn("a", true, actions);
  expect([shown, sent]).toEqual([[true, false, true], [true]]);
  answers[0]?.resolve();
  await done;
  expect(sent).toEqual([true]);

  const failing = turn("a", false, actions);
  answers[1]?.reject(new Error("lost"));
  await expect(failing).rejects.toThrow("lost");
  expect(shown.at(-1)).toBe(true);
});
