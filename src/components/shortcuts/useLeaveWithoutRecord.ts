import type { UseQueryResult } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** A screen about one record has nothing to show when that can't be loaded: it says so and goes back. */
export function useLeaveWithoutRecord({ data, error }: Pick<UseQueryResult, "data" | "error">) {
  const { goBack } = useRootNavigation();
  const { handleErrorWithToast } = useApiErrorHandler();
  const isMissing = error !== null && data === undefined;
  const leave = useEffectEvent(() => {
    handleErrorWithToast(error);
    goBack();
  });
  useEffect(() => {
    if (isMissing) leave();
  }, [isMissing]);
}
