/*
 * Turns the server's verification record into flags for screens, and offers dialogs that lead to
 * the verification. The record comes from a query that runs only for signed-in people. A
 * successful verification invalidates that query, so the flags of mounted screens follow without
 * further calls.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import dayjs from "dayjs";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { refreshHomeData } from "@/features/content/refreshHomeData";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import type { VerificationResult } from "./records";
import { userQueryKeys } from "./userQueryKeys";
import { getAdultStatus } from "./verificationRules";

const DIALOGS = {
  expired: {
    title: "성인 인증을 재진행해 주세요",
    description: "인증 유효 기간이 1년을 초과하여\n재인증이 필요해요",
  },
  unverified: {
    title: "성인 인증이 되어 있지 않아\n장르별 성인작을 볼 수 없어요",
    description: "성인 인증은 만 19세 이상만 가능해요",
  },
};

/** Whether the person may see adult content, and the way to the verification. */
export function useAdultVerificationStatus() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const navigation = useRootNavigation();
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { data, isError, refetch } = useQuery({ ...userQueryKeys.getUserVerification, enabled: isSignedIn });
  // A disabled query still hands out what the cache holds, so a guest's view must drop it here.
  const verification = isSignedIn ? data : undefined;

  // Takes the navigation step first and returns the handler for the result. A failure without an
  // `error` shows no toast.
  const createOnVerificationComplete =
    (after: () => void) =>
    ({ success, data: answer, error }: VerificationResult) => {
      // Runs after success and failure alike, before any toast, and isn't told which it was.
      after();
      if (success) {
        queryClient.invalidateQueries({ queryKey: userQueryKeys.getUserVerification.queryKey });
        // The server has withheld what is for adults.
        void refreshHomeData(queryClient);
        toast({ title: answer?.message ?? "인증이 완료되었어요" });
      } else if (error) toast({ title: error.message ?? "인증에 실패했어요" });
    };

  const showDialog = (texts: (typeof DIALOGS)["expired"]) =>
    void Dialog.show({
      ...texts,
      primaryActionLabel: "성인 인증",
      onPressPrimaryAction: () =>
        navigation.navigate("PassVerificationScreen", {
          type: "safety",
          onVerificationComplete: createOnVerificationComplete(() =>
            navigation.returnTo("PersonalizedSettingsScreen"),
          ),
        }),
      secondaryActionLabel: "다음에",
    });

  // A guest counts as known, since no answer will ever come for them. A failed refetch over a
  // loaded record leaves `hasFailed` false, because the old data stays.
  return {
    ...getAdultStatus(verification),
    isKnown: !isSignedIn || verification !== undefined,
    hasFailed: isSignedIn && isError && verification === undefined,
    refetch,
    adultVerifiedDate: verification?.issuedAt && dayjs(verification.issuedAt).format("YYYY년 MM월 DD일"),
    createOnVerificationComplete,
    showAdultVerificationExpiredDialog: () => showDialog(DIALOGS.expired),
    showAdultVerificationUnverifiedDialog: () => showDialog(DIALOGS.unverified),
  };
}
