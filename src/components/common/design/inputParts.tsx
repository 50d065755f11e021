/*
 * Holds the common parts of boxed text inputs: the box's style, a button that clears the text, and
 * the focus handling that ties box and field together. The input spreads one set of props on its
 * box and another on its field, then feeds the returned focus flag into the style. The clear
 * button works through callbacks alone and knows nothing of the field's ref.
 */
import X from "lucide-react-native/icons/x";
import { type MouseEvent, type Ref, use, useImperativeHandle, useRef, useState } from "react";
import { Platform, type TextInput, type TextInputProps, type ViewProps, type ViewStyle } from "react-native";
import { useColors } from "./hooks/useColors";
import { Pressable } from "./Pressable";
import { ThemedIcon } from "./ThemedIcon";
import { FieldsLocked } from "./textInput/TextInputProps";
import type { ColorTokens } from "./tokens/colors";
import { addShadowUnits } from "./utils/layout";
import { getInputBoxShadow } from "./utils/styles";

/** Props for the box around a text field: in browsers, a press on a button inside would close the keyboard. */
export const keepFieldFocused: object =
  Platform.OS === "web"
    ? {
        onMouseDown(event: MouseEvent) {
          const isField = (event.target as Element).matches("input, textarea");
          // Preventing the default of a mouse press stops the browser from moving the focus. The
          // field itself is left out, because there the default places the caret and starts a
          // selection.
          if (!isField) event.preventDefault();
        },
      }
    : {};

export type InputState = "enabled" | "error" | "disabled";

const BOX: ViewStyle = {
  flexDirection: "row",
  gap: 8,
  paddingHorizontal: 12,
  paddingVertical: 8,
  borderWidth: 1,
  borderRadius: 8,
};
const ONE_LINE: ViewStyle = { alignItems: "center", height: 40 };
/**
 * One line has a fixed height of 40; several lines start there and stop growing at 100.
 */
const LINES: ViewStyle = { alignItems: "flex-end", minHeight: 40, maxHeight: 100 };

type InputBoxStyleOptions = {
  colors: ColorTokens;
  state: InputState;
  isFocused: boolean;
  hasShadow?: boolean;
  multiline?: boolean;
};

/** The border has its unfocused colour. */
export function getInputBoxStyle({
  colors,
  state,
  isFocused,
  hasShadow = true,
  multiline,
}: InputBoxStyleOptions): ViewStyle {
  const hasError = state === "error";
  const isDisabled = state === "disabled";
  // Later spreads win over earlier ones. Without a shadow the last one spreads false, which adds
  // no key at all.
  return {
    ...BOX,
    ...(multiline ? LINES : ONE_LINE),
    backgroundColor: isDisabled ? colors.primaryForeground : colors.bgInput30,
    borderColor: hasError ? colors.destructive : colors.input,
    opacity: isDisabled ? 0.5 : 1,
    ...(hasShadow && {
      boxShadow: addShadowUnits(getInputBoxShadow(isFocused, hasError, isDisabled, colors).boxShadow),
    }),
  };
}

const CIRCLE: ViewStyle = {
  width: 16,
  height: 16,
  borderRadius: 8,
  borderWidth: 0.5,
  alignItems: "center",
  justifyContent: "center",
};

type Props = { onChangeText?: (text: string) => void; onClear?: () => void };

export function ClearButton({ onChangeText, onClear }: Props) {
  const { colors } = useColors();
  // Follows the lock that the surrounding fields share, rather than a prop.
  const isLocked = use(FieldsLocked);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="입력한 내용 지우기"
      disabled={isLocked}
      hitSlop={8}
      style={{ ...CIRCLE, borderColor: colors.border, backgroundColor: colors.secondary }}
      onPress={() => {
        // Text goes out before onClear, so a handler that refocuses or resets something runs
        // second.
        onChangeText?.("");
        onClear?.();
      }}
    >
      <ThemedIcon icon={X} color="ring" size={16} />
    </Pressable>
  );
}

type FieldFocusOptions = Pick<TextInputProps, "onFocus" | "onBlur"> & {
  ref?: Ref<TextInput>;
  isEditable: boolean;
};

/** Also focuses the field on a press beside its text. */
export function useFieldFocus({ ref, isEditable, onFocus, onBlur }: FieldFocusOptions) {
  const field = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  // Lets the caller's ref and the local one point to the same field. The cast relies on fieldProps
  // being spread on a mounted input.
  useImperativeHandle(ref, () => field.current as TextInput);

  const fieldProps: Pick<TextInputProps, "onFocus" | "onBlur"> & { ref: Ref<TextInput> } = {
    ref: field,
    onFocus(event) {
      // The flag is set before the caller's handler runs; both handlers are wrapped so that
      // neither use of the event is lost.
      setFocused(true);
      onFocus?.(event);
    },
    onBlur(event) {
      setFocused(false);
      onBlur?.(event);
    },
  };
  const boxProps: ViewProps = {
    ...keepFieldFocused,
    // Claiming the touch is what makes the release below arrive. When not editable, the box leaves
    // the touch alone.
    onStartShouldSetResponder: () => isEditable,
    onResponderRelease: () => field.current?.focus(),
  };
  return { isFocused, fieldProps, boxProps };
}
