/*
 * Shows the details of one tracked event, taken from the route params and not from the store, so
 * clearing the recorded events does not affect an open screen. toDetailRows flattens the event
 * into headings and name-value rows for a list.
 */
import { type RouteProp, useRoute } from "@react-navigation/native";
import { FlatList, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { LoggerDetailHeader } from "@/components/devTools/LoggerDetailHeader";
import type { EventLoggerParamList } from "./routes";
import { type DetailRow, toDetailRows } from "./toDetailRows";

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 20 },
  row: { paddingVertical: 6, borderBottomWidth: 1 },
});

/**
 * The "title" key decides between a section heading and a name with its value. The value is
 * selectable so that it can be copied.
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
 * The index serves as key because a DetailRow has no id and names could repeat across sections.
 */
export function EventLoggerDetailScreen() {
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
