import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useIsAppActive } from "@/components/common/hooks/useIsAppActive";
import {
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "@/features/partyChat/contexts/PartyChatSocketContext";

const SIGNAL_MS = 1000;
const SWEEP_MS = 2000;

/** Tells the others that this member is writing, and forgets those who have stopped. */
export function useTypingSignal() {
  const isScreenFocused = useIsFocused();
  const isAppActive = useIsAppActive();
  const { isConnected, isInputFocused } = usePartyChatSocketState();
  const { handleStartUserTyping, removeExpiredTypingUsers } = usePartyChatSocketAction();
  const isWriting = isScreenFocused && isInputFocused && isConnected && isAppActive;

  useEffect(() => {
    if (!isWriting) return;
    const timer = setInterval(handleStartUserTyping, SIGNAL_MS);
    return () => clearInterval(timer);
  }, [isWriting, handleStartUserTyping]);

  useEffect(() => {
    if (!isConnected) return;
    removeExpiredTypingUsers();
    const timer = setInterval(removeExpiredTypingUsers, SWEEP_MS);
    return () => clearInterval(timer);
  }, [isConnected, removeExpiredTypingUsers]);
}
