/*
 * Shows a guest the play guide, with no handler for expanding it.
 */
import { PlayGuideView } from "@/components/chat/PlayGuide";

export const GuestEpisodeChatPlayGuide = ({ playGuide }: { playGuide?: string }) => (
  <PlayGuideView playGuide={playGuide} />
);
