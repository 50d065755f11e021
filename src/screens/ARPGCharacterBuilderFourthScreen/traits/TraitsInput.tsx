/*
 * Draws a single point input under its level name. It is fully controlled: the text shown is the
 * value prop and typing only calls onChangeText, so nothing is filtered or parsed here.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextInput } from "@/components/common/design/TextInput";
import { Typo } from "@/components/common/design/Typo";
import { getTypoStyle } from "@/components/common/design/tokens/typography";
import { withOpacity } from "@/components/common/design/utils/colors";
import type { ARPGTraitLevel } from "@/features/arpg/characterBuilder";

type Props = {
  /** Label of the whole field. */
  label: string;
  level: ARPGTraitLevel;
  /**
   * Raw text rather than a number, so an empty field can be told from a typed 0.
   */
  value: string;
  disabled?: boolean;
  onChangeText: (text: string) => void;
};

/**
 * Level names on screen. They are also joined to the field label for screen readers, as the level
 * alone would not tell which group an input is in.
 */
const LEVELS: Record<ARPGTraitLevel, string> = { high: "상", medium: "중", low: "하" };

/**
 * The sizes and padding follow the typography spread, so they win over any equal key in it.
 */
const styles = StyleSheet.create({
  input: {
    ...getTypoStyle("base", "none", "medium"),
    width: 48,
    height: 44,
    padding: 0,
    borderWidth: 1,
    borderRadius: 8,
    textAlign: "center",
  },
});

/**
 * The number pad only picks the keyboard. Pasted text can still hold other characters, so code
 * that reads the value has to cope with them.
 */
export function TraitsInput({ label, level, value, disabled = false, onChangeText }: Props) {
  const { colors } = useColors();
  return (
    <VStack alignItems="center" gap={8}>
      <Typo size="sm" leading="none" weight="medium" fontColor="lineGray1">
        {LEVELS[level]}
      </Typo>
      <TextInput
        accessibilityLabel={`${label} ${LEVELS[level]}`}
        keyboardType="number-pad"
        placeholder={value === "" ? "0" : undefined}
        placeholderTextColor={colors.mutedForeground}
        editable={!disabled}
        value={value}
        onChangeText={onChangeText}
        style={[
          styles.input,
          {
            color: colors.primary,
            borderColor: colors.lineGray3,
            backgroundColor: disabled ? withOpacity(colors.hover, 0.08) : colors.card,
          },
        ]}
      />
    </VStack>
  );
}
