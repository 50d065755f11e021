import { LostConnectionView } from "@/components/chat/LostConnectionView";
import {
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";

export function LostConnectionNotice() {
  const { hasLostConnection } = useEpisodeChatSocketState();
  const { reconnect } = useEpisodeChatSocketAction();
  return hasLostConnection && <LostConnectionView onPressReconnect={reconnect} />;
}
