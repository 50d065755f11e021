/*
 * Builds the party's input bar: who is typing, the start or skip button, the emojis and the text
 * field with its footer. Text, selection and chip live in the action context, the connection and
 * input focus in the socket context, and the hooks here link the field to both. An edit passes
 * through the marker hook and then the shortcut rules before it becomes the new input. Focus is
 * reported to the socket context, which in turn switches the timer for typing events. When the
 * data context gives a blocking reason, the controls are made inert and a view with that reason is
 * added.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useSyncExternalStore } from "react";
import { AppState, StyleSheet, View } from "react-native";
import { BlockedInputView } from "@/components/chat/input/BlockedInputView";
import { InputFrame } from "@/components/chat/input/InputFrame";
import { useBlurWithKeyboard, useSituationMarker } from "@/components/chat/input/inputHooks";
import { useExpandableInput } from "@/components/chat/input/useExpandableInput";
import { Chip } from "@/components/common/design/Chip";
import { useColors } from "@/components/common/design/hooks/useColors";
import { keepFieldFocused } from "@/components/common/design/inputParts";
import { Typo } from "@/components/common/design/Typo";
import { useIsTyping } from "@/components/common/hooks/useIsTyping";
import { getInertProps } from "@/components/common/layers/LayerContext";
import { useLogPartyChatAction } from "@/features/partyChat/analytics";
import {
  type PartyActionButton,
  usePartyChatAction,
  usePartyChatActionState,
} from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  usePartyChatSocketAction,
  usePartyChatSocketState,
  usePartyChatTypingUsers,
} from "@/features/partyChat/contexts/PartyChatSocketContext";
import { usePartyChatStore } from "@/features/partyChat/preferences";
import { useShortcutInputRules } from "@/features/shortcuts/useShortcutInputRules";
import { PartyChatEmojiList } from "./PartyChatEmojiList";
import { PartyChatInputFooter } from "./PartyChatInputFooter";
import { RoomHint, useRoomHint } from "./RoomHint";

/**
 * Kept outside the hook so that its identity never changes; otherwise useSyncExternalStore would
 * subscribe anew after each render.
 */
function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener("change", onChange);
  return () => subscription.remove();
}

/** False in the background; in browsers, while the tab is hidden. */
const useIsAppActive = () => useSyncExternalStore(subscribe, () => AppState.currentState === "active");

/**
 * The interval first fires after a full second, so a focus of 400 ms sends nothing.
 */
const SIGNAL_MS = 1000;
/**
 * A member whose typing has expired may stay listed for up to about two more seconds, until the
 * next check.
 */
const EXPIRY_CHECK_MS = 2000;

/** Sends typing events while the input has the focus, and removes members who have stopped typing. */
function useTypingSignal() {
  const isScreenFocused = useIsFocused();
  const isAppActive = useIsAppActive();
  const { isConnected, isInputFocused } = usePartyChatSocketState();
  const { handleStartUserTyping, removeExpiredTypingUsers } = usePartyChatSocketAction();
  // All four must hold. Focus alone isn't enough, since the field may keep it while another screen
  // lies on top or the app is in the background. The text itself isn't looked at, so an idle but
  // focused field still signals.
  const isWriting = isScreenFocused && isInputFocused && isConnected && isAppActive;

  // A new handler restarts the interval. One that changed more often than once a second would keep
  // the signal from ever firing.
  useEffect(() => {
    if (!isWriting) return;
    const timer = setInterval(handleStartUserTyping, SIGNAL_MS);
    return () => clearInterval(timer);
  }, [isWriting, handleStartUserTyping]);

  useEffect(() => {
    if (!isConnected) return;
    // Runs at once on connecting, so members left over from before a break don't wait for the
    // first interval.
    removeExpiredTypingUsers();
    const timer = setInterval(removeExpiredTypingUsers, EXPIRY_CHECK_MS);
    return () => clearInterval(timer);
  }, [isConnected, removeExpiredTypingUsers]);
}

/** Caret, situation marker and typing events of the input. */
function usePartyChatInput() {
  const { selection } = usePartyChatActionState();
  const { inputRef, setInput, setSelection } = usePartyChatAction();
  const { setIsInputFocused, notePressedSituationalPrompt } = usePartyChatSocketAction();
  // addMarker is taken out of the spread on purpose: the bar gets onPressAddAsterisk instead,
  // which also logs and notes the press. The rest, among it onEdit and onSelectionChange, is
  // passed on as it is.
  const { addMarker, ...caret } = useSituationMarker({
    inputRef,
    selection,
    setSelection,
    setText: setInput,
  });
  const { logPressAsterisk } = useLogPartyChatAction();
  useTypingSignal();
  useBlurWithKeyboard(inputRef);
  return {
    ...caret,
    inputRef,
    selection,
    // This flag is what useTypingSignal reads back as isInputFocused, so dropping either handler
    // would leave typing events off or running on after a blur.
    onFocus: () => setIsInputFocused(true),
    onBlur: () => setIsInputFocused(false),
    onPressInput: () => inputRef.current?.focus(),
    onPressAddAsterisk() {
      logPressAsterisk();
      notePressedSituationalPrompt();
      addMarker();
    },
  };
}

const typingStyles = StyleSheet.create({
  // The fixed height keeps the input from moving.
  line: { justifyContent: "center", height: 16, paddingHorizontal: 20 },
});

/** Shows who is typing. */
function TypingIndicator() {
  // Copied into an array to get both the count and the first member. One member is shown by
  // nickname, three as "3명이 입력 중", and with none first is undefined and the line stays empty.
  const users = [...usePartyChatTypingUsers().values()];
  const { isConnected } = usePartyChatSocketState();
  const [first] = users;
  return (
    <View style={typingStyles.line}>
      {/* Without a connection, no event says who has stopped. */}
      {first && isConnected && (
        <Typo size="xs" fontColor="lineGray2" numberOfLines={1}>
          {users.length === 1 ? `${first.nickname}님이 입력 중` : `${users.length}명이 입력 중`}
        </Typo>
      )}
    </View>
  );
}

const HINTS = { start: "이제 시작할 수 있어요", skip: "할 말이 없다면 건너뛰어도 괜찮아요" };

/**
 * The button floats over the right end of the emoji row. It is rendered before that row, so
 * without zIndex the emojis would be drawn over it.
 */
const actionStyles = StyleSheet.create({
  container: { position: "absolute", top: 0, right: 16, zIndex: 1 },
  background: { borderRadius: 999 },
});

/** Starts the party, or skips the member's turn. */
function PartyChatActionButton({ text, type, disabled, onPress }: PartyActionButton) {
  const { colors } = useColors();
  const { isConnected } = usePartyChatSocketState();
  const { setHasSeenSkipTooltip, setHasSeenStartTooltip } = usePartyChatStore();
  // The hint shows only when the room's current hint is the one for this button's type.
  const hint = useRoomHint();
  return (
    <View style={actionStyles.container}>
      <RoomHint
        label={HINTS[type]}
        visible={hint === type}
        position="top-right"
        onSeen={type === "start" ? setHasSeenStartTooltip : setHasSeenSkipTooltip}
      >
        <View style={[actionStyles.background, { backgroundColor: colors.background }]}>
          <Chip
            size="small"
            label={text}
            variant={type === "start" ? "brand" : "outline"}
            state={disabled || !isConnected ? "disabled" : "default"}
            onPress={onPress}
          />
        </View>
      </RoomHint>
    </View>
  );
}

type Props = { isShortcutPanelVisible: boolean; onPressTriggerShortcut: () => void };

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1 },
});

const BLOCKED_HEIGHT = 168;

export function PartyChatInput({ isShortcutPanelVisible, onPressTriggerShortcut }: Props) {
  const { colors } = useColors();
  const { blockedText, userTalkEnabled } = usePartyChatDataState();
  // Any value other than undefined blocks the bar, so "not blocked" must be given as undefined.
  const isBlocked = blockedText !== undefined;
  const { input, chip, isShowingActionButton, actionButtonProps } = usePartyChatActionState();
  const { setInput, setSelection } = usePartyChatAction();
  const { inputRef, selection, onEdit, onPressAddAsterisk, ...field } = usePartyChatInput();
  // The marker hook's selection handler goes into the rules, and the field gets the handler that
  // the rules return. Connecting the field to field.onSelectionChange directly would bypass the
  // shortcut rules.
  const rules = useShortcutInputRules({
    input,
    setInput,
    chip,
    selection,
    setSelection,
    onSelectionChange: field.onSelectionChange,
  });
  // The typing state drives both the height and the frame, so the two change together.
  const isTyping = useIsTyping(inputRef);
  const height = useExpandableInput({ isTyping });
  // While blocked, keepFieldFocused is left off, as there is no field in use whose focus a press
  // should preserve.
  return (
    <View {...(!isBlocked && keepFieldFocused)} style={[styles.bar, { borderColor: colors.border }]}>
      <TypingIndicator />
      <View {...getInertProps(isBlocked)}>
        {isShowingActionButton && <PartyChatActionButton {...actionButtonProps} />}
        <PartyChatEmojiList />
        <InputFrame
          inputRef={inputRef}
          value={input}
          onChangeText={(text) => {
            // Comes first, so the marker hook learns of the edit before the rules can change the
            // input or the selection.
            onEdit();
            rules.onChangeText(text);
          }}
          placeholder={blockedText ? "" : userTalkEnabled ? "유저톡 보내기" : "플레이 메시지 보내기"}
          chip={chip}
          selection={selection}
          onSelectionChange={rules.onSelectionChange}
          onFocus={field.onFocus}
          onBlur={field.onBlur}
          isTyping={isTyping}
          isInBar
          height={height}
          onPressInput={field.onPressInput}
          footer={
            <PartyChatInputFooter
              isShortcutPanelVisible={isShortcutPanelVisible}
              onPressTriggerShortcut={onPressTriggerShortcut}
              onPressAddAsterisk={onPressAddAsterisk}
            />
          }
        />
      </View>
      {isBlocked && <BlockedInputView reason={blockedText} height={BLOCKED_HEIGHT} />}
    </View>
  );
}
