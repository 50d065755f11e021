/*
 * Loads a party room in stages and publishes it as one context value. The user's membership comes
 * first and supplies the ids with which the party and its story are queried. Children render once
 * membership, story and settings are there; the party itself may still be loading or may have
 * failed. A failed party does not throw here but becomes a blocked text, which getBlockedText
 * picks from the room's state. The view is logged when loading completes.
 */
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { ScreenLoading } from "@/components/common/errors/lazyScreen";
import { useGetStory } from "@/features/content/storyQueries";
import { Analytics } from "@/services/analytics/Analytics";
import { getProfileImageUrl } from "@/services/links/imageUrls";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { getStoryProperties } from "./analytics";
import { type PartyChatCharacterInfo, PartyChatDataContext } from "./contexts/PartyChatDataContext";
import {
  useGetPartyChat,
  useGetPartyChatEmojis,
  useGetPartyChatSettings,
  useGetUserPartyChat,
} from "./queries";
import type { PartyChatInfo, UserPartyChat } from "./records";

/**
 * Only the fields that decide whether the room is blocked, so that a test can build a state from a
 * few literals.
 */
type Room = {
  hasFailed: boolean;
  status: UserPartyChat["status"];
  isManager: boolean;
  /** Undefined while loading. */
  party?: Pick<PartyChatInfo, "status" | "currentMemberCount" | "updateInfo"> & {
    story: Pick<PartyChatInfo["story"], "isAdult" | "status" | "visibility">;
  };
};

/** Why the party can't be played; undefined if it can. */
export function getBlockedText({ hasFailed, status, isManager, party }: Room): string | undefined {
  // The first match wins, so the order sets which reason is shown. This check and the next one
  // precede the loading check because they can hold without a party.
  if (hasFailed || party?.status === "deleted") return "방장이 파티챗을 삭제해서 플레이할 수 없어요";
  if (status === "kicked") return "파티챗에서 내보내져서 플레이할 수 없어요 ";
  // A party that is still loading counts as playable, so no reason flashes up before the data is
  // there.
  if (!party) return undefined;
  const { story, updateInfo } = party;
  if (story.isAdult) return "스토리가 언세이프티로 변경되어 플레이가 어려워요";
  if (story.status === "deleted") return "스토리가 삭제되어 플레이가 어려워요";
  // A forced update stops ordinary members but lets the manager through to the remaining checks; a
  // blocked story stops both.
  if (story.status === "blocked" || (updateInfo?.isForceRequired && !isManager))
    return "플레이가 제한된 스토리예요\n제작자가 수정을 완료하면 다시 플레이할 수 있어요";
  if (story.visibility === "private") return "스토리가 비공개되어 플레이가 어려워요";
  // Being alone matters only while playing: a playing party with 1 member is blocked, a waiting
  // one with 1 is not.
  if (party.status === "playing" && party.currentMemberCount <= 1)
    return "혼자서는 파티챗을 플레이할 수 없어요";
  return undefined;
}

/** The party's story for the room and its events, once it is loaded. */
export function useGetPartyChatCharacterInfo(storyId?: string): PartyChatCharacterInfo | undefined {
  const { character: story } = useGetStory({ storyId, throwOnError: true });
  const zorliUid = useCurrentUserStore(({ currentUser }) => currentUser?.zorliUid);
  if (!story) return undefined;
  const { creator } = story;
  // isOwner first requires a known zorliUid. Without that, a missing user and a missing creator
  // would compare as undefined with undefined and pass as the owner.
  return {
    characterCategory: (story.categories ?? []).map(({ name }) => name ?? "").join(","),
    characterGenre: story.genre?.name,
    characterId: story._id,
    characterName: story.name,
    characterTarget: story.target?.name,
    creatorId: creator?.zorliUid ?? "",
    creatorName: creator?.nickname ?? "",
    isOwner: zorliUid !== undefined && zorliUid === creator?.zorliUid,
    promptCategory: story.promptTemplate?.name,
    situationImageCount: story.imageCount,
    startingSetCount: story.startingSets?.length ?? 0,
    visibility: story.visibility,
  };
}

type Props = { userPartyChatId: string; funnelId?: string; children: ReactNode };

/** Loads the room before it renders its children. Errors without cached data go to the error boundary. */
export function PartyChatDataProvider({ userPartyChatId, funnelId, children }: Props) {
  // Until the membership arrives, the party and story hooks below receive undefined ids.
  const { partyChat: membership } = useGetUserPartyChat(userPartyChatId, { throwOnError: true });
  const { partyChat: party, hasFailed } = useGetPartyChat(membership?.partyChatId);
  const characterInfo = useGetPartyChatCharacterInfo(membership?.partyChat.story._id);
  const { emojis } = useGetPartyChatEmojis();
  const settings = useGetPartyChatSettings();

  const isLoaded = membership !== undefined && characterInfo !== undefined;
  // An effect event, so the log uses current values while the effect depends on isLoaded alone.
  // Later refetches of the story or membership therefore do not log another view. The check inside
  // also narrows the types.
  const logView = useEffectEvent(() => {
    if (!isLoaded) return;
    Analytics.logEvent("view_partychat_chatroom", {
      ...getStoryProperties(characterInfo),
      chat_mode: membership.partyChat.chatModel,
      feature_name: "party_chat",
      partychat_id: membership.partyChatId,
      service_detail: "tavio",
    });
  });
  useEffect(() => {
    if (isLoaded) logView();
  }, [isLoaded]);

  // The party is deliberately not awaited. Without it the room renders from the membership, with a
  // member count of 0 and an undefined status.
  if (!isLoaded || !settings) return <ScreenLoading />;
  const { partyChat: known, partyChatId, role, status, turnStatus } = membership;
  const isManager = role === "manager";
  const { sendEnabled, viewEnabled } = settings.userTalk;
  // Fields from party are fresher but optional, while those from known come with the membership.
  // userTalkEnabled looks at sendEnabled only when the party is playing; with a waiting or
  // unloaded party it is true.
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
