import { createContext, type ReactNode, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { type InputState, keepFieldFocused } from "@/components/common/design/inputParts";
import type { TextSelection } from "@/components/common/design/textInput/TextInputProps";
import type { ColorToken, ColorTokens } from "@/components/common/design/tokens/colors";
import { ALIGN_MAP, addShadowUnits, JUSTIFY_MAP } from "@/components/common/design/utils/layout";
import { getInputBoxShadow } from "@/components/common/design/utils/styles";
import { createContextHook } from "@/lib/createContextHook";

type TextAreaInternalState = "enabled" | "filled" | "typing" | "error" | "error_focus" | "disabled";

export type TextAreaContextValue = {
  value: string;
  /** In UTF-16 code units, like `maxLength` and `selection`. */
  textLength: number;
  hasText: boolean;
  state: InputState;
  internalState: TextAreaInternalState;
  isFocused: boolean;
  isError: boolean;
  isDisabled: boolean;
  maxLength?: number;
  colors: ColorTokens;
  isDark: boolean;
  selection: TextSelection;
  setSelection: (selection: TextSelection) => void;
  setFocused: (isFocused: boolean) => void;
  onTextChange: (text: string) => void;
};

const TextAreaContext = createContext<TextAreaContextValue | null>(null);

/** Changes on every keystroke. */
export const useTextAreaContext = createContextHook(
  TextAreaContext,
  "useTextAreaContext must be used inside a TextArea.Container",
);

export const SPACING = { xs: 4, sm: 6, md: 8, lg: 10, xl: 12 } as const;
export const BORDER_RADIUS = 8;

export type Justify = keyof typeof JUSTIFY_MAP;
export type Align = Exclude<keyof typeof ALIGN_MAP, "baseline">;

export const mapJustify = (key: Justify): ViewStyle["justifyContent"] => JUSTIFY_MAP[key];
export const mapAlign = (key: Align): ViewStyle["alignItems"] => ALIGN_MAP[key];

function buildContainerStyles(
  colors: ColorTokens,
  internalState: TextAreaInternalState,
  focusShadow = true,
  borderColor?: string,
): { containerStyle: ViewStyle } {
  const hasError = internalState === "error" || internalState === "error_focus";
  const isFocused = internalState === "typing" || internalState === "error_focus";
  const isDisabled = internalState === "disabled";
  return {
    containerStyle: {
      backgroundColor: isDisabled ? colors.primaryForeground : colors.bgInput30,
      borderWidth: 1,
      borderColor: hasError ? colors.destructive : (borderColor ?? colors.input),
      borderRadius: BORDER_RADIUS,
      overflow: "hidden",
      opacity: isDisabled ? 0.5 : 1,
      ...(focusShadow && getInputBoxShadow(isFocused, hasError, isDisabled, colors)),
    },
  };
}

/** The field owns its caret and moves it only on request. */
export type TextAreaCaret = {
  caretRequest?: TextSelection;
  onRequestDone: () => void;
  onMove: (selection: TextSelection) => void;
};

const TextAreaCaretContext = createContext<TextAreaCaret | null>(null);
export const useTextAreaCaret = createContextHook(
  TextAreaCaretContext,
  "TextArea.Input must be used within a TextArea.Container",
);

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

/** The text is controlled; focus and caret are shared with the children. */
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
  const [caretRequest, setCaretRequest] = useState<TextSelection>();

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
        // The text can have been shortened since the last selection event.
        selection: { start: Math.min(caret.start, textLength), end: Math.min(caret.end, textLength) },
        setSelection(selection) {
          setCaret(selection);
          setCaretRequest(selection);
        },
        setFocused,
        onTextChange: (text) => onChangeText?.(text),
      }}
    >
      <TextAreaCaretContext
        value={{ caretRequest, onRequestDone: () => setCaretRequest(undefined), onMove: setCaret }}
      >
        <View
          {...keepFieldFocused}
          style={[
            containerStyle,
            typeof boxShadow === "string" && { boxShadow: addShadowUnits(boxShadow) },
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
