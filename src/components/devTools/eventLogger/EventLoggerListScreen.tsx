import { useState } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { EventLoggerList } from "./EventLoggerList";
import { EventLoggerListHeader } from "./EventLoggerListHeader";
import type { EventFilter } from "./filters";

const NONE: EventFilter = { prefixes: [], adapters: [] };

export function EventLoggerListScreen() {
  const [filter, setFilter] = useState(NONE);
  return (
    <VStack flex={1}>
      <EventLoggerListHeader filter={filter} setFilter={setFilter} onResetFilter={() => setFilter(NONE)} />
      <EventLoggerList filter={filter} />
    </VStack>
  );
}
