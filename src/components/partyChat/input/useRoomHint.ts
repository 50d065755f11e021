/*
 * Picks at most one hint from the state of the room, the draft, the socket and the open layers.
 * The checks run from the broadest to the narrowest, and the first that matches decides.
 */
import { LAYER_BAND, useLayersStore } from "@/components/common/layers/layersStore";
import { usePartyChatActionState } from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePartyChatSocketState } from "@/features/partyChat/contexts/PartyChatSocketContext";
import { usePartyChatStore } from "@/features/partyChat/preferences/usePartyChatStore";

/** Which of the room's buttons is explained now; never two at once, and each once. */
export function useRoomHint(): "start" | "skip" | "userTalk" | "shortcut" | undefined {
  const { blockedText, partyChatStatus, userTalkEnabled } = usePartyChatDataState();
  const { isShowingActionButton, actionButtonProps, input } = usePartyChatActionState();
  const { showCountdown, isInputFocused, streamingMessage } = usePartyChatSocketState();
  const seen = usePartyChatStore();
  // A toast alone doesn't hold hints back; a layer in a lower band does.
  const isCovered = useLayersStore(({ layers }) => layers.some(({ band }) => band < LAYER_BAND.toast));
  if (isCovered || blockedText || showCountdown || streamingMessage) return undefined;
  const { type, disabled } = actionButtonProps;
  const isActionSeen = type === "start" ? seen.hasSeenStartTooltip : seen.hasSeenSkipTooltip;
  // Stands before the check for playing, so that the action button can be explained in a room that
  // isn't playing yet.
  if (isShowingActionButton && !disabled && !isActionSeen) return type;
  // The text is compared as it is, so even a single space in the draft holds these hints back.
  if (partyChatStatus !== "playing" || isInputFocused || input !== "") return undefined;
  if (!seen.hasSeenUserTalkTooltip) return "userTalk";
  return userTalkEnabled ? undefined : "shortcut";
}
