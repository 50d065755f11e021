/*
 * Shows up to three suggested answers in a scrollable panel, or three placeholders while there are
 * none. Each row offers two paths: the bubble sends the text, the pencil puts it into the input
 * for editing. Both go through confirmDiscardDraft with the present draft and the new text, and
 * hand over their action as a callback. Sending then closes the panel through removeSuggestion.
 * The actions and the input ref come from the logic context, so the panel must render inside its
 * provider.
 */
import Pencil from "lucide-react-native/icons/pencil";
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from "react-native";
import Animated, { FadeInDown } from "react-native-reanimated";
import { CharacterChatLoading } from "@/components/chat/ChatLoading";
import { MessageRecommendationMarkdown } from "@/components/chat/MessageRecommendationItemView";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { focusForKeyboardUser } from "@/components/common/layers/focus";
import { useEscapeKey } from "@/components/common/layers/keys";
import { useCharacterChatLogicAction } from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { confirmDiscardDraft } from "@/features/chat/drafts";
import { Analytics } from "@/services/analytics/Analytics";
import { CircleButton } from "./CircleButton";

const itemStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", gap: 8 },
  waiting: { minHeight: 69 },
  bubble: {
    flex: 1,
    alignSelf: "stretch",
    justifyContent: "center",
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 20,
    borderBottomEndRadius: 0,
  },
  loading: { alignSelf: "center" },
});

type SuggestionItemProps = {
  /** Undefined while it is being generated. */
  text?: string;
  /**
   * Swaps the text for the loading animation and disables the bubble. The pencil stays pressable,
   * so its handler has to cope with a missing text.
   */
  isLoading: boolean;
  onPressBubble: () => void;
  onPressPencil: () => void;
};

/** A press sends the text, the pencil puts it into the input. */
function SuggestionItem({ text, isLoading, onPressBubble, onPressPencil }: SuggestionItemProps) {
  const { colors } = useColors();
  return (
    <Animated.View entering={FadeInDown} style={[itemStyles.row, isLoading && itemStyles.waiting]}>
      <CircleButton
        accessibilityLabel={`${text ?? ""} 입력창에서 고치기`.trim()}
        bgColor="accent"
        onPress={onPressPencil}
      >
        <ThemedIcon color="lineGray1" width={14}>
          <Pencil />
        </ThemedIcon>
      </CircleButton>
      <Pressable
        role="button"
        pressedEffect
        disabled={isLoading}
        onPress={onPressBubble}
        style={[itemStyles.bubble, { borderColor: colors.border, backgroundColor: colors.popover }]}
      >
        {isLoading ? (
          <CharacterChatLoading style={itemStyles.loading} />
        ) : (
          <MessageRecommendationMarkdown contents={text ?? ""} allowFontScaling />
        )}
      </Pressable>
    </Animated.View>
  );
}

const MAX_SUGGESTIONS = 3;
/**
 * The fill is needed because map skips the holes of a bare Array(3), and no placeholder would
 * render. A null suggestion gives three placeholders, an empty array gives no rows, and five
 * answers are cut to the first three.
 */
const PLACEHOLDERS: undefined[] = Array(MAX_SUGGESTIONS).fill(undefined);

const styles = StyleSheet.create({
  column: { gap: 8, paddingHorizontal: 20, paddingVertical: 8 },
});

type CharacterChatSuggestionProps = {
  suggestion: string[] | null;
  /** Maximum height; longer content scrolls. */
  defaultHeight: number;
  isLoading: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
};

export function CharacterChatSuggestion({
  suggestion,
  defaultHeight,
  isLoading,
  onLayout,
}: CharacterChatSuggestionProps) {
  const { colors } = useColors();
  const { character, chatId } = useCharacterChatSocket();
  const { inputRef, readInput, fillInput, sendMessage, removeSuggestion } = useCharacterChatLogicAction();

  // Escape closes the panel through the same action as a press on the area over the list.
  useEscapeKey(removeSuggestion);

  // The focus call comes after the blur, which would otherwise undo it. The index counts from
  // zero, so the first answer is logged as 1.
  function send(text: string, index: number) {
    sendMessage(text, { asteriskClicked: false, isRecommended: true });
    inputRef.current?.blur();
    focusForKeyboardUser(inputRef);
    removeSuggestion();
    Analytics.logEvent("click_recommend_answer", {
      answer_count: text.length,
      character_id: character._id,
      character_name: character.name,
      character_target: character.target,
      chat_id: chatId,
      contents: text,
      feature_name: "single_character",
      index: index + 1,
      is_adult: false,
      is_owner: character.isMyContent,
      screen_name: "ChatScreen",
      service_detail: "chat",
      total_message_count: character.totalMessageCount,
    });
  }

  // Does not call removeSuggestion. Focusing the field brings up the on-screen keyboard where
  // there is one, and the room's container hides the panel while that is visible.
  function edit(text: string) {
    inputRef.current?.focus();
    fillInput(text);
  }

  // With "handled", a press on a row acts at once while the keyboard is open; by default the first
  // tap would only close the keyboard. flexGrow 0 keeps the panel as low as its content, up to
  // defaultHeight.
  return (
    <ScrollView
      role="region"
      aria-label="추천답변"
      keyboardShouldPersistTaps="handled"
      style={{ flexGrow: 0, maxHeight: defaultHeight, backgroundColor: colors.card }}
    >
      <View aria-live="polite" style={styles.column} onLayout={onLayout}>
        {(suggestion?.slice(0, MAX_SUGGESTIONS) ?? PLACEHOLDERS).map((text, index) => (
          <SuggestionItem
            key={text ?? index}
            text={text}
            isLoading={isLoading}
            onPressBubble={() => {
              // Placeholder rows have no text, so there is nothing to send. The check also narrows
              // the type for the calls below.
              if (text === undefined) return;
              // readInput fetches the draft at the moment of the press, so the panel need not
              // re-render while the user types.
              confirmDiscardDraft({ purpose: "send", written: readInput(), next: text }, () =>
                send(text, index),
              );
            }}
            onPressPencil={() => {
              // Reached while answers are loading, because the pencil is not disabled then.
              if (text === undefined) return;
              confirmDiscardDraft({ purpose: "editAnswer", written: readInput(), next: text }, () =>
                edit(text),
              );
            }}
          />
        ))}
      </View>
    </ScrollView>
  );
}
