/*
 * Combines a text field with a box that shows its focus and error state, plus a label or custom
 * element and a clear button at the end. The value belongs to the parent, and edits are reported
 * through `onChangeText`. `useFieldFocus` supplies props for both the box and the field, and the
 * focus it tracks helps select the border colour.
 */
import { memo, type ReactNode } from "react";
import { Platform, type TextStyle, View } from "react-native";
import { useColors } from "./hooks/useColors";
import { type TypographyOptions, useTypographyStyle } from "./hooks/useTypographyStyle";
import { ClearButton, getInputBoxStyle, type InputState, useFieldFocus } from "./inputParts";
import { TextInput, type TextInputProps } from "./TextInput";
import { Typo } from "./Typo";
import type { ColorToken } from "./tokens/colors";

export type InputProps = TextInputProps &
  Pick<TypographyOptions, "size" | "leading" | "weight"> & {
    fontColor?: ColorToken;
    state?: InputState;
    /** A short text after the value, such as a unit. */
    label?: string;
    /**
     * The button shows only while there is text and the field isn't disabled.
     */
    clearable?: boolean;
    onClear?: () => void;
    /**
     * Takes the place of `label` when both are given.
     */
    rightElement?: ReactNode;
    focusShadow?: boolean;
    borderRadius?: number;
  };

const ONE_LINE: TextStyle = { flex: 1, margin: 0, padding: 0, textAlignVertical: "center" };
// The box is at most 100 high, including its padding.
const LINES: TextStyle = {
  ...ONE_LINE,
  textAlignVertical: "top",
  alignSelf: "stretch",
  maxHeight: 82,
  // Browsers don't centre a single line vertically.
  ...(Platform.OS === "web" && { lineHeight: 22 }),
};

/** A bordered text field. `multiline` lets it grow up to 100 points. */
export const Input = memo(function Input({
  value = "",
  onChangeText,
  placeholder,
  state = "enabled",
  maxLength,
  label,
  clearable = true,
  onClear,
  rightElement,
  focusShadow = true,
  borderRadius = 8,
  onFocus,
  onBlur,
  size,
  leading,
  weight,
  fontColor = "foreground",
  multiline = false,
  numberOfLines,
  ref,
  ...props
}: InputProps) {
  const { colors } = useColors();
  // The typography's line height is dropped, so the text is placed by the field's own metrics,
  // except for the 22 that `LINES` sets on the web.
  const { lineHeight: _natural, ...textStyle } = useTypographyStyle({ size, leading, weight, fontColor });
  const isDisabled = state === "disabled";
  const isEditable = !isDisabled && props.editable !== false;
  // `ref`, `onFocus` and `onBlur` go through this hook and were taken out of `props`; otherwise
  // the later `{...props}` could overwrite `fieldProps` and break the focus tracking.
  const { isFocused, fieldProps, boxProps } = useFieldFocus({ ref, isEditable, onFocus, onBlur });

  // An error keeps the border from `getInputBoxStyle` even while focused. An empty label or value
  // is turned into null below, since React Native rejects a bare string in a View.
  return (
    <View
      {...boxProps}
      style={[
        getInputBoxStyle({ colors, state, isFocused, hasShadow: focusShadow, multiline }),
        { borderRadius },
        isFocused && state !== "error" && { borderColor: colors.focus },
      ]}
    >
      <TextInput
        selectionColor={colors.brand}
        style={[textStyle, multiline ? LINES : ONE_LINE]}
        placeholder={placeholder}
        placeholderTextColor={colors.mutedForeground}
        value={value}
        editable={!isDisabled}
        aria-invalid={state === "error"}
        multiline={multiline}
        numberOfLines={numberOfLines}
        maxLength={maxLength}
        onChangeText={onChangeText}
        {...fieldProps}
        {...props}
      />
      {rightElement}
      {label && !rightElement ? (
        <Typo size="sm" fontColor="mutedForeground">
          {label}
        </Typo>
      ) : null}
      {clearable && value && !isDisabled ? (
        <ClearButton onChangeText={onChangeText} onClear={onClear} />
      ) : null}
    </View>
  );
});
