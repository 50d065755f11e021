/*
 * Renders the text box for an intervention, with a back chip, a send button, a link to the notice
 * and a character counter. The text lives in the parent: each edit goes out through setInput and
 * returns as input, which also drives the counter, the border colour and whether sending is
 * possible. The keyboard store adds the second condition for the border and decides whether the
 * field scrolls. Opening the notice from here is purely informative, since its confirm button just
 * hides the sheet.
 */
import ArrowUp from "lucide-react-native/icons/arrow-up";
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import CircleAlert from "lucide-react-native/icons/circle-alert";
import { useRef } from "react";
import { Pressable as ReactNativePressable, StyleSheet, type TextInput as TextInputRef } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextInput } from "@/components/common/design/TextInput";
import { Typo } from "@/components/common/design/Typo";
import { getTypoStyle } from "@/components/common/design/tokens/typography";
import { keepsColors } from "@/components/common/design/utils/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { ARPGInterveneNoticeBottomSheet } from "./guideSheets";

/**
 * The radius is half of the 28-point side, which makes the button a circle. Change them together.
 */
const inputSendButtonStyles = StyleSheet.create({
  button: { width: 28, height: 28, borderRadius: 14, alignItems: "center", justifyContent: "center" },
});

/**
 * Has no rule of its own for when to send; ARPGInterveneInput passes a flag that combines the
 * parent's disabled state with a check for blank text.
 */
function InputSendButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  const { colors } = useColors();
  return (
    <Pressable
      role="button"
      accessibilityLabel="보내기"
      hitSlop={6}
      disabled={disabled}
      onPress={onPress}
      style={[
        inputSendButtonStyles.button,
        keepsColors,
        { backgroundColor: disabled ? colors.lineGray3 : colors.primary },
      ]}
    >
      <ThemedIcon width={20} color="card">
        <ArrowUp />
      </ThemedIcon>
    </Pressable>
  );
}

/**
 * The input is controlled, so the parent must store what setInput receives or typing has no
 * visible effect.
 */
type Props = {
  input: string;
  setInput: (text: string) => void;
  onPressBack: () => void;
  onPressSend: () => void;
  autoFocus?: boolean;
  /** Disables sending; the text can still be edited. */
  disabled?: boolean;
};

/**
 * Shared by the field's limit and the counter, so the two can't drift apart. A text of 37
 * characters shows as 37/100.
 */
const MAX_LENGTH = 100;
/**
 * The box starts at 84 points and grows with the text, while the field stops at 100, beyond which
 * the text has to scroll. The field's own padding is zeroed because the box already supplies 12.
 */
const interveneInputStyles = StyleSheet.create({
  box: {
    minHeight: 84,
    borderRadius: 20,
    borderWidth: 1,
    padding: 12,
    gap: 8,
    justifyContent: "space-between",
  },
  field: { maxHeight: 100, padding: 0 },
  chip: { borderRadius: 20, borderWidth: 1 },
});

/**
 * Sending needs a text that isn't blank after trimming: three spaces count as 3/100 but leave the
 * button disabled. The text itself is handed on untrimmed, since trim is used just for this check.
 * The disabled prop affects the send button alone, so a player can prepare the next text while a
 * turn is still running.
 */
export function ARPGInterveneInput({
  input,
  setInput,
  onPressBack,
  onPressSend,
  autoFocus,
  disabled = false,
}: Props) {
  const { colors } = useColors();
  // The same sheet host shows the notice and hides it again, so confirming there needs no state in
  // this component.
  const { show, hide } = useCustomScreenTrueSheet();
  const isKeyboardOpen = useKeyboardStore(({ keyboardVisible }) => keyboardVisible);
  // Lets a press anywhere in the surrounding box, including its padding, focus the field.
  const fieldRef = useRef<TextInputRef>(null);
  // The stronger border stays while there is text, even with the keyboard closed. It fades once
  // the field is empty and the keyboard is gone.
  const borderColor = isKeyboardOpen || input ? colors.lineGray1 : colors.lineGray3;

  // The outer pressable is a convenience for touch alone. It is marked as not accessible so that
  // screen readers reach the field and buttons inside it one by one, and its tabIndex of -1 keeps
  // it out of the keyboard's tab order.
  return (
    <VStack ph={20} pv={12} gap={8}>
      <ReactNativePressable
        accessible={false}
        tabIndex={-1}
        style={[interveneInputStyles.box, { borderColor }]}
        onPress={() => fieldRef.current?.focus()}
      >
        <TextInput
          ref={fieldRef}
          multiline
          autoFocus={autoFocus}
          value={input}
          onChangeText={setInput}
          maxLength={MAX_LENGTH}
          scrollEnabled={isKeyboardOpen}
          placeholder="개입 내용 입력하기"
          accessibilityLabel="개입 내용 입력하기"
          placeholderTextColor={colors.mutedForeground}
          selectionColor={colors.brand}
          style={[
            getTypoStyle("md", "paragraph", "medium"),
            interveneInputStyles.field,
            { color: colors.primary },
          ]}
        />
        <HStack alignItems="center" justifyContent="space-between">
          <HStack.Pressable
            role="button"
            alignItems="center"
            gap={2}
            ph={8}
            pv={4}
            hitSlop={8}
            bgColor="popover"
            style={[interveneInputStyles.chip, { borderColor: colors.border }]}
            onPress={onPressBack}
          >
            <ThemedIcon width={12} color="lineGray2">
              <ChevronLeft />
            </ThemedIcon>
            <Typo size="xs" fontColor="lineGray2">
              뒤로가기
            </Typo>
          </HStack.Pressable>
          <InputSendButton disabled={disabled || !input.trim()} onPress={onPressSend} />
        </HStack>
      </ReactNativePressable>
      <HStack alignItems="center" justifyContent="space-between">
        <HStack.Pressable
          role="button"
          alignItems="center"
          gap={4}
          hitSlop={8}
          onPress={() =>
            void show({
              Component: (
                <ARPGInterveneNoticeBottomSheet onPressInterventionNoticeConfirm={() => void hide()} />
              ),
              trueSheetProps: { accessibilityLabel: "개입하기 유의사항" },
            })
          }
        >
          <ThemedIcon width={16} color="lineGray3">
            <CircleAlert />
          </ThemedIcon>
          <Typo size="xs" fontColor="lineGray3">
            유의사항
          </Typo>
        </HStack.Pressable>
        <Typo size="xs" fontColor="lineGray3">
          {input.length}/{MAX_LENGTH}
        </Typo>
      </HStack>
    </VStack>
  );
}
