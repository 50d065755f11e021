import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { useRadioGroup } from "./RadioGroupContext";
import { RadioToggle } from "./RadioToggle";

export type RadioItemData = { value: string; label: string; description?: string; disabled?: boolean };

export type RadioItemProps = { item: RadioItemData; rightElement?: ReactNode };

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start" },
  plain: { gap: 12 },
  card: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 12 },
  disabled: { opacity: 0.5 },
  text: { flex: 1, gap: 6 },
});

function getBorder(hasError: boolean, isChecked: boolean): ColorToken {
  if (hasError) return "destructive";
  return isChecked ? "brandStroke" : "border";
}

export function RadioItem({ item, rightElement }: RadioItemProps) {
  const { colors } = useColors();
  const { selectedValue, onSelect, hasError, itemVariant, ...group } = useRadioGroup();
  const [isHeld, setIsHeld] = useState(false);
  const isChecked = selectedValue === item.value;
  const isDisabled = group.disabled || item.disabled === true;
  const card = {
    backgroundColor: colors.card,
    borderColor: colors[getBorder(hasError, isChecked)],
  };
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={item.label}
      aria-checked={isChecked}
      disabled={isDisabled}
      onPress={() => onSelect(item.value)}
      onPressIn={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      style={[
        styles.row,
        itemVariant === "card" ? [styles.card, card] : styles.plain,
        isDisabled && styles.disabled,
      ]}
    >
      <RadioToggle checked={isChecked} disabled={isDisabled} focused={isHeld} />
      <View style={styles.text}>
        <Typo size="sm" weight="medium" leading="none" fontColor={hasError ? "destructive" : "foreground"}>
          {item.label}
        </Typo>
        {item.description ? (
          <Typo size="sm" fontColor="mutedForeground">
            {item.description}
          </Typo>
        ) : null}
      </View>
      {rightElement}
    </Pressable>
  );
}
