/*
 * Flattens an event into rows that are either a section title or a name with its value. The
 * adapters come first, then the shared params, then the params of single adapters under their own
 * titles.
 */
import type { EventProperties } from "@/services/analytics/constants";
import type { TrackedEvent } from "@/services/analytics/useEventLoggerStore";

export type DetailRow = { title: string } | { name: string; value: string };

/**
 * Drops null and undefined, but keeps false, 0 and empty strings.
 */
const toKvItems = (record: EventProperties = {}): DetailRow[] =>
  Object.entries(record).flatMap(([name, value]) =>
    value === null || value === undefined ? [] : [{ name, value: String(value) }],
  );

const formatAdapterReason = (adapter: string, reason?: string) =>
  reason ? `${adapter} (${reason})` : adapter;

/**
 * A section without rows loses its title too, so no heading stands alone.
 */
const withTitle = (title: string, rows: DetailRow[]): DetailRow[] =>
  rows.length > 0 ? [{ title }, ...rows] : [];

type Event = Pick<TrackedEvent, "params" | "adapters" | "adapterReasons" | "adapterParams">;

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
