/*
 * Shows short tooltips on the room's buttons and decides which of them has its turn. The hook
 * picks a name from room, draft and socket state; a button shows its bubble when the name is its
 * own, and the bubble reports back when it counts as seen. That report changes the stored flags,
 * which lets the next hint through.
 */
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { Tooltip, type TooltipProps } from "@/components/common/design/Tooltip";
import { LAYER_BAND, useLayersStore } from "@/components/common/layers/layersStore";
import { usePartyChatActionState } from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePartyChatSocketState } from "@/features/partyChat/contexts/PartyChatSocketContext";
import { usePartyChatStore } from "@/features/partyChat/preferences";

const SHOWN_MS = 6000;
/** Hints shown for less time appear again. */
const MIN_READ_MS = 1500;

type Props = Pick<TooltipProps, "position"> & {
  label: string;
  visible: boolean;
  onSeen: () => void;
  children: ReactNode;
};

/** Tooltip for a button, shown once. */
export function RoomHint({ visible, onSeen, children, ...bubble }: Props) {
  const callOnSeen = useEffectEvent(onSeen);
  useEffect(() => {
    if (!visible) return;
    // The start time is kept per showing, so that the cleanup can tell a hint that was read from
    // one that only flashed up.
    const since = Date.now();
    const timer = setTimeout(() => callOnSeen(), SHOWN_MS);
    return () => {
      clearTimeout(timer);
      // Hidden after 900 ms the hint stays unseen; after 2000 ms it counts as seen. When the timer
      // has fired and the bubble then hides, onSeen is called a second time, so it must bear
      // repeated calls.
      if (Date.now() - since > MIN_READ_MS) callOnSeen();
    };
  }, [visible]);
  return (
    <Tooltip {...bubble} visible={visible} onPress={onSeen}>
      {children}
    </Tooltip>
  );
}

/** The hint to show now, one at a time. */
export function useRoomHint(): "start" | "skip" | "userTalk" | "shortcut" | undefined {
  const { blockedText, partyChatStatus, userTalkEnabled } = usePartyChatDataState();
  const { isShowingActionButton, actionButtonProps, input } = usePartyChatActionState();
  const { showCountdown, isInputFocused, streamingMessage } = usePartyChatSocketState();
  const seen = usePartyChatStore();
  const isCovered = useLayersStore(({ layers }) => layers.some(({ band }) => band < LAYER_BAND.toast));
  if (isCovered || blockedText || showCountdown || streamingMessage) return undefined;
  const { type, disabled } = actionButtonProps;
  const isActionSeen = type === "start" ? seen.hasSeenStartTooltip : seen.hasSeenSkipTooltip;
  if (isShowingActionButton && !disabled && !isActionSeen) return type;
  if (partyChatStatus !== "playing" || isInputFocused || input !== "") return undefined;
  if (!seen.hasSeenUserTalkTooltip) return "userTalk";
  return userTalkEnabled ? undefined : "shortcut";
}
