import { type ComponentProps, type ReactNode, type RefObject, useEffect, useEffectEvent } from "react";
import { Platform, StyleSheet, type TextInput, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { TextArea } from "@/components/common/design/TextArea";
import { useFocusAfterKeyboardSubmit } from "@/components/common/layers/focus";
import { ShortcutAwareTextInput } from "@/components/shortcuts/shortcutAwareTextInput";
import type { useExpandableInput } from "./useExpandableInput";

const DragHandleStyles = StyleSheet.create({
  resting: { height: 8 },
  strip: { height: 20, paddingTop: 16, alignItems: "center" },
  bar: { width: 40, height: 4, borderRadius: 2 },
});

/** Browsers hand a touch beside a text field to that field, unless what was touched takes presses itself. */
const TAKES_TOUCHES: object = Platform.OS === "web" ? { onClick() {} } : {};

/** The edge by which the input is pulled up. */
function DragHandle({ isVisible }: { isVisible: boolean }) {
  const { colors } = useColors();
  if (!isVisible) return <View style={DragHandleStyles.resting} />;
  return (
    <View {...TAKES_TOUCHES} style={DragHandleStyles.strip}>
      <View style={[DragHandleStyles.bar, { backgroundColor: colors.border }]} />
    </View>
  );
}

type Props = Pick<
  ComponentProps<typeof ShortcutAwareTextInput>,
  "chip" | "selection" | "onSelectionChange" | "allowFontScaling" | "onFocus" | "onBlur" | "placeholder"
> & {
  inputRef: RefObject<TextInput | null>;
  value: string;
  onChangeText: (text: string) => void;
  isTyping: boolean;
  isDisabled?: boolean;
  /** Takes its ground and its line from the bar it stands in. */
  isInBar?: boolean;
  height: ReturnType<typeof useExpandableInput>;
  /** Leads the writer into the text. */
  onPressInput: () => void;
  /** The buttons under the text. */
  footer: ReactNode;
};

const styles = StyleSheet.create({
  area: { flex: 1, borderWidth: 0, borderTopWidth: 1, borderRadius: 0, paddingHorizontal: 8 },
  inBar: { borderTopWidth: 0, backgroundColor: "transparent" },
});

/** The text field of a story chat with its buttons, which grows with what is written. */
export function InputFrame({
  inputRef,
  value,
  onChangeText,
  isTyping,
  isDisabled = false,
  isInBar = false,
  height,
  onPressInput,
  footer,
  ...field
}: Props) {
  const registerFocus = useEffectEvent(() => height.registerFocusCallback(onPressInput));
  useEffect(() => registerFocus(), []);
  useFocusAfterKeyboardSubmit(inputRef, value);

  return (
    <Animated.View style={height.containerAnimatedStyle}>
      <TextArea.Container
        state={isDisabled ? "disabled" : "enabled"}
        focusShadow={false}
        borderColor="border"
        value={value}
        onChangeText={onChangeText}
        style={[styles.area, isInBar && styles.inBar]}
      >
        <GestureDetector gesture={height.panGesture}>
          <View collapsable={false} testID="input-edge">
            <DragHandle isVisible={isTyping} />
          </View>
        </GestureDetector>
        <Animated.View style={height.textInputAnimatedStyle}>
          <ShortcutAwareTextInput
            placeholder="메시지 보내기"
            {...field}
            ref={inputRef}
            accessibilityLabel="메시지"
            minHeight={0}
            scrollEnabled
            onContentSizeChange={({ nativeEvent }) =>
              height.onContentSizeChange(nativeEvent.contentSize.height)
            }
          />
        </Animated.View>
        {footer}
      </TextArea.Container>
    </Animated.View>
  );
}
