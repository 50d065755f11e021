/*
 * Connects the input's ref, selection and draft setter from the action context with the shared
 * keyboard and caret hooks, and returns the handlers for the field, the marker button and the
 * settings link.
 */
import { useBlurWithKeyboard, useSituationMarker } from "@/components/chat/input/inputHooks";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import {
  useEpisodeChatAction,
  useEpisodeChatActionState,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** What the text field of a story's room does beside taking text. */
export function useEpisodeChatInput() {
  const navigation = useRootNavigation();
  const { selection } = useEpisodeChatActionState();
  const { inputRef, setInput, setSelection, setHasPressedSituationalPrompt } = useEpisodeChatAction();
  const { logClickChatSituationAction } = useLogEpisodeChatEvent();
  useBlurWithKeyboard(inputRef);
  // addMarker isn't returned itself; onPressAddAsterisk wraps it, so that a press is also logged
  // and flagged.
  const { addMarker, ...caret } = useSituationMarker({
    inputRef,
    selection,
    setSelection,
    setText: setInput,
  });

  return {
    ...caret,
    inputRef,
    selection,
    // Does nothing while the field isn't mounted.
    onPressInput: () => inputRef.current?.focus(),
    onPressAddAsterisk() {
      logClickChatSituationAction();
      setHasPressedSituationalPrompt(true);
      addMarker();
    },
    onPressSafetySetting: () => navigation.navigate("PersonalizedSettingsScreen"),
  };
}
