/*
 * Shows the chosen keywords as a sideways scrolling row in which pressing a chip asks the parent
 * to remove it.
 */
import X from "lucide-react-native/icons/x";
import { ScrollView, StyleSheet } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import type { PreferenceChip } from "@/features/storyTaste/records";

type Props = { chips: PreferenceChip[]; onRemove: (id: string) => void };

/**
 * Without flexGrow 0 the ScrollView could grow down its parent beyond the height of the chips.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  content: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});

/**
 * An empty selection gives null, so neither chips nor padding remain.
 */
export const ContentPreferenceSelectedChips = ({ chips, onRemove }: Props) =>
  chips.length ? (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      {chips.map(({ id, label }) => (
        <Chip
          key={id}
          label={label}
          variant="primary"
          rightIcon={X}
          accessibilityLabel={`${label} 빼기`}
          onPress={() => onRemove(id)}
        />
      ))}
    </ScrollView>
  ) : null;
