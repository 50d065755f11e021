/*
 * Lets the host choose the party's chat model and shows it read-only to others. A choice goes to
 * the server as a patch; during the request the select shows the requested model and accepts no
 * other.
 */
import { useState } from "react";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import { useToast } from "@/components/common/popups/useToast";
import { useGetChatModelV3 } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { usePatchPartyChats } from "@/features/partyChat/settings/usePatchPartyChats";

type Props = { partyChat: PartyChatInfo; isManager: boolean };

/** The mode that writes for the party. Its host alone can choose another. */
export function ModelSelect({ partyChat: { _id: partyChatId, chatModelId }, isManager }: Props) {
  const toast = useToast();
  const [isOpen, setIsOpen] = useState(false);
  const { models } = useGetChatModelV3(ModelServiceType.PARTY_CHAT);
  // The pending id replaces the saved one on display: with "a" saved and "b" requested, "b" is
  // shown until the request ends, then the party's own value counts again.
  const { mutate, isPending, variables } = usePatchPartyChats();
  return (
    <ChatModelSelectBottomSheet
      width="100%"
      availableModels={models}
      currentModelId={(isPending && variables.chatModelId) || chatModelId}
      disabled={!isManager || isPending}
      isModelSelectBottomSheetVisible={isOpen}
      setIsModelSelectBottomSheetVisible={setIsOpen}
      onPressModel={({ _id }) => {
        // The current model needs no request, so choosing it ends here without a toast.
        if (_id === chatModelId) return;
        const onSuccess = () => toast({ title: "대화 모드가 변경됐어요" });
        mutate({ partyChatId, chatModelId: _id }, { onSuccess });
      }}
    />
  );
}
