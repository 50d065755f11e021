import { useEffect, useEffectEvent } from "react";
import type { TextInputChangeEvent, TextStyle } from "react-native";
import {
  type TypographyOptions,
  useTypographyStyle,
} from "@/components/common/design/hooks/useTypographyStyle";
import { TextInput, type TextInputProps } from "@/components/common/design/TextInput";
import type { TextSelection } from "@/components/common/design/textInput/TextInputProps";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { SPACING, useTextAreaCaret, useTextAreaContext } from "./TextAreaContainer";

export type TextAreaInputProps = TextInputProps &
  Pick<TypographyOptions, "size" | "leading" | "weight"> & { minHeight?: number; fontColor?: ColorToken };

// On the web a shorthand would override a caller's single side.
const SIDES: TextStyle = { paddingLeft: SPACING.xl, paddingRight: SPACING.xl };
const LINES: TextStyle = { paddingTop: SPACING.xl, paddingBottom: SPACING.xl, textAlignVertical: "top" };
const ONE_LINE: TextStyle = { paddingTop: 0, paddingBottom: 0, textAlignVertical: "center" };

/** Grows with its content. */
export function TextAreaInput({
  minHeight = 60,
  size,
  leading,
  weight,
  fontColor = "foreground",
  multiline = true,
  onFocus,
  onBlur,
  onChange,
  onSelectionChange,
  style,
  ...props
}: TextAreaInputProps) {
  const area = useTextAreaContext();
  const { caretRequest, onRequestDone, onMove } = useTextAreaCaret();
  const { colors, isDark, value, maxLength, isDisabled } = area;
  const { lineHeight: _natural, ...textStyle } = useTypographyStyle({
    size,
    leading,
    weight,
    fontColor,
    isDark,
  });

  // Set for one render only; then the field controls its caret again.
  const finishRequest = useEffectEvent(onRequestDone);
  useEffect(() => {
    if (caretRequest) finishRequest();
  }, [caretRequest]);

  return (
    <TextInput
      multiline={multiline}
      scrollEnabled={multiline ? false : undefined}
      editable={!isDisabled}
      aria-invalid={area.isError}
      value={value}
      selection={caretRequest && area.selection}
      maxLength={maxLength}
      selectionColor={colors.brand}
      placeholderTextColor={colors.mutedForeground}
      onChangeText={area.onTextChange}
      onFocus={(event) => {
        area.setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        area.setFocused(false);
        onBlur?.(event);
      }}
      onChange={(event: TextInputChangeEvent) => {
        // Updates the caret with the text, so that a button inserts at the right place.
        const { selection } = event.nativeEvent as { selection?: TextSelection };
        if (selection) onMove(selection);
        onChange?.(event);
      }}
      onSelectionChange={(event) => {
        onMove(event.nativeEvent.selection);
        onSelectionChange?.(event);
      }}
      style={[textStyle, SIDES, { minHeight }, multiline ? LINES : ONE_LINE, style]}
      {...props}
    />
  );
}
