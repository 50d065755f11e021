/*
 * Holds the behaviour of the user talk chip: its impression and click logs, the rules for when it
 * may be switched, and the patch that does it. The new value is derived from the room's current
 * data at the moment of the press, so the hook keeps no state about the switch.
 */
import { useEffect, useEffectEvent } from "react";
import type { LayoutChangeEvent } from "react-native";
import { useToast } from "@/components/common/popups/useToast";
import { getUserTalkProperties } from "@/components/partyChat/getUserTalkProperties";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  useIsSavingPartyChatSettings,
  usePatchPartyChatSettings,
} from "@/features/partyChat/settings/usePatchPartyChatSettings";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";

/** Decides whether what the reader sends is talk among the members or a part of the story. */
export function useUserTalkSwitch() {
  const toast = useToast();
  const room = usePartyChatDataState();
  const { partyChatStatus, userTalkEnabled, userTalkViewEnabled, partyChatSettingId } = room;
  const { mutate } = usePatchPartyChatSettings();
  const isSaving = useIsSavingPartyChatSettings();
  const { impIdsRef, startTracking, reset } = useViewImpressionTracking();
  const forget = useEffectEvent(reset);
  // With no dependencies the cleanup waits for unmount; the effect event still reaches the latest
  // reset.
  useEffect(() => () => forget(), []);

  const log = (event: string, impId: string | undefined) => {
    const { characterInfo: info, partyChatId } = room;
    const facts = { info, partyChatId, isUserTalkEnabled: userTalkEnabled, impId };
    Analytics.logEvent(event, getUserTalkProperties(facts));
  };

  return {
    isSaving,
    onLayoutUserTalkComponent({ nativeEvent }: LayoutChangeEvent) {
      if (nativeEvent.layout.height > 0)
        startTracking(([impId]) => log("imp_partychat_usertalk_icon", impId));
    },
    onPressToggleUserTalk() {
      // Comes before the returns, so refused presses are logged as well.
      log("click_partychat_usertalk_icon", impIdsRef.current[0]);
      if (partyChatStatus === "waiting") toast({ title: "파티챗이 시작되면 끌 수 있어요" });
      // Stops waiting rooms after their toast, other rooms that aren't playing without a word, and
      // presses during a save.
      if (partyChatStatus !== "playing" || isSaving) return;
      // Only switching on is refused while the view is off; a member who still has talk on can
      // leave it.
      if (!userTalkViewEnabled && !userTalkEnabled)
        return toast({ title: "채팅방 설정에서 유저톡 보기를 켜주세요" });
      // Sends the view flag back unchanged beside the flipped one.
      const userTalk = { sendEnabled: !userTalkEnabled, viewEnabled: userTalkViewEnabled };
      mutate({ partyChatSettingId, userTalk });
    },
  };
}
