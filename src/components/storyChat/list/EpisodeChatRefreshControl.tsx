import type { SharedValue } from "react-native-reanimated";
import { PullIndicator } from "@/components/common/chatList/PullIndicator";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";

type Props = { offset: SharedValue<number>; height: number };

/** The ring that fills while the room is pulled up, in the colour of its chat mode. */
export function EpisodeChatRefreshControl(props: Props) {
  const { colors, isDark } = useColors();
  const { mainColor } = useEpisodeChatDataState().currentChatModel.styleProperties ?? {};
  return <PullIndicator {...props} color={mainColor?.[isDark ? "dark" : "light"] ?? colors.lineGray1} />;
}
