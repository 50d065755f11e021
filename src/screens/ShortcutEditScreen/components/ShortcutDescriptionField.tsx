/*
 * Description input of a shortcut, limited to 30, which strips line breaks and tabs from each
 * change before the caller sees it, so "a\nb" arrives as "ab".
 */
import { sanitizeSingleLine } from "../cleanText";
import { type ShortcutFieldProps, ShortcutTextField } from "./ShortcutTextField";
import { SingleLineInput } from "./SingleLineInput";

const LABEL = "설명";
const LONGEST = 30;

export const ShortcutDescriptionField = ({ onChangeText, ...props }: ShortcutFieldProps) => (
  <ShortcutTextField
    {...props}
    label={LABEL}
    maxLength={LONGEST}
    onChangeText={(text) => onChangeText(sanitizeSingleLine(text))}
  >
    <SingleLineInput accessibilityLabel={LABEL} placeholder="이 단축어의 용도를 짧게 적어주세요" />
  </ShortcutTextField>
);
