import { PlayGuideView } from "@/components/chat/PlayGuideView";

export const GuestEpisodeChatPlayGuide = ({ playGuide }: { playGuide?: string }) => (
  <PlayGuideView playGuide={playGuide} />
);
