/** How to play, in the creator's words. */
export function EpisodeChatPlayGuide() {
  return null;
}
