/*
 * Builds the chat room by nesting its providers around the chat itself. Each layer can use the
 * contexts of those outside it but not of those inside, so the nesting order matters: the data is
 * outside the socket, and the socket outside the actions. The gate sits between data and socket,
 * so while it withholds its children no socket provider is mounted.
 */
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { EpisodeChat, EpisodeChatSnapshotForceUpdateGate } from "@/components/storyChat/EpisodeChat";
import { EpisodeChatLoadingProvider } from "@/components/storyChat/EpisodeChatLoadingProvider";
import { EpisodeChatActionProvider } from "@/features/storyChat/EpisodeChatActionProvider";
import { EpisodeChatDataProvider } from "@/features/storyChat/EpisodeChatDataProvider";
import { EpisodeChatSocketProvider } from "@/features/storyChat/EpisodeChatSocketProvider";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** The key remounts everything when the route changes to another room. */
export default function EpisodeChatScreen() {
  const { params } = useRootRoute<"EpisodeChatScreen">();
  // With the key on the outermost element, a new chatId discards the state of every provider,
  // along with any error the boundary holds.
  return (
    <NetworkErrorBoundary key={params.chatId}>
      <EpisodeChatLoadingProvider>
        <EpisodeChatDataProvider>
          <EpisodeChatSnapshotForceUpdateGate>
            <EpisodeChatSocketProvider>
              <EpisodeChatActionProvider>
                <EpisodeChat />
              </EpisodeChatActionProvider>
            </EpisodeChatSocketProvider>
          </EpisodeChatSnapshotForceUpdateGate>
        </EpisodeChatDataProvider>
      </EpisodeChatLoadingProvider>
    </NetworkErrorBoundary>
  );
}
