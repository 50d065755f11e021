import { useRef } from "react";
import type { TextInputSelectionChangeEvent } from "react-native";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import {
  useEpisodeChatAction,
  useEpisodeChatActionState,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const MARKER = "** ";
const MARKING_MS = 500;

/** The text field's caret, and the marker between whose asterisks a situation is written. */
export function useEpisodeChatInput() {
  const navigation = useRootNavigation();
  const { selection } = useEpisodeChatActionState();
  const { inputRef, setInput, setSelection, setHasPressedSituationalPrompt } = useEpisodeChatAction();
  const { logClickChatSituationAction } = useLogEpisodeChatEvent();
  const isMarking = useRef(false);

  return {
    inputRef,
    selection,
    onSelectionChange({ nativeEvent }: TextInputSelectionChangeEvent) {
      if (!isMarking.current) setSelection(nativeEvent.selection);
    },
    /** Whoever writes on has found the place: from then on the caret is theirs. */
    onEdit() {
      isMarking.current = false;
    },
    onPressInput: () => inputRef.current?.focus(),
    onPressAddAsterisk() {
      logClickChatSituationAction();
      inputRef.current?.focus();
      isMarking.current = true;
      setHasPressedSituationalPrompt(true);
      const { start, end } = selection;
      setInput((text) => text.slice(0, start) + MARKER + text.slice(start));
      setSelection({ start: start + 1, end: end + 1 });
      setTimeout(() => {
        isMarking.current = false;
      }, MARKING_MS);
    },
    onPressSafetySetting: () => navigation.navigate("PersonalizedSettingsScreen"),
  };
}
