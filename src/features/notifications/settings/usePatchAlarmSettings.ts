import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { myQueryKeys } from "@/features/my/myQueryKeys";
import { patchAlarmSettings } from "@/features/notifications/api/patchAlarmSettings";
import type { AlarmSettings, AlarmSettingsChange } from "@/features/notifications/records";
import { untilAnswered } from "@/services/query/untilAnswered";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { layAlarmSettings } from "./layAlarmSettings";

const { queryKey } = myQueryKeys.getAlarmSettings;
const getReader = () => useCurrentUserStore.getState().currentUser?.id;

/** Switches move once the server has agreed. What nobody has pressed can wait for a connection: `isPatient`. */
export function usePatchAlarmSettings({ isPatient = false } = {}) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    async mutationFn(change: AlarmSettingsChange) {
      const reader = getReader();
      // Whoever signs in meanwhile has settings of their own.
      const send = async () => {
        if (getReader() === reader) await patchAlarmSettings(change);
        return getReader() === reader;
      };
      return isPatient ? untilAnswered(send) : send();
    },
    async onSuccess(isOwn, change) {
      if (!isOwn) return;
      // A load that began before the change would bring the old state back. For the first one somebody may wait.
      if (queryClient.getQueryData(queryKey)) await queryClient.cancelQueries({ queryKey });
      else if (queryClient.isFetching({ queryKey }))
        await queryClient.ensureQueryData(myQueryKeys.getAlarmSettings).catch(() => {});
      queryClient.setQueryData<AlarmSettings>(queryKey, (known) => known && layAlarmSettings(known, change));
    },
    onError: handleErrorWithToast,
  });
}
