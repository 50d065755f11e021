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
  errorMessage: string | null;
};

type ShortcutTextFieldProps = ShortcutFieldProps & { label: string; maxLength: number; children: ReactNode };

/** A text of the shortcut between its label and what the server says about it. */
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

/** A name is one word: the text behind "/" ends with the first space. */
const stripShortcutNameWhitespace = (text: string) => text.replace(/\s/g, "");

const sanitizeSingleLine = (text: string) => text.replace(/[\r\n\t]/g, "");

const HEIGHT = 44;
const SingleLineInputStyles = StyleSheet.create({ input: { flex: 1, paddingLeft: 0, paddingRight: 0 } });

/** A field of one line with its counter beside it. */
const SingleLineInput = ({ leftElement, ...input }: TextAreaInputProps & { leftElement?: ReactNode }) => (
  <HStack alignItems="center" gap={4} ph={12}>
    {leftElement}
    <TextArea.Input
      {...input}
      multiline={false}
      autoCorrect={false}
      size="sm"
      minHeight={HEIGHT}
      style={SingleLineInputStyles.input}
    />
    <TextFieldCounter />
  </HStack>
);

const SHORTCUT_DESCRIPTION_FIELD_LABEL = "설명";
const SHORTCUT_DESCRIPTION_FIELD_LONGEST = 30;

export const ShortcutDescriptionField = ({ onChangeText, ...props }: ShortcutFieldProps) => (
  <ShortcutTextField
    {...props}
    label={SHORTCUT_DESCRIPTION_FIELD_LABEL}
    maxLength={SHORTCUT_DESCRIPTION_FIELD_LONGEST}
    onChangeText={(text) => onChangeText(sanitizeSingleLine(text))}
  >
    <SingleLineInput
      accessibilityLabel={SHORTCUT_DESCRIPTION_FIELD_LABEL}
      placeholder="이 단축어의 용도를 짧게 적어주세요"
    />
  </ShortcutTextField>
);

type ShortcutHubPublicFieldProps = {
  checked: boolean;
  onChange: (isPublic: boolean) => void;
  blocked?: boolean;
};

const TEXTS = {
  open: {
    title: "단축어 허브에 공개",
    body: "다른 유저가 내 단축어를 살펴보고 담아갈 수 있어요. 내 단축어 삭제 시 허브에서도 사라져요.",
  },
  blocked: {
    title: "운영자에 의해 비공개 처리된 단축어예요.",
    body: "공개를 원할 경우 고객센터로 문의해 주세요.",
  },
};

const ShortcutHubPublicFieldStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  blocked: { opacity: 0.6 },
});

/** Whether others may find the shortcut in the hub. */
export function ShortcutHubPublicField({ checked, onChange, blocked = false }: ShortcutHubPublicFieldProps) {
  const { title, body } = TEXTS[blocked ? "blocked" : "open"];
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={title}
      aria-checked={checked}
      aria-disabled={blocked}
      disabled={blocked}
      onPress={() => onChange(!checked)}
      style={[ShortcutHubPublicFieldStyles.row, blocked && ShortcutHubPublicFieldStyles.blocked]}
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

/** What is typed before the name in a chat. */
function SlashGlyph() {
  const { isFocused } = useTextAreaContext();
  return (
    <Typo aria-hidden size="sm" fontColor={isFocused ? "foreground" : "mutedForeground"}>
      /
    </Typo>
  );
}

const SHORTCUT_NAME_FIELD_LABEL = "단축어 이름";

export const ShortcutNameField = ({ onChangeText, ...props }: ShortcutFieldProps) => (
  <ShortcutTextField
    {...props}
    label={SHORTCUT_NAME_FIELD_LABEL}
    maxLength={SHORTCUT_NAME_MAX}
    onChangeText={(text) => onChangeText(stripShortcutNameWhitespace(text))}
  >
    <SingleLineInput
      accessibilityLabel={SHORTCUT_NAME_FIELD_LABEL}
      placeholder="예: 시점전환"
      autoCapitalize="none"
      leftElement={<SlashGlyph />}
    />
  </ShortcutTextField>
);

const SHORTCUT_PROMPT_FIELD_LABEL = "프롬프트 본문";
const SHORTCUT_PROMPT_FIELD_LONGEST = 400;
const LEAST_HEIGHT = 120;

export const ShortcutPromptField = (props: ShortcutFieldProps) => (
  <ShortcutTextField {...props} label={SHORTCUT_PROMPT_FIELD_LABEL} maxLength={SHORTCUT_PROMPT_FIELD_LONGEST}>
    <TextArea.Input
      accessibilityLabel={SHORTCUT_PROMPT_FIELD_LABEL}
      placeholder="이 단축어가 호출됐을 때 AI 에게 전달할 프롬프트를 입력해주세요"
      size="sm"
      minHeight={LEAST_HEIGHT}
    />
    <TextArea.Footer justify="end">
      <TextFieldCounter />
    </TextArea.Footer>
  </ShortcutTextField>
);
