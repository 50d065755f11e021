/*
 * A round send button whose disabled flag both blocks presses and switches the background from the
 * primary colour to grey. The caller decides when sending is possible.
 */
import ArrowUp from "lucide-react-native/icons/arrow-up";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { keepsColors } from "@/components/common/design/utils/keepsColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * The circle is 28 points wide; the hitSlop of 6 on each side widens the touch area to 28 + 6 + 6
 * = 40.
 */
const styles = StyleSheet.create({
  button: { width: 28, height: 28, borderRadius: 14, alignItems: "center", justifyContent: "center" },
});

export function InputSendButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  const { colors } = useColors();
  return (
    <Pressable
      role="button"
      accessibilityLabel="보내기"
      hitSlop={6}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, keepsColors, { backgroundColor: disabled ? colors.lineGray3 : colors.primary }]}
    >
      <ThemedIcon width={20} color="card">
        <ArrowUp />
      </ThemedIcon>
    </Pressable>
  );
}
