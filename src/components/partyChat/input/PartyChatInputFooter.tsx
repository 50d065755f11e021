/*
 * Draws the row of controls that goes with the party's text field and holds the logic of its user
 * talk chip. Room data, connection state and draft state come from three contexts, and presses go
 * back through the action context, the callback props or a settings patch. No control keeps its
 * own copy of the room's state: each render works out from the contexts what is shown, disabled or
 * loading. The two hints in the row rest on one shared hook, so that their bubbles take turns.
 */
import MessagesSquare from "lucide-react-native/icons/messages-square";
import { useEffect, useEffectEvent } from "react";
import { type LayoutChangeEvent, View } from "react-native";
import {
  FooterRow,
  InputActionButtonView,
  SituationalPromptButton,
} from "@/components/chat/input/InputButtons";
import { Chip } from "@/components/common/design/Chip";
import { useToast } from "@/components/common/popups/useToast";
import { getUserTalkProperties } from "@/components/partyChat/partyChatEvents";
import { ShortcutPanelTriggerButton } from "@/components/shortcuts/ShortcutPanelTriggerButton";
import { ShortcutTooltip } from "@/components/shortcuts/shortcutAwareTextInput";
import {
  usePartyChatAction,
  usePartyChatActionState,
} from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePartyChatSocketState } from "@/features/partyChat/contexts/PartyChatSocketContext";
import { useIsSavingPartyChatSettings, usePatchPartyChatSettings } from "@/features/partyChat/mutations";
import { usePartyChatStore } from "@/features/partyChat/preferences";
import { isEmptyMessage } from "@/lib/markdownText";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { RoomHint, useRoomHint } from "./RoomHint";

/** Switches between user talk and messages of the story. */
function useUserTalkSwitch() {
  const toast = useToast();
  const room = usePartyChatDataState();
  const { partyChatStatus, userTalkEnabled, userTalkViewEnabled, partyChatSettingId } = room;
  const { mutate } = usePatchPartyChatSettings();
  const isSaving = useIsSavingPartyChatSettings();
  const { impIdsRef, startTracking, reset } = useViewImpressionTracking();
  // The effect event calls the reset of the latest render, so the effect below can have an empty
  // dependency list and its cleanup runs on unmount, not on each render.
  const resetImpression = useEffectEvent(reset);
  useEffect(() => () => resetImpression(), []);

  // Both events go through here and carry the same facts. The enabled flag is the one of the
  // current render, so for a click it tells the state before the switch.
  const log = (event: string, impId: string | undefined) => {
    const { characterInfo: info, partyChatId } = room;
    const properties = { info, partyChatId, isUserTalkEnabled: userTalkEnabled, impId };
    Analytics.logEvent(event, getUserTalkProperties(properties));
  };

  return {
    isSaving,
    // A layout with zero height doesn't start the tracking, as nothing can be seen yet. The
    // callback gets a list of ids, of which the first is logged.
    onLayoutUserTalkComponent({ nativeEvent }: LayoutChangeEvent) {
      if (nativeEvent.layout.height > 0)
        startTracking(([impId]) => log("imp_partychat_usertalk_icon", impId));
    },
    onPressToggleUserTalk() {
      // Logged ahead of the checks below, so presses that change nothing count as clicks too. The
      // id is undefined while no impression has been noted.
      log("click_partychat_usertalk_icon", impIdsRef.current[0]);
      if (partyChatStatus === "waiting") toast({ title: "파티챗이 시작되면 끌 수 있어요" });
      // While waiting, the toast has just told why nothing happens; any other status but playing
      // ends here silently. A press during a save is dropped too, so that two patches made from
      // the same old value can't overlap.
      if (partyChatStatus !== "playing" || isSaving) return;
      // Turning talk on needs the view to be on, while turning it off doesn't. With view off and
      // talk on, the press goes through and sends both flags as false.
      if (!userTalkViewEnabled && !userTalkEnabled)
        return toast({ title: "채팅방 설정에서 유저톡 보기를 켜주세요" });
      // The patch carries both flags, though only sending changes: with talk off and view on it is
      // sendEnabled true, viewEnabled true.
      const userTalk = { sendEnabled: !userTalkEnabled, viewEnabled: userTalkViewEnabled };
      mutate({ partyChatSettingId, userTalk });
    },
  };
}

function UserTalkSwitch() {
  const { userTalkEnabled } = usePartyChatDataState();
  const { isSaving, onLayoutUserTalkComponent, onPressToggleUserTalk } = useUserTalkSwitch();
  const { setHasSeenUserTalkTooltip } = usePartyChatStore();
  // The bubble shows while the shared hook names this chip, and marking it seen makes the hook
  // move on to another hint or none.
  const hint = useRoomHint();
  return (
    <View onLayout={onLayoutUserTalkComponent}>
      <RoomHint label="유저톡은 무료예요" visible={hint === "userTalk"} onSeen={setHasSeenUserTalkTooltip}>
        <Chip
          size="small"
          variant={userTalkEnabled ? "primary" : "outline"}
          state={isSaving ? "loading" : "default"}
          leftIcon={MessagesSquare}
          label="유저톡"
          role="switch"
          aria-checked={userTalkEnabled}
          onPress={onPressToggleUserTalk}
        />
      </RoomHint>
    </View>
  );
}

type Props = {
  isShortcutPanelVisible: boolean;
  onPressTriggerShortcut: () => void;
  onPressAddAsterisk: () => void;
};

export function PartyChatInputFooter({
  isShortcutPanelVisible,
  onPressTriggerShortcut,
  onPressAddAsterisk,
}: Props) {
  const hint = useRoomHint();
  const { isConnected, streamingMessage } = usePartyChatSocketState();
  const { userTalkEnabled } = usePartyChatDataState();
  // Compared with undefined, so an answer counts from the moment its object exists, even before it
  // has any text.
  const isAnswering = streamingMessage !== undefined;
  // The proceed chip is also blocked while an answer streams. The send button doesn't look at that
  // here: it depends on isSendingDisabled, the connection and a draft that isn't empty.
  const { input, isSendingDisabled, isShowingProceedButton, isProceedingDisabled } =
    usePartyChatActionState();
  const { onPressHandleStream, onPressProceed } = usePartyChatAction();
  return (
    <FooterRow
      actions={
        <>
          {isShowingProceedButton && (
            <Chip
              size="small"
              variant="outline"
              label="빠른 진행"
              state={isProceedingDisabled || isAnswering || !isConnected ? "disabled" : "default"}
              onPress={onPressProceed}
            />
          )}
          <InputActionButtonView
            isAutoPlay={false}
            showStopIcon={false}
            isDisabled={isSendingDisabled || !isConnected || isEmptyMessage(input)}
            onPress={onPressHandleStream}
          />
        </>
      }
    >
      <ShortcutTooltip position="top-left" isHidden={hint !== "shortcut"}>
        <ShortcutPanelTriggerButton
          isActive={isShortcutPanelVisible}
          disabled={userTalkEnabled}
          onPress={onPressTriggerShortcut}
        />
      </ShortcutTooltip>
      <SituationalPromptButton onPress={onPressAddAsterisk} />
      <UserTalkSwitch />
    </FooterRow>
  );
}
