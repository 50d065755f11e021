/*
 * Handles the press on an invitation's start button. The press passes the session gate, is logged,
 * and then goes through the sanction check and a request for the user's standing in this party.
 * The outcome is a toast, the running chat or the form for a profile.
 */
import { useState } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { getPartyStoryProperties } from "@/components/partyChat/partyChatEvents";
import { useGetStory } from "@/features/content/storyQueries";
import { getPartyChatEnteredValidation } from "@/features/partyChat/api/getPartyChatEnteredValidation";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { useCheckPartyChatSanction } from "@/features/partyChat/useCheckPartyChatSanction";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Leads from an invitation into the party, or to the profile that one needs there. */
export function useStartPartyChat(partyChat: PartyChatInfo, serviceDetail?: string) {
  const { _id: partyChatId, chatModel, currentMemberCount, maxMemberCount, status } = partyChat;
  const navigation = useRootNavigation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const isBarredFromParties = useCheckPartyChatSanction();
  // Needed for analytics alone: until the story has loaded, the event goes out without the story's
  // properties.
  const { character: story } = useGetStory({ storyId: partyChat.story._id });
  const { gateAction } = useGateAction({
    defaultRedirectUrl: { screen: "PartyChatInvitationScreen", params: { partyChatId, serviceDetail } },
  });
  const [isStarting, setStarting] = useState(false);

  async function enter() {
    if (await isBarredFromParties()) return;
    const { hasBeenKicked, hasEntered, userPartyChatId } = await getPartyChatEnteredValidation({
      partyChatId,
    });
    // The reader has gone on meanwhile.
    if (!navigation.isFocused()) return;
    // Order matters here. Being kicked outweighs having entered, and those who have entered come
    // before the checks on the party's state, so a member can return to a party that is playing or
    // has 4 of 4 places taken. A newcomer to the same party gets a toast.
    if (hasBeenKicked) toast({ title: "내보내기를 당한 채팅방에는 입장이 불가능해요" });
    else if (hasEntered && userPartyChatId)
      navigation.navigate("PartyChatScreen", { funnelId: "undefined", userPartyChatId });
    else if (status === "playing") toast({ title: "이미 시작된 파티챗은 입장이 불가능해요" });
    else if (maxMemberCount === currentMemberCount)
      toast({ title: "최대 인원을 초과한 파티챗은 입장이 불가능해요" });
    else navigation.navigate("PartyChatUserFormScreen", { partyChatId });
  }
  const start = gateAction(async () => {
    Analytics.logEvent("click_partychat_invitation_start_btn", {
      ...(story && getPartyStoryProperties(story)),
      feature_name: "party_chat",
      partychat_chat_mode: chatModel,
      partychat_id: partyChatId,
      partychat_max_participants: maxMemberCount,
      service_detail: "tavio",
    });
    // Set inside the gated action, so the button shows no spinner while the gate is still
    // deciding.
    setStarting(true);
    // The catch turns a failed check into a toast and lets the next line run, so the button stops
    // loading after errors too.
    await enter().catch(handleErrorWithToast);
    setStarting(false);
  });
  return { start: () => void start(), isStarting };
}
