import { use } from "react";
import { Platform, TextInput as PlatformTextInput, type TextInputChangeEvent } from "react-native";
import { limitEdit } from "./textInput/edits";
import { FieldsLocked, type TextInputProps } from "./textInput/TextInputProps";

export type { TextInputProps } from "./textInput/TextInputProps";

// Android's font padding moves Korean text below the line's middle.
const NO_FONT_PADDING = { includeFontPadding: false };

type Change = { text: string; selection?: { end: number } };

/** The base of every text field in the app. */
export function TextInput({ maxLength, onChange, onChangeText, style, ...props }: TextInputProps) {
  const isLocked = use(FieldsLocked);
  // iOS `maxLength` blocks the vowel that completes the last Korean syllable.
  const isCutHere = Platform.OS === "ios" && maxLength !== undefined;

  function reportChange(event: TextInputChangeEvent) {
    onChange?.(event);
    const { text, selection } = event.nativeEvent as Change;
    const caret = selection?.end ?? text.length;
    onChangeText?.(limitEdit({ previous: props.value ?? "", text, caret, maxLength }).text);
  }

  return (
    <PlatformTextInput
      allowFontScaling={false}
      lineBreakStrategyIOS="hangul-word"
      {...props}
      readOnly={isLocked || props.readOnly}
      style={[NO_FONT_PADDING, style]}
      maxLength={isCutHere ? undefined : maxLength}
      onChange={isCutHere ? reportChange : onChange}
      onChangeText={isCutHere ? undefined : onChangeText}
    />
  );
}
