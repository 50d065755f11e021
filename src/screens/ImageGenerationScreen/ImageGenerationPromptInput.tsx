import SlidersHorizontal from "lucide-react-native/icons/sliders-horizontal";
import WandSparkles from "lucide-react-native/icons/wand-sparkles";
import { useRef, useState } from "react";
import { Platform, StyleSheet, type TextInput as TextField, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { IconButton } from "@/components/common/design/IconButton";
import { keepFieldFocused } from "@/components/common/design/input/keepFieldFocused";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextInput } from "@/components/common/design/TextInput";
import { Typo } from "@/components/common/design/Typo";
import { getTypoStyle } from "@/components/common/design/tokens/typography";
import { useIsTyping } from "@/components/common/hooks/useIsTyping";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { layout } from "@/components/common/layouts/layout";
import type { ImageGenerationOptions, ImageGenerationType } from "@/features/imageGeneration/records";
import { getPriceLabel } from "@/lib/prices";

const MAX_PROMPT_LENGTH = 1000;

/** Prompts of library jobs or from the prompt helper may be too long. */
function isValidPrompt(prompt: string) {
  const { length } = prompt.trim();
  return length > 0 && length <= MAX_PROMPT_LENGTH;
}

type AutoCompleteButtonProps = {
  type: "collapsed" | "expanded";
  isPending: boolean;
  onPress: () => void;
  tabType: ImageGenerationType;
};

const HELPER_LABEL = "프롬프트 헬퍼";

const buttonStyles = StyleSheet.create({
  absent: { width: 2 },
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    borderRadius: 100,
    overflow: "hidden",
  },
  collapsed: { width: 28, height: 28 },
  expanded: { borderWidth: 1, paddingVertical: 8, paddingHorizontal: 12 },
  veil: { opacity: 0.1, pointerEvents: "none" },
});

/** Improves the prompt. Without one, it suggests a new one. */
function AutoCompleteButton({ type, isPending, onPress, tabType }: AutoCompleteButtonProps) {
  const { colors } = useColors();
  const [isPressed, setPressed] = useState(false);
  if (tabType === "variation") return <View style={buttonStyles.absent} />;
  const isExpanded = type === "expanded";
  return (
    <Pressable
      role="button"
      aria-label={HELPER_LABEL}
      aria-busy={isPending}
      disabled={isPending}
      hitSlop={6}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      onPress={onPress}
      style={[
        buttonStyles.button,
        isExpanded
          ? [buttonStyles.expanded, { borderColor: colors.border }]
          : [buttonStyles.collapsed, { backgroundColor: colors.accent }],
      ]}
    >
      <ThemedIcon color={isExpanded ? "lineGray2" : "lineGray1"} width={14}>
        <WandSparkles />
      </ThemedIcon>
      {isExpanded && (
        <Typo size="xs" leading="none" weight="medium" fontColor="lineGray2">
          {isPending ? "진행중" : HELPER_LABEL}
        </Typo>
      )}
      {(isPressed || isPending) && (
        <View style={[layout.absoluteFill, buttonStyles.veil, { backgroundColor: colors.hover }]} />
      )}
    </Pressable>
  );
}

type GenerationControlSectionProps = {
  value: string;
  pebbitCost: number;
  canGenerate: boolean;
  onPressOptionButton: () => void;
  onPressGenerateButton: () => void;
};

const GenerationControlSection = ({
  value,
  pebbitCost,
  canGenerate,
  onPressOptionButton,
  onPressGenerateButton,
}: GenerationControlSectionProps) => (
  <HStack alignItems="center" justifyContent="space-between" gap={12} pv={8} ph={16}>
    <IconButton
      variant="outline"
      size="large"
      icon={SlidersHorizontal}
      accessibilityLabel="이미지 생성 옵션"
      onPress={onPressOptionButton}
    />
    <Button
      flex={1}
      variant="brand"
      size="large"
      label="이미지 생성"
      accessibilityLabel={getPriceLabel("이미지 생성", pebbitCost)}
      loading={!canGenerate}
      disabled={!isValidPrompt(value)}
      onPress={onPressGenerateButton}
      RightElement={
        <HStack alignItems="center" gap={8}>
          <ThemedIcon width={16}>
            <PebbitIcon />
          </ThemedIcon>
          <Typo leading="none" weight="medium" fontColor="whiteAllMode">
            {pebbitCost}
          </Typo>
        </HStack>
      }
    />
  </HStack>
);

type PromptInputFooterProps = {
  value: string;
  tabType: ImageGenerationType;
  isPromptAutoCompletePending: boolean;
  onPressAutoComplete: () => void;
};

const PromptInputFooter = ({
  value,
  tabType,
  isPromptAutoCompletePending,
  onPressAutoComplete,
}: PromptInputFooterProps) => (
  <HStack alignSelf="stretch" alignItems="flex-end" justifyContent="space-between">
    <AutoCompleteButton
      type="expanded"
      tabType={tabType}
      isPending={isPromptAutoCompletePending}
      onPress={onPressAutoComplete}
    />
    <Typo size="xs" leading="none" weight="medium" fontColor="lineGray3">
      {value.length}/{MAX_PROMPT_LENGTH}
    </Typo>
  </HStack>
);

type ImageGenerationPromptInputProps = {
  value: string;
  tabType: ImageGenerationType;
  canGenerateImage: boolean;
  isPromptAutoCompletePending: boolean;
  /** For all images. */
  pebbitCost: number;
  onUpdateOptions: (change: Partial<ImageGenerationOptions>) => void;
  onPressOptionButton: (onClose: () => void) => void;
  onPressGenerateButton: () => void;
  onPressAutoComplete: () => void;
};

const BLURRED_PLACEHOLDER = "만들고 싶은 이미지를 차례대로 설명해 보세요";
const PROMPT_PLACEHOLDERS = {
  generate: `${BLURRED_PLACEHOLDER}\n(성별, 포즈, 얼굴, 표정, 자세, 구도, 의상, 배경, 그 외)`,
  variation: "바꾸고 싶은 부분을 자연스럽게 적어 보세요",
};

const inputStyles = StyleSheet.create({
  place: { paddingVertical: 8, paddingHorizontal: 16 },
  box: { borderWidth: 1 },
  collapsed: {
    flexDirection: "row",
    alignItems: "center",
    height: 42,
    borderRadius: 20,
    gap: 8,
    paddingLeft: 8,
    paddingRight: 16,
  },
  expanded: { alignItems: "flex-start", borderRadius: 16, gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  line: { flex: 1, maxHeight: 24, padding: 0, ...(Platform.OS === "ios" && { marginBottom: 8 }) },
  lines: { alignSelf: "stretch", minHeight: 65, maxHeight: 100, padding: 0, paddingTop: 12 },
});

/** The prompt's field. Its toolbar is only visible while it has focus. */
export function ImageGenerationPromptInput({
  value,
  tabType,
  canGenerateImage,
  isPromptAutoCompletePending,
  pebbitCost,
  onUpdateOptions,
  onPressOptionButton,
  onPressGenerateButton,
  onPressAutoComplete,
}: ImageGenerationPromptInputProps) {
  const { colors } = useColors();
  const field = useRef<TextField>(null);
  const box = useRef<View>(null);
  const isTyping = useIsTyping(field, box);
  return (
    <View ref={box} {...keepFieldFocused}>
      <View style={inputStyles.place}>
        <View
          style={[
            inputStyles.box,
            isTyping
              ? [inputStyles.expanded, { borderColor: colors.lineGray1 }]
              : [inputStyles.collapsed, { borderColor: colors.lineGray3 }],
          ]}
        >
          {!isTyping && (
            <AutoCompleteButton
              type="collapsed"
              tabType={tabType}
              isPending={isPromptAutoCompletePending}
              onPress={onPressAutoComplete}
            />
          )}
          <TextInput
            ref={field}
            multiline
            scrollEnabled={isTyping}
            value={value}
            onChangeText={(prompt) => onUpdateOptions({ prompt })}
            maxLength={MAX_PROMPT_LENGTH}
            placeholder={isTyping ? PROMPT_PLACEHOLDERS[tabType] : BLURRED_PLACEHOLDER}
            placeholderTextColor={colors.mutedForeground}
            accessibilityLabel="이미지 설명"
            textAlignVertical="top"
            style={[
              getTypoStyle("sm", "paragraph", "medium"),
              { color: colors.primary },
              isTyping ? inputStyles.lines : inputStyles.line,
            ]}
          />
          {isTyping && (
            <PromptInputFooter
              value={value}
              tabType={tabType}
              isPromptAutoCompletePending={isPromptAutoCompletePending}
              onPressAutoComplete={onPressAutoComplete}
            />
          )}
        </View>
      </View>
      {isTyping && (
        <GenerationControlSection
          value={value}
          pebbitCost={pebbitCost}
          canGenerate={canGenerateImage}
          onPressOptionButton={() => onPressOptionButton(() => field.current?.focus())}
          onPressGenerateButton={() => {
            // The button disappears with the toolbar. Focus the field first, so that keyboard users don't
            // lose their place.
            field.current?.focus();
            onPressGenerateButton();
          }}
        />
      )}
    </View>
  );
}
