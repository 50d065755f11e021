/*
 * Shows the recommended next messages in a scrollable panel, or placeholder rows while there are
 * none yet. A press on a bubble sends its text and closes the panel; the pencil puts the text into
 * the input and leaves the panel open. Both go through askToDropDraft with what is written in the
 * input now, and act only in its callback. Escape closes the panel as well.
 */
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { focusForKeyboardUser } from "@/components/common/layers/focus";
import { useEscapeKey } from "@/components/common/layers/keys";
import { useCharacterChatLogicAction } from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { askToDropDraft } from "@/features/chat/drafts/askToDropDraft";
import { Analytics } from "@/services/analytics/Analytics";
import { SuggestionItem } from "./SuggestionItem";

/**
 * Upper limit of rows: of five suggestions the first three are shown, of two both.
 */
const MOST = 3;
/**
 * Stands in for a null suggestion, so that as many rows wait as can be filled later. An empty
 * array isn't null and gives no rows.
 */
const WAITING: undefined[] = Array(MOST).fill(undefined);

const styles = StyleSheet.create({ column: { gap: 8, paddingHorizontal: 20, paddingVertical: 8 } });

type Props = {
  suggestion: string[] | null;
  /** What doesn't fit in is scrolled to. */
  defaultHeight: number;
  isLoading: boolean;
  /** Of what the panel holds. */
  onLayout?: (event: LayoutChangeEvent) => void;
};

/** Up to three next messages for the reader. */
export function CharacterChatSuggestion({ suggestion, defaultHeight, isLoading, onLayout }: Props) {
  const { colors } = useColors();
  const { character, chatId } = useCharacterChatSocket();
  const { inputRef, readInput, fillInput, sendMessage, removeSuggestion } = useCharacterChatLogicAction();

  useEscapeKey(removeSuggestion);

  // Takes the text as an argument instead of going through the input. The message is handed over
  // before the panel is removed, and the event comes last, with a position counted from 1: index 0
  // is logged as 1.
  function send(text: string, index: number) {
    // isRecommended sets this apart from a typed message, which the input's play action sends with
    // false.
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

  // Nothing is sent here; the reader can change the text first and send it with the input's own
  // button.
  function edit(text: string) {
    inputRef.current?.focus();
    fillInput(text);
  }

  return (
    <ScrollView
      role="region"
      aria-label="추천답변"
      keyboardShouldPersistTaps="handled"
      style={{ flexGrow: 0, maxHeight: defaultHeight, backgroundColor: colors.card }}
    >
      <View aria-live="polite" style={styles.column} onLayout={onLayout}>
        {(suggestion?.slice(0, MOST) ?? WAITING).map((text, index) => (
          <SuggestionItem
            key={text ?? index}
            text={text}
            isLoading={isLoading}
            onPressBubble={() => {
              // A placeholder row has no text, so there is nothing to send. The check also narrows
              // the type for the calls below.
              if (text === undefined) return;
              // readInput is called at the press, so the draft that is compared is the current one
              // and not that of the last render.
              askToDropDraft({ purpose: "send", written: readInput(), next: text }, () => send(text, index));
            }}
            onPressPencil={() => {
              // The pencil isn't disabled while a row waits, so this check is what stops its
              // press.
              if (text === undefined) return;
              askToDropDraft({ purpose: "editAnswer", written: readInput(), next: text }, () => edit(text));
            }}
          />
        ))}
      </View>
    </ScrollView>
  );
}
