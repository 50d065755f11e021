import { Pressable, StyleSheet, Text } from "react-native";
import { tellDay } from "./tellDay";

type Props = { value: string; label: string; isDark?: boolean; onPress: () => void };

const styles = StyleSheet.create({
  field: { minHeight: 44, justifyContent: "center" },
  text: { fontSize: 16, fontFamily: "Pretendard-Regular" },
});

/** Shows the chosen day; a press opens the phone's picker. */
export const DateField = ({ value, label, isDark, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${label}, ${tellDay(value)}`}
    style={styles.field}
    onPress={onPress}
  >
    <Text style={[styles.text, { color: isDark ? "white" : "black" }]}>{tellDay(value)}</Text>
  </Pressable>
);
