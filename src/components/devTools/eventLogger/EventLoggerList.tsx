/*
 * Lists the events from useEventLoggerStore that pass the given filter, with icons and adapter
 * badges. Statuses are matched over all events and looked up by id for each visible row. Pressing
 * a row opens the detail screen with the event itself as params.
 */
import { type NavigationProp, useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import { FlatList, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Typo } from "@/components/common/design/Typo";
import { LoggerRow } from "@/components/devTools/LoggerRow";
import { type TrackedEvent, useEventLoggerStore } from "@/services/analytics/useEventLoggerStore";
import { type EventFilter, filterEvents, getAdapterShortLabel } from "./filters";
import { type MatchingStatus, matchEvents } from "./matchEvents";
import type { EventLoggerParamList } from "./routes";

const MATCHING_ICONS: Record<MatchingStatus, string> = { matched: "✅", waiting: "🕐", missing: "❌" };

function getIcons({ params, adapterParams = {} }: TrackedEvent, status?: MatchingStatus): string {
  // Empty objects and missing entries do not count: { a: {} } gives false, { a: { x: 1 } } gives
  // true. The default above covers events without adapterParams.
  const hasOwnParams = Object.values(adapterParams).some((own) => own && Object.keys(own).length > 0);
  return [
    status && MATCHING_ICONS[status],
    params.funnel_id && "🔗",
    params.search_id && "🔍",
    hasOwnParams && "🎯",
  ]
    .filter(Boolean)
    .join(" ");
}

export function EventLoggerList({ filter }: { filter: EventFilter }) {
  const { navigate } = useNavigation<NavigationProp<EventLoggerParamList>>();
  const events = useEventLoggerStore((state) => state.events);
  // Depends on the events alone, so changing the filter neither repeats the matching nor alters a
  // status.
  const statuses = useMemo(() => matchEvents(events, Boolean), [events]);
  const found = useMemo(() => filterEvents(events, filter), [events, filter]);
  // An event without a status simply gets no status icon. The params are a shallow copy of the
  // item, so nested objects are still shared with the store. Adapter names are used as badge keys
  // and must be unique within an event.
  return (
    <FlatList
      data={found}
      keyExtractor={({ id }) => id}
      showsVerticalScrollIndicator={false}
      renderItem={({ item }) => (
        <LoggerRow onPress={() => navigate("EventLoggerDetailScreen", { ...item })}>
          <Typo size="xs" numberOfLines={1} style={{ flexShrink: 1 }}>
            {item.eventName}
          </Typo>
          <Typo size="xs">{getIcons(item, statuses.get(item.id))}</Typo>
          <View style={{ flex: 1 }} />
          {item.adapters.map((adapter) => (
            <Badge key={adapter} size="small" type="secondary" label={getAdapterShortLabel(adapter)} />
          ))}
        </LoggerRow>
      )}
    />
  );
}
