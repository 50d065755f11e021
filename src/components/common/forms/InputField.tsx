/*
 * Draws a controlled text field: the text comes in through `value`, and typing or clearing goes
 * out through `onChangeText`, so the owner must pass the new text back. `useFieldFocus` takes the
 * ref and the focus handlers, and what it returns is spread over the box and the input. The only
 * state declared here is whether a password is revealed. An error outranks focus in the border
 * colour, and `disabled` changes the colours, stops editing and removes the clear button.
 */
import Eye from "lucide-react-native/icons/eye";
import EyeOff from "lucide-react-native/icons/eye-off";
import X from "lucide-react-native/icons/x";
import { useState } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useFieldFocus } from "@/components/common/design/inputParts";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextInput, type TextInputProps } from "@/components/common/design/TextInput";
import { Typo } from "@/components/common/design/Typo";
import { getTypoStyle } from "@/components/common/design/tokens/typography";
import { withOpacity } from "@/components/common/design/utils/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * `secureTextEntry` and `editable` are left out because they are derived from `type`, the reveal
 * state and `disabled`; `style` is declared again below as a text style.
 */
export type InputFieldProps = Omit<TextInputProps, "style" | "secureTextEntry" | "editable"> & {
  /** Small text inside the border. */
  label?: string;
  type?: "text" | "password";
  /**
   * Colours the border and sets `aria-invalid`; showing a message is left to the caller, as
   * `TextField` does.
   */
  error?: boolean;
  clearButton?: boolean;
  disabled?: boolean;
  /**
   * Comes last in the input's style list, so it can override `TEXT` and the text colour.
   */
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPressClear?: () => void;
};

/**
 * The paddings follow the spread so that they win over any in the typography style.
 */
const TEXT: TextStyle = {
  ...getTypoStyle("base", "none", "medium"),
  paddingTop: 0,
  paddingBottom: 0,
};

/** The bordered field of the app's forms. */
export function InputField({
  value,
  label,
  type = "text",
  error = false,
  clearButton = false,
  disabled = false,
  style,
  containerStyle,
  onPressClear,
  onChangeText,
  onFocus,
  onBlur,
  ref,
  ...props
}: InputFieldProps) {
  const { colors } = useColors();
  // A password is masked while this is false, so a remount hides it again.
  const [isRevealed, setRevealed] = useState(false);
  // `ref`, `onFocus` and `onBlur` reach the input through this hook, not through `props`.
  // `fieldProps` is spread last there, so it wins over props of the same name.
  const { isFocused, fieldProps, boxProps } = useFieldFocus({ ref, isEditable: !disabled, onFocus, onBlur });
  const restingBorder = isFocused ? "lineGray1" : "lineGray3";

  // The clear button needs its ternary: with `&&` alone, an empty `value` would leave a bare
  // string among native views, which React Native rejects.
  return (
    <VStack
      {...boxProps}
      width="100%"
      pv={11}
      ph={16}
      gap={2}
      borderRadius={8}
      borderColor={error ? "destructive" : restingBorder}
      bgColor={disabled ? withOpacity(colors.hover, 0.08) : "card"}
      style={containerStyle}
    >
      <HStack alignItems="center" justifyContent="space-between" gap={8}>
        <VStack flex={1}>
          {label ? (
            <Typo weight="medium" fontColor="mutedForeground">
              {label}
            </Typo>
          ) : null}
          <TextInput
            accessibilityLabel={label}
            {...props}
            value={value}
            secureTextEntry={type === "password" && !isRevealed}
            placeholderTextColor={colors.mutedForeground}
            editable={!disabled}
            aria-invalid={error}
            style={[TEXT, { color: disabled ? colors.mutedForeground : colors.primary }, style]}
            onChangeText={onChangeText}
            {...fieldProps}
          />
        </VStack>
        {clearButton && value && !disabled ? (
          <ThemedIcon.Pressable
            accessibilityRole="button"
            accessibilityLabel="입력한 내용 지우기"
            color="lineGray2"
            hitSlop={10}
            onPress={() => {
              // `onPressClear` runs first, before the owner is told of the empty text.
              onPressClear?.();
              onChangeText?.("");
            }}
          >
            <X />
          </ThemedIcon.Pressable>
        ) : null}
        {type === "password" && (
          <ThemedIcon.Pressable
            accessibilityRole="button"
            accessibilityLabel={isRevealed ? "비밀번호 숨기기" : "비밀번호 보기"}
            color="lineGray2"
            hitSlop={10}
            onPress={() => setRevealed(!isRevealed)}
          >
            {isRevealed ? <EyeOff /> : <Eye />}
          </ThemedIcon.Pressable>
        )}
      </HStack>
    </VStack>
  );
}
