import { type ReactNode, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { InputState } from "@/components/common/design/input/InputState";
import { keepFieldFocused } from "@/components/common/design/input/keepFieldFocused";
import type { TextSelection } from "@/components/common/design/textInput/TextInputProps";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { toDrawableShadow } from "@/components/common/design/utils/layout";
import { buildContainerStyles } from "./styles";
import { TextAreaCaretContext } from "./TextAreaCaretContext";
import { TextAreaContext, type TextAreaInternalState } from "./TextAreaContext";

export type TextAreaContainerProps = {
  children?: ReactNode;
  state?: InputState;
  value?: string;
  onChangeText?: (text: string) => void;
  maxLength?: number;
  focusShadow?: boolean;
  borderColor?: ColorToken;
  style?: StyleProp<ViewStyle>;
};

function getInternalState(state: InputState, isFocused: boolean, hasText: boolean): TextAreaInternalState {
  if (state === "disabled") return "disabled";
  if (state === "error") return isFocused ? "error_focus" : "error";
  if (isFocused) return "typing";
  return hasText ? "filled" : "enabled";
}

const START = { start: 0, end: 0 };

/** The bordered box. The text stays the caller's; focus and caret are shared with everything inside. */
export function TextAreaContainer({
  children,
  state = "enabled",
  value = "",
  onChangeText,
  maxLength,
  focusShadow = true,
  borderColor,
  style,
}: TextAreaContainerProps) {
  const { colors, isDark } = useColors();
  const [isFocused, setFocused] = useState(false);
  const [caret, setCaret] = useState<TextSelection>(START);
  const [order, setOrder] = useState<TextSelection>();

  const textLength = value.length;
  const hasText = textLength > 0;
  const internalState = getInternalState(state, isFocused, hasText);
  const { containerStyle } = buildContainerStyles(
    colors,
    internalState,
    focusShadow,
    borderColor && colors[borderColor],
  );
  const { boxShadow } = containerStyle;

  return (
    <TextAreaContext
      value={{
        value,
        textLength,
        hasText,
        state,
        internalState,
        isFocused,
        isError: state === "error",
        isDisabled: state === "disabled",
        maxLength,
        colors,
        isDark,
        // The text may have been shortened from outside since the caret last moved.
        selection: { start: Math.min(caret.start, textLength), end: Math.min(caret.end, textLength) },
        setSelection(selection) {
          setCaret(selection);
          setOrder(selection);
        },
        setFocused,
        onTextChange: (text) => onChangeText?.(text),
      }}
    >
      <TextAreaCaretContext value={{ order, onOrderDone: () => setOrder(undefined), onMove: setCaret }}>
        <View
          {...keepFieldFocused}
          style={[
            containerStyle,
            typeof boxShadow === "string" && { boxShadow: toDrawableShadow(boxShadow) },
            style,
          ]}
        >
          {children}
        </View>
      </TextAreaCaretContext>
    </TextAreaContext>
  );
}
TextAreaContainer.displayName = "TextArea.Container";
