/*
 * Draws a dialog button in one of two colour variants and swaps its label for a spinner while
 * loading. Loading also disables it, so it takes no second press until the work has ended.
 */
import { ActivityIndicator } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  label: string;
  variant?: "primary" | "secondary";
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
};

export function DialogButton({ label, variant = "primary", disabled, loading, onPress }: Props) {
  const { colors } = useColors();
  // Typo takes this token name as it is, while the spinner needs the actual colour, looked up in
  // colors.
  const color = variant === "primary" ? "primaryForeground" : "secondaryForeground";
  // The explicit label keeps the button's name while the spinner stands in for its text.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      flex={1}
      height={36}
      items="center"
      justify="center"
      rounded="rounded-sm"
      bg={variant}
      pressedEffect
      disabled={disabled || loading}
      style={{ opacity: disabled || loading ? 0.5 : 1 }}
      onPress={onPress}
    >
      {loading ? (
        <ActivityIndicator size="small" color={colors[color]} />
      ) : (
        <Typo size="sm" weight="medium" leading="none" fontColor={color}>
          {label}
        </Typo>
      )}
    </Pressable>
  );
}
