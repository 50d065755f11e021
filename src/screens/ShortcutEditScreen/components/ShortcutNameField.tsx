/*
 * Name input of a shortcut, drawn behind a slash that isn't part of the value. Whitespace is
 * removed before the caller gets the text, so "시점 전환" is reported as "시점전환" and the slash glyph
 * follows the field's focus.
 */
import { SHORTCUT_NAME_MAX } from "@/lib/shortcutTokens";
import { stripShortcutNameWhitespace } from "../cleanText";
import { type ShortcutFieldProps, ShortcutTextField } from "./ShortcutTextField";
import { SingleLineInput } from "./SingleLineInput";
import { SlashGlyph } from "./SlashGlyph";

const LABEL = "단축어 이름";

export const ShortcutNameField = ({ onChangeText, ...props }: ShortcutFieldProps) => (
  <ShortcutTextField
    {...props}
    label={LABEL}
    maxLength={SHORTCUT_NAME_MAX}
    onChangeText={(text) => onChangeText(stripShortcutNameWhitespace(text))}
  >
    <SingleLineInput
      accessibilityLabel={LABEL}
      placeholder="예: 시점전환"
      autoCapitalize="none"
      leftElement={<SlashGlyph />}
    />
  </ShortcutTextField>
);
