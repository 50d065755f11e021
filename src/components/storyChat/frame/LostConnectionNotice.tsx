import { ConnectionNotice } from "@/components/chat/ConnectionNotice";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  useEpisodeChatSocketAction,
  useEpisodeChatSocketState,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";

export function LostConnectionNotice() {
  const { characterInfo } = useEpisodeChatDataState();
  const { hasLostConnection, streamingStatus } = useEpisodeChatSocketState();
  const { reconnect } = useEpisodeChatSocketAction();
  return (
    <ConnectionNotice
      isBehind={streamingStatus === EpisodeChatStreamingStatus.DISCONNECTED && !characterInfo.isProhibited}
      hasLostConnection={hasLostConnection}
      onPressReconnect={reconnect}
    />
  );
}
