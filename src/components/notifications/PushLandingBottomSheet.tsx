import type { ReactNode } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { usePostMarketingPush } from "@/features/notifications/consent/usePostMarketingPush";
import { useNotificationPermission } from "@/features/notifications/permission/useNotificationPermission";
import type { AlarmSettingsChange } from "@/features/notifications/records";
import { usePatchAlarmSettings } from "@/features/notifications/settings/usePatchAlarmSettings";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { Analytics } from "@/services/analytics/Analytics";
import { LaterButton } from "./LaterButton";

type Props = {
  children: ReactNode;
  /** What is switched on. */
  types: AlarmSettingsChange["detail"];
  screenName: string;
  height?: number;
  callback?: () => void;
  laterButtonCallback?: () => void;
};

/** Offers to switch some notices on. */
export function PushLandingBottomSheet({
  children,
  types,
  screenName,
  height = 400,
  callback,
  laterButtonCallback,
}: Props) {
  const { hide } = useCustomScreenTrueSheet();
  const { hasPermission, openSettings } = useNotificationPermission();
  const { mutateAsync: patchAlarmSettings, isPending } = usePatchAlarmSettings();
  const { mutateAsync: registerReward, isPending: isRegistering } = usePostMarketingPush();
  const { handleErrorWithToast } = useApiErrorHandler();
  const toast = useToast();

  async function accept() {
    if (!hasPermission) openSettings();
    try {
      // Wherever the consent is given, it earns what was promised for it.
      if (useUserProfileStore.getState().userProfile?.canReceiveMarketingPushReward)
        await registerReward().catch((error) => {
          handleErrorWithToast(error);
          throw error;
        });
      await patchAlarmSettings({ basic: { marketingPush: new Date().toISOString() }, detail: types });
    } catch {
      return;
    }
    toast({ title: "설정이 변경되었어요" });
    callback?.();
    void hide();
  }

  function putOff() {
    Analytics.logEvent("click_character_notice_deny", {
      feature_name: "character",
      screen_name: screenName,
      service_detail: "chat",
    });
    toast({ title: "전체 > 알림설정에서\n언제든지 다시 설정할 수 있어요", position: "top" });
    laterButtonCallback?.();
    void hide();
  }

  return (
    <VStack minHeight={height} alignItems="center" justifyContent="space-between" gap={24} ph={20} pv={20}>
      {children}
      <VStack width="100%" gap={8}>
        <Button
          fullWidth
          size="large"
          label="알림 켜기"
          loading={isPending || isRegistering}
          onPress={() => void accept()}
        />
        <LaterButton label="나중에" disabled={isPending || isRegistering} onPress={putOff} />
      </VStack>
    </VStack>
  );
}
