/*
 * Renders the context's filters as a sideways scrolling row of chips and reports a press back to
 * the context, which holds the selection.
 */
import { ScrollView, StyleSheet } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useChatImageLibraryContext } from "../ChatImageLibraryContext";

const styles = StyleSheet.create({ chips: { gap: 8, paddingHorizontal: 20, paddingVertical: 12 } });

/**
 * Selection is matched by id alone, since several filters may have the same type. A press sends
 * both, type first.
 */
export function LibraryImageFilter() {
  const { filter, onPressFilter } = useChatImageLibraryContext();
  return (
    <VStack borderBottomWidth={1} borderBottomColor="border">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {filter.list.map(({ id, name, type }) => (
          <Chip
            key={id}
            label={name}
            variant={id === filter.selected.id ? "brand" : "outline"}
            aria-pressed={id === filter.selected.id}
            onPress={() => onPressFilter(type, id)}
          />
        ))}
      </ScrollView>
    </VStack>
  );
}
