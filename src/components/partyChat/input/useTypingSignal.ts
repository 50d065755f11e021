/*
 * Runs two timers for the typing display of a room: one sends this member's signal, the other
 * clears out members whose signals have run out. Both stop when the connection drops, and the
 * first also stops when the field, the screen or the app loses focus.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useSyncExternalStore } from "react";
import { AppState } from "react-native";
import {
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "@/features/partyChat/contexts/PartyChatSocketContext";

/**
 * Kept outside the hook so that its identity is stable; a new function on each render would make
 * React subscribe again each time.
 */
function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener("change", onChange);
  return () => subscription.remove();
}

/** Whether the app is in front; in a browser, whether its tab is. */
const useIsAppActive = () => useSyncExternalStore(subscribe, () => AppState.currentState === "active");

const SIGNAL_MS = 1000;
const SWEEP_MS = 2000;

/** Tells the others that this member is writing, and forgets those who have stopped. */
export function useTypingSignal() {
  const isScreenFocused = useIsFocused();
  const isAppActive = useIsAppActive();
  const { isConnected, isInputFocused } = usePartyChatSocketState();
  const { handleStartUserTyping, removeExpiredTypingUsers } = usePartyChatSocketAction();
  // Focus is what counts, not keystrokes: a member who rests in the field is signalled too.
  const isWriting = isScreenFocused && isInputFocused && isConnected && isAppActive;

  useEffect(() => {
    if (!isWriting) return;
    // The first signal goes out after a full second, so a focus of 800 ms sends none.
    const timer = setInterval(handleStartUserTyping, SIGNAL_MS);
    return () => clearInterval(timer);
  }, [isWriting, handleStartUserTyping]);

  useEffect(() => {
    if (!isConnected) return;
    // Sweeps at once when the connection comes up, without waiting two seconds for the first tick.
    removeExpiredTypingUsers();
    const timer = setInterval(removeExpiredTypingUsers, SWEEP_MS);
    return () => clearInterval(timer);
  }, [isConnected, removeExpiredTypingUsers]);
}
