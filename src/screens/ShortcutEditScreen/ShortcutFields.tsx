/*
 * Form fields for editing a shortcut: name, description, prompt and the checkbox that publishes it
 * in the hub. The text fields share one wrapper that puts the label above a text area and the
 * error below it, and passes value, change handler and length limit to the container. Name and
 * description clean the typed text before handing it to the caller, while the prompt goes through
 * untouched. No field keeps state of its own, so the caller has to pass the changed value back in.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { CheckboxButton } from "@/components/common/design/Checkbox";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextArea, useTextAreaContext } from "@/components/common/design/TextArea";
import { TextFieldCounter } from "@/components/common/design/TextField";
import { Typo } from "@/components/common/design/Typo";
import type { TextAreaInputProps } from "@/components/common/design/textArea/TextAreaInput";
import { ShortcutFieldLabel } from "@/components/shortcuts/ShortcutFormParts";
import { SHORTCUT_NAME_MAX } from "@/lib/shortcutTokens";

type ShortcutFieldProps = {
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Null means no error. An empty string would still switch the field to its error state, because
   * the wrapper compares with null.
   */
  errorMessage: string | null;
};

type ShortcutTextFieldProps = ShortcutFieldProps & { label: string; maxLength: number; children: ReactNode };

/** A text field with its label and the server's error. */
const ShortcutTextField = ({ label, errorMessage, children, ...area }: ShortcutTextFieldProps) => (
  <VStack gap={8}>
    <ShortcutFieldLabel label={label} hasError={errorMessage !== null} />
    <TextArea.Container {...area} state={errorMessage === null ? "enabled" : "error"}>
      {children}
    </TextArea.Container>
    {errorMessage !== null && (
      <Typo accessibilityLiveRegion="polite" size="sm" fontColor="destructive">
        {errorMessage}
      </Typo>
    )}
  </VStack>
);

/** Names have no spaces, since a space ends the text after "/". */
const stripShortcutNameWhitespace = (text: string) => text.replace(/\s/g, "");

/**
 * Removes line breaks and tabs, which pasted text can bring in, but keeps spaces. Nothing is put
 * in their place, so "a\nb" becomes "ab".
 */
const sanitizeSingleLine = (text: string) => text.replace(/[\r\n\t]/g, "");

const INPUT_HEIGHT = 44;
/**
 * The input fills the row between the left element and the counter. The row already has side
 * padding of 12, so the input adds none.
 */
const inputStyles = StyleSheet.create({ input: { flex: 1, paddingLeft: 0, paddingRight: 0 } });

/** Single-line input with a counter on the right. */
const SingleLineInput = ({ leftElement, ...input }: TextAreaInputProps & { leftElement?: ReactNode }) => (
  <HStack alignItems="center" gap={4} ph={12}>
    {leftElement}
    <TextArea.Input
      {...input}
      multiline={false}
      autoCorrect={false}
      size="sm"
      minHeight={INPUT_HEIGHT}
      style={inputStyles.input}
    />
    <TextFieldCounter />
  </HStack>
);

const DESCRIPTION_LABEL = "설명";
const DESCRIPTION_MAX_LENGTH = 30;

/**
 * onChangeText is taken out of the props so that the wrapper gets the cleaning version instead of
 * the caller's own.
 */
export const ShortcutDescriptionField = ({ onChangeText, ...props }: ShortcutFieldProps) => (
  <ShortcutTextField
    {...props}
    label={DESCRIPTION_LABEL}
    maxLength={DESCRIPTION_MAX_LENGTH}
    onChangeText={(text) => onChangeText(sanitizeSingleLine(text))}
  >
    <SingleLineInput
      accessibilityLabel={DESCRIPTION_LABEL}
      placeholder="이 단축어의 용도를 짧게 적어주세요"
    />
  </ShortcutTextField>
);

type ShortcutHubPublicFieldProps = {
  checked: boolean;
  onChange: (isPublic: boolean) => void;
  /**
   * Replaces both texts, dims the row and turns off presses.
   */
  blocked?: boolean;
};

const PUBLIC_FIELD_TEXTS = {
  open: {
    title: "단축어 허브에 공개",
    body: "다른 유저가 내 단축어를 살펴보고 담아갈 수 있어요. 내 단축어 삭제 시 허브에서도 사라져요.",
  },
  blocked: {
    title: "운영자에 의해 비공개 처리된 단축어예요.",
    body: "공개를 원할 경우 고객센터로 문의해 주세요.",
  },
};

const publicFieldStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  blocked: { opacity: 0.6 },
});

/** Checkbox for publishing the shortcut in the hub. */
export function ShortcutHubPublicField({ checked, onChange, blocked = false }: ShortcutHubPublicFieldProps) {
  // The title is also the accessibility label, so a blocked row is announced with the reason
  // instead of the usual offer.
  const { title, body } = PUBLIC_FIELD_TEXTS[blocked ? "blocked" : "open"];
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={title}
      aria-checked={checked}
      aria-disabled={blocked}
      disabled={blocked}
      onPress={() => onChange(!checked)}
      style={[publicFieldStyles.row, blocked && publicFieldStyles.blocked]}
    >
      <VStack pt={2}>
        <CheckboxButton checked={checked} disabled={blocked} />
      </VStack>
      <VStack flex={1} gap={4}>
        <Typo size="sm" weight="medium">
          {title}
        </Typo>
        <Typo size="xs" fontColor="mutedForeground">
          {body}
        </Typo>
      </VStack>
    </Pressable>
  );
}

/** Shown before the name, as in the chat. */
function SlashGlyph() {
  // Reads the focus from the surrounding text area, so the glyph has to be rendered inside
  // TextArea.Container. The name field does this by passing it as leftElement.
  const { isFocused } = useTextAreaContext();
  return (
    <Typo aria-hidden size="sm" fontColor={isFocused ? "foreground" : "mutedForeground"}>
      /
    </Typo>
  );
}

const NAME_LABEL = "단축어 이름";

/**
 * Whitespace is removed on each change, so typing or pasting "시점 전환" reports "시점전환". Automatic
 * capitals are off, so the keyboard doesn't alter the first letter.
 */
export const ShortcutNameField = ({ onChangeText, ...props }: ShortcutFieldProps) => (
  <ShortcutTextField
    {...props}
    label={NAME_LABEL}
    maxLength={SHORTCUT_NAME_MAX}
    onChangeText={(text) => onChangeText(stripShortcutNameWhitespace(text))}
  >
    <SingleLineInput
      accessibilityLabel={NAME_LABEL}
      placeholder="예: 시점전환"
      autoCapitalize="none"
      leftElement={<SlashGlyph />}
    />
  </ShortcutTextField>
);

const PROMPT_LABEL = "프롬프트 본문";
const PROMPT_MAX_LENGTH = 400;
const PROMPT_MIN_HEIGHT = 120;

/**
 * Uses the text area's input directly instead of SingleLineInput, so line breaks in a prompt are
 * kept and the counter moves to a footer.
 */
export const ShortcutPromptField = (props: ShortcutFieldProps) => (
  <ShortcutTextField {...props} label={PROMPT_LABEL} maxLength={PROMPT_MAX_LENGTH}>
    <TextArea.Input
      accessibilityLabel={PROMPT_LABEL}
      placeholder="이 단축어가 호출됐을 때 AI 에게 전달할 프롬프트를 입력해주세요"
      size="sm"
      minHeight={PROMPT_MIN_HEIGHT}
    />
    <TextArea.Footer justify="end">
      <TextFieldCounter />
    </TextArea.Footer>
  </ShortcutTextField>
);
