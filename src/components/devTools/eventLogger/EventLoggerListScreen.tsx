/*
 * Holds the filter that the header changes and the list receives. It is local state, so it starts
 * empty on each mount.
 */
import { useState } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { EventLoggerList } from "./EventLoggerList";
import { EventLoggerListHeader } from "./EventLoggerListHeader";
import type { EventFilter } from "./filters";

/**
 * In `filterEvents` an empty array means no restriction, not that nothing matches.
 */
const EMPTY_FILTER: EventFilter = { prefixes: [], adapters: [] };

export function EventLoggerListScreen() {
  const [filter, setFilter] = useState(EMPTY_FILTER);
  return (
    <VStack flex={1}>
      <EventLoggerListHeader
        filter={filter}
        setFilter={setFilter}
        onResetFilter={() => setFilter(EMPTY_FILTER)}
      />
      <EventLoggerList filter={filter} />
    </VStack>
  );
}
