/*
 * Gathers the server data of one room and hands it to the tree below through
 * `PartyChatDataContext`. The membership is loaded first, since it holds the ids by which the
 * party and its story are then asked for. Children are rendered once membership, story facts and
 * settings are there; until then a loading screen takes their place. The party's own record and
 * the emojis may arrive later, so their values start from fallbacks.
 */
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { ScreenLoading } from "@/components/common/errors/lazyScreen";
import { getStoryProperties } from "@/features/partyChat/analytics/getStoryProperties";
import { PartyChatDataContext } from "@/features/partyChat/contexts/PartyChatDataContext";
import { useGetPartyChat } from "@/features/partyChat/useGetPartyChat";
import { useGetUserPartyChat } from "@/features/partyChat/useGetUserPartyChat";
import { Analytics } from "@/services/analytics/Analytics";
import { getProfileImageUrl } from "@/services/links/imageUrls";
import { getBlockedText } from "./getBlockedText";
import { useGetPartyChatCharacterInfo } from "./useGetPartyChatCharacterInfo";
import { useGetPartyChatEmojis } from "./useGetPartyChatEmojis";
import { useGetPartyChatSettings } from "./useGetPartyChatSettings";

type Props = { userPartyChatId: string; funnelId?: string; children: ReactNode };

/** Everything that the server knows of the open room. A failed load that leaves nothing to show is thrown. */
export function PartyChatDataProvider({ userPartyChatId, funnelId, children }: Props) {
  const { partyChat: membership } = useGetUserPartyChat(userPartyChatId, { throwOnError: true });
  // Not thrown on failure: `hasFailed` turns into the blocked text, so the room still opens with
  // what the membership knows.
  const { partyChat: party, hasFailed } = useGetPartyChat(membership?.partyChatId);
  const characterInfo = useGetPartyChatCharacterInfo(membership?.partyChat.story._id);
  const { emojis } = useGetPartyChatEmojis();
  const settings = useGetPartyChatSettings();

  const isThere = membership !== undefined && characterInfo !== undefined;
  // An effect event reads the latest values without being a dependency, so the view is logged when
  // `isThere` turns true and not again when a refetch brings new objects.
  const logView = useEffectEvent(() => {
    if (!isThere) return;
    Analytics.logEvent("view_partychat_chatroom", {
      ...getStoryProperties(characterInfo),
      chat_mode: membership.partyChat.chatModel,
      feature_name: "party_chat",
      partychat_id: membership.partyChatId,
      service_detail: "tavio",
    });
  });
  useEffect(() => {
    if (isThere) logView();
  }, [isThere]);

  // `party` is deliberately not part of this check: while it loads, the member count is 0 and
  // `partyChatStatus` is undefined.
  if (!isThere || !settings) return <ScreenLoading />;
  // `known` is the copy of the party inside the membership; it supplies the title, story and
  // manager, and the model id until `party` arrives.
  const { partyChat: known, partyChatId, role, status, turnStatus } = membership;
  const isManager = role === "manager";
  // `sendEnabled` counts only while the party is "playing"; with any other status, or none yet,
  // `userTalkEnabled` is true.
  const { sendEnabled, viewEnabled } = settings.userTalk;
  return (
    <PartyChatDataContext
      value={{
        blockedText: getBlockedText({ hasFailed, status, isManager, party }),
        characterInfo,
        chatModelId: (party ?? known).chatModelId,
        currentMemberCount: party?.currentMemberCount ?? 0,
        deprecateAnnouncementId: party?.deprecateAnnouncementId,
        emojis,
        funnelId,
        isChatModelAvailable: party?.isChatModelAvailable,
        isManager,
        managerUserId: known.manager.userId,
        partyChatId,
        partyChatSettingId: settings._id,
        partyChatStatus: party?.status,
        partyChatTitle: known.title,
        replacementChatModelId: party?.replacementChatModelId,
        storyImageUrl: getProfileImageUrl({ profileImage: known.story.profileImage, useGif: false }),
        storyTitle: known.story.name,
        userPartyChatId,
        userStatus: status,
        userTalkEnabled: party?.status !== "playing" || sendEnabled,
        userTalkViewEnabled: viewEnabled,
        userTurnStatus: turnStatus,
      }}
    >
      {children}
    </PartyChatDataContext>
  );
}
