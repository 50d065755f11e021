import { useColors } from "@/components/common/design/hooks/useColors";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";

/** The colour of the room's chat mode in the theme in use. */
export function useModelMainColor() {
  const { isDark } = useColors();
  const { mainColor } = useEpisodeChatDataState().currentChatModel.styleProperties;
  return mainColor[isDark ? "dark" : "light"];
}
