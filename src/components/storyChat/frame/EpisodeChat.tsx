/*
 * Lays out the room from top to bottom: header, parameters, message list and connection notice,
 * with the input pinned below. It takes no props and passes none of the room's data down, so the
 * parts that need it read it from contexts, which must be provided above.
 */
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { EpisodeChatHeader } from "@/components/storyChat/header/EpisodeChatHeader";
import { EpisodeChatMessageList } from "@/components/storyChat/list/EpisodeChatMessageList";
import { EpisodeChatParametersIfExist } from "@/components/storyChat/stats/EpisodeChatParametersIfExist";
import { EpisodeChatStickyBottom } from "./EpisodeChatStickyBottom";
import { LostConnectionNotice } from "./LostConnectionNotice";

/** What the reader sees of a story chat room. */
export function EpisodeChat() {
  return (
    <KeyboardScreenLayout stickyBottomBgColor="bgInput30" StickyBottomComponent={<EpisodeChatStickyBottom />}>
      <EpisodeChatHeader />
      <EpisodeChatParametersIfExist />
      <EpisodeChatMessageList />
      <LostConnectionNotice />
    </KeyboardScreenLayout>
  );
}
