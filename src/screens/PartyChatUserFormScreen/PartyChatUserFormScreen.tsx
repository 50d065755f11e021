/*
 * Shows the profile form of a party chat in one of two modes, chosen by whether the route carries
 * a userPartyChatId. With one, the saved profile is loaded, patched and its queries reloaded
 * before the form closes. Without one, a new profile is posted and the id that comes back opens
 * the chat. Both modes hand MemberForm a callback that starts a mutation, and the pending state of
 * that mutation returns to the form as isSaving. Failed mutations end in a toast and leave the
 * form open.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useCheckPartyChatGuideline } from "@/components/partyChat/guideline/PartyChatGuidelineBottomSheetContent";
import {
  getPartyChatEnteredValidation,
  patchUserPartyChats,
  postUserPartyChats,
} from "@/features/partyChat/api";
import {
  partyChatInfinityQuery,
  partyChatQueryKeys,
  useGetUserPartyChat,
} from "@/features/partyChat/queries";
import type { PartyProfile } from "@/features/partyChat/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { MemberForm } from "./MemberForm";

type Props = { partyChatId: string; userPartyChatId: string };

function EditProfile({ partyChatId, userPartyChatId }: Props) {
  const client = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { partyChat: membership } = useGetUserPartyChat(userPartyChatId, { throwOnError: true });
  const { mutate, isPending } = useMutation({
    async mutationFn(profile: PartyProfile) {
      // The patch must finish before the invalidations, or a refetch could read the old profile.
      // Because the reloads are awaited inside mutationFn, isPending stays true until they settle.
      await patchUserPartyChats({ userPartyChatId, profile });
      // Reload before closing, so that the next edit starts with the saved profile.
      await Promise.all([
        client.invalidateQueries(partyChatQueryKeys.getPartyChatMembers(partyChatId)),
        client.invalidateQueries(partyChatQueryKeys.getUserPartyChat(userPartyChatId)),
        client.invalidateQueries(partyChatQueryKeys.getPartyChat(partyChatId)),
      ]);
    },
    // TanStack Query runs this before the callback given to mutate, so the toast is requested
    // first and the form closes after it.
    onSuccess: () => toast({ title: "프로필이 수정되었어요" }),
    onError: handleErrorWithToast,
  });
  // MemberForm is mounted only once the membership is there, so it has the saved profile from its
  // first render.
  if (!membership) return null;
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

/** Enters the party after the profile is saved. */
function JoinParty({ partyChatId }: { partyChatId: string }) {
  const navigation = useRootNavigation();
  const client = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  useCheckPartyChatGuideline();
  const { mutate, isPending } = useMutation({
    async mutationFn(profile: PartyProfile) {
      await postUserPartyChats({ partyChatId, profile });
      // The invalidations are not awaited, so entering does not wait for lists to reload. The _def
      // key is a prefix that matches the room lists whatever their parameters.
      void client.invalidateQueries({ queryKey: partyChatInfinityQuery.getPartyChatRoomList._def });
      void client.invalidateQueries(partyChatQueryKeys.getPartyChat(partyChatId));
      // The answer becomes the mutation's data, from which join takes the id. A rejection here
      // goes to onError just as a failed post does.
      return getPartyChatEnteredValidation({ partyChatId });
    },
    onError: handleErrorWithToast,
  });
  const join = (profile: PartyProfile) =>
    mutate(profile, {
      onSuccess({ userPartyChatId }) {
        // Without an id the user stays on the form. With one, replace takes the form off the
        // stack, so going back from the chat does not return to it.
        if (userPartyChatId)
          navigation.replace("PartyChatScreen", { funnelId: "undefined", userPartyChatId });
      },
    });
  return <MemberForm partyChatId={partyChatId} label="입장하기" isSaving={isPending} onSubmit={join} />;
}

/** Creates the profile for joining a party, or edits it before the party starts. */
export default function PartyChatUserFormScreen() {
  const { partyChatId, userPartyChatId } = useRootRoute<"PartyChatUserFormScreen">().params;
  return (
    <NetworkErrorBoundary>
      {userPartyChatId ? (
        <EditProfile partyChatId={partyChatId} userPartyChatId={userPartyChatId} />
      ) : (
        <JoinParty partyChatId={partyChatId} />
      )}
    </NetworkErrorBoundary>
  );
}
