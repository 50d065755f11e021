/*
 * Posts a profile for a party, then asks for the user's id in that party and opens the chat with
 * it. MemberForm supplies the profile through join, while isPending keeps it in its saving state
 * for both requests.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useCheckPartyChatGuideline } from "@/components/partyChat/guideline/PartyChatGuidelineBottomSheetContent";
import { getPartyChatEnteredValidation } from "@/features/partyChat/api/getPartyChatEnteredValidation";
import { postUserPartyChats } from "@/features/partyChat/api/postUserPartyChats";
import { partyChatInfinityQuery } from "@/features/partyChat/partyChatInfinityQuery";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";
import type { PartyProfile } from "@/features/partyChat/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { MemberForm } from "./MemberForm";

/** Leads into a party, once there is a profile for it. */
export function JoinParty({ partyChatId }: { partyChatId: string }) {
  const navigation = useRootNavigation();
  const client = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  useCheckPartyChatGuideline();
  const { mutate, isPending } = useMutation({
    async mutationFn(profile: PartyProfile) {
      // The entry check comes after this post, because the profile has to be stored before the id
      // is asked for.
      await postUserPartyChats({ partyChatId, profile });
      // Marked void so that reloading the room lists runs beside the entry check and does not
      // delay it.
      void client.invalidateQueries({ queryKey: partyChatInfinityQuery.getPartyChatRoomList._def });
      void client.invalidateQueries(partyChatQueryKeys.getPartyChat(partyChatId));
      return getPartyChatEnteredValidation({ partyChatId });
    },
    onError: handleErrorWithToast,
  });
  const join = (profile: PartyProfile) =>
    mutate(profile, {
      onSuccess({ userPartyChatId }) {
        // An answer without an id leaves the form open. Otherwise the chat takes the form's place
        // in the navigation stack.
        if (userPartyChatId)
          navigation.replace("PartyChatScreen", { funnelId: "undefined", userPartyChatId });
      },
    });
  return <MemberForm partyChatId={partyChatId} label="입장하기" isSaving={isPending} onSubmit={join} />;
}
