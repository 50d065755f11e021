import ChevronDown from "lucide-react-native/icons/chevron-down";
import { type ReactNode, type Ref, useId, useState } from "react";
import { Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import {
  SELECT_DEFAULTS,
  SELECT_SIZE_CONFIG,
  SELECT_TRIGGER_CONFIG,
  SELECT_TRIGGER_CONSTANTS,
} from "./constants";
import type { SelectMode, SelectOption, SelectSize } from "./records";
import { SelectValue } from "./SelectValue";

const { borderRadius, borderWidth, disabledOpacity } = SELECT_TRIGGER_CONSTANTS;
const PRESSED_OPACITY = 0.8;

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
  /** What the choice is for; read before the choice. */
  accessibilityLabel?: string;
  disabled: boolean;
  error: boolean;
  isOpen: boolean;
  onPress: () => void;
  deselectOption: (value: string) => void;
  trailingIcon?: IconComponent;
  /** Replaces the current choice. */
  children?: ReactNode;
};

/** The field that shows the choice and opens the options. Its button lies beneath, so that chips can have theirs. */
export function SelectField({ ref, trailingIcon: Icon = ChevronDown, children, ...props }: SelectFieldProps) {
  const { mode, size, currentOption, currentOptions, placeholder, disabled, error, isOpen, onPress } = props;
  const { colors } = useColors();
  const [isPressed, setPressed] = useState(false);
  const id = useId();
  const { height, paddingHorizontal, paddingVertical, gap, iconSize } = SELECT_SIZE_CONFIG[size];
  const { triggerBackground, triggerBorder, triggerBorderError, chevronColor } = SELECT_TRIGGER_CONFIG;
  const chips = mode === "chip" ? currentOptions.map(({ label }) => label).join(", ") : "";
  const choice = chips || currentOption?.label || placeholder;
  const purpose = props.accessibilityLabel;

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
  return (
    <View ref={ref} collapsable={false} style={[styles.box, box]}>
      <Pressable
        style={styles.button}
        role="button"
        aria-label={purpose ? `${purpose}, ${choice}` : choice}
        // Content of its own says more than the choice. iPhones can't follow the reference.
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
