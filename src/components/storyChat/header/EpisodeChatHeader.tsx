/*
 * Shows the chat room's top navigation with a back button and the title from the data context;
 * pressing the title runs the character-info handler from the action context.
 */
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";

/** The room's top bar. */
export function EpisodeChatHeader() {
  const { title } = useEpisodeChatDataState();
  const { onPressCharacterInfo } = useEpisodeChatAction();
  return <TopNavigation back title={title} onPressTitle={onPressCharacterInfo} />;
}
