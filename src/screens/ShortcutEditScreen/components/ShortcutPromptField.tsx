/*
 * Prompt input of a shortcut, with its counter in a footer under the text. Unlike the name and
 * description, the text reaches the caller's onChangeText unchanged, so line breaks survive. The
 * limit is 400.
 */
import { TextArea } from "@/components/common/design/TextArea";
import { TextFieldCounter } from "@/components/common/design/TextField";
import { type ShortcutFieldProps, ShortcutTextField } from "./ShortcutTextField";

const LABEL = "프롬프트 본문";
const LONGEST = 400;
const LEAST_HEIGHT = 120;

export const ShortcutPromptField = (props: ShortcutFieldProps) => (
  <ShortcutTextField {...props} label={LABEL} maxLength={LONGEST}>
    <TextArea.Input
      accessibilityLabel={LABEL}
      placeholder="이 단축어가 호출됐을 때 AI 에게 전달할 프롬프트를 입력해주세요"
      size="sm"
      minHeight={LEAST_HEIGHT}
    />
    <TextArea.Footer justify="end">
      <TextFieldCounter />
    </TextArea.Footer>
  </ShortcutTextField>
);
