/*
 * Lays out the chat's text field: a drag strip on top, the text in the middle, the caller's footer
 * below. The heights come from the `height` object of `useExpandableInput`, whose animated styles
 * size the outer view and the text, and whose pan gesture sits on the strip. In return this
 * component reports the text's content height and registers how to focus the field. Text and
 * change handler go to `TextArea.Container`, not to the input itself.
 */
import { type ComponentProps, type ReactNode, type RefObject, useEffect, useEffectEvent } from "react";
import { Platform, StyleSheet, type TextInput, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { TextArea } from "@/components/common/design/TextArea";
import { useFocusAfterKeyboardSubmit } from "@/components/common/layers/focus";
import { ShortcutAwareTextInput } from "@/components/shortcuts/shortcutAwareTextInput";
import type { useExpandableInput } from "./useExpandableInput";

const handleStyles = StyleSheet.create({
  resting: { height: 8 },
  strip: { height: 20, paddingTop: 16, alignItems: "center" },
  bar: { width: 40, height: 4, borderRadius: 2 },
});

/** Without a click handler, browsers focus the text field on a touch beside it. */
const touchProps: object = Platform.OS === "web" ? { onClick() {} } : {};

function DragHandle({ isVisible }: { isVisible: boolean }) {
  const { colors } = useColors();
  // At rest the strip is 8 points high instead of 20, but it still lies inside the gesture
  // detector, so touching it can focus the field.
  if (!isVisible) return <View style={handleStyles.resting} />;
  return (
    <View {...touchProps} style={handleStyles.strip}>
      <View style={[handleStyles.bar, { backgroundColor: colors.border }]} />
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
  /** The surrounding bar draws background and border. */
  isInBar?: boolean;
  /**
   * Must come from a hook call made for this one input, since it holds that input's height and
   * focus callback.
   */
  height: ReturnType<typeof useExpandableInput>;
  /** Focuses the text field. */
  onPressInput: () => void;
  footer: ReactNode;
};

const styles = StyleSheet.create({
  area: { flex: 1, borderWidth: 0, borderTopWidth: 1, borderRadius: 0, paddingHorizontal: 8 },
  inBar: { borderTopWidth: 0, backgroundColor: "transparent" },
});

/** Text field of story and party chats, with buttons below the text. */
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
  // Until this has run on mount, the gesture's focus callback does nothing. The effect event lets
  // the effect keep an empty dependency list.
  const registerFocus = useEffectEvent(() => height.registerFocusCallback(onPressInput));
  useEffect(() => registerFocus(), []);
  useFocusAfterKeyboardSubmit(inputRef, value);

  // The detector wraps the strip alone, leaving vertical drags over the text to its own scrolling.
  // `collapsable={false}` keeps Android from flattening away the native view the gesture attaches
  // to. `field` is spread after the placeholder and before the rest, so callers can replace the
  // placeholder but not the ref or the accessibility label.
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
