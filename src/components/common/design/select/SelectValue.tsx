/*
 * Shows the current selection inside the field, as removable chips or as one line with an optional
 * icon. Touches that nothing here claims are left to whatever lies beneath, and chips forward a
 * press on their body to the same onPress as the field.
 */
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { SELECT_SIZE_CONFIG, SELECT_TRIGGER_CONFIG, SELECT_TRIGGER_CONSTANTS } from "./constants";
import type { SelectMode, SelectOption, SelectSize } from "./records";

const { chipColumnGap, chipRowGap } = SELECT_TRIGGER_CONSTANTS;
const { iconColor, triggerForeground, placeholderColor } = SELECT_TRIGGER_CONFIG;

/**
 * pointerEvents none makes the whole text line transparent to touches. With box-none only the
 * container is, so the chips remain pressable.
 */
const styles = StyleSheet.create({
  text: { flexDirection: "row", alignItems: "center", gap: 8, pointerEvents: "none" },
  chips: {
    flexDirection: "row",
    flexWrap: "wrap",
    columnGap: chipColumnGap,
    rowGap: chipRowGap,
    pointerEvents: "box-none",
  },
});

type Props = {
  mode: SelectMode;
  size: SelectSize;
  currentOption?: SelectOption;
  currentOptions: SelectOption[];
  placeholder: string;
  disabled: boolean;
  onPress: () => void;
  deselectOption: (value: string) => void;
};

/** The current choice: a line of text, or chips that can be taken away. */
export function SelectValue(props: Props) {
  const { mode, size, currentOption, currentOptions, placeholder, disabled, onPress, deselectOption } = props;
  const { colors } = useColors();
  const { fontSize, iconSize, chipSize } = SELECT_SIZE_CONFIG[size];

  // An empty selection in chip mode skips this branch, and the placeholder is shown as text
  // instead of an empty row. Keys come from the option values, so a duplicate value would clash. A
  // disabled field passes no handlers at all, so its chips can neither open the menu nor be
  // removed.
  if (mode === "chip" && currentOptions.length) {
    return (
      <View style={styles.chips}>
        {currentOptions.map(({ value, label }) => (
          <Chip
            key={value}
            label={label}
            variant="outline"
            size={chipSize}
            state={disabled ? "disabled" : undefined}
            rightIcon={X}
            // The field's own button speaks for the chip's body.
            accessible={false}
            tabIndex={-1}
            onPress={disabled ? undefined : onPress}
            onRightIconPress={disabled ? undefined : () => deselectOption(value)}
          />
        ))}
      </View>
    );
  }
  // The text branch shows currentOption alone and ignores currentOptions. Without an option there
  // is no icon, and the placeholder takes the label's place; an empty label counts as a label and
  // stays empty.
  const Icon = currentOption?.icon;
  return (
    <View style={styles.text}>
      {Icon && <Icon width={iconSize} height={iconSize} color={colors[iconColor]} />}
      <Typo
        size={fontSize}
        weight="medium"
        numberOfLines={1}
        flex={1}
        fontColor={mode === "text" && !currentOption ? placeholderColor : triggerForeground}
      >
        {currentOption?.label ?? placeholder}
      </Typo>
    </View>
  );
}
