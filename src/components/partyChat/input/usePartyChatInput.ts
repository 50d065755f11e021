/*
 * Gathers the handlers of the party's text field and starts the effects that live as long as the
 * field does. Focus is written to the socket state, where the typing signal and the room's hints
 * read it.
 */
import { useBlurWithKeyboard, useSituationMarker } from "@/components/chat/input/inputHooks";
import { useLogPartyChatAction } from "@/features/partyChat/analytics/useLogPartyChatAction";
import {
  usePartyChatAction,
  usePartyChatActionState,
} from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatSocketAction } from "@/features/partyChat/contexts/PartyChatSocketContext";
import { useTypingSignal } from "./useTypingSignal";

/** What the party's text field does beside taking text. */
export function usePartyChatInput() {
  const { selection } = usePartyChatActionState();
  const { inputRef, setInput, setSelection } = usePartyChatAction();
  const { setIsInputFocused, notePressedSituationalPrompt } = usePartyChatSocketAction();
  // addMarker is split off from the rest, so callers can't insert a marker without the log and the
  // note made in onPressAddAsterisk.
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
    onFocus: () => setIsInputFocused(true),
    onBlur: () => setIsInputFocused(false),
    // Does nothing while no field is mounted.
    onPressInput: () => inputRef.current?.focus(),
    onPressAddAsterisk() {
      logPressAsterisk();
      notePressedSituationalPrompt();
      addMarker();
    },
  };
}
