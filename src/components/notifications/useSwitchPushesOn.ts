/*
 * Runs the steps for enabling pushes as one mutation: permission first, then consent and settings,
 * then the reward, and finally the consent dialog. A missing permission ends the run before
 * anything is saved. Callers get a function that resolves to true or false and doesn't reject,
 * plus the pending flag.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useAlarmSettings, usePatchAlarmSettings } from "@/features/notifications/alarmSettings";
import { useMarketingConsentDialog, usePostMarketingPush } from "@/features/notifications/marketingConsent";
import { useNotificationPermission, useNotificationStore } from "@/features/notifications/permission";
import type { AlarmSettingsChange } from "@/features/notifications/records";

type Options = { detail?: AlarmSettingsChange["detail"]; withReward: boolean };

/**
 * Requests the permission, the consent (with its reward, if there is one) and the given settings. Returns
 * whether pushes are enabled. Without the permission, it opens the system's settings.
 */
export function useSwitchPushesOn({ detail, withReward }: Options) {
  const { checkPermission, requestPermission, openSettings } = useNotificationPermission();
  const hasConsent = useAlarmSettings().alarmSettings.basic.marketingPush !== null;
  const { mutateAsync: patchAlarmSettings } = usePatchAlarmSettings();
  const { mutateAsync: registerReward } = usePostMarketingPush();
  const { handleShowMarketingConsentDialog } = useMarketingConsentDialog();
  const { handleErrorWithToast } = useApiErrorHandler();

  async function getPermission(): Promise<boolean> {
    await requestPermission();
    // Read from the store rather than from the hook's value, which still dates from the render
    // before the request. If the store says no, the device is asked once more.
    return useNotificationStore.getState().hasPermission || (await checkPermission()) === true;
  }

  const { mutateAsync, isPending } = useMutation({
    async mutationFn(): Promise<boolean> {
      if (!(await getPermission())) {
        openSettings();
        return false;
      }
      // With a reward, the consent is left to `registerReward`. So with `withReward` true and no
      // `detail`, the patch is skipped altogether.
      const basic = hasConsent || withReward ? undefined : { marketingPush: new Date().toISOString() };
      if (basic || detail) await patchAlarmSettings({ basic, detail });
      if (withReward)
        await registerReward().catch((error) => {
          // Shows the error and throws it on, so that the dialog is skipped and the caller gets
          // false. Settings patched before this point stay saved.
          handleErrorWithToast(error);
          throw error;
        });
      if (!hasConsent) handleShowMarketingConsentDialog({ isOn: true, showMarketingRewardToast: withReward });
      return true;
    },
  });
  return { switchPushesOn: () => mutateAsync().catch(() => false), isPending };
}
