/*
 * Checks the helpers for API logs and for events on small inputs. `track` builds events with two
 * adapters of which one has a reason, so the expected texts show both cases.
 */
import type { TrackedEvent } from "@/services/analytics/useEventLoggerStore";
import type { ApiLogEntry } from "@/services/http/apiLogger";
import { filterLogs, getStatusColor, toJsonLines } from "./apiLogs";
import { convertEventsToCSV, matchEvents, toDetailRows } from "./eventLogs";

/**
 * The id consists of the name and the `imp_id`. Events in one list must differ in one of them, or
 * they would share an entry in the map of statuses.
 */
const track = (eventName: string, params: TrackedEvent["params"] = {}): TrackedEvent => ({
  id: `${eventName} ${String(params.imp_id)}`,
  eventName,
  params,
  adapters: ["mixpanel", "pomaro"],
  adapterReasons: { mixpanel: "default" },
});

test("requests are filtered by method and path, and coloured by status", () => {
  const logs = [
    { method: "GET", endpoint: "/costs" },
    { method: "POST", endpoint: "/story/1" },
  ] as ApiLogEntry[];
  const find = (keyword: string) => filterLogs(logs, keyword).map(({ method }) => method);
  // Spaces around the keyword and its case don't matter, method and path can be searched as one
  // text, and an empty keyword keeps both requests.
  expect([" get ", "get /co", "POST /Story", "/nothing", ""].map(find)).toEqual([
    ["GET"],
    ["GET"],
    ["POST"],
    [],
    ["GET", "POST"],
  ]);
  // A missing status has its own colour, 101 and 304 share one, and so do 404 and 500.
  expect([undefined, 101, 201, 304, 404, 500].map(getStatusColor)).toEqual([
    "#999999",
    "#FF9500",
    "#34C759",
    "#FF9500",
    "#FF3B30",
    "#FF3B30",
  ]);
});

test("long texts are shortened, and values that can't be serialised are converted to text", () => {
  // The first line is skipped, as the long text is on the second. Three million characters have to
  // shrink to fewer than 101,000.
  const [, line = ""] = toJsonLines({ image: "a".repeat(3_000_000) });
  expect(line.length).toBeLessThan(101_000);
  const circle: { self?: object } = {};
  // `JSON.stringify` throws on an object that contains itself, so its `String` form is expected
  // instead.
  circle.self = circle;
  expect(toJsonLines(circle)).toEqual(["[object Object]"]);
});

test("an impression without a click is waiting, a click without an impression is missing", () => {
  const events = [
    track("click_card", { imp_id: "a" }),
    track("imp_card", { imp_id: "a" }),
    track("imp_card", { imp_id: "b" }),
    track("click_card", { imp_id: "c" }),
    track("click_card", { imp_id: 42 }),
    track("imp_card", { imp_id: 42 }),
    track("view_home", { imp_id: "a" }),
  ];
  // `Boolean` accepts truthy ids of other types too, so the pair with the number 42 matches. The
  // view event gets no status although it shares the id "a".
  const statuses = matchEvents(events, Boolean);
  expect(events.map(({ id }) => statuses.get(id))).toEqual([
    "matched",
    "matched",
    "waiting",
    "missing",
    "matched",
    "matched",
    undefined,
  ]);
});

test("CSV fields are quoted", () => {
  // The comma in the first name and the quotes in its params force quoting. The second event has a
  // numeric id, which the CSV rule doesn't accept, so it is waiting.
  const csv = convertEventsToCSV([
    track("view_home, again", { screen_name: "HomeScreen", place: { x: 1, y: 'a "b"' }, none: null }),
    track("imp_card", { imp_id: 42 }),
  ]);
  // Splitting at line feeds works because no field here contains one. JSON puts a backslash before
  // the inner quotes, then the CSV step doubles every quote.
  expect(csv.split("\n").slice(1)).toEqual([
    '1,"view_home, again",-,mixpanel | pomaro,mixpanel:default | pomaro:-,,,HomeScreen,,' +
      '"screen_name: HomeScreen | place: {""x"":1,""y"":""a \\""b\\""""} | none: null"',
    "2,imp_card,WAITING,mixpanel | pomaro,mixpanel:default | pomaro:-,,42,,,imp_id: 42",
  ]);
});

test("the event's details omit null values", () => {
  const event = track("view_home", { open: false, gone: null });
  // The values false and 0 have to stay while null goes, and the empty params of mixpanel must not
  // leave a title behind.
  expect(toDetailRows({ ...event, adapterParams: { firebase: { a: 0 }, mixpanel: {} } })).toEqual([
    { name: "adapters", value: "mixpanel (default), pomaro" },
    { title: "공통 (모든 adapter)" },
    { name: "open", value: "false" },
    { title: "firebase 전용" },
    { name: "a", value: "0" },
  ]);
});
