/*
 * Checks which services an event reaches and with which properties, by collecting the outgoing
 * requests in one shared list. Posted services are caught at postToService and pomaro at fetch,
 * where records arrive later and need waitFor. The controller is a single instance, so its user
 * and session carry over from one test to the next.
 */
import { waitFor } from "@testing-library/react";
import * as post from "@/platform/postToService";
import { Analytics } from "./Analytics";
import { useEventLoggerStore } from "./useEventLoggerStore";

type Sent = { service: string; event: string; properties: Record<string, unknown> };
const sent: Sent[] = [];

beforeEach(() => {
  // Emptied in place, because the mocks and helpers all refer to this one array.
  sent.length = 0;
  jest.spyOn(globalThis, "fetch").mockImplementation(async (_url, init) => {
    const { eventName, eventProperties } = JSON.parse(String(init?.body));
    sent.push({ service: "pomaro", event: eventName, properties: eventProperties });
    return new Response();
  });
  jest.spyOn(post, "postToService").mockImplementation((service, record) => {
    sent.push({ service, ...(record as Omit<Sent, "service">) });
  });
  useEventLoggerStore.setState({ isEnabled: true, events: [] });
});
afterEach(() => jest.restoreAllMocks());

const services = () => sent.map(({ service }) => service);

test.each([
  [undefined, ["mixpanel", "pomaro"]],
  [["firebase" as const], ["firebase"]],
  [
    ["pomaro" as const, "firebase" as const],
    ["firebase", "pomaro"],
  ],
  [[], []],
])("targets %j reach %j", async (targets, expected) => {
  // The order of the targets has no influence: pomaro before firebase still arrives as firebase,
  // pomaro.
  Analytics.logEvent("click_tab", { tab_name: "HomeScreen" }, targets);
  await waitFor(() => expect(services()).toEqual(expected));
  expect(useEventLoggerStore.getState().events).toHaveLength(1);
});

test("properties for one target are only sent to that target", async () => {
  Analytics.logEvent("click", { base: { a: 1 }, pomaro: { b: 2 }, firebase: { c: 3 } });
  const atPomaro = () => sent.find(({ service }) => service === "pomaro")?.properties;
  await waitFor(() => expect(atPomaro()).toMatchObject({ a: 1, b: 2 }));
  expect(sent.find(({ service }) => service === "mixpanel")?.properties).not.toHaveProperty("b");
  // The firebase properties are missing here, because firebase is not among the default targets.
  expect(useEventLoggerStore.getState().events[0]?.adapterParams).toEqual({ pomaro: { b: 2 } });

  Analytics.logEvent("click", { base: null });
  // Mixpanel's record is pushed synchronously, so this needs no waiting.
  expect(sent.at(-1)?.properties).toHaveProperty("base", null);
});

test("events include the signed-in user, and the caller's properties take precedence", () => {
  Analytics.logLogin({ id: "u1", zorliUid: "z1", email: "a@zorli.example" });
  // An empty string is still a value of the caller and replaces the default HomeScreen.
  Analytics.logEvent("view", { screen_name: "" });
  expect(sent[0]?.properties).toMatchObject({
    is_login: true,
    is_zorli: true,
    user_id: "u1",
    screen_name: "",
  });
  Analytics.logLogout();
  Analytics.logEvent("view", {});
  expect(sent.at(-1)?.properties).toMatchObject({ is_login: false, screen_name: "HomeScreen" });
  expect(sent.at(-1)?.properties).not.toHaveProperty("user_id");
});

test("a new session starts after half an hour without events", () => {
  const start = Date.now();
  const now = jest.spyOn(Date, "now");
  const sessionAt = (minutes: number) => {
    now.mockReturnValue(start + minutes * 60_000);
    Analytics.logEvent("view", {});
    return sent.at(-1)?.properties.session_id;
  };
  const first = sessionAt(0);
  expect(sessionAt(30.9)).toBe(first);
  // Each event restarts the idle time, so the gap is 31 minutes, not 61.9. The 30.9 minutes before
  // were rounded down to 30, which is not above the limit.
  expect(sessionAt(30.9 + 31)).not.toBe(first);
});
