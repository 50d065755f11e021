/*
 * Shows recorded analytics events in a panel with two screens, a filterable list and a detail
 * view. The list screen owns the filter as state and hands it to a header, which edits it, and to
 * a list, which applies it to the events in useEventLoggerStore. Pressing a row passes a copy of
 * the event as route params, so the detail screen never reads the store. Match statuses and the
 * CSV download work on the full event list, so a filter narrows the rows but changes neither the
 * status icons nor the download.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useMemo, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useToast } from "@/components/common/popups/useToast";
import { shareFile } from "@/platform/share";
import { type TrackedEvent, useEventLoggerStore } from "@/services/analytics/useEventLoggerStore";
import { unionLogger } from "@/services/unionLogger";
import { EventLoggerFilterPicker } from "./EventLoggerFilterPicker";
import {
  convertEventsToCSV,
  type DetailRow,
  type EventFilter,
  filterEvents,
  getAdapterShortLabel,
  type MatchingStatus,
  matchEvents,
  toDetailRows,
} from "./eventLogs";
import { LoggerAction, LoggerDetailHeader, LoggerPanel, LoggerRow, stackOptions } from "./LoggerPanel";

/**
 * The keys must equal the names given to Stack.Screen below; undefined marks a route that takes no
 * params.
 */
type EventLoggerParamList = {
  EventLoggerListScreen: undefined;
  /** A copy, so that it stays visible after a reset of the list. */
  EventLoggerDetailScreen: TrackedEvent;
};

/** Shares all recorded events as a CSV file. */
function useDownloadEvents() {
  const toast = useToast();
  return async function downloadEvents() {
    // Read through getState at the moment of the press, so the download has the latest events and
    // the header does not re-render for each new one.
    const { events } = useEventLoggerStore.getState();
    if (events.length === 0) {
      toast({ title: "저장할 이벤트가 없습니다" });
      return;
    }
    // Colons and dots are replaced because some file systems reject colons and a further dot could
    // be read as an extension: the time 09:30:15.123Z becomes 09-30-15-123Z. The time is UTC.
    const moment = new Date().toISOString().replaceAll(/[:.]/g, "-");
    // The CSV is built inside the try as well, so a failure in the conversion or in the sharing
    // ends in a log entry. The caller discards the promise and could not handle a rejection.
    try {
      await shareFile({
        name: `logger_events_${moment}.csv`,
        type: "text/csv",
        text: convertEventsToCSV(events),
      });
    } catch (error) {
      unionLogger.warn("[event logger] not shared", { error });
    }
  };
}

type Props = { filter: EventFilter; setFilter: (filter: EventFilter) => void; onResetFilter: () => void };

function EventLoggerListHeader({ filter, setFilter, onResetFilter }: Props) {
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const cleanEvents = useEventLoggerStore((state) => state.cleanEvents);
  const downloadEvents = useDownloadEvents();
  // Two selected prefixes and one adapter give 3, shown as "필터 (3)". At 0 the action that resets
  // the filter is hidden.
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

/**
 * The Record type forces an icon for each MatchingStatus, so a new status fails to compile until
 * it has one here.
 */
const MATCHING_ICONS: Record<MatchingStatus, string> = { matched: "✅", waiting: "🕐", missing: "❌" };

/**
 * Builds the icon text in a fixed order: match status, funnel, search, adapter params. Absent
 * parts are dropped before joining, so a matched event with only a funnel_id gives "✅ 🔗" and an
 * event with none of them gives an empty string.
 */
function getIcons({ params, adapterParams = {} }: TrackedEvent, status?: MatchingStatus): string {
  // An adapter entry counts only if it has at least one key, so { a: {}, b: undefined } shows no
  // 🎯.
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

function EventLoggerList({ filter }: { filter: EventFilter }) {
  const { navigate } = useNavigation<NavigationProp<EventLoggerParamList>>();
  const events = useEventLoggerStore((state) => state.events);
  // Matching needs the unfiltered events, since a counterpart hidden by the filter would otherwise
  // be left out. Memoized apart from the filtering, so a filter change does not run it again.
  const statuses = useMemo(() => matchEvents(events, Boolean), [events]);
  const found = useMemo(() => filterEvents(events, filter), [events, filter]);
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

/**
 * One shared constant, so resetting an already empty filter sets the same reference and causes no
 * new filtering. It must not be mutated, because it is also the initial state.
 */
const EMPTY_FILTER: EventFilter = { prefixes: [], adapters: [] };

function EventLoggerListScreen() {
  // Kept above the header and the list because they are siblings that both need it. It survives a
  // visit to the detail screen, since the stack keeps the list mounted underneath.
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

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 20 },
  row: { paddingVertical: 6, borderBottomWidth: 1 },
});

/**
 * Renders one of the two DetailRow shapes, told apart by the "title" key: a section heading, or a
 * name with a selectable value.
 */
function Row({ row }: { row: DetailRow }) {
  const { colors } = useColors();
  if ("title" in row)
    return (
      <Typo size="xs" weight="semibold" fontColor="brand" mt={16} mb={4}>
        {row.title}
      </Typo>
    );
  return (
    <View style={[styles.row, { borderBottomColor: colors.border }]}>
      <Typo size="xs" weight="bold">
        {row.name}
      </Typo>
      <Typo selectable size="2xs" fontColor="mutedForeground">
        {row.value}
      </Typo>
    </View>
  );
}

/**
 * The rows are derived from the route params alone. They carry no id, so the index is the key,
 * which is enough for a list that is not reordered.
 */
function EventLoggerDetailScreen() {
  const { params } = useRoute<RouteProp<EventLoggerParamList, "EventLoggerDetailScreen">>();
  return (
    <VStack flex={1}>
      <LoggerDetailHeader title={params.eventName} />
      <FlatList
        data={toDetailRows(params)}
        keyExtractor={(_row, index) => String(index)}
        showsVerticalScrollIndicator={false}
        renderItem={({ item }) => <Row row={item} />}
        contentContainerStyle={styles.list}
      />
    </VStack>
  );
}

/**
 * Created once at module level; a navigator created during render would be a new component type
 * each time and would remount its screens.
 */
const Stack = createNativeStackNavigator<EventLoggerParamList>();

/** Panel with analytics events. */
export default function EventLoggerNavigation() {
  return (
    <LoggerPanel>
      <Stack.Navigator initialRouteName="EventLoggerListScreen" screenOptions={stackOptions}>
        <Stack.Screen name="EventLoggerListScreen" component={EventLoggerListScreen} />
        <Stack.Screen name="EventLoggerDetailScreen" component={EventLoggerDetailScreen} />
      </Stack.Navigator>
    </LoggerPanel>
  );
}
