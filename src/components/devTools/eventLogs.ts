/*
 * Filters recorded events, matches impressions with clicks, and turns events into CSV text or rows
 * of details. The functions share no mutable state and work only on the events they are given.
 * `convertEventsToCSV` calls `matchEvents` with its own strict rule for ids, while other callers
 * can pass a looser one. Both outputs write out the params, but the readable CSV column keeps null
 * values and the detail rows omit them.
 */
import type { AnalyticsTool, EventProperties } from "@/services/analytics/Analytics";
import type { TrackedEvent } from "@/services/analytics/useEventLoggerStore";

export const EVENT_PREFIXES = [
  "view_",
  "imp_",
  "click_",
  "expose_",
  "generate_",
  "trigger_",
  "process_",
  "done_",
];

export const EVENT_ADAPTERS: { label: string; key: AnalyticsTool; short: string }[] = [
  { label: "Mixpanel", key: "mixpanel", short: "MP" },
  { label: "Firebase", key: "firebase", short: "FB" },
  { label: "Pomaro", key: "pomaro", short: "POM" },
];

/**
 * Gives undefined for an adapter that isn't listed above, which callers have to handle.
 */
export const getAdapterShortLabel = (adapter: string) =>
  EVENT_ADAPTERS.find(({ key }) => key === adapter)?.short;

export type EventFilter = { prefixes: string[]; adapters: AnalyticsTool[] };

/**
 * An empty list doesn't restrict anything, so a filter with two empty lists returns all events in
 * a new array.
 */
export const filterEvents = (events: TrackedEvent[], { prefixes, adapters }: EventFilter) =>
  events.filter(
    (event) =>
      (!prefixes.length || prefixes.some((prefix) => event.eventName.startsWith(prefix))) &&
      (!adapters.length || adapters.some((adapter) => event.adapters.includes(adapter))),
  );

export type MatchingStatus = "matched" | "waiting" | "missing";

type Kind = "impression" | "click";

/**
 * Other names, such as view_home, give undefined and get no status at all.
 */
function getKind({ eventName }: TrackedEvent): Kind | undefined {
  if (eventName.startsWith("imp_")) return "impression";
  return eventName.startsWith("click_") ? "click" : undefined;
}

/** Matches impressions with clicks by their `imp_id`, if `isId` accepts it. */
export function matchEvents(
  events: TrackedEvent[],
  isId: (id: unknown) => boolean,
): Map<string, MatchingStatus> {
  // A `Map` doesn't convert its keys, so the number 42 and the text "42" form separate groups.
  const groups = new Map<unknown, Set<Kind>>();
  const known = events.flatMap((event) => {
    const kind = getKind(event);
    return kind ? [{ id: event.id, kind, imp: event.params.imp_id }] : [];
  });
  // All groups are complete before a status is read, so a click listed before its impression still
  // matches.
  for (const { kind, imp } of known) {
    if (isId(imp)) groups.set(imp, (groups.get(imp) ?? new Set()).add(kind));
  }
  return new Map(
    known.map(({ id, kind, imp }) => {
      // There are two kinds, so size 2 means that both an impression and a click have this id. An
      // id that `isId` rejects never matches, even if both events carry it.
      const isMatched = isId(imp) && groups.get(imp)?.size === 2;
      return [id, isMatched ? "matched" : kind === "click" ? "missing" : "waiting"];
    }),
  );
}

/**
 * A new column needs a cell at the same position in `convertEventsToCSV`.
 */
const COLUMNS = [
  "No",
  "Event Name",
  "Matching Status",
  "Adapters",
  "Adapter Reasons",
  "Adapter-specific Params",
  "imp_id",
  "screen_name",
  "feature_name",
  "Params (readable)",
];

/**
 * Quoting keeps a comma or line feed inside its cell instead of starting a new one.
 */
const escapeCSVField = (field: string) => (/[",\n]/.test(field) ? `"${field.replaceAll('"', '""')}"` : field);

const toText = (value: unknown) => (value === null || value === undefined ? "" : String(value));

const formatParamsReadable = (params: EventProperties = {}) =>
  Object.entries(params)
    .map(([name, value]) => `${name}: ${typeof value === "object" ? JSON.stringify(value) : String(value)}`)
    .join(" | ");

/**
 * An adapter without a reason gets a dash: mixpanel:default | pomaro:-.
 */
const formatAdapterReasons = ({ adapters, adapterReasons }: TrackedEvent) =>
  adapters.map((adapter) => `${adapter}:${adapterReasons[adapter] ?? "-"}`).join(" | ");

/**
 * Adapters with empty params are left out. The double bar separates adapters, as the single one
 * already separates the params of one adapter: firebase{a: 0 | b: 1} || mixpanel{c: 2}.
 */
const formatAdapterParams = ({ adapterParams = {} }: TrackedEvent) =>
  Object.entries(adapterParams)
    .flatMap(([adapter, params]) => {
      const readable = formatParamsReadable(params);
      return readable ? [`${adapter}{${readable}}`] : [];
    })
    .join(" || ");

export function convertEventsToCSV(events: TrackedEvent[]): string {
  // The statuses need the whole list, as a match can be anywhere in it, so they are computed once
  // before the lines.
  const statuses = matchEvents(events, (id) => typeof id === "string" && id !== "");
  const lines = events.map((event, index) => {
    const { id, eventName, adapters, params } = event;
    return [
      index + 1,
      escapeCSVField(eventName),
      statuses.get(id)?.toUpperCase() ?? "-",
      ...[
        adapters.join(" | "),
        formatAdapterReasons(event),
        formatAdapterParams(event),
        toText(params.imp_id),
        toText(params.screen_name),
        toText(params.feature_name),
        formatParamsReadable(params),
      ].map(escapeCSVField),
    ].join(",");
  });
  return [COLUMNS.join(","), ...lines].join("\n");
}

export type DetailRow = { title: string } | { name: string; value: string };

/**
 * The check is for null and undefined rather than falsy values, so 0 becomes "0" and false becomes
 * "false".
 */
const toKvItems = (record: EventProperties = {}): DetailRow[] =>
  Object.entries(record).flatMap(([name, value]) =>
    value === null || value === undefined ? [] : [{ name, value: String(value) }],
  );

const formatAdapterReason = (adapter: string, reason?: string) =>
  reason ? `${adapter} (${reason})` : adapter;

const withTitle = (title: string, rows: DetailRow[]): DetailRow[] =>
  rows.length > 0 ? [{ title }, ...rows] : [];

type Event = Pick<TrackedEvent, "params" | "adapters" | "adapterReasons" | "adapterParams">;

/**
 * The adapters row is present even for an event without adapters, with an empty value.
 */
export const toDetailRows = ({
  params,
  adapters,
  adapterReasons,
  adapterParams = {},
}: Event): DetailRow[] => [
  {
    name: "adapters",
    value: adapters.map((adapter) => formatAdapterReason(adapter, adapterReasons[adapter])).join(", "),
  },
  ...withTitle("공통 (모든 adapter)", toKvItems(params)),
  ...Object.entries(adapterParams).flatMap(([adapter, own]) => withTitle(`${adapter} 전용`, toKvItems(own))),
];
