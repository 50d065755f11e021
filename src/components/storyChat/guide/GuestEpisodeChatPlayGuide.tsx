import { PlayGuideView } from "./PlayGuideView";

export const GuestEpisodeChatPlayGuide = ({ playGuide }: { playGuide?: string }) => (
  <PlayGuideView playGuide={playGuide} />
);
