/*
 * Turns recorded events into CSV text, one record per event under a heading row.
 * `convertEventsToCSV` first gets the matching statuses for the whole list, then builds each
 * record from the small formatters and quotes the cells that need it.
 */
import type { EventProperties } from "@/services/analytics/constants";
import type { TrackedEvent } from "@/services/analytics/useEventLoggerStore";
import { matchEvents } from "./matchEvents";

/**
 * The order must be that of the cells in `convertEventsToCSV`, as nothing else ties a value to its
 * heading.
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
 * Inner quotes are doubled and the field is wrapped: `say "hi"` becomes `"say ""hi"""`. Other
 * fields stay as they are.
 */
const escapeCSVField = (field: string) => (/[",\n]/.test(field) ? `"${field.replaceAll('"', '""')}"` : field);

const toText = (value: unknown) => (value === null || value === undefined ? "" : String(value));

/**
 * Objects are written as JSON, because `String` would give `[object Object]`. The type of null is
 * also object, and it comes out as the text null.
 */
const formatParamsReadable = (params: EventProperties = {}) =>
  Object.entries(params)
    .map(([name, value]) => `${name}: ${typeof value === "object" ? JSON.stringify(value) : String(value)}`)
    .join(" | ");

const formatAdapterReasons = ({ adapters, adapterReasons }: TrackedEvent) =>
  adapters.map((adapter) => `${adapter}:${adapterReasons[adapter] ?? "-"}`).join(" | ");

const formatAdapterParams = ({ adapterParams = {} }: TrackedEvent) =>
  Object.entries(adapterParams)
    .flatMap(([adapter, params]) => {
      const readable = formatParamsReadable(params);
      return readable ? [`${adapter}{${readable}}`] : [];
    })
    .join(" || ");

export function convertEventsToCSV(events: TrackedEvent[]): string {
  // Only non-empty strings count as ids here, so a click and an impression that share the number
  // 42 don't match.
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
