/*
 * Lists the logged API requests with a text filter and a coloured status badge. The screen keeps
 * the keyword as state, the header edits it, and the list applies it through filterLogs to the
 * logs from useApiLoggerStore. Resetting clears the logs in the store but leaves the keyword. A
 * pressed row passes only the id of its log, and the detail screen looks up the entry itself.
 */
import { type NavigationProp, useNavigation } from "@react-navigation/native";
import { useMemo, useState } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextInput } from "@/components/common/design/TextInput";
import { Typo } from "@/components/common/design/Typo";
import { LoggerAction } from "@/components/devTools/LoggerAction";
import { LoggerRow } from "@/components/devTools/LoggerRow";
import { useApiLoggerStore } from "@/services/http/useApiLoggerStore";
import { filterLogs } from "./filterLogs";
import { getStatusColor } from "./getStatusColor";
import type { ApiLoggerParamList } from "./routes";

/**
 * The status text is fixed to white because its badge gets a status colour that does not follow
 * the theme.
 */
const styles = StyleSheet.create({
  field: { height: 32, borderWidth: 1, borderRadius: 6, paddingHorizontal: 8, fontSize: 12 },
  badge: { borderRadius: 4, paddingHorizontal: 6, paddingVertical: 2 },
  status: { color: "#FFFFFF", fontSize: 10, fontWeight: "600" },
});

type HeaderProps = { filterKeyword: string; setFilterKeyword: (keyword: string) => void };

/**
 * Controlled input: the raw keyword is kept as typed, and trimming is left to filterLogs.
 * Capitalization and correction are off because they would alter typed paths such as /costs.
 */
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

function ApiLoggerList({ filterKeyword }: { filterKeyword: string }) {
  const { navigate } = useNavigation<NavigationProp<ApiLoggerParamList>>();
  const logs = useApiLoggerStore((state) => state.logs);
  // Filters again only when the logs or the keyword change.
  const found = useMemo(() => filterLogs(logs, filterKeyword), [logs, filterKeyword]);
  // With keyboardShouldPersistTaps "handled", a row reacts to the first tap while the filter
  // keyboard is open; by default that tap would only close the keyboard. A request without a
  // status code shows "..." on the pending colour, and the last View fills the width so that the
  // chevron stays at the right edge.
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

export function ApiLoggerListScreen() {
  // Starts empty, which filterLogs treats as a match for all logs. The state lives here because
  // the header and the list are siblings.
  const [filterKeyword, setFilterKeyword] = useState("");
  return (
    <VStack flex={1}>
      <ApiLoggerListHeader filterKeyword={filterKeyword} setFilterKeyword={setFilterKeyword} />
      <ApiLoggerList filterKeyword={filterKeyword} />
    </VStack>
  );
}
