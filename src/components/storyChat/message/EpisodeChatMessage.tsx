import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { BubbleUIMessage } from "./BubbleUIMessage";
import { EpisodeChatMessageProvider } from "./EpisodeChatMessageProvider";
import { NovelUIMessage } from "./NovelUIMessage";

type Props = {
  messageGroup: MessageGroup;
  /** The room's newest turn. */
  isMostRecentMessage: boolean;
  /** The room holds a single message. */
  hasOneMessage: boolean;
};

/** One turn of the chat, in the look that the reader prefers. */
export function EpisodeChatMessage(props: Props) {
  const hasBubbles = useUserProfileStore(
    ({ userProfile }) => userProfile?.uiSetting?.isEpisodeBubbleEnabled === true,
  );
  return (
    <EpisodeChatMessageProvider {...props}>
      {hasBubbles ? <BubbleUIMessage /> : <NovelUIMessage />}
    </EpisodeChatMessageProvider>
  );
}
