import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { TextArea } from "@/components/common/design/TextArea";
import { ShortcutAwareTextInput } from "@/components/shortcuts/shortcutAwareTextInput";
import { useShortcutInputRules } from "@/features/shortcuts/useShortcutInputRules";
import {
  useEpisodeChatAction,
  useEpisodeChatActionState,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { DragHandle } from "./DragHandle";
import { EpisodeChatInputFooter } from "./EpisodeChatInputFooter";
import { useEpisodeChatInput } from "./useEpisodeChatInput";
import { useExpandableInput } from "./useExpandableInput";
import { useIsTyping } from "./useIsTyping";

export type WritingAreaProps = { isShortcutPanelVisible: boolean; onPressTriggerShortcut: () => void };

const styles = StyleSheet.create({
  area: { flex: 1, borderWidth: 0, borderTopWidth: 1, borderRadius: 0, paddingHorizontal: 8 },
});

/** The text field with its buttons, which grows with what is written. */
export function WritingArea({ isShortcutPanelVisible, onPressTriggerShortcut }: WritingAreaProps) {
  const { input, chip } = useEpisodeChatActionState();
  const { setInput, setSelection } = useEpisodeChatAction();
  const { hasDisabledChatInput } = useEpisodeChatSocketState();
  const { inputRef, selection, onEdit, ...field } = useEpisodeChatInput();
  const rules = useShortcutInputRules({
    input,
    setInput,
    chip,
    selection,
    setSelection,
    onSelectionChange: field.onSelectionChange,
  });
  const { registerFocusCallback, ...room } = useExpandableInput();
  const isTyping = useIsTyping();

  const registerFocus = useEffectEvent(() => registerFocusCallback(field.onPressInput));
  useEffect(() => registerFocus(), []);

  // Above an input pulled up there would be no room for the panel.
  const makeRoom = useEffectEvent(() => room.collapseToDefault());
  useEffect(() => {
    if (isShortcutPanelVisible) makeRoom();
  }, [isShortcutPanelVisible]);

  return (
    <Animated.View style={room.containerAnimatedStyle}>
      <TextArea.Container
        state={hasDisabledChatInput ? "disabled" : "enabled"}
        focusShadow={false}
        borderColor="border"
        value={input}
        onChangeText={(text) => {
          onEdit();
          rules.onChangeText(text);
        }}
        style={styles.area}
      >
        <GestureDetector gesture={room.panGesture}>
          <View collapsable={false} testID="input-edge">
            <DragHandle isVisible={isTyping} />
          </View>
        </GestureDetector>
        <Animated.View style={room.textInputAnimatedStyle}>
          <ShortcutAwareTextInput
            ref={inputRef}
            chip={chip}
            selection={selection}
            placeholder="메시지 보내기"
            accessibilityLabel="메시지"
            minHeight={0}
            scrollEnabled
            onSelectionChange={rules.onSelectionChange}
            onContentSizeChange={({ nativeEvent }) =>
              room.onContentSizeChange(nativeEvent.contentSize.height)
            }
          />
        </Animated.View>
        <EpisodeChatInputFooter
          isDisabled={hasDisabledChatInput}
          isTyping={isTyping}
          isShortcutPanelVisible={isShortcutPanelVisible}
          onPressTriggerShortcut={onPressTriggerShortcut}
          onPressAddAsterisk={field.onPressAddAsterisk}
        />
      </TextArea.Container>
    </Animated.View>
  );
}
