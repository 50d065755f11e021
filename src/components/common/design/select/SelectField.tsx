/*
 * Draws the closed field of a select: its button, the current selection and the trailing icon. The
 * button fills the box and is rendered first, so it lies beneath the content; pointerEvents
 * settings let touches fall through to it except where a chip takes them. The selection is shown
 * by SelectValue unless custom children replace it, and the spoken name is put together separately
 * from the same options. The only state held here is whether the button is pressed.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import X from "lucide-react-native/icons/x";
import { type ReactNode, type Ref, useId, useState } from "react";
import { Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { IconComponent } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import {
  SELECT_DEFAULTS,
  SELECT_SIZE_CONFIG,
  SELECT_TRIGGER_CONFIG,
  SELECT_TRIGGER_CONSTANTS,
} from "./constants";
import type { SelectMode, SelectOption, SelectSize } from "./useSelection";

const { chipColumnGap, chipRowGap } = SELECT_TRIGGER_CONSTANTS;
const { iconColor, triggerForeground, placeholderColor } = SELECT_TRIGGER_CONFIG;

/**
 * The text line takes no touches at all, so they reach the button beneath. The chip container uses
 * box-none instead: gaps between chips let touches through, while the chips still receive theirs.
 */
const selectValueStyles = StyleSheet.create({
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

/** The selected option as text, or several as chips. */
function SelectValue(props: Props) {
  const { mode, size, currentOption, currentOptions, placeholder, disabled, onPress, deselectOption } = props;
  const { colors } = useColors();
  const { fontSize, iconSize, chipSize } = SELECT_SIZE_CONFIG[size];

  // Chip mode with nothing selected falls through to the text branch below, which then shows the
  // placeholder. The option values serve as keys, so they must be unique within the selection.
  if (mode === "chip" && currentOptions.length) {
    return (
      <View style={selectValueStyles.chips}>
        {currentOptions.map(({ value, label }) => (
          <Chip
            key={value}
            label={label}
            variant="outline"
            size={chipSize}
            state={disabled ? "disabled" : undefined}
            rightIcon={X}
            // The field's own button is accessible instead.
            accessible={false}
            tabIndex={-1}
            onPress={disabled ? undefined : onPress}
            onRightIconPress={disabled ? undefined : () => deselectOption(value)}
          />
        ))}
      </View>
    );
  }
  // Rendered as a component, hence the capital letter; an option without an icon shows its text
  // alone.
  const Icon = currentOption?.icon;
  return (
    <View style={selectValueStyles.text}>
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

const { borderRadius, borderWidth, disabledOpacity } = SELECT_TRIGGER_CONSTANTS;
const PRESSED_OPACITY = 0.8;

/**
 * The absolute button covers the whole box and needs the same radius as the box. Custom content
 * gets pointerEvents none, so controls placed in it can't be pressed; the trailing icon likewise
 * leaves its touches to the button.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderRadius,
    borderWidth,
    minWidth: SELECT_DEFAULTS.minWidth,
    maxWidth: SELECT_DEFAULTS.maxWidth,
  },
  button: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, borderRadius },
  value: { flex: 1, minWidth: 0, pointerEvents: "box-none" },
  custom: { flexGrow: 0, flexShrink: 0, pointerEvents: "none" },
  trailing: { flexShrink: 0, pointerEvents: "none" },
  open: { transform: [{ rotate: "180deg" }] },
});

export type SelectFieldProps = {
  ref?: Ref<View>;
  mode: SelectMode;
  size: SelectSize;
  currentOption?: SelectOption;
  currentOptions: SelectOption[];
  placeholder: string;
  /** Names the field; read before the selection. */
  accessibilityLabel?: string;
  disabled: boolean;
  error: boolean;
  isOpen: boolean;
  onPress: () => void;
  deselectOption: (value: string) => void;
  trailingIcon?: IconComponent;
  /** Replaces the text of the selection. */
  children?: ReactNode;
};

/** The field's button lies below the content, so that chips can have buttons of their own. */
export function SelectField({ ref, trailingIcon: Icon = ChevronDown, children, ...props }: SelectFieldProps) {
  const { mode, size, currentOption, currentOptions, placeholder, disabled, error, isOpen, onPress } = props;
  const { colors } = useColors();
  const [isPressed, setPressed] = useState(false);
  const id = useId();
  const { height, paddingHorizontal, paddingVertical, gap, iconSize } = SELECT_SIZE_CONFIG[size];
  const { triggerBackground, triggerBorder, triggerBorderError, chevronColor } = SELECT_TRIGGER_CONFIG;
  // Stays an empty string outside chip mode and for an empty selection. It serves both as spoken
  // text and as the sign that chips are on display.
  const chips = mode === "chip" ? currentOptions.map(({ label }) => label).join(", ") : "";
  // The || operator matters: an empty chip string has to fall through to the option's label and
  // then to the placeholder. With the labels Red and Blue in chip mode and the purpose Colour, the
  // button is called "Colour, Red, Blue".
  const choice = chips || currentOption?.label || placeholder;
  const purpose = props.accessibilityLabel;

  // The height is a minimum, so the box can grow when chips wrap onto more rows. The right padding
  // is 2 less than the left: 12 on the left would mean 10 on the right. Disabled opacity takes
  // precedence over the pressed one.
  const box: ViewStyle = {
    backgroundColor: colors[triggerBackground],
    borderColor: colors[error ? triggerBorderError : triggerBorder],
    gap,
    minHeight: height,
    paddingVertical,
    paddingLeft: paddingHorizontal,
    paddingRight: paddingHorizontal - 2,
    opacity: disabled ? disabledOpacity : isPressed ? PRESSED_OPACITY : 1,
  };
  // The outer view takes the ref because callers measure the whole box; collapsable={false} keeps
  // Android from dropping its native view, which would leave nothing to measure. The content is
  // hidden from screen readers while it shows no chips, as the button's name already covers it;
  // with chips it stays exposed, so that their remove icons can be reached.
  return (
    <View ref={ref} collapsable={false} style={[styles.box, box]}>
      <Pressable
        style={styles.button}
        role="button"
        aria-label={purpose ? `${purpose}, ${choice}` : choice}
        // Custom content names the button. iOS doesn't support `aria-labelledby`.
        aria-labelledby={children && !purpose ? id : undefined}
        aria-disabled={disabled}
        aria-expanded={isOpen}
        aria-valuetext={error ? "invalid" : undefined}
        disabled={disabled}
        onPress={onPress}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
      />
      <View id={id} aria-hidden={!chips} style={children ? styles.custom : styles.value}>
        {children ?? <SelectValue {...props} />}
      </View>
      <View style={[styles.trailing, isOpen && styles.open]}>
        <Icon width={iconSize} height={iconSize} color={colors[chevronColor]} />
      </View>
    </View>
  );
}
