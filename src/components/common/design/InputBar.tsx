/*
 * Draws a one-line search field with a leading icon and a clear button. It shares the box style,
 * focus tracking and clear button with `Input` through `inputParts`, and like it leaves the text
 * to the parent.
 */
import Search from "lucide-react-native/icons/search";
import { memo } from "react";
import { type TextStyle, View } from "react-native";
import { useColors } from "./hooks/useColors";
import { useTypographyStyle } from "./hooks/useTypographyStyle";
import type { InputProps } from "./Input";
import { ClearButton, getInputBoxStyle, useFieldFocus } from "./inputParts";
import { TextInput, type TextInputProps } from "./TextInput";
import { ThemedIcon } from "./ThemedIcon";

/**
 * `maxTextLength` takes the place of `maxLength`, and leaving out `multiline` keeps typed callers
 * to one line.
 */
export type InputBarProps = Omit<TextInputProps, "maxLength" | "multiline"> &
  Pick<InputProps, "state" | "onClear" | "size" | "leading" | "weight" | "fontColor"> & {
    maxTextLength?: number;
  };

const TEXT: TextStyle = { flex: 1, margin: 0, padding: 0, textAlignVertical: "center" };

export const InputBar = memo(function InputBar({
  placeholder = "검색",
  value = "",
  onChangeText,
  state = "enabled",
  maxTextLength,
  onClear,
  onFocus,
  onBlur,
  size,
  leading,
  weight,
  fontColor = "foreground",
  ref,
  ...props
}: InputBarProps) {
  const { colors } = useColors();
  const { lineHeight: _natural, ...textStyle } = useTypographyStyle({ size, leading, weight, fontColor });
  const isDisabled = state === "disabled";
  const isEditable = !isDisabled && props.editable !== false;
  // Gets `ref` and the focus handlers, which therefore aren't in `props` and can't overwrite
  // `fieldProps` below.
  const { isFocused, fieldProps, boxProps } = useFieldFocus({ ref, isEditable, onFocus, onBlur });

  // `{...props}` comes last, so a caller can replace defaults such as the "search" return key. The
  // clear button needs a non-empty value and a field that isn't disabled.
  return (
    <View {...boxProps} style={getInputBoxStyle({ colors, state, isFocused })}>
      <ThemedIcon icon={Search} color="ring" size={16} />
      <TextInput
        selectionColor={colors.brand}
        style={[textStyle, TEXT]}
        placeholder={placeholder}
        placeholderTextColor={colors.mutedForeground}
        value={value}
        editable={!isDisabled}
        aria-invalid={state === "error"}
        maxLength={maxTextLength}
        onChangeText={onChangeText}
        returnKeyType="search"
        {...fieldProps}
        {...props}
      />
      {value && !isDisabled ? <ClearButton onChangeText={onChangeText} onClear={onClear} /> : null}
    </View>
  );
});

export default InputBar;
