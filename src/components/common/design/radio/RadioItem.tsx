/*
 * Draws one choice of a radio group, as a card or a plain row. The selection lives in the group's
 * context: a press sends the item's value there, and the item looks checked once that value comes
 * back. An extra element at the right decides whether the whole row or just its main part acts as
 * the radio for screen readers.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { getRowProps } from "@/components/common/design/pressable/getRowProps";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { useRadioGroup } from "./RadioGroupContext";
import { RadioToggle } from "./RadioToggle";

export type RadioItemData = { value: string; label: string; description?: string; disabled?: boolean };

export type RadioItemProps = { item: RadioItemData; rightElement?: ReactNode };

/** Rows without a card are as low as their text. More would reach into the next row. */
const PLAIN_SLOP = { top: 6, bottom: 6, left: 12, right: 12 };

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start" },
  part: { flex: 1 },
  plain: { gap: 12 },
  cardGap: { gap: 8 },
  card: { padding: 16, borderWidth: 1, borderRadius: 12 },
  disabled: { opacity: 0.5 },
  text: { flex: 1, gap: 6 },
});

/**
 * An error outranks the selection, so a checked item in a faulty group still has the error's
 * border.
 */
function getBorder(hasError: boolean, isChecked: boolean): ColorToken {
  if (hasError) return "destructive";
  return isChecked ? "brandStroke" : "border";
}

export function RadioItem({ item, rightElement }: RadioItemProps) {
  const { colors } = useColors();
  const { selectedValue, onSelect, hasError, itemVariant, ...group } = useRadioGroup();
  // True only during a press; the toggle shows it as its focused look.
  const [isHeld, setIsHeld] = useState(false);
  const isChecked = selectedValue === item.value;
  // Either the group or the item can disable it; an item can't opt out of a disabled group.
  const isDisabled = group.disabled || item.disabled === true;
  const card = {
    backgroundColor: colors.card,
    borderColor: colors[getBorder(hasError, isChecked)],
  };
  // Also runs for an item already checked, so onSelect may get the current value again.
  const press = () => onSelect(item.value);
  // With a right element, the row stops being one accessible element, so buttons inside it stay
  // reachable, and the inner part carries the role, label and state. Without one, the part's props
  // are empty.
  const { row, part } = getRowProps({
    hasButtons: Boolean(rightElement),
    role: "radio",
    label: item.label,
    isChecked,
    isDisabled,
    onPress: press,
  });
  // Used on the row and on its inner part, so the toggle, text and right element are evenly
  // spaced.
  const gap = itemVariant === "card" ? styles.cardGap : styles.plain;
  // The row takes the presses in both cases, so a touch beside the text selects the item too.
  return (
    <Pressable
      {...row}
      disabled={isDisabled}
      hitSlop={itemVariant === "card" ? undefined : PLAIN_SLOP}
      onPress={press}
      onPressIn={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      style={[styles.row, gap, itemVariant === "card" && [styles.card, card], isDisabled && styles.disabled]}
    >
      <View {...part} style={[styles.row, styles.part, gap]}>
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
      </View>
      {rightElement}
    </Pressable>
  );
}
