/*
 * Joins the room input, the turn's buttons and the send handler, and hands them to controls
 * through two contexts: one for handlers and the input ref, one for values to display. Sending is
 * disabled by the turn or by settings that are being saved. Alongside, an effect opens a dialog
 * when the party's chat model is unavailable. The party's data context has to be provided above.
 */
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { useStableActions } from "@/components/common/hooks/callbacks";
import { partyChatDraftKey } from "@/features/chat/drafts";
import { useDeprecatedChatModelDialog } from "@/features/chat/models";
import { useRoomInput } from "@/features/chat/roomInput";
import { useLogPartyChatAction } from "@/features/partyChat/analytics/useLogPartyChatAction";
import {
  type PartyChatAction,
  PartyChatActionContext,
  PartyChatActionStateContext,
} from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { usePatchPartyChatReplacementModel } from "@/features/partyChat/data/usePatchPartyChatReplacementModel";
import { useIsSavingPartyChatSettings } from "@/features/partyChat/settings/usePatchPartyChatSettings";
import { usePartyChatSetup } from "./usePartyChatSetup";
import { useSendPartyMessage } from "./useSendPartyMessage";

/** Tells every member that the party's mode was withdrawn. Any of them can move it to the next one. */
function useOfferReplacement() {
  const { deprecateAnnouncementId, isChatModelAvailable, partyChatId } = usePartyChatDataState();
  const showDialog = useDeprecatedChatModelDialog();
  const { logPressModelUnavailableModalBtn } = useLogPartyChatAction();
  const { mutateAsync: replaceModel } = usePatchPartyChatReplacementModel(partyChatId);
  // Reads the newest announcement id and handlers when it is called, so the effect can depend on
  // isWithdrawn alone and does not reopen the dialog when they change.
  const offer = useEffectEvent(() =>
    showDialog({
      announcementId: deprecateAnnouncementId,
      logPressAction: logPressModelUnavailableModalBtn,
      onConfirm: () => replaceModel(),
    }),
  );
  // Undefined means that availability is not known yet, so only an explicit false opens the
  // dialog.
  const isWithdrawn = isChatModelAvailable === false;
  useEffect(() => {
    if (isWithdrawn) offer();
  }, [isWithdrawn]);
}

/** The room's input, and what a member can do in a turn. */
export function PartyChatActionProvider({ children }: { children: ReactNode }) {
  const { partyChatId } = usePartyChatDataState();
  // The draft key contains the party's id and has to match the one used by the socket provider,
  // which flushes this input's pending text.
  const roomInput = useRoomInput(partyChatDraftKey(partyChatId));
  const onPressHandleStream = useSendPartyMessage(roomInput);
  // Handlers are separated from state here: the three onPress functions join the actions, and the
  // rest of buttons is spread into the state context.
  const { isSendingDisabled, onPressEmoji, onPressProceed, onPressRetry, ...buttons } = usePartyChatSetup();
  const isSavingSettings = useIsSavingPartyChatSettings();
  useOfferReplacement();

  // inputRef is left out of this type because it is no handler; it is added to the context value
  // below.
  const actions = useStableActions<Omit<PartyChatAction, "inputRef">>({
    setInput: roomInput.setInput,
    setChip: roomInput.setChip,
    setSelection: roomInput.setSelection,
    onPressHandleStream,
    onPressProceed,
    onPressRetry,
    onPressEmoji,
  });
  const { input, chip, selection, inputRef } = roomInput;
  return (
    <PartyChatActionContext value={{ inputRef, ...actions }}>
      <PartyChatActionStateContext
        value={{
          input,
          chip,
          selection,
          isSendingDisabled: isSendingDisabled || isSavingSettings,
          ...buttons,
        }}
      >
        {children}
      </PartyChatActionStateContext>
    </PartyChatActionContext>
  );
}
