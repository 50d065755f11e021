/**
 * Checks when a write keeps its key and when it gets a new one: simulated windows send the same
 * write, and the keys handed to the callback are compared.
 */
const WRITE = { to: "reward", as: "today" };

/** Each has a memory of its own; the device's storage they share. */
async function openWindow() {
  // Fresh modules give each window its own `own` map, so a key passes between them through storage
  // alone.
  jest.resetModules();
  const { sendOnce } = await import("./sendOnce");
  const { userStorage } = await import("@/services/storage/userStorage");
  const keys: string[] = [];
  const send = (isAnswered: boolean) =>
    sendOnce(WRITE, async (writeKey) => {
      keys.push(writeKey);
      // Not a `NetworkError`, so `wasAnswered` says no and the write stays open.
      if (!isAnswered) throw new Error("The line was cut");
    });
  return { keys, userStorage, lose: () => send(false).catch(() => {}), finish: () => send(true) };
}

test("a write whose answer was lost is the same one in each window that knows of it, until it is answered there", async () => {
  const [first, second] = [await openWindow(), await openWindow()];
  await first.lose();
  await second.finish();
  // Storage has closed the write by now, but this window still remembers its key.
  await first.finish();
  expect(new Set([...first.keys, ...second.keys]).size).toBe(1);

  for (const each of [first, second]) await each.finish();
  // The one key from before and a new one for each window: 1 + 2 = 3.
  expect(new Set([...first.keys, ...second.keys]).size).toBe(3);
});

test("nobody finishes what somebody else began", async () => {
  const { keys, userStorage, lose, finish } = await openWindow();
  userStorage.signIn("jiu");
  await lose();
  userStorage.signIn("haneul");
  await finish();
  userStorage.signIn("jiu");
  await finish();
  expect(keys[1]).not.toBe(keys[0]);
  // Haneul's write neither used nor closed the one Jiu had left open.
  expect(keys[2]).toBe(keys[0]);
});
