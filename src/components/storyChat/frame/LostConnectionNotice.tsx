/*
 * Shows the reconnect view while the socket state reports a lost connection, and passes its press
 * on to the socket's reconnect action.
 */
import { LostConnectionView } from "@/components/chat/input/BlockedInputView";
import {
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";

export function LostConnectionNotice() {
  const { hasLostConnection } = useEpisodeChatSocketState();
  const { reconnect } = useEpisodeChatSocketAction();
  return hasLostConnection && <LostConnectionView onPressReconnect={reconnect} />;
}
