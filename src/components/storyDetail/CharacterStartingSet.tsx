/*
 * Shows the name of the chosen beginning in a filled row, with an arrow when there are others to
 * pick. It holds no choice itself: the name comes in and the press goes out.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = {
  /** The name of the chosen one. */
  currentStartingSet: string;
  /** There are others to choose from. */
  hasStartingSet: boolean;
  /**
   * Passed to the row whether or not there is a choice, so the handler itself must do nothing when
   * there is none, as the one from useStartingSetChoice does.
   */
  onPressStartingSet: () => void;
};

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
  },
  name: { flexShrink: 1 },
});

/** Where the story begins. */
export function CharacterStartingSet({ currentStartingSet, hasStartingSet, onPressStartingSet }: Props) {
  const { colors } = useColors();
  // Without a choice the spread of false adds no props, so the row isn't announced as a button,
  // and the arrow is left out as well.
  return (
    <Pressable
      {...(hasStartingSet && { accessibilityRole: "button" })}
      accessibilityLabel={`시작 설정 ${currentStartingSet}`}
      onPress={onPressStartingSet}
      style={[styles.row, { backgroundColor: colors.accent }]}
    >
      <Typo weight="medium" style={styles.name}>
        {currentStartingSet}
      </Typo>
      {hasStartingSet && (
        <ThemedIcon color="lineGray1">
          <ChevronDown />
        </ThemedIcon>
      )}
    </Pressable>
  );
}
