import { useInvitationStore } from "@/features/referral/useInvitationStore";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** The friend's code of the link that led here, or of the one that the person signed up with. */
export function useRefCode(): string | undefined {
  const kept = useInvitationStore(({ refCode }) => refCode);
  return useRootRoute<"ReferralScreen">().params?.refCode ?? kept ?? undefined;
}
