const WRITE = { to: "purchase", as: "a pack" };

/** Each has a memory of its own; the device's storage they share. */
async function openWindow() {
  jest.resetModules();
  const { sendOnce, takeUp } = await import("./sendOnce");
  const { userStorage } = await import("@/services/storage/userStorage");
  const keys: string[] = [];
  const send = (isAnswered: boolean) =>
    sendOnce(WRITE, async (writeKey) => {
      keys.push(writeKey);
      if (!isAnswered) throw new Error("The line was cut");
    });
  return {
    keys,
    userStorage,
    takeUp: () => takeUp(WRITE),
    lose: () => send(false).catch(() => {}),
    finish: () => send(true),
  };
}

test("a write whose answer was lost is the same one in each window that knows of it, until it is answered there", async () => {
  const [first, second, third] = [await openWindow(), await openWindow(), await openWindow()];
  await first.lose();
  expect(third.takeUp()).toBe(true);
  expect(await second.finish()).toMatchObject({ isEarlier: true });
  expect(await first.finish()).toMatchObject({ isEarlier: true });
  expect(await third.finish()).toMatchObject({ isEarlier: true });
  expect(new Set([...first.keys, ...second.keys, ...third.keys]).size).toBe(1);

  for (const each of [first, second, third]) {
    expect(each.takeUp()).toBe(false);
    expect(await each.finish()).toMatchObject({ isEarlier: false });
  }
  expect(new Set([...first.keys, ...second.keys, ...third.keys]).size).toBe(4);
});

test("nobody finishes what somebody else began", async () => {
  const { userStorage, lose, finish } = await openWindow();
  userStorage.signIn("jiu");
  await lose();
  userStorage.signIn("haneul");
  expect(await finish()).toMatchObject({ isEarlier: false });
  userStorage.signIn("jiu");
  expect(await finish()).toMatchObject({ isEarlier: true });
});

test("what is repeated until it is answered stays one write, whatever else is written there meanwhile", async () => {
  jest.useFakeTimers();
  const { sendOnce } = await import("./sendOnce");
  const { NetworkError } = await import("./NetworkError");
  const badGateway = new NetworkError({ response: { status: 502 } } as never);
  const keys: string[] = [];
  const work = sendOnce(
    WRITE,
    async (writeKey) => {
      if (keys.push(writeKey) < 3) throw badGateway;
    },
    () => true,
  );
  await sendOnce({ ...WRITE, as: "another pack" }, async () => {});
  await jest.advanceTimersByTimeAsync(10_000);
  await work;
  expect(keys).toHaveLength(3);
  expect(new Set(keys).size).toBe(1);
  jest.useRealTimers();
});
