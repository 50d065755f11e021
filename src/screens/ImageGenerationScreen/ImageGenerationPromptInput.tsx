/*
 * Renders the image prompt's field in two shapes: a one-line pill while idle, and a taller box
 * with a footer and a generation toolbar while the user is typing. useIsTyping supplies that state
 * from the field and the view around it, and the layout, placeholder and visible buttons follow
 * from it. The prompt itself belongs to the parent: edits go up through onUpdateOptions and come
 * back as value. Opening the options or generating an image is also left to the parent, with the
 * focus led back to the field.
 */
import { useRef } from "react";
import { Platform, StyleSheet, type TextInput as TextField, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { keepFieldFocused } from "@/components/common/design/inputParts";
import { TextInput } from "@/components/common/design/TextInput";
import { getTypoStyle } from "@/components/common/design/tokens/typography";
import { useIsTyping } from "@/components/common/hooks/useIsTyping";
import type { ImageGenerationOptions, ImageGenerationType } from "@/features/imageGeneration/records";

import {
  AutoCompleteButton,
  GenerationControlSection,
  MAX_PROMPT_LENGTH,
  PromptInputFooter,
} from "./PromptControls";

type ImageGenerationPromptInputProps = {
  /**
   * The field is controlled, so an edit lasts only if the parent passes it back here.
   */
  value: string;
  tabType: ImageGenerationType;
  canGenerateImage: boolean;
  isPromptAutoCompletePending: boolean;
  /** For all images. */
  pebbitCost: number;
  /**
   * Receives just the changed options. Typing sends { prompt } alone, so the parent has to merge
   * it with the rest.
   */
  onUpdateOptions: (change: Partial<ImageGenerationOptions>) => void;
  /**
   * The parent should call onClose when its options close: it focuses the field again, which
   * brings back the toolbar.
   */
  onPressOptionButton: (onClose: () => void) => void;
  onPressGenerateButton: () => void;
  onPressAutoComplete: () => void;
};

const BLURRED_PLACEHOLDER = "만들고 싶은 이미지를 차례대로 설명해 보세요";
/**
 * Looked up by tabType while typing, so each type needs an entry. The text for generate repeats
 * the blurred one and adds a line of hints, so focusing the field extends the placeholder instead
 * of replacing it.
 */
const PROMPT_PLACEHOLDERS = {
  generate: `${BLURRED_PLACEHOLDER}\n(성별, 포즈, 얼굴, 표정, 자세, 구도, 의상, 배경, 그 외)`,
  variation: "바꾸고 싶은 부분을 자연스럽게 적어 보세요",
};

/**
 * The collapsed pill has a fixed height of 42 around a field of at most 24. The expanded box has
 * no height of its own and follows the field, which grows from 65 to 100 and scrolls beyond that.
 */
const inputStyles = StyleSheet.create({
  container: { paddingVertical: 8, paddingHorizontal: 16 },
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
  // Attached to the outermost view, so it spans the toolbar as well as the bordered field.
  const box = useRef<View>(null);
  // Footer and toolbar are mounted only while this is true, the collapsed autocomplete button only
  // while it is false. A false child still holds its slot, so TextInput keeps its position in both
  // shapes; React then doesn't remount it, and the focus survives the switch.
  const isTyping = useIsTyping(field, box);
  return (
    <View ref={box} {...keepFieldFocused}>
      <View style={inputStyles.container}>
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
