/*
 * Loads one membership, lets MemberForm edit its profile and patches the result. Saving runs in a
 * fixed order: patch, reload of the three affected queries, toast, then the leave callback that
 * came from the form. A failure at the patch skips the rest and shows an error toast.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { patchUserPartyChats } from "@/features/partyChat/api/patchUserPartyChats";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";
import type { PartyProfile } from "@/features/partyChat/records";
import { useGetUserPartyChat } from "@/features/partyChat/useGetUserPartyChat";
import { MemberForm } from "./MemberForm";

type Props = { partyChatId: string; userPartyChatId: string };

export function EditProfile({ partyChatId, userPartyChatId }: Props) {
  const client = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { partyChat: membership } = useGetUserPartyChat(userPartyChatId, { throwOnError: true });
  const { mutate, isPending } = useMutation({
    async mutationFn(profile: PartyProfile) {
      // Awaited first, since a refetch started earlier could bring back the old profile.
      await patchUserPartyChats({ userPartyChatId, profile });
      // The next edit begins with what was saved now.
      await Promise.all([
        client.invalidateQueries(partyChatQueryKeys.getPartyChatMembers(partyChatId)),
        client.invalidateQueries(partyChatQueryKeys.getUserPartyChat(userPartyChatId)),
        client.invalidateQueries(partyChatQueryKeys.getPartyChat(partyChatId)),
      ]);
    },
    onSuccess: () => toast({ title: "프로필이 수정되었어요" }),
    onError: handleErrorWithToast,
  });
  // Nothing is drawn until the membership exists, which keeps an empty form from standing in for
  // the saved profile.
  if (!membership) return null;
  // The leave callback belongs to this one mutate call, so it runs only after a successful save.
  return (
    <MemberForm
      partyChatId={partyChatId}
      profile={membership.profile}
      isManager={membership.role === "manager"}
      label="저장하기"
      isSaving={isPending}
      onSubmit={(profile, leave) => mutate(profile, { onSuccess: leave })}
    />
  );
}
