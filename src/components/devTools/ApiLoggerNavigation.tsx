/*
 * Developer panel that lists the app's logged requests and shows one in detail. The list and the
 * detail screen read from the same store, and navigation carries just an id between them, so both
 * follow the store as entries change. The keyword lives in the list screen, above the header that
 * edits it and the list that uses it. For the detail view, an entry is flattened into labelled
 * lines that a FlatList renders.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useEffect, useMemo, useState } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextInput } from "@/components/common/design/TextInput";
import { Typo } from "@/components/common/design/Typo";
import { MONOSPACE } from "@/components/common/design/tokens/typography";
import { type ApiLogEntry, useApiLoggerStore } from "@/services/http/apiLogger";
import { filterLogs, getStatusColor, toJsonLines } from "./apiLogs";
import { LoggerAction, LoggerDetailHeader, LoggerPanel, LoggerRow, stackOptions } from "./LoggerPanel";

type ApiLoggerParamList = {
  ApiLoggerListScreen: undefined;
  /**
   * An id rather than the entry itself, so the detail screen looks up the current entry and
   * notices when it is gone.
   */
  ApiLoggerDetailScreen: { logId: string };
};

const styles = StyleSheet.create({
  field: { height: 32, borderWidth: 1, borderRadius: 6, paddingHorizontal: 8, fontSize: 12 },
  badge: { borderRadius: 4, paddingHorizontal: 6, paddingVertical: 2 },
  status: { color: "#FFFFFF", fontSize: 10, fontWeight: "600" },
});

type HeaderProps = { filterKeyword: string; setFilterKeyword: (keyword: string) => void };

function ApiLoggerListHeader({ filterKeyword, setFilterKeyword }: HeaderProps) {
  const { colors } = useColors();
  const cleanLogs = useApiLoggerStore((state) => state.cleanLogs);
  return (
    <VStack ph={20} pv={8} gap={8}>
      <HStack justifyContent="space-between" alignItems="center">
        <Typo size="sm" weight="bold">
          API 트래커
        </Typo>
        <LoggerAction label="리셋" onPress={cleanLogs} />
      </HStack>
      <TextInput
        accessibilityLabel="필터"
        autoCapitalize="none"
        autoCorrect={false}
        placeholder="필터 (예: /costs, GET)"
        placeholderTextColor={colors.mutedForeground}
        value={filterKeyword}
        onChangeText={setFilterKeyword}
        style={[styles.field, { color: colors.foreground, borderColor: colors.input }]}
      />
    </VStack>
  );
}

/**
 * Taps are let through while the keyboard is up, so after typing a filter the first tap on a row
 * opens it. A request without a status code yet shows "..." in its badge.
 */
function ApiLoggerList({ filterKeyword }: { filterKeyword: string }) {
  const { navigate } = useNavigation<NavigationProp<ApiLoggerParamList>>();
  const logs = useApiLoggerStore((state) => state.logs);
  // Filters again when the logs or the keyword change, not on other renders.
  const found = useMemo(() => filterLogs(logs, filterKeyword), [logs, filterKeyword]);
  return (
    <FlatList
      data={found}
      keyExtractor={({ id }) => id}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item: { id, method, endpoint, statusCode } }) => (
        <LoggerRow onPress={() => navigate("ApiLoggerDetailScreen", { logId: id })}>
          <Typo size="xs" numberOfLines={1} style={{ flexShrink: 1 }}>{`${method} ${endpoint}`}</Typo>
          <View style={[styles.badge, { backgroundColor: getStatusColor(statusCode) }]}>
            <Text style={styles.status}>{statusCode ?? "..."}</Text>
          </View>
          <View style={{ flex: 1 }} />
        </LoggerRow>
      )}
    />
  );
}

/**
 * Holds the keyword because the header and the list are siblings and both need it.
 */
function ApiLoggerListScreen() {
  const [filterKeyword, setFilterKeyword] = useState("");
  return (
    <VStack flex={1}>
      <ApiLoggerListHeader filterKeyword={filterKeyword} setFilterKeyword={setFilterKeyword} />
      <ApiLoggerList filterKeyword={filterKeyword} />
    </VStack>
  );
}

/**
 * The three shapes share no key, so the key that is present tells LogLine how to render a line.
 */
type Line = { label: string } | { text: string } | { code: string };

/**
 * Flattens an entry in reading order. With params undefined and a response that splits into 3 JSON
 * lines, the result has 10 lines: two each for method, URL and status, then the response label and
 * its 3 lines.
 */
function toLines({ method, fullUrl, params, statusCode, responseData }: ApiLogEntry): Line[] {
  // Only undefined drops the section with its label; null, 0 or false still counts as a value and
  // is shown.
  const json = (label: string, value: unknown): Line[] =>
    value === undefined ? [] : [{ label }, ...toJsonLines(value).map((code) => ({ code }))];
  return [
    { label: "Method" },
    { text: method },
    { label: "URL" },
    { text: fullUrl },
    ...json("Params", params),
    { label: "Status" },
    { text: statusCode === undefined ? "Pending..." : String(statusCode) },
    ...json("Response", responseData),
  ];
}

function LogLine({ line }: { line: Line }) {
  const { colors } = useColors();
  if ("label" in line)
    return (
      <Typo size="xs" weight="bold" fontColor="mutedForeground" mt={12} mb={4}>
        {line.label}
      </Typo>
    );
  if ("text" in line)
    return (
      <Typo selectable size="xs">
        {line.text}
      </Typo>
    );
  return (
    <Text
      selectable
      style={{ fontFamily: MONOSPACE, fontSize: 11, lineHeight: 16, color: colors.foreground }}
    >
      {line.code}
    </Text>
  );
}

/** Rendered line by line in a list, since responses can have thousands of lines. */
function ApiLoggerDetail({ log }: { log: ApiLogEntry }) {
  // Splitting a large response is costly, so it is repeated only when the store yields a different
  // entry object.
  const lines = useMemo(() => toLines(log), [log]);
  // Lines have no id and may repeat, so their position is the key; rows keep no local state that a
  // shift could mix up.
  return (
    <FlatList
      data={lines}
      keyExtractor={(_line, index) => String(index)}
      renderItem={({ item }) => <LogLine line={item} />}
      contentContainerStyle={{ paddingHorizontal: 20, paddingBottom: 20 }}
    />
  );
}

function ApiLoggerDetailScreen() {
  const { goBack } = useNavigation();
  const { logId } = useRoute<RouteProp<ApiLoggerParamList, "ApiLoggerDetailScreen">>().params;
  // Gives undefined when no entry has this id, for instance after the logs were reset.
  const log = useApiLoggerStore(({ logs }) => logs.find(({ id }) => id === logId));

  // Go back if the log was deleted in the meantime.
  useEffect(() => {
    // Navigating is a side effect and so waits for an effect instead of running during render.
    if (!log) goBack();
  }, [log, goBack]);

  // Covers the render before going back takes effect. It must stay below the hooks, which have to
  // run in the same order every time.
  if (!log) return null;
  return (
    <VStack flex={1}>
      <LoggerDetailHeader title={`${log.method} ${log.endpoint}`} />
      <ApiLoggerDetail log={log} />
    </VStack>
  );
}

/**
 * Created once at module level; creating it inside the component would give new component types on
 * each render and remount the screens, losing the keyword.
 */
const Stack = createNativeStackNavigator<ApiLoggerParamList>();

/** Panel with the app's requests. */
export default function ApiLoggerNavigation() {
  return (
    <LoggerPanel>
      <Stack.Navigator initialRouteName="ApiLoggerListScreen" screenOptions={stackOptions}>
        <Stack.Screen name="ApiLoggerListScreen" component={ApiLoggerListScreen} />
        <Stack.Screen name="ApiLoggerDetailScreen" component={ApiLoggerDetailScreen} />
      </Stack.Navigator>
    </LoggerPanel>
  );
}
