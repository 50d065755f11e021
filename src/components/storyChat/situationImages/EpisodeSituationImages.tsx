/*
 * Joins the room's image actions to the shared SituationImageView, which gets them as a prop.
 * Drawing again is allowed when the character is neither prohibited nor adult, so one of the two
 * flags is enough to rule it out.
 */
import { SituationImageView } from "@/components/chat/situationImages/SituationImageView";
import type { SituationImageVariant } from "@/components/chat/situationImages/variants";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeSituationImageActions } from "./useEpisodeSituationImageActions";

/** The picture drawn for an answer of a story, under it. */
export function EpisodeSituationImages({ variant }: { variant: SituationImageVariant }) {
  const { isAdult, isProhibited } = useEpisodeChatDataState().characterInfo;
  const actions = useEpisodeSituationImageActions();
  return <SituationImageView variant={variant} actions={actions} mayRegenerate={!isProhibited && !isAdult} />;
}
