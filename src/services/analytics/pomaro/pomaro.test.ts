/*
 * Runs the library against a test backend that can be told to fail, and the managers on their own
 * against storage in memory. The backend is shared by the tests, so each one logs event names with
 * its own first letter and filters what arrived by it. Local storage is cleared before each test,
 * which keeps unsent requests of one test out of the next.
 */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { waitFor } from "@testing-library/react";
import { getDefaultConfig } from "./config";
import type { EventRecord } from "./EventPipeline";
import { SessionManager, UserProfileManager } from "./managers";
import { createInstance } from "./PomaroCore";
import { InMemoryStorage, StoragePreferences, StorageRecord } from "./storage";

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());
beforeEach(() => localStorage.clear());

const start = async () => {
  const pomaro = createInstance();
  await pomaro.init("key", { serverUrl: `${backend.url}/services/events` });
  return pomaro;
};
/**
 * Does not wait between events, so their order has to come from the library.
 */
const log = (pomaro: ReturnType<typeof createInstance>, ...names: string[]) => {
  for (const eventName of names) pomaro.logEvent({ eventName, eventProperties: {} });
};
const getReceived = async (prefix: string) =>
  ((await backend.getReceived("pomaro")) as EventRecord[]).filter(({ eventName }) =>
    eventName.startsWith(prefix),
  );
const getNames = async (prefix: string) => (await getReceived(prefix)).map(({ eventName }) => eventName);

test("events arrive once and in order despite connection failures", async () => {
  const path = "/services/events";
  // Each fault strikes once, so delivery needs retries to get through.
  await backend.operate({
    faults: [
      { path, drop: "after", times: 1 },
      { path, status: 503, times: 1 },
    ],
  });
  log(await start(), "a1", "a2", "a3");
  // Comparing the whole list catches a duplicate or a swap as well as a loss. The wait is shorter
  // than the 10 seconds of the test, so a failure shows the lists instead of a bare timeout.
  await waitFor(async () => expect(await getNames("a")).toEqual(["a1", "a2", "a3"]), { timeout: 8000 });
  const [first, ...others] = await getReceived("a");
  expect(others.map(({ session }) => session)).toEqual([first?.session, first?.session]);
  expect(first).toMatchObject({
    deviceId: expect.stringMatching(/^[\da-f-]{36}$/),
    context: { device: { platform: "Web" } },
  });
  // Delivered events must leave no request behind in local storage.
  expect(Object.keys(localStorage).filter((key) => key.includes("http-request"))).toEqual([]);
}, 10_000);

test("unsent events are sent at the next start, and the API key is never stored", async () => {
  // Without a count, the fault is meant to last until the empty list below replaces it.
  await backend.operate({ faults: [{ path: "/services/events", drop: "before" }] });
  log(await start(), "b1", "b2");
  const getStored = () => Object.entries(localStorage).filter(([key]) => key.includes("http-request"));
  await waitFor(() => expect(getStored()).toHaveLength(2));
  expect(JSON.stringify(getStored())).not.toContain("api-key");

  await backend.operate({ faults: [] });
  // A second instance on the same local storage plays the part of a restarted app. The older
  // events must come before b3.
  log(await start(), "b3");
  await waitFor(async () => expect(await getNames("b")).toEqual(["b1", "b2", "b3"]));
});

test("events belong to the user who was signed in when they happened", async () => {
  const pomaro = await start();
  // None of these calls is awaited: each event must get the profile as it stood at its own place
  // in the sequence.
  pomaro.setUserProfile("user_id", "jiu");
  log(pomaro, "c1", "c2");
  pomaro.removeUserProfile("user_id");
  log(pomaro, "c3");
  pomaro.setUserProfile("user_id", "haru");
  // A blank value must clear the entry rather than keep "haru", so c4 has no user id.
  pomaro.setUserProfile("user_id", "  ");
  log(pomaro, "c4");
  await waitFor(async () => expect(await getReceived("c")).toHaveLength(4));
  const userIds = (await getReceived("c")).map(({ userProfile }) => userProfile.user_id);
  expect(userIds).toEqual(["jiu", "jiu", undefined, undefined]);
});

test("a session ends after half an hour without events", async () => {
  const preferences = new StoragePreferences(new InMemoryStorage());
  const sessions = new SessionManager(getDefaultConfig(), preferences);
  // No time has passed, but a session is created because none is stored yet.
  expect(await sessions.grantNewSessionIfNeeded(1, 0)).toBe(true);
  expect(await sessions.grantNewSessionIfNeeded(2, 1_799_999)).toBe(false);
  // Half an hour is 30 * 60 * 1000 = 1,800,000 ms; reaching it is enough, one millisecond less is
  // not.
  expect(await sessions.grantNewSessionIfNeeded(3, 1_800_000)).toBe(true);
  expect(await sessions.get()).toMatchObject({ timestamp: 3 });
});

test("equal profiles have equal texts, regardless of their order", async () => {
  const profile = new UserProfileManager(new StorageRecord("user-profile", new InMemoryStorage()));
  expect(await profile.serialize()).toBe("");
  // Stored in reverse order, so the expected text proves that the keys are sorted.
  await profile.set("b", "2");
  await profile.set("a", "1");
  expect(await profile.serialize()).toBe("a=1|b=2");
});
