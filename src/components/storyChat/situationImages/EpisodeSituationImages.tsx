import { SituationImageView } from "@/components/chat/situationImages/SituationImageView";
import type { SituationImageVariant } from "@/components/chat/situationImages/variants";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { useEpisodeSituationImageActions } from "./useEpisodeSituationImageActions";

/** The picture drawn for an answer of a story, under it. */
export function EpisodeSituationImages({ variant }: { variant: SituationImageVariant }) {
  const { isAdult, isProhibited } = useEpisodeChatDataState().characterInfo;
  const actions = useEpisodeSituationImageActions();
  // A room that is cut off may have missed a picture.
  const isBehind = useEpisodeChatSocketState().streamingStatus === EpisodeChatStreamingStatus.DISCONNECTED;
  return (
    <SituationImageView
      variant={variant}
      actions={actions}
      mayRegenerate={!isProhibited && !isAdult && !isBehind}
    />
  );
}
