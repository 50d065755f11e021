/*
 * Sends a partial change of the alarm settings and, on success, lays the same change over the
 * cached settings. Screens that read this query then update without another fetch. Failures go to
 * the toast handler.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { patchAlarmSettings } from "@/features/notifications/api/patchAlarmSettings";
import type { AlarmSettings } from "@/features/notifications/records";
import { myQueryKeys } from "@/features/userProfile/myQueryKeys";
import { layAlarmSettings } from "./layAlarmSettings";

const { queryKey } = myQueryKeys.getAlarmSettings;

/** Switches move once the server has accepted the change. */
export function usePatchAlarmSettings() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: patchAlarmSettings,
    // If no settings are cached, the updater returns undefined and the cache stays empty, so a
    // partial change is never taken for the full settings.
    onSuccess: (_answer, change) =>
      void queryClient.setQueryData<AlarmSettings>(
        queryKey,
        (known) => known && layAlarmSettings(known, change),
      ),
    onError: handleErrorWithToast,
  });
}
