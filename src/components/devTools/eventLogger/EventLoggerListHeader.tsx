/*
 * Renders the title row above the event list, with buttons to reset the filter, open the filter
 * picker, share the events and clean the store. The parent owns the filter, which is only passed
 * on to the picker here, while the picker's visibility is local state. The download reads the
 * store itself, so the filter doesn't narrow what is shared.
 */
import { useState } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { LoggerAction } from "@/components/devTools/LoggerAction";
import { useEventLoggerStore } from "@/services/analytics/useEventLoggerStore";
import { EventLoggerFilterPicker } from "./EventLoggerFilterPicker";
import type { EventFilter } from "./filters";
import { useDownloadEvents } from "./useDownloadEvents";

type Props = { filter: EventFilter; setFilter: (filter: EventFilter) => void; onResetFilter: () => void };

export function EventLoggerListHeader({ filter, setFilter, onResetFilter }: Props) {
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const cleanEvents = useEventLoggerStore((state) => state.cleanEvents);
  const downloadEvents = useDownloadEvents();
  // Counts chosen prefixes and adapters together: two prefixes and one adapter give 3. At 0 the
  // button that resets the filter is hidden.
  const count = filter.prefixes.length + filter.adapters.length;
  return (
    <HStack ph={20} pv={8} gap={12} alignItems="center">
      <Typo size="sm" weight="bold" flex={1}>
        이벤트 트래커
      </Typo>
      {count > 0 && <LoggerAction label="필터 리셋" color="lineGray2" onPress={onResetFilter} />}
      <LoggerAction label={`필터 (${count})`} onPress={() => setIsPickerOpen(true)} />
      <LoggerAction label="다운로드" onPress={() => void downloadEvents()} />
      <LoggerAction label="리셋" onPress={cleanEvents} />
      <EventLoggerFilterPicker
        isVisible={isPickerOpen}
        onClose={() => setIsPickerOpen(false)}
        filter={filter}
        setFilter={setFilter}
      />
    </HStack>
  );
}
