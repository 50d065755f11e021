import { useQueryClient } from "@tanstack/react-query";
import { useToast } from "@/components/common/popups/useToast";
import { rootNavigation, useRootNavigation } from "@/services/navigation/useRootNavigation";
import type { VerificationResult } from "./records";
import { userQueryKeys } from "./userQueryKeys";

/** Gives a function that leads through the identity check and, once that is passed, does what was asked for. */
export function useRequestIdentityVerification() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const navigation = useRootNavigation();

  return (afterVerification?: () => unknown) =>
    navigation.navigate("PassVerificationScreen", {
      type: "megatalk",
      async onVerificationComplete({ success, data, error }: VerificationResult) {
        // The check lies above the screen that asked for it.
        rootNavigation.goBack();
        if (!success) {
          if (error) toast({ title: error.message || "인증에 실패했어요" });
          return;
        }
        await queryClient.invalidateQueries({ queryKey: userQueryKeys.getUserVerification.queryKey });
        toast({ title: data?.message ?? "인증이 완료되었어요" });
        try {
          await afterVerification?.();
        } catch {
          // It speaks for itself: the verification has gone well.
        }
      },
    });
}
